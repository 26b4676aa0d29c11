/*
 * Checks that a language tag yields its country or "gb", and that no listed country shows its raw
 * text key as its name.
 */
import {t} from '@/core/i18n/t'
import {getCountries, getCountryCode} from './countries'

test.each([
  ['en-US', 'us'],
  ['zh-Hans-HK', 'hk'],
  ['es-419', 'gb'],
  ['en', 'gb'],
  [undefined, 'gb'],
])('the country of %s is %s', (tag, code) => {
  expect(getCountryCode(tag)).toBe(code)
})

test('every country that has phone numbers has a name', () => {
  const nameless = getCountries(t).filter(({name}) => name.includes('telephoneInput'))
  expect(nameless).toEqual([])
})
