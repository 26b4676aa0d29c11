import {addTexts} from '@/core/i18n/i18n'
import {isTextKey, type Translate} from '@/core/i18n/t'
import {countries} from '@/platform/phoneNumbers'
import countryTexts from '../countryTexts'

// They come with the one screen that names countries.
addTexts(countryTexts)

export const DEFAULT_COUNTRY_CODE = 'gb'

export interface Country {
  code: string
  name: string
}

/** The country of a language tag such as "en-US" or "zh-Hans-HK". */
export function getCountryCode(locale = '') {
  const region = /-([a-z]{2})(?:-|$)/i.exec(locale)?.[1]?.toLowerCase() ?? ''
  return countries.includes(region) ? region : DEFAULT_COUNTRY_CODE
}

/** The table of phone numbers may know a country that the texts do not name. */
export function getCountryName(code: string, t: Translate) {
  const key = `components.telephoneInput.countries.${code}`
  return isTextKey(key) ? t(key) : code.toUpperCase()
}

/** Every country with phone numbers, by name. */
export const getCountries = (t: Translate): Country[] =>
  countries.map((code) => ({code, name: getCountryName(code, t)})).sort((a, b) => a.name.localeCompare(b.name))
