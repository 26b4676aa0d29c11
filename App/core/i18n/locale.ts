import {getLocales} from 'expo-localization'

const [preferred] = getLocales()

/** The language code of the device's first choice, such as "es"; none when the device names no language. */
export const currentLocale = preferred?.languageCode ?? undefined

/** Its language and region, such as "en-GB": for formatting numbers, prices and dates. */
export const currentLanguageTag = preferred?.languageTag ?? 'en-US'
