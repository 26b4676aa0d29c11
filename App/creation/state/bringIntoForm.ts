import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {fetchListOfArticles} from '@/listing/state/fetchArticlesById'
import {Subcategory} from '@/listing/state/kinds'
import {takeKept} from '@/platform/reloadMemory'
import {type FormChange, readForm} from './form'
import {setEditable} from './setEditable'

/** What the page of the form keeps for itself when it is loaded again. Photos that have not arrived are lost by that. */
export const formToKeep: Thunk<string> = (_dispatch, getState) => {
  const {asStored, draft, photo, ...written} = readForm(getState())
  const preview = photo.preview.filter(({uid}) => uid).map(({localImage, ...arrived}) => arrived)
  return JSON.stringify({...written, photo: {...photo, preview}})
}

/** Puts the listing of a page into the form, or a new one. */
export const bringIntoForm =
  (id?: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (id) {
      await dispatch(fetchListOfArticles([id]))
      await dispatch(setEditable(id))
    } else {
      dispatch({type: ACTION_TYPES.ARTICLE_CREATE_OPEN, payload: {category: Subcategory.FREE_FOOD, clearData: false}})
    }
  }

/** Gives the form back what had been written on its page before a reload. */
export const restoreWritten =
  (id?: number): Thunk =>
  (dispatch) => {
    const written: FormChange | null = JSON.parse(takeKept() ?? 'null')
    if (written?.id === (id ?? null)) dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: written})
  }
