import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Slice, Thunk} from '@/core/store/types'
import {subcategoryFromArticle} from '@/listing/state/subcategory'

const log = logger('app:redux:modules:user-articles:set-editable')

export const NOT_LOADED = 'not-loaded'
export const NOT_ALLOWED = 'not-allowed'

/** Puts one of the user's own listings into the listing form. */
export const setEditable =
  (id: number, isCloning = false, isRelisting = false): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const {account, article: form, articles} = getState()
    const listing = articles.getIn(['items', String(id)]) as Slice | undefined
    if (listing?.get('loadStatus') !== 'LOADED') throw NOT_LOADED
    if (account.get('id') !== listing.get('userId')) {
      log(`Not allowing user ID ${account.get('id')} to edit article by ${listing.get('userId')}`)
      throw NOT_ALLOWED
    }
    const payload = {
      id,
      isCloning,
      isRelisting,
      collectionRememberUntil: form.getIn(['collectionSlot', 'rememberUntil']),
      status: listing.get('status'),
      category: subcategoryFromArticle(listing),
    }
    dispatch({type: ACTION_TYPES.ARTICLE_EDIT_SETUP, payload})
  }
