/*
 * The browser's back button leaves the page, also when something lies on top of it. So whatever does so brings a spare
 * history entry of the same page, and the press that leaves that entry is answered here.
 *
 * The spare entry is always the last one: a page that opens takes its place, and one that is no longer needed is
 * passed over. So nobody meets a page twice on the way back, and the navigation never hears of it.
 */
type Handler = () => boolean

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

/** The page as the spare entry shows it, while the browser is there. */
let shown: {id?: string; url: string} | undefined
/** The browser is at the page itself, and the spare entry still follows it. */
let isNext = false
/** Pages whose address has changed on their spare entry alone. Once that is passed over, they still have the old one. */
const newAddresses = new Map<string | undefined, string>()

const remember = () => {
  shown = entry().isSpare ? {id: entry().id, url: window.location.href} : undefined
}

function addSpareEntry() {
  if (handlers.size === 0 || shown) return
  // Browsers skip entries that were added without a press, so the one that is there already is better than a new one.
  if (isNext) return go(1)
  push({...entry(), isSpare: true}, '', window.location.href)
  remember()
}

history.pushState = (state, title, url) => {
  if (shown) replace(state, title, url)
  else push(state, title, url)
  isNext = false
  remember()
  addSpareEntry()
}
history.replaceState = (state, title, url) => {
  replace(shown ? {...state, isSpare: true} : state, title, url)
  remember()
  if (shown) newAddresses.set(shown.id, shown.url)
}
history.go = (steps = 0) => go(shown && steps < 0 ? steps - 1 : steps)

const isDealtWith = () => [...handlers].reverse().some((handle) => handle())

function renewAddress() {
  const {id, isSpare} = entry()
  const url = newAddresses.get(id)
  if (isSpare || !url) return
  replace(history.state, '', url)
  newAddresses.delete(id)
}

function followBrowser(event: PopStateEvent) {
  const left = shown
  const wasNext = isNext
  renewAddress()
  remember()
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

/** Calls the handler when the user goes back; true means that this is dealt with. Gives back what removes it. */
export function onBackPress(handler: Handler): () => void {
  // The same function may be given twice.
  const own = () => handler()
  handlers.add(own)
  addSpareEntry()
  return () => void handlers.delete(own)
}
