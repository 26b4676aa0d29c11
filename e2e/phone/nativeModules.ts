/*
 * Answers the app's calls to the native side with JavaScript objects, so that its bundle can run
 * without a phone. A lookup by name goes through modulesFrom, which creates a module at the first
 * request and then hands out that same one. The module is a proxy from answering: it holds the few
 * members told here and makes up the rest when they are first read. React Native's modules are
 * merged from the platform's constants, the essential behaviour and what the caller adds, while
 * Expo's start from an event emitter.
 */
import {randomUUID, webcrypto} from 'node:crypto'
import {createRequire} from 'node:module'
import {SCREEN} from './views.ts'

const {version} = createRequire(import.meta.url)('../../package.json')
/**
 * A version such as 1.2.3 becomes the strings '1', '2' and '3', which constants turns into
 * numbers.
 */
const [major, minor, patch] = createRequire(import.meta.url)('react-native/package.json').version.split('.')

export type Platform = 'android' | 'ios'
type Members = Record<string, unknown>
type Answers = Record<string, Members>
/** Makes an object of the app's own engine. */
type Plain = (values: Members) => Members
type Tell = (...values: unknown[]) => void

const nothing = () => undefined
/**
 * `then` must stay unknown: await would take a made-up one for a promise's and wait for ever, as
 * it never calls back. JSON.stringify would likewise call a made-up `toJSON`.
 */
const isName = (key: string | symbol): key is string =>
  typeof key === 'string' && !['then', 'toJSON', '__esModule', '$$typeof', 'default'].includes(key)

/** Knows what it is told, and answers everything else that it is asked for with `otherwise`. */
function answering(known: object, otherwise: (name: string) => unknown): Members {
  return new Proxy(known as Members, {
    get: (members, key) => {
      // Reflect.has looks at the prototype as well, so the methods of EventEmitter are found, not
      // made up. A member told as undefined counts as known too: queueAndExecuteBatchedOperations
      // stays undefined.
      if (Reflect.has(members, key) || !isName(key)) return Reflect.get(members, key)
      // Kept on the object itself, so a second read gives the same function or class.
      members[key] = otherwise(key)
      return members[key]
    },
    has: () => true,
  })
}

/** Tools of developers, which no phone of a user has. */
const ABSENT = ['RedBox', 'LogBox', 'EXDevLauncher', 'DevLoadingView', 'JSCHeapCapture', 'ExpoGo', 'ExpoObserve']
const ABSENT_TOO = ['NativeReactDevToolsRuntimeSettingsModule', 'ReactDevToolsSettingsManager', 'ExpoAppMetrics']
const isAbsent = (name: string) => [...ABSENT, ...ABSENT_TOO].includes(name)

/** Makes each module once, as the app compares them. */
function modulesFrom(create: (name: string) => Members) {
  const made = new Map<string, Members>()
  return (name: string) => {
    // Null, and not an empty module, says that there is none; expoGlobal turns it into undefined.
    if (isAbsent(name)) return null
    const module = made.get(name) ?? create(name)
    made.set(name, module)
    return module
  }
}

const {width, height} = SCREEN
const size = {width, height, scale: 1, fontScale: 1}
/**
 * With a scale of 1, and 160 dpi as Android's baseline density, a pixel equals a layout unit, so
 * both platforms report the same size.
 */
const pixels = {...size, densityDpi: 160}

function constants(platform: Platform, plain: Plain): Answers {
  const isAndroid = platform === 'android'
  const system = isAndroid
    ? {Version: 35, Release: '15', Model: '', Brand: '', Manufacturer: '', Fingerprint: '', uiMode: 'normal'}
    : {osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone', forceTouchAvailable: false}
  const told: Answers = {
    PlatformConstants: {
      isTesting: false,
      isDisableAnimations: false,
      reactNativeVersion: {major: Number(major), minor: Number(minor), patch: Number(patch), prerelease: null},
      ...system,
    },
    DeviceInfo: {
      Dimensions: isAndroid
        ? {windowPhysicalPixels: pixels, screenPhysicalPixels: pixels}
        : {window: size, screen: size},
      isEdgeToEdge: true,
    },
    SourceCode: {scriptURL: isAndroid ? 'assets://index.android.bundle' : 'file:///main.jsbundle'},
    I18nManager: {isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_GB'},
    StatusBarManager: {HEIGHT: 24},
    AppState: {initialAppState: 'active'},
    SettingsManager: {settings: {}},
    DialogManagerAndroid: {buttonClicked: 'clicked', dismissed: 'dismissed', buttonPositive: -1, buttonNegative: -2},
    NativeRNFBTurboApp: {
      NATIVE_FIREBASE_APPS: [{appConfig: {name: '[DEFAULT]'}, options: {}}],
      FIREBASE_RAW_JSON: '{}',
    },
  }
  // getConstants is an ordinary member, so it merges with what essential tells: StatusBarManager
  // ends up with both getConstants and getHeight. The values pass through `plain` at each call,
  // not here.
  return Object.fromEntries(Object.entries(told).map(([name, values]) => [name, {getConstants: () => plain(values)}]))
}

/**
 * One object for both LinkingManager and IntentAndroid. The null says that no link started the
 * app.
 */
const links = {getInitialURL: async () => null, canOpenURL: async () => true, openURL: async () => true}

const off = (tell: Tell) => tell(false)

/** What the app cannot do without on React Native's side. */
const essential = (): Answers => ({
  StatusBarManager: {getHeight: (tell: Tell) => tell({height: 47})},
  AppState: {getCurrentAppState: (tell: Tell) => tell({app_state: 'active'})},
  Appearance: {getColorScheme: () => 'light'},
  NativePerformanceCxx: {now: () => performance.now(), getSupportedPerformanceEntryTypes: () => []},
  NativeMicrotasksCxx: {queueMicrotask},
  NativeIdleCallbacksCxx: {
    // The deadline has 10 ms left whenever it is asked, so a task need not stop early. The result
    // is Node's timer, which is why clearTimeout can cancel it.
    requestIdleCallback: (task: Tell) => setTimeout(task, 1, {didTimeout: false, timeRemaining: () => 10}),
    cancelIdleCallback: clearTimeout,
  },
  LinkingManager: links,
  IntentAndroid: links,
  AccessibilityInfo: answering({}, () => off),
  AccessibilityManager: answering({}, (name) => (name.startsWith('getCurrent') ? off : nothing)),
  ShareModule: {share: async () => ({action: 'sharedAction'})},
  RNCNetInfo: {
    getCurrentState: async () => ({type: 'wifi', isConnected: true, isInternetReachable: true, details: {}}),
  },
  ImageLoader: {getSize: async () => [100, 100], prefetchImage: async () => true, queryCache: async () => ({})},
  RNGestureHandlerModule: {installUIRuntimeBindings: () => true, install: () => true},
  // Animations are over at once.
  NativeAnimatedModule: {
    // There are no frames in between: after 5 ms the callback hears that the animation finished at
    // toValue, or at 0 where the configuration has none.
    startAnimatingNode: (_node: number, _tag: number, {toValue = 0}: {toValue?: number}, tell: Tell) =>
      void setTimeout(tell, 5, {finished: true, value: toValue, offset: 0}),
    getValue: (_tag: number, tell: Tell) => tell(0),
    queueAndExecuteBatchedOperations: undefined,
  },
})

/** The modules of React Native and its libraries. What is not told here, by `own` either, answers with nothing. */
export function nativeModules(platform: Platform, plain: Plain, own: Answers) {
  // The order matters: where two sources tell the same member, the later one wins, so `own` can
  // replace what is told here.
  const sources = [constants(platform, plain), essential(), own]
  // NativeAnimatedTurboModule is looked up as NativeAnimatedModule, so both names get the same
  // answers, though each has its own module. A name that no source knows is no error, as
  // Object.assign skips undefined.
  return modulesFrom((name) => {
    const known = Object.assign({}, ...sources.map((source) => source[name.replace('AnimatedTurbo', 'Animated')]))
    return answering(known, (member) => (member === 'getConstants' ? () => ({}) : nothing))
  })
}

type Listener = (...values: unknown[]) => void

/**
 * `heard` is private to TypeScript only, and has to be: these methods also run with a proxy from
 * answering as `this`, through which a #private field could not be read.
 */
class EventEmitter {
  private heard = new Map<string, Set<Listener>>()
  addListener(name: string, listener: Listener) {
    // A set keeps a listener that is added twice only once, and the first `remove` then ends it
    // for both.
    const listeners = this.heard.get(name) ?? new Set()
    this.heard.set(name, listeners.add(listener))
    return {remove: () => listeners.delete(listener)}
  }
  removeAllListeners = (name: string) => this.heard.delete(name)
  listenerCount = (name: string) => this.heard.get(name)?.size ?? 0
  emit(name: string, ...values: unknown[]) {
    // The set is read live: a listener removed by an earlier one is not called any more, and one
    // added meanwhile still is.
    for (const listener of this.heard.get(name) ?? []) listener(...values)
  }
}
class SharedObject extends EventEmitter {
  release = nothing
}

const HERE = {coords: {latitude: 51.59, longitude: -0.12, accuracy: 10}, timestamp: 0}
const PHOTO = {uri: 'file:///photo.jpg', width: 100, height: 100}
const locale = {languageCode: 'en', languageTag: 'en-GB', regionCode: 'GB', currencyCode: 'GBP'}
const notifications = async () => ({status: 'granted', granted: true, ios: {status: 2}})
const randomBytes = (size: number) => webcrypto.getRandomValues(new Uint8Array(size))

const expoAnswers = (): Answers => ({
  ExpoLocalization: {getLocales: () => [locale], getCalendars: () => [{timeZone: 'Europe/London'}]},
  ExpoCrypto: {getRandomBytes: randomBytes, getRandomValues: webcrypto.getRandomValues, randomUUID},
  ExpoSecureStore: {getValueWithKeySync: () => null},
  ExponentConstants: {manifest: '{}', executionEnvironment: 'bare'},
  ExpoApplication: {nativeApplicationVersion: version},
  ExpoDevice: {isDevice: true},
  ExpoLocation: {getCurrentPositionAsync: async () => HERE, getLastKnownPositionAsync: async () => HERE},
  ExpoNotificationPermissionsModule: {getPermissionsAsync: notifications, requestPermissionsAsync: notifications},
  ExpoImageManipulator: {manipulate: () => ({renderAsync: async () => ({saveAsync: async () => PHOTO})})},
  ExponentImagePicker: {launchImageLibraryAsync: async () => ({canceled: false, assets: [PHOTO]})},
})

/** `expo`, through which Expo's modules meet their native side. */
export function expoGlobal() {
  const answers = expoAnswers()
  // Modules bring classes too, for files, players and so on; their objects answer with nothing as well.
  const objects = () =>
    class extends SharedObject {
      /**
       * An object returned from a constructor becomes the result of `new`, for subclasses too. The
       * proxy still passes `instanceof`, as it leaves questions about the prototype to `this`.
       */
      constructor() {
        super()
        // biome-ignore lint/correctness/noConstructorReturn: the stand-in takes the object's place.
        return answering(this, () => nothing) as never
      }
    }
  const module = modulesFrom((name) =>
    answering(Object.assign(new EventEmitter(), answers[name]), (member) => {
      // A capital and then a small letter means a class: `AudioPlayer` would get one, `MAX_SIZE`
      // would not.
      if (/^[A-Z][a-z]/.test(member)) return objects()
      return member.endsWith('Async') ? async () => null : nothing
    }),
  )
  return {
    EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    NativeModule: EventEmitter,
    uuidv4: randomUUID,
    getViewConfig: () => ({validAttributes: {}, directEventTypes: {}}),
    modules: new Proxy({}, {get: (_, name) => (isName(name) ? (module(name) ?? undefined) : undefined)}),
  }
}

/**
 * Lives in memory and begins empty. Values come back as they were set, without conversion, and as
 * undefined where the key is unknown.
 */
function keyValueStore() {
  const values = new Map<string, unknown>()
  const get = (key: string) => values.get(key)
  return {
    getString: get,
    getBoolean: get,
    set: (key: string, value: unknown) => void values.set(key, value),
    remove: (key: string) => values.delete(key),
    clearAll: () => values.clear(),
  }
}

/** The libraries that are built with Nitro; the app's key-value store is one of them. */
export function nitroModules() {
  // Each createMMKV call makes a separate, empty store, whatever configuration it gets, so two
  // calls share no values.
  const stores = answering({createMMKV: () => answering(keyValueStore(), () => nothing)}, () => nothing)
  return {
    version: createRequire(import.meta.url)('react-native-nitro-modules/package.json').version,
    createHybridObject: (name: string) => (name === 'MMKVFactory' ? stores : answering({}, () => () => '')),
    hasHybridObject: () => true,
    isHybridObject: () => false,
  }
}

/** Animated values keep what they begin with, as there is no second thread. */
export const animationThread = () => answering({}, (name) => () => (/get/i.test(name) ? false : {}))
