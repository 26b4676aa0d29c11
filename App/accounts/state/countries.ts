import {addTexts} from '@/core/i18n/i18n'
import type {Translate} from '@/core/i18n/t'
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

/** Every country with phone numbers, by name. */
export const getCountries = (t: Translate): Country[] =>
  countries
    .map((code) => ({code, name: t(`components.telephoneInput.countries.${code}`)}))
    .sort((a, b) => a.name.localeCompare(b.name))
