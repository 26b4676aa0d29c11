import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {readForm} from './form'

/** Puts a tag at the end of the listing's tags, or takes it away. */
export const setArticleTag =
  (tag: string, selected: boolean): Thunk =>
  (dispatch, getState) => {
    const others = (readForm(getState(), 'tags', 'value') ?? []).filter((one) => one !== tag)
    dispatch({type: ACTION_TYPES.ARTICLE_TAG_CHANGE, payload: {tags: selected ? [...others, tag] : others}})
  }
