import {useCallback} from 'react'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {readConversations} from './conversations'

/** What stands in a message's field. It lies in the store, so that neither going back nor a reload loses it. */
export function useDraft(thread: string, greeting = '') {
  const dispatch = useDispatch()
  const draft = useSelector((state) => readConversations(state, 'drafts', thread))
  const setDraft = useCallback(
    (text?: string) => dispatch({type: 'MESSAGE_DRAFTED', payload: {thread, text}}),
    [dispatch, thread],
  )
  return [draft ?? greeting, setDraft] as const
}

/** Empties the field of words that have been sent, unless somebody has gone on writing. */
export const forgetDraft =
  (thread: string, sent: string): Thunk =>
  (dispatch, getState) => {
    if (readConversations(getState(), 'drafts', thread) === sent) dispatch({type: 'MESSAGE_DRAFTED', payload: {thread}})
  }
