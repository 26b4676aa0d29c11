import {useCallback} from 'react'
import {beginAnew} from '@/core/api/sendOnce'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {readStories} from './stories'

/** Where words are written: below a post, or in place of a comment. */
export const newCommentOn = (storyId: number) => `story-${storyId}`
export const changeOf = (commentId: number) => `comment-${commentId}`

/** Words that are being written. They lie in the store, so that neither going back nor a reload loses them. */
export function useUnsentWords(place: string) {
  const dispatch = useDispatch()
  const text = useSelector((state) => readStories(state, 'drafts', place))
  const setText = useCallback(
    (changed?: string) => {
      if (!changed) beginAnew(place)
      dispatch({type: 'STORY_COMMENT_DRAFTED', payload: {place, text: changed}})
    },
    [dispatch, place],
  )
  return [text, setText] as const
}

/** Forgets words that have been sent, unless somebody has gone on writing. */
export const forgetWords =
  (place: string, sent: string): Thunk =>
  (dispatch, getState) => {
    if (readStories(getState(), 'drafts', place) === sent) dispatch({type: 'STORY_COMMENT_DRAFTED', payload: {place}})
  }
