import {endUnloadWarnings} from '../unloadWarning/index.web'

/*
 * The browser's back button leaves the page, also when something lies on top of it. So whatever does so brings a spare
 * history entry of the same page, and the press that leaves that entry is answered here.
 *
 * The spare entry is the last one: a page that opens takes its place, unless people come back to what brought it, and one
 * that is no longer needed is passed over. So nobody meets a page twice on the way back, and the navigation never hears
 * of it.
 */
type Handler = (goOn?: () => void) => boolean

interface Entry {
  /** The navigation's own name for the page. */
  id?: string
  isSpare?: boolean
}

const {history} = window
const push = history.pushState.bind(history)
const replace = history.replaceState.bind(history)
const go = history.go.bind(history)

const handlers = new Set<Handler>()
const entry = (): Entry => history.state ?? {}

interface Place {
  id?: string
  url: string
}

/** Where the browser is. */
let here: Place
/** The page as the spare entry shows it, while the browser is there. */
let shown: Place | undefined
/** The page in front covers one that wants its spare entry back afterwards. */
let isKept = false
/** The browser is at the page itself, and the spare entry still follows it. */
let isNext = false
/** Pages whose address has changed on their spare entry alone. Once that is passed over, they still have the old one. */
const newAddresses = new Map<string | undefined, string>()

/**
 * What lay above a page without an address of its own is gone after a reload: its entry, the one that was loaded, and the
 * one before it show the same page.
 */
const loadedId = entry().id
const isTwin = (left: Place) => !!loadedId && left.id === loadedId && here.id !== loadedId && here.url === left.url

const remember = () => {
  here = {id: entry().id, url: window.location.href}
  shown = entry().isSpare ? here : undefined
}

function addSpareEntry() {
  if (handlers.size === 0 || shown) return
  // Browsers skip entries that were added without a press, so the one that is there already is better than a new one.
  if (isNext) return go(1)
  push({...entry(), isSpare: true}, '', window.location.href)
  remember()
}

history.pushState = (state, title, url) => {
  if (shown && !isKept) replace(state, title, url)
  else push(state, title, url)
  isKept = false
  isNext = false
  remember()
  addSpareEntry()
}
history.replaceState = (state, title, url) => {
  replace(shown ? {...state, isSpare: true} : state, title, url)
  isKept = false
  remember()
  if (shown) newAddresses.set(shown.id, shown.url)
}
history.go = (steps = 0) => go(shown && steps < 0 ? steps - 1 : steps)

/** Goes back as the browser would have without the handlers, which belong to the page that is left. */
function goOn() {
  handlers.clear()
  endUnloadWarnings()
  history.go(-1)
}

/** The page and its spare entry are the last two. */
const isFirst = () => history.length <= 2

const isDealtWith = () => [...handlers].reverse().some((handle) => handle(isFirst() ? undefined : goOn))

function renewAddress() {
  const {id, isSpare} = entry()
  const url = newAddresses.get(id)
  if (isSpare || !url) return
  replace(history.state, '', url)
  newAddresses.delete(id)
}

function followBrowser(event: PopStateEvent) {
  const left = shown
  const before = here
  const wasNext = isNext
  isKept = false
  renewAddress()
  remember()
  if (isTwin(before)) {
    event.stopImmediatePropagation()
    return go(-1)
  }
  isNext = !!left && !shown && left.id === entry().id
  // Between the page and its spare entry nothing changes that the navigation should follow.
  if (isNext || (wasNext && shown)) event.stopImmediatePropagation()
  if (!left || !isNext) return addSpareEntry()
  replace(history.state, '', left.url)
  if (!isDealtWith()) return go(-1)
  // What was on top may need a moment to go, or may ask something first.
  setTimeout(addSpareEntry)
}
window.addEventListener('popstate', followBrowser, {capture: true})
remember()

/**
 * Calls the handler when the user goes back; true means that this is dealt with. To go back after all, it is given a way,
 * unless the browser has none. Gives back what removes it. That is told when a page merely covers the handler's own: on the
 * way back, browsers would skip an entry added without a press.
 */
export function onBackPress(handler: Handler): (isCovered?: boolean) => void {
  // The same function may be given twice.
  const own: Handler = (goOn) => handler(goOn)
  handlers.add(own)
  addSpareEntry()
  return (isCovered = false) => {
    handlers.delete(own)
    if (isCovered) isKept = true
  }
}
