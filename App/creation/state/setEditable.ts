/*
 * Loads a stored listing into the form after checking that it is loaded and belongs to the current
 * account. Every form element of its subcategory adds its part to one payload, which reaches the
 * store in a single action.
 */
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getArticle} from '@/listing/state/article'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {randomId} from '@/platform/randomId'
import {getAccountId} from '@/profiles/state/account'
import {getFormElements} from '../getFormElements'
import {type FormChange, readForm} from './form'

const log = logger('app:redux:modules:user-articles:set-editable')

export const NOT_LOADED = 'not-loaded'
export const NOT_ALLOWED = 'not-allowed'

/** Puts one of the user's own listings into the listing form. */
export const setEditable =
  (id: number, isCloning = false, isRelisting = false): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const userId = getAccountId(getState())
    const listing = getArticle(getState(), id)
    // Comes before the ownership check, which needs a listing that is present.
    if (listing?.loadStatus !== 'LOADED') throw NOT_LOADED
    if (userId !== listing.userId) {
      log(`Not allowing user ID ${userId} to edit article by ${listing.userId}`)
      throw NOT_ALLOWED
    }
    // The fresh key lets a save still under way notice that the form has moved on. These members
    // must be set before the loop, as collectionSlot reads collectionRememberUntil.
    const payload: FormChange = {
      key: randomId(),
      id,
      isCloning,
      isRelisting,
      collectionRememberUntil: readForm(getState(), 'collectionSlot', 'rememberUntil'),
      status: listing.status,
    }
    for (const {validate} of getFormElements(subcategoryFromArticle(listing))) validate.edit(listing, payload)
    dispatch({type: ACTION_TYPES.ARTICLE_EDIT_SETUP, payload})
  }
