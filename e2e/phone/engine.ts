/*
 * Runs the phone app's bundle inside Node, in a fresh context whose globals play the native side.
 * Calls go both ways: the bundle finds native modules, views and timers among its globals, and
 * registers modules of its own that the outside calls by name. The order is fixed: first the
 * globals, then the removal of what Hermes lacks, then the bundle, and only then the start of the
 * app. Errors from timers, calls and the log gather in one list of problems, which the caller gets
 * together with the means to steer and end the app.
 */
import {globSync, readFileSync} from 'node:fs'
import {createRequire} from 'node:module'
import {createContext, Script} from 'node:vm'
import {firebase} from './firebase.ts'
import {animationThread, expoGlobal, nativeModules, nitroModules, type Platform} from './nativeModules.ts'
import {createNetwork} from './network.ts'
import {createPermissions} from './permissions.ts'
import {createSystemDialogs} from './systemDialogs.ts'
import {createViews} from './views.ts'

/** Developers have one that sends changes; here the bundle is complete. */
const NO_BUNDLER = 'Cannot create devtools websocket connections in embedded environments'
/**
 * Messages of this level and above count as problems; lower ones are dropped.
 */
const WARNING = 2

/** What Node has, but not Hermes, the phones' engine. "biome.json" refuses the same in the app's sources. */
const withoutMissing = new Script(`
  for (const name of ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Segmenter', 'Locale'])
    delete Intl[name]
  for (const name of ['DisposableStack', 'AsyncDisposableStack', 'SuppressedError', 'Float16Array', 'WebAssembly'])
    delete globalThis[name]
  delete Array.prototype.toSorted
  delete Array.fromAsync
  delete RegExp.escape`)

/**
 * Read from the installed package, so that the number told to the app follows an upgrade by
 * itself.
 */
const versionOf = (name: string) => createRequire(import.meta.url)(`${name}/package.json`).version

/**
 * Compiled once and run again in each new context, since reading and compiling a whole bundle is
 * slow. The first one is kept, so a process has to stay with one platform.
 */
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

/** Timers that report what their tasks throw, and that can all be ended at once. */
function createTimers(report: (problem: unknown) => void) {
  const running = new Set<NodeJS.Timeout>()
  let isOver = false
  const keep = (timer: NodeJS.Timeout) => {
    // A task that is still running when all is ended can ask for another timer. It is cleared at
    // once, or it would keep Node alive.
    if (isOver) clearTimeout(timer)
    running.add(timer)
    // Phones give numbers for timers, Node gives objects. Node also accepts the number made from
    // its object, so clearing works with what the app holds.
    return Number(timer)
  }
  const safely =
    <Values extends unknown[]>(task: (...values: Values) => void) =>
    (...values: Values) => {
      try {
        task(...values)
      } catch (error) {
        // Uncaught, this would end the whole Node process. Only what is thrown at once arrives
        // here, not the later rejection of a promise.
        report((error as Error)?.stack ?? error)
      }
    }
  const clear = (id?: number) => clearTimeout(id)
  return {
    safely,
    end: () => {
      // Set before the loop, so that timers asked for from now on are cleared as well.
      isOver = true
      for (const timer of running) clearTimeout(timer)
    },
    globals: {
      setTimeout: (task: () => void, ms?: number, ...values: []) => keep(setTimeout(safely(task), ms, ...values)),
      setInterval: (task: () => void, ms?: number, ...values: []) => keep(setInterval(safely(task), ms, ...values)),
      // 16 ms is about one frame at 60 frames a second.
      requestAnimationFrame: (task: (time: number) => void) => keep(setTimeout(safely(task), 16, performance.now())),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
    },
  }
}

type Callable = Record<string, (...values: unknown[]) => void>

/** Runs the app's bundle in an engine of its own, with all that a phone's native side puts there before. */
export function startEngine(platform: Platform, serviceUrl: string) {
  /** Errors and warnings: what a developer would see in the log. */
  const problems: string[] = []
  const report = (problem: unknown) => void problems.push(brief(String(problem)))
  const {safely, end, globals} = createTimers(report)

  const callables = new Map<string, () => Callable>()
  // The getter runs at the time of the call, so a module is made only when it is needed. A module
  // or method that is not registered is passed over without an error.
  const call = safely((module: string, method: string, ...values: unknown[]) =>
    callables
      .get(module)?.()
      [method]?.(...values),
  )
  /** An event of the native side. */
  const emit = (event: string, ...values: unknown[]) => call('RCTDeviceEventEmitter', 'emit', event, ...values)

  const context = createContext()
  // The context's own global object. What is put on it the bundle sees as global, and its JSON
  // makes objects that belong to the app's engine.
  const engine = new Script('globalThis').runInContext(context)
  /** The animation library takes only objects of the app's own engine. */
  const plain = (values: object) => engine.JSON.parse(JSON.stringify(values))
  // Tasks of the views go through the app's timers, so their errors are reported and ending the
  // timers stops them too.
  const views = createViews((task) => void globals.setTimeout(task, 1), plain)
  const {modules: dialogs, choose} = createSystemDialogs()
  const {RNPermissions, refuse} = createPermissions(platform)
  const modules = nativeModules(platform, plain, {
    ...createNetwork(serviceUrl, emit),
    ...firebase(),
    ...dialogs,
    RNPermissions,
    ExceptionsManager: {
      reportException: ({message, componentStack}: Record<string, string>) =>
        report(`${message}\n${componentStack ?? ''}`),
    },
  })
  // All of this has to be in place before the bundle runs, because libraries look for their native
  // side while they load.
  Object.assign(engine, globals, {
    global: engine,
    window: engine,
    self: engine,
    atob,
    btoa,
    TextEncoder,
    console: Object.fromEntries(Object.keys(console).map((name) => [name, () => undefined])),
    nativeLoggingHook: (text: string, level: number) => {
      if (level >= WARNING && text !== NO_BUNDLER) report(text)
    },
    HermesInternal: {
      hasPromise: () => true,
      useEngineQueue: () => true,
      enablePromiseRejectionTracker: () => undefined,
    },
    RN$Bridgeless: true,
    // Filled by the bundle as it loads, and read by "call" above.
    RN$registerCallableModule: (name: string, get: () => Callable) => void callables.set(name, get),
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
  })
  // Must come before the bundle: code that checks at load what the engine offers should find the
  // same gaps as on a phone.
  withoutMissing.runInContext(context)
  bundle(platform).runInContext(context)
  // Works only after the bundle has registered "AppRegistry"; before that the call would do
  // nothing.
  call('AppRegistry', 'runApplication', 'main', {rootTag: 1, initialProps: {}, fabric: true})
  // What a handler throws during "send" lands among the problems and does not reach the caller, so
  // journeys have to look at that list.
  return {problems, views: views.all, send: safely(views.send), choose, refuse, emit, end}
}
