import {getLocales} from 'expo-localization'

const [preferred] = getLocales()

/** The device's first choice: its language, such as "en", and with the region, such as "en-GB". */
export const deviceLanguage = preferred?.languageCode ?? undefined
export const deviceLanguageTag = preferred?.languageTag
