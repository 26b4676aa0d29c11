import {useEffect} from 'react'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {fetchConversation} from './fetchConversation'

const log = logger('app:conversations:use-fetch-conversation')

/** Asks for a conversation as long as it is missing. */
export function useFetchConversation(id: number | undefined, isMissing: boolean) {
  const dispatch = useDispatch()
  useEffect(() => {
    if (!isMissing || !id) return
    dispatch(fetchConversation(id)).catch((failure: unknown) => log('Failed to load a conversation', failure))
  }, [dispatch, id, isMissing])
}
