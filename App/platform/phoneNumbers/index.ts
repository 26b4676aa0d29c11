import {
  AsYouType,
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/max'

/*
 * What is known of the world's phone numbers. It weighs more than many a screen, so only screens that ask for a number
 * may import it. Countries are lower-case two-letter codes.
 */

export interface PhoneNumber {
  valid: boolean
  /** Such as "MOBILE" or "FIXED_LINE"; absent while the number is not valid. */
  type?: string
  /** In the international form, "+447400123456". */
  value: string
  country?: string
}

const codeOf = (country: string) => country.toUpperCase() as CountryCode

export const countries: readonly string[] = getCountries().map((country) => country.toLowerCase())

export const callingCode = (country: string) => `+${getCountryCallingCode(codeOf(country))}`

/** Reads a number as people of that country write it, or in the international form. */
export function readNumber(text: string, country: string): PhoneNumber {
  const number = parsePhoneNumberFromString(text, codeOf(country))
  return {
    valid: number?.isValid() ?? false,
    type: number?.getType(),
    value: number?.number ?? '',
    country: number?.country?.toLowerCase(),
  }
}

/** A number, whole or half typed, with the blanks that people of that country put into it. */
export const spaced = (text: string, country: string) => new AsYouType(codeOf(country)).input(text)

/** A whole number as people of its own country write it. */
export const nationalForm = (value: string) => parsePhoneNumberFromString(value)?.formatNational() ?? value
