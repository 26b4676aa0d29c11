import i18next from 'i18next'
import {initReactI18next} from 'react-i18next'
import {resources} from './resources'

i18next.use(initReactI18next).init({
  lng: 'en',
  fallbackLng: 'en',
  resources,
  initAsync: false,
  interpolation: {escapeValue: false},
})

export {resources}
export default i18next
