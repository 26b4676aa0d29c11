/*
 * Finds the error of the given members in the form, stopping at the first; pickup times count just
 * for the category that is now chosen.
 */
import type {RootState} from '@/core/store/types'
import type {ErrorKey} from './articleFormReducer'
import {type ArticleForm, readForm} from './form'

function errorOf(form: ArticleForm, member: ErrorKey) {
  if (member === 'error') return form.error
  return member === 'pickupTimes' ? form.pickupTimes[form.category]?.error : form[member].error
}

export const isWrong = (state: Pick<RootState, 'article'>, members: readonly ErrorKey[]) =>
  members.some((member) => errorOf(readForm(state), member))
