import {useCallback, useEffect, useState} from 'react'
import {errorType} from '@/core/api/errors'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {fetchConversation} from './fetchConversation'

const log = logger('app:conversations:use-fetch-conversation')

/** Asks for a conversation as long as it is missing. Gives the kind of the failure, if it did not come, and another try. */
export function useFetchConversation(id: number | undefined, isMissing: boolean) {
  const dispatch = useDispatch()
  const [failure, setFailure] = useState<string>()
  const load = useCallback(() => {
    if (!id) return
    setFailure(undefined)
    dispatch(fetchConversation(id)).catch((reason: unknown) => {
      log('Failed to load a conversation', reason)
      setFailure(errorType(reason))
    })
  }, [dispatch, id])
  useEffect(() => {
    if (isMissing) load()
  }, [isMissing, load])
  return {failure, load}
}
