import i18next, {type BackendModule} from 'i18next'
import {initReactI18next} from 'react-i18next'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {currentLocale} from './locale'
import {fetchTexts} from './remoteTexts'
import {resources, type Texts} from './resources'

// The engine always works in "en". The device's language only decides which file is loaded as its texts.
const ENGINE_LANGUAGE = 'en'
const file = currentLocale === 'es' ? 'es' : 'en'
const host = EnvironmentConfig.TRANSLATION_TEXT_URL?.replace(/\/$/, '')

/** The newest texts from the host, or all of the built-in ones: never a mixture. */
const loader: BackendModule = {
  type: 'backend',
  init: () => undefined,
  read: (_language, _namespace, done) => {
    const finish = (texts: Texts = resources.en.translation) => done(null, texts)
    if (host) fetchTexts(`${host}/${file}.json`).then(finish)
    else finish()
  },
}

i18next
  .use(initReactI18next)
  .use(loader)
  .init({
    lng: ENGINE_LANGUAGE,
    fallbackLng: ENGINE_LANGUAGE,
    debug: __DEV__ && !EnvironmentConfig.__TEST__,
    initAsync: false,
    interpolation: {escapeValue: false},
  })

export {resources}
export default i18next
