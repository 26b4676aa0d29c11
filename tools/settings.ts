/*
 * Decides which configuration values reach the app, and describes those that are missing,
 * malformed or unknown. A table pairs each setting with a check, a phrase for the message and when
 * it is needed. resolveSettings notes unknown keys, merges file and build, and only then checks
 * each value, because some checks depend on other settings. Problems are returned beside the
 * values and not thrown, so a caller has to look at them before it uses the values.
 */
import type {EnvironmentSettings} from '../App/core/config/EnvironmentConfig.ts'

type Value = string | number

interface Setting {
  /** Completes the sentence "KEY should be …". */
  shouldBe: string
  /**
   * Gets only values that are present; problemOf handles undefined before it calls this.
   */
  accepts: (value: Value) => boolean
  /** Development runs against the local service and does without the outside ones. */
  needed: 'always' | 'outside development' | 'never'
}

/**
 * A number fails whatever its digits, so settings that may be numbers bring an accepts of their
 * own. Expressions passed in must not carry the g flag, with which test would remember its
 * position between calls.
 */
const text = (pattern: RegExp) => (value: Value) => typeof value === 'string' && pattern.test(value)

const pattern = (shouldBe: string, expression: RegExp, needed: Setting['needed'] = 'always'): Setting => ({
  shouldBe,
  accepts: text(expression),
  needed,
})

/**
 * The lookbehind refuses a last slash, which the optional path would let through: a path of "/v2"
 * passes, "/v2/" and a lone "/" do not.
 */
const address = (needed: Setting['needed'] = 'always') =>
  pattern('an http or https address without a closing "/"', /^https?:\/\/[^\s/]+(\/\S*)?(?<!\/)$/, needed)

/**
 * The optional group takes the scheme and its first slash, so the same next slash serves both
 * forms. Something other than a slash must follow it: "/places" passes, "/" and "//places" fail.
 */
const addressOrPath = (needed: Setting['needed'] = 'always') =>
  pattern('an http or https address, or a path of the service such as "/places"', /^(https?:\/)?\/[^\s/]\S*$/, needed)

/**
 * A port fails as well, since the colon is not among the characters.
 */
const host = pattern('a host name such as "tavo.example", without scheme or path', /^[\w.-]+$/)

const environments = ['development', 'staging', 'production', 'qa', 'mango', 'cherry', 'banana']

/** The settings that the app reads; nothing else reaches the bundle. */
export const appSettings: Record<keyof EnvironmentSettings, Setting> = {
  ENV: {
    shouldBe: `one of ${environments.join(', ')}`,
    accepts: (value) => environments.includes(String(value)),
    needed: 'always',
  },
  API_URL: address(),
  STORAGE_PREFIX: pattern('a short lower-case word', /^[a-z]+$/),
  CLIENT_ID: pattern('20 to 64 letters and digits', /^[A-Za-z0-9]{20,64}$/),
  CLIENT_SECRET: pattern('20 to 64 letters and digits', /^[A-Za-z0-9]{20,64}$/),
  DIGEST_SIGNATURE_VERSION: pattern('"tavo-app-v1", or empty for unsigned requests', /^(tavo-app-v\d+)?$/),
  DIGEST_SHARED_KEY: pattern('20 letters and digits', /^[A-Za-z0-9]{20}$/),
  PHOTO_LINK_SALT: pattern('10 characters', /^\S{10}$/),
  GOOGLE_MAPS_API_KEY: pattern('a maps key of 39 characters', /^[\w-]{39}$/, 'outside development'),
  MIXPANEL_KEY: pattern('a project token of 32 hex digits', /^[0-9a-f]{32}$/, 'outside development'),
  FACEBOOK_APP_ID: {
    shouldBe: 'a number',
    // Both 123 and "123" pass, and the value keeps the type it came with.
    accepts: (value) => /^\d+$/.test(String(value)),
    needed: 'never',
  },
  ADVERT_UNITS: pattern(
    'units such as "browse.ios=ca-app-pub-1/2&browse.android=ca-app-pub-1/3"',
    /^\w+\.(ios|android)=[^&=]+(&\w+\.(ios|android)=[^&=]+)*$/,
    'never',
  ),
  TRANSLATION_TEXT_URL: addressOrPath('never'),
  VOLUNTEER_HUB_APPLICATION_NAME: pattern('an application name', /^\S+$/),
  VOLUNTEER_HUB_BASE_URL: address(),
  REMEMBER_COLLECTION_DURATION_MS: {
    shouldBe: 'a whole number of milliseconds',
    // The text "5" fails here, so a build's override passes only where the file holds a number
    // too, which makes overridden convert it.
    accepts: (value) => Number.isInteger(value) && Number(value) > 0,
    needed: 'never',
  },
  APPLE_APP_ID: pattern("the app's number in the App Store", /^\d+$/, 'never'),
  ANDROID_APP_ID: pattern('an Android package name', /^\w+(\.\w+)+$/),
  RATING_FALLBACK_URL: address(),
  UPGRADE_LINK: address(),
  VIDEO_PAGES_URL: addressOrPath(),
  PRODUCTION_WEB_HOST: host,
  STAGING_WEB_HOST: host,
  SHARE_LINK_HOST: host,
  NEIGHBOUR_NETWORK_HOST: host,
  HELP_SITE_DOMAIN: host,
  FACEBOOK_GRAPH_URL: addressOrPath(),
  GEOLOCATION_URL: addressOrPath(),
  PLACES_URL: addressOrPath(),
  MAP_TILES_URL: pattern(
    'an address or path that holds {z}, {x} and {y}',
    /^(https?:\/)?\/(?=.*\{z\})(?=.*\{x\})(?=.*\{y\})\S+$/,
  ),
  REMOTE_CONFIG: pattern(
    'switches such as "usage_model=true&show_events=on"',
    /^[\w.-]+=[^&=]*(&[\w.-]+=[^&=]*)*$/,
    'never',
  ),
}

/** Settings of the native projects and of outside tools. They may stand beside the others but are never bundled. */
const otherSettings = [
  'BUILD_NUMBER',
  'APPLE_TEAM_ID',
  'ANDROID_KEY_FINGERPRINTS',
  'FACEBOOK_CLIENT_TOKEN',
  'GOOGLE_SERVICES_ANDROID',
  'GOOGLE_SERVICES_IOS',
  'AIRSHIP_APP_KEY',
  'AIRSHIP_APP_SECRET',
  'EMBRACE_ANDROID_APP_ID',
  'EMBRACE_IOS_APP_ID',
  'EMBRACE_API_TOKEN',
  'ADMOB_ANDROID_APP_ID',
  'ADMOB_IOS_APP_ID',
  'SENDER_ID',
  'APPSFLYER_DEV_KEY',
  'LOGO_HEX_COLOUR',
  'DEBUG_LOG',
  'LOCO_READ_KEY',
  'LOCO_WRITE_KEY',
  'SERVER_URL',
]

type Values = Record<string, Value | undefined>

/**
 * Looks at own keys only; with "in", a key such as "toString" would pass as a setting.
 */
const isAppSetting = (key: string): key is keyof EnvironmentSettings => Object.hasOwn(appSettings, key)

/** Build settings are texts; a number in the configuration file stays a number. */
const overridden = (value: Value | undefined, override: string | undefined) =>
  override === undefined ? value : /^\d+$/.test(override) && typeof value === 'number' ? Number(override) : override

function problemOf(key: keyof EnvironmentSettings, value: Value | undefined, values: Values) {
  const {shouldBe, accepts, needed} = appSettings[key]
  // A value that is present is checked even if the setting is never needed: an empty ADVERT_UNITS
  // is a problem, an absent one is not.
  if (value !== undefined) return accepts(value) ? undefined : `${key} should be ${shouldBe}.`
  // An empty version and an absent one both lift the need for the key, but the absent version is
  // reported itself.
  const unsigned = key === 'DIGEST_SHARED_KEY' && !values.DIGEST_SIGNATURE_VERSION
  if (unsigned || needed === 'never' || (needed === 'outside development' && values.ENV === 'development')) return
  return `${key} is missing: set TAVO_${key} to ${shouldBe}.`
}

/** The app's settings, from the configuration file and the build's own settings, or one sentence for each problem. */
export function resolveSettings(file: Values, build: Record<string, string | undefined>) {
  // Only the file's keys are searched for strangers. Build variables are looked up by name, so
  // others are ignored.
  const problems = Object.keys(file)
    .filter((key) => !isAppSetting(key) && !otherSettings.includes(key))
    .map((key) => `${key} is no setting of the app: check its spelling.`)
  // Filled from the table and not from the file, which leaves out the settings of outside tools.
  // An absent setting keeps its key, with undefined as its value.
  const values: Values = {}
  for (const key of Object.keys(appSettings)) {
    // The file's name decides the environment, so that one build never carries the name of another.
    values[key] = key === 'ENV' ? file[key] : overridden(file[key], build[`TAVO_${key}`])
  }
  // The filter drops nothing; it narrows the strings of Object.keys to the type that problemOf
  // takes.
  for (const key of Object.keys(appSettings).filter(isAppSetting)) {
    const problem = problemOf(key, values[key], values)
    if (problem) problems.push(problem)
  }
  return {values, problems}
}
