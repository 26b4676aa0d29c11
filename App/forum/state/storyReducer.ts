/*
 * Holds the new post as one entry of `value` and `error` per field. A change to a field clears
 * that field's error alone, while a failed creation rewrites the errors of every field and leaves
 * the values for another try.
 */
import {fromJS} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {toSlice} from '@/core/store/records'
import type {Slice} from '@/core/store/types'
import {newStory} from './story'
import type {StoryErrors} from './storyPayloads'

const initialState = toSlice(newStory)

/** Replaces all errors at once. That of the writer stands under the text. */
const withErrors = (state: Slice, {error, ...errors}: StoryErrors) =>
  state.map((entry, field) => {
    const own = errors[field as keyof typeof errors]
    // Fields without a code get null, which clears errors of an earlier try.
    return (entry as Slice).set('error', (field === 'content' && error) || own || null)
  })

/** The form for a new post. */
export const storyReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.STORY_FIELD_CHANGE]: (state, {payload: {field, value}}) =>
    state.set(field, fromJS({value: value ?? null, error: null})),
  [ACTION_TYPES.STORY_CREATE_FAIL]: (state, {payload}) => withErrors(state, payload),
  [ACTION_TYPES.STORY_RESET]: () => initialState,
})
