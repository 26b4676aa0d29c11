import {useCallback} from 'react'
import {useDispatch, useSelector} from '@/core/store/hooks'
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
