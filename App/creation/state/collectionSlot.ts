import {currentLanguageTag} from '@/core/i18n/t'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {RootState, Thunk} from '@/core/store/types'
import {type AssignableCollection, readCollections} from './collections'
import {PLACEHOLDER_OPTION, readForm} from './form'

/** Ties the listing to a slot. Without a time the next listings ask again. */
export const setCollectionSlot =
  (id?: number | null, rememberUntil?: string): Thunk =>
  (dispatch) => {
    const slot = Number.isNaN(Number(id ?? Number.NaN)) ? PLACEHOLDER_OPTION : Number(id)
    const collectionSlot = {id: slot, rememberUntil, error: null}
    dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {collectionSlot}})
  }

/** The slot that the form names, as long as one may list for it. */
export function getChosenCollection(state: RootState) {
  const id = readForm(state, 'collectionSlot', 'id')
  return readCollections(state, 'assignable').find((slot) => slot.id === id)
}

/** The day and the time of a collection, as clocks at the store show them. */
export function getCollectionDateTimeFormatted(date: string, timeZone: string) {
  const write = (parts: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(currentLanguageTag, {...parts, timeZone}).format(new Date(date))
  return [
    write({weekday: 'short', day: 'numeric', month: 'short'}),
    write({hour: '2-digit', minute: '2-digit', hourCycle: 'h23'}),
  ].join(' • ')
}

export const getStoreAddressFormatted = (parts: readonly (string | undefined)[]) => parts.filter(Boolean).join(', ')

/** When and where a collection is, each on a line of its own. */
export const describeCollection = (slot: AssignableCollection) => ({
  time: getCollectionDateTimeFormatted(slot.collectionTime, slot.storeTimezone),
  address: getStoreAddressFormatted([slot.storeAddressLine1, slot.storeAddressCity, slot.storePostcode]),
})
