import {t} from '@/core/i18n/t'
import type {Thunk} from '@/core/store/types'
import type {Subcategory} from '@/listing/state/kinds'
import {redirectToArticleCreate} from '@/navigation/redirects/articles'
import {alert} from '@/platform/alert'
import {isBegun, readForm} from './form'
import {setCategory} from './setCategory'

const carryOn =
  (category: Subcategory): Thunk =>
  (dispatch, getState) => {
    const leads = redirectToArticleCreate({category})
    // Opening the form anew brings a draft back from behind a stored listing, but empties the photos of one in front.
    if (readForm(getState(), 'draft')) dispatch(leads)
    if (category !== readForm(getState(), 'category')) dispatch(setCategory(category))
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
    const form = readForm(getState())
    if (!isBegun(form) && !form.draft) return dispatch(startAfresh(category))
    const texts = 'scenes.articleCreate.unfinished'
    alert(t(`${texts}.title`), t(`${texts}.message`), [
      {text: t(`${texts}.startAfresh`), onPress: () => dispatch(startAfresh(category, true))},
      {text: t(`${texts}.carryOn`), onPress: () => dispatch(carryOn(category))},
    ])
  }
