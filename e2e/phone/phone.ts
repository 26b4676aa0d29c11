// The phone app's own bundle, run in Node. Stand-ins take the place of the native side: what they leave out is layout,
// gestures, the course of animations, native code, and the engine's own speed.
import {globSync, readFileSync} from 'node:fs'
import {createRequire} from 'node:module'
import {setTimeout as wait} from 'node:timers/promises'
import {createContext, Script} from 'node:vm'
import {firebase, PUSH_EVENTS} from './firebase.ts'
import {animationThread, expoGlobal, nativeModules, nitroModules, type Platform} from './nativeModules.ts'
import {createNetwork} from './network.ts'
import {createViews, inSight, namesOf, readable, type View} from './views.ts'

const PATIENCE = 15_000
/** A person's: trays take half a second to leave, and what they cover cannot be pressed before. */
const PACE = 600
/** Developers have one that sends changes; here the bundle is complete. */
const NO_BUNDLER = 'Cannot create devtools websocket connections in embedded environments'
const versionOf = (name: string) => createRequire(import.meta.url)(`${name}/package.json`).version

/** What Node has, but not Hermes, the phones' engine. "biome.json" refuses the same in the app's sources. */
const WITHOUT = `
  for (const name of ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Segmenter', 'Locale'])
    delete Intl[name]
  for (const name of ['DisposableStack', 'AsyncDisposableStack', 'SuppressedError', 'Float16Array', 'WebAssembly'])
    delete globalThis[name]
  delete Array.prototype.toSorted
  delete Array.fromAsync
  delete RegExp.escape`

const withoutMissing = new Script(WITHOUT)
let app: Script | undefined

function bundle(platform: Platform) {
  const [file] = globSync(`dist/journeys-${platform}/_expo/static/js/${platform}/*.js`)
  if (!file) throw new Error(`There is no bundle for ${platform}: "npm run phone" makes it`)
  app ??= new Script(readFileSync(file, 'utf8'), {filename: 'app.js'})
  return app
}

/** As short as it can be read: without the addresses of code, and without React Native's own views. */
const brief = (problem: string) =>
  problem
    .replace(/ \(http:[^)]*\)/g, '')
    .replace(/(\\n|\n)\s+at (RCT|RNS|View|Animated|animated|Static|Anonymous|Suspense)\w*/g, '')

/** A new phone, on which the app has just been installed and started. */
export function startPhone(platform: Platform, serviceUrl: string) {
  /** Errors and warnings: what a developer would see in the log. */
  const problems: string[] = []
  const report = (problem: unknown) => void problems.push(brief(String(problem)))
  /** Addresses that went to other apps. */
  const opened: string[] = []
  const timers = new Set<NodeJS.Timeout>()
  let chooseFromSheet: ((name: string) => boolean) | undefined

  const safely =
    <Values extends unknown[]>(task: (...values: Values) => void) =>
    (...values: Values) => {
      try {
        task(...values)
      } catch (error) {
        report((error as Error)?.stack ?? error)
      }
    }
  let isOver = false
  const keep = (timer: NodeJS.Timeout) => {
    if (isOver) clearTimeout(timer)
    timers.add(timer)
    return Number(timer)
  }
  const later = (task: () => void, milliseconds = 1) => void keep(setTimeout(safely(task), milliseconds))

  const callable: Record<string, () => Record<string, (...values: unknown[]) => void>> = {}
  const call = (module: string, method: string, ...values: unknown[]) => callable[module]?.()[method]?.(...values)
  /** An event of the native side. */
  const emit = (event: string, ...values: unknown[]) => safely(call)('RCTDeviceEventEmitter', 'emit', event, ...values)

  const context = createContext()
  const engine = new Script('globalThis').runInContext(context)
  const views = createViews(later)
  const modules = nativeModules(platform, (values) => engine.JSON.parse(JSON.stringify(values)), opened, {
    ...createNetwork(serviceUrl, emit),
    ...firebase(),
    ExceptionsManager: {
      reportException: ({message, componentStack}: Record<string, string>) =>
        report(`${message}\n${componentStack ?? ''}`),
    },
    ActionSheetManager: {
      showActionSheetWithOptions: ({options}: {options: string[]}, choose: (index: number) => void) => {
        chooseFromSheet = (name) => {
          if (!options.includes(name)) return false
          choose(options.indexOf(name))
          chooseFromSheet = undefined
          return true
        }
      },
    },
  })

  const globals = {
    setTimeout: (task: () => void, ms?: number, ...values: []) => keep(setTimeout(safely(task), ms, ...values)),
    setInterval: (task: () => void, ms?: number, ...values: []) => keep(setInterval(safely(task), ms, ...values)),
    clearTimeout: (id?: number) => clearTimeout(id),
    clearInterval: (id?: number) => clearInterval(id),
    requestAnimationFrame: (task: (time: number) => void) => keep(setTimeout(safely(task), 16, performance.now())),
    cancelAnimationFrame: (id?: number) => clearTimeout(id),
    atob,
    btoa,
    TextEncoder,
    console: Object.fromEntries(Object.keys(console).map((name) => [name, () => undefined])),
    nativeLoggingHook: (text: string, level: number) => {
      if (level >= 2 && text !== NO_BUNDLER) report(text)
    },
    HermesInternal: {
      hasPromise: () => true,
      useEngineQueue: () => true,
      enablePromiseRejectionTracker: () => undefined,
    },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: (typeof callable)[string]) => {
      callable[name] = get
    },
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: modules,
    nativeModuleProxy: new Proxy({}, {get: (_, name) => (typeof name === 'string' ? modules(name) : undefined)}),
    nativeFabricUIManager: views.manager,
    NitroModulesProxy: nitroModules(),
    expo: expoGlobal(),
    _WORKLETS_VERSION_CPP: versionOf('react-native-worklets'),
    _REANIMATED_VERSION_CPP: versionOf('react-native-reanimated'),
    __workletsModuleProxy: animationThread(),
    __reanimatedModuleProxy: animationThread(),
  }
  Object.assign(engine, globals, {global: engine, window: engine, self: engine})
  withoutMissing.runInContext(context)
  bundle(platform).runInContext(context)
  call('AppRegistry', 'runApplication', 'main', {rootTag: 1, initialProps: {}, fabric: true})

  const named = (name: string) => inSight(views.all()).filter(({view}) => namesOf(view).includes(name))

  async function until<Found>(look: () => Found, what: string): Promise<NonNullable<Found>> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await wait(30)) {
      const found = look()
      if (found) return found
    }
    throw new Error(`${what}. In sight: ${readable(views.all()).join(' | ').replace(/\s+/g, ' ').slice(0, 1000)}`)
  }

  const send = (view: View, event: string, payload?: object) => safely(views.send)(view, event, payload)
  return {
    problems,
    views,
    opened,
    push: (event: keyof typeof PUSH_EVENTS, data: Record<string, string>) => emit(PUSH_EVENTS[event], {data}),
    /** Another app comes to the front, or this one again. */
    turnTo: (app: 'another' | 'this') =>
      emit('appStateDidChange', {app_state: app === 'this' ? 'active' : 'background'}),
    /** Opens a link of ours that was pressed in another app. */
    follow: (url: string) => emit('url', {url}),
    /** Waits for words, or for something with that spoken label. */
    sees: async (name: string) => void (await until(() => named(name)[0], `"${name}" does not appear`)),
    /** Presses what has the name, also in the system's own sheet. */
    press: async (name: string) => {
      const target = await until(
        () => chooseFromSheet?.(name) || named(name).findLast(({press}) => press)?.press,
        `Nothing named "${name}" can be pressed`,
      )
      if (target !== true) send(target, 'topClick')
      await wait(PACE)
    },
    type: async (name: string, text: string) => {
      const field = () => named(name).find(({view}) => view.name.includes('TextInput'))
      const {view} = await until(field, `There is no field "${name}"`)
      send(view, 'topFocus')
      send(view, 'topChange', {text, eventCount: 1})
      await wait(30)
    },
    /** Nothing of the app goes on after this. */
    end: () => {
      isOver = true
      for (const timer of timers) clearTimeout(timer)
    },
  }
}

export type Phone = ReturnType<typeof startPhone>
