import i18next from 'i18next'
import {useTranslation as useEngine} from 'react-i18next'

export {currentLanguageTag, currentLocale} from './locale'

export type TextValues = Record<string, unknown>
export type Translate = (key: string, values?: TextValues) => string

/** The text of a key, for code outside components. Nothing redraws when the texts change. */
export const t: Translate = (key, values) => i18next.t(key, values)

/** For components: waits until the texts are loaded. */
export const useTranslator = (): {t: Translate} => useEngine() as {t: Translate}

export const useTranslation = useTranslator
