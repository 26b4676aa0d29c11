import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {Subcategory} from '@/listing/state/kinds'
import {redirectToArticleFoodType} from '@/navigation/redirects/articles'
import {readCollections} from './collections'
import {readForm} from './form'
import {openForm} from './openForm'

/** Whoever has collected food from businesses first says whose food it is, unless the answer was to be remembered. */
export const openFoodForm = (): Thunk => (dispatch, getState) => {
  const rememberUntil = Date.parse(readForm(getState(), 'collectionSlot', 'rememberUntil') ?? '')
  const mustAsk = readCollections(getState(), 'assignable').length > 0 && !(rememberUntil >= Date.now())
  if (!mustAsk) return dispatch(openForm(Subcategory.FREE_FOOD))
  const collectionSlot = {id: undefined, rememberUntil: undefined, error: null}
  dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {collectionSlot}})
  dispatch(redirectToArticleFoodType())
}
