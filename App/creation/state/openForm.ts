import {t} from '@/core/i18n/t'
import type {RootState, Thunk} from '@/core/store/types'
import type {Subcategory} from '@/listing/state/kinds'
import {redirectToArticleCreate} from '@/navigation/redirects/articles'
import {alert} from '@/platform/alert'
import {readForm} from './form'
import {setCategory} from './setCategory'

/** Whether somebody has begun a new listing and left it. */
function isBegun(state: RootState) {
  const {id, photo, title, description, price} = readForm(state)
  return !id && Boolean(photo.preview.length || title.value || description.value || price.value)
}

const carryOn =
  (category: Subcategory): Thunk =>
  (dispatch, getState) => {
    if (category !== readForm(getState(), 'category')) dispatch(setCategory(category))
    // Not dispatched, this only leads there: a form that opens anew loses its photos.
    redirectToArticleCreate()
  }

const startAfresh =
  (category: Subcategory, clearData = false): Thunk =>
  (dispatch) => {
    dispatch(redirectToArticleCreate({category, clearData}))
    dispatch(setCategory(category))
  }

/** Opens the form for a new listing. What was begun and never saved is only thrown away when the user says so. */
export const openForm =
  (category: Subcategory): Thunk =>
  (dispatch, getState) => {
    if (!isBegun(getState())) return dispatch(startAfresh(category))
    const texts = 'scenes.articleCreate.unfinished'
    alert(t(`${texts}.title`), t(`${texts}.message`), [
      {text: t(`${texts}.startAfresh`), onPress: () => dispatch(startAfresh(category, true))},
      {text: t(`${texts}.carryOn`), onPress: () => dispatch(carryOn(category))},
    ])
  }
