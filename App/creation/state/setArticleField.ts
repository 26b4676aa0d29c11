import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {ArticleForm, Entry, FormChange} from './form'

/** The members of the form that hold one value and its error. */
type EntryKey = {
  [Key in keyof ArticleForm]-?: NonNullable<ArticleForm[Key]> extends Entry<string | number | boolean> ? Key : never
}[keyof ArticleForm]

/** Writes what somebody enters into the form, and takes away what was wrong with it. */
export const setArticleField =
  <Key extends EntryKey>(field: Key, value: NonNullable<ArticleForm[Key]>['value']): Thunk =>
  (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {[field]: {value, error: null}} as FormChange})
  }
