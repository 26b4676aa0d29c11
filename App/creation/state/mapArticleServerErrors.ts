import {ERROR_CODES, SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import type {FormErrors} from './serialisers'

type Refusal = {errors?: unknown} | undefined

const CODES = ERROR_CODES.article
const {items: ITEMS, price: PRICE} = SERVER_ERROR_MESSAGES.article

/** The refused members of a listing with what the service says about each; none when it has refused it as a whole. */
export const refusedMembers = (refusal: Refusal): Record<string, unknown> =>
  typeof refusal?.errors === 'object' && !Array.isArray(refusal.errors) ? {...refusal.errors} : {}

const textsOf = (messages: unknown) => (Array.isArray(messages) ? messages.map(String) : [])

/** The code with the number that ends the message, such as "BELOW_MINIMUM-50". */
function codeWithNumber(messages: unknown, start: string, code: string) {
  const message = textsOf(messages).find((text) => text.includes(start))
  return message && `${code}-${message.split(' ').at(-1)}`
}

/** What the service has refused in a listing, as the listing form's codes. */
export function mapArticleServerErrors(refusal?: Refusal): FormErrors {
  const members = refusedMembers(refusal)
  const {items, user, price} = members
  const blank = (code: string, ...names: string[]) => (names.some((name) => name in members) ? code : undefined)
  const codes: FormErrors = {
    title: blank(CODES.title.BLANK, 'title'),
    description: blank(CODES.description.BLANK, 'description'),
    pickupLocation: blank(CODES.pickupLocation.BLANK, 'lat', 'long'),
    pickupTimes: blank(CODES.pickupTimes.BLANK, 'collection_notes'),
    collectionSlot: blank(CODES.collectionSlot.BLANK, 'collection_id'),
    items:
      codeWithNumber(items, ITEMS.MAXIMUM, CODES.items.MAXIMUM) ??
      codeWithNumber(items, ITEMS.MINIMUM, CODES.items.MINIMUM),
    error: textsOf(user)[0]?.endsWith(SERVER_ERROR_MESSAGES.user.SUSPENDED) ? ERROR_CODES.user.SUSPENDED : undefined,
    price: codeWithNumber(price, PRICE.BELOW_MINIMUM, CODES.price.BELOW_MINIMUM),
  }
  return Object.fromEntries(Object.entries(codes).filter(([, code]) => code))
}

/** The number that a code ends with. */
export const numberBehind = (code: string) => Number(code.slice(code.lastIndexOf('-') + 1))
