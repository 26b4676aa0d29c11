/*
 * Turns each input of the new post form into the same action with a field and a value, so that one
 * handler in the reducer serves them all.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {StoryField, StoryForm, StoryPhoto} from './story'

/**
 * `Field` ties the value to its field, so text for `categoryId` does not compile.
 */
const change =
  <Field extends StoryField>(field: Field, value?: StoryForm[Field]['value']): Thunk =>
  (dispatch) => {
    dispatch({type: ACTION_TYPES.STORY_FIELD_CHANGE, payload: {field, value}})
  }

export const updateContent = (text: string) => change('content', text)
export const setCategory = (id: number) => change('categoryId', id)
export const setVisibility = (isLocal: boolean) => change('local', isLocal)
export const setUrl = (url: string) => change('linkUrl', url)
export const addPhoto = (photo: StoryPhoto) => change('banner', photo)
/**
 * Without a value, the reducer stores null.
 */
export const removePhoto = () => change('banner')

/** Empties the form. */
export const reset = (): Thunk => (dispatch) => {
  dispatch({type: ACTION_TYPES.STORY_RESET})
}
