import i18next, {type BackendModule} from 'i18next'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {currentLocale} from './locale'
import {mergeTexts, type Texts} from './mergeTexts'
import {fetchTexts} from './remoteTexts'
import {resources} from './resources'

// The engine always works in "en". The device's language only decides which file is loaded as its texts.
const ENGINE_LANGUAGE = 'en'
const file = currentLocale === 'es' ? 'es' : 'en'
const host = EnvironmentConfig.TRANSLATION_TEXT_URL?.replace(/\/$/, '')

let builtIn: Texts = resources.en.translation
let isFromHost = false

/** The newest texts from the host, or all of the built-in ones: never a mixture. */
const loader: BackendModule = {
  type: 'backend',
  callbackApi: true,
  init: () => undefined,
  read: (_language, _namespace, done) => {
    const finish = (texts?: Texts) => {
      isFromHost = texts !== undefined
      done(null, texts ?? builtIn)
    }
    if (host) fetchTexts(`${host}/${file}.json`).then(finish)
    else finish()
  },
}

i18next.use(loader).init({
  lng: ENGINE_LANGUAGE,
  fallbackLng: ENGINE_LANGUAGE,
  debug: __DEV__ && !EnvironmentConfig.__TEST__,
  initAsync: false,
  interpolation: {escapeValue: false},
})

/** Completes the built-in texts with those of a part of the app that loads later. */
export function addTexts(...texts: Texts[]) {
  builtIn = mergeTexts(builtIn, ...texts)
  if (i18next.isInitialized && !isFromHost) i18next.addResourceBundle(ENGINE_LANGUAGE, 'translation', builtIn)
}

export {resources}
export default i18next
