import {deviceLanguage, deviceLanguageTag} from '@/platform/locale'

/** The language code of the device's first choice, such as "es"; none when the device names no language. */
export const currentLocale = deviceLanguage

/** Its language and region, such as "en-GB": for formatting numbers, prices and dates. */
export const currentLanguageTag = deviceLanguageTag ?? 'en-US'
