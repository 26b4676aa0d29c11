/** What React Native keeps for a view, by which the view's events find their way back. */
type Handle = object

export interface View {
  name: string
  props: Record<string, unknown>
  children: View[]
  handle: Handle | null
}

type Send = (handle: Handle, event: string, payload: object) => void

export const SCREEN = {x: 0, y: 0, width: 390, height: 844}
const INSETS = {top: 47, bottom: 34, left: 0, right: 0}

/**
 * The tree of native views, without drawing any: each view that asks for its place is as large as the screen. What the
 * app changes goes into copies, as on a phone.
 */
export function createViews(later: (task: () => void) => void, plain: (payload: object) => object) {
  const surfaces = new Map<number, View[]>()
  const greeted = new WeakSet<Handle>()
  let send: Send = () => undefined

  const copy = ({name, props, handle}: View, children: View[], changed?: object): View =>
    hidden({name, props: {...props, ...changed}, children, handle})

  /** What a phone tells new views by itself. */
  function greet(views: View[]) {
    for (const {handle, name, props, children} of views) {
      if (handle && !greeted.has(handle)) {
        greeted.add(handle)
        if (props.onLayout) later(() => send(handle, 'topLayout', {layout: SCREEN}))
        if (name === 'RNCSafeAreaProvider')
          later(() => send(handle, 'topInsetsChange', {insets: INSETS, frame: SCREEN}))
        if (name === 'RCTModalHostView') later(() => send(handle, 'topShow', {}))
      }
      greet(children)
    }
  }

  const {x, y, width, height} = SCREEN
  const manager = {
    createNode: (_tag: number, name: string, _root: number, props: object | null, handle: Handle) =>
      hidden({name, props: {...props}, children: [], handle}),
    cloneNode: (view: View) => copy(view, [...view.children]),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => copy(view, children),
    cloneNodeWithNewProps: (view: View, props: object) => copy(view, [...view.children], props),
    cloneNodeWithNewChildrenAndProps: (view: View, ...rest: [View[], object] | [object]) =>
      rest.length === 2 ? copy(view, ...rest) : copy(view, [], rest[0]),
    createChildSet: () => [],
    appendChild: (parent: View, child: View) => {
      parent.children.push(child)
      return parent
    },
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (root: number, views: View[]) => {
      surfaces.set(root, views)
      greet(views)
    },
    registerEventHandler: (handler: Send) => {
      send = (view, event, payload) => handler(view, event, plain(payload))
    },
    measure: (_: View, tell: (...place: number[]) => void) => later(() => tell(x, y, width, height, x, y)),
    measureInWindow: (_: View, tell: (...place: number[]) => void) => later(() => tell(x, y, width, height)),
    measureLayout: (_: View, __: View, ___: unknown, tell: (...place: number[]) => void) =>
      later(() => tell(x, y, width, height)),
    getBoundingClientRect: () => [x, y, width, height],
    compareDocumentPosition: () => 0,
    findShadowNodeByTag_DEPRECATED: () => null,
    dispatchCommand: ({handle}: View, command: string) => {
      if (command === 'focus' && handle) send(handle, 'topFocus', {})
    },
    configureNextLayoutAnimation: (_: object, done?: () => void) => done?.(),
    setNativeProps: () => undefined,
    sendAccessibilityEvent: () => undefined,
    setIsJSResponder: () => undefined,
    unstable_getCurrentEventPriority: () => 32,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268_435_456,
  }
  return {
    manager,
    /** From the lowest window to the uppermost. */
    all: () => [...surfaces.values()].flat(),
    send: ({handle}: View, event: string, payload = {}) => {
      if (handle) send(handle, event, payload)
    },
  }
}

/** Native objects say that they have whatever they are asked for, by which the animation library knows them. */
const NATIVE = new Proxy({}, {has: () => true})

/** To the app a view is an empty object; React would otherwise look through the whole tree for changes. */
const hidden = (view: View): View =>
  Object.create(NATIVE, Object.fromEntries(Object.entries(view).map(([key, value]) => [key, {value}])))

const isScreen = ({name, props}: View) => /^RNSScreen(?!Container)/.test(name) && props.activityState !== undefined

/** Of the screens that lie on one another, only the uppermost is in sight. */
function uncovered(views: View[]) {
  const top = views.findLast((view) => isScreen(view) && view.props.activityState !== 0)
  return views.filter((view) => !isScreen(view) || view === top)
}

const isDrawn = ({props}: View) =>
  ![props.style].flat(9).some((style) => (style as {display?: string} | undefined)?.display === 'none')

interface Seen {
  view: View
  /** The nearest view around it that can be pressed. */
  press?: View
}

function* drawn(views: View[], around?: View): Generator<Seen> {
  for (const view of uncovered(views).filter(isDrawn)) {
    const press = view.props.onClick ? view : around
    yield {view, press}
    yield* drawn(view.children, press)
  }
}

/** All views in sight. What lies in a window of its own, such as a tray, covers the rest. */
export function inSight(views: View[]): Seen[] {
  const all = [...drawn(views)]
  const window = all.findLast(({view}) => view.name === 'RCTModalHostView')
  return window ? [...drawn([window.view])] : all
}

const isText = ({name}: View) => /^RCT(Selectable)?Text$/.test(name)

export const textOf = ({props, children}: View): string =>
  typeof props.text === 'string' ? props.text : children.map(textOf).join('')

/** What names a view to a person: its words, its spoken label, or what stands in an empty field. */
export const namesOf = (view: View) => {
  const {accessibilityLabel, placeholder, testID} = view.props
  return [accessibilityLabel, placeholder, testID, isText(view) ? textOf(view) : undefined]
}

/** Everything that can be read. */
export const readable = (views: View[]) =>
  inSight(views)
    .flatMap(({view}) => (isText(view) ? [textOf(view)] : []))
    .filter((text) => text.trim())
