import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {fetchListOfArticles} from '@/listing/state/fetchArticlesById'
import {Subcategory} from '@/listing/state/kinds'
import {randomId} from '@/platform/randomId'
import {readForm} from './form'
import {setEditable} from './setEditable'

/** Whether the form holds the listing of a page, or a new one. */
export const isInForm =
  (id?: number): Thunk<boolean> =>
  (_dispatch, getState) =>
    readForm(getState(), 'id') === (id ?? null)

export const keyOfForm: Thunk<string | undefined> = (_dispatch, getState) => readForm(getState(), 'key')

/** Puts the listing of a page into the form, or a new one, unless the page is not in front any more by then. */
export const bringIntoForm =
  (isInFront: () => boolean, id?: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    const isMissing = () => isInFront() && !dispatch(isInForm(id))
    if (id && isMissing()) {
      await dispatch(fetchListOfArticles([id]))
      if (isMissing()) await dispatch(setEditable(id))
    } else if (isMissing()) {
      dispatch({type: ACTION_TYPES.ARTICLE_CREATE_OPEN, payload: {category: Subcategory.FREE_FOOD, clearData: false}})
    }
    if (isInFront() && !dispatch(keyOfForm))
      dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {key: randomId()}})
  }
