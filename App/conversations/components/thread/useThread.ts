import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useMemo, useState} from 'react'
import {readConversations} from '@/conversations/state/conversations'
import {fetchOlderMessages, getThread, lookForMessages, refreshThread} from '@/conversations/state/thread'
import {errorType} from '@/core/api/errors'
import {useRecovery} from '@/core/api/recovery'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {watchForNews, watchWindowFocus} from '@/platform/windowFocus'
import {useOneAtATime} from '@/ui/useOneAtATime'

const log = logger('app:scenes:message-thread')

/** The messages of a conversation, brought up to date each time the user comes to them. */
export function useThread(conversationId: number) {
  const dispatch = useDispatch()
  const [failure, setFailure] = useState<string>()
  const [isLoadingMore, setLoadingMore] = useState(false)

  const refresh = useCallback(async () => {
    try {
      await dispatch(refreshThread(conversationId))
      setFailure(undefined)
    } catch (reason) {
      log('Failed to load the thread', reason)
      setFailure(errorType(reason))
    }
  }, [dispatch, conversationId])

  useFocusEffect(
    useCallback(() => {
      refresh()
      const look = () =>
        dispatch(lookForMessages(conversationId)).catch((reason) => log('Failed to look for messages', reason))
      const stops = [watchWindowFocus(refresh), watchForNews(look)]
      return () => {
        for (const stop of stops) stop()
      }
    }, [dispatch, conversationId, refresh]),
  )

  const hasMore = useSelector((state) => readConversations(state, 'items', conversationId, 'hasMoreMessages'))
  // A thread that shows nothing yet has a notice that does the same.
  useRecovery(failure !== undefined && hasMore !== undefined, refresh)
  const loadMore = useOneAtATime(async () => {
    if (!hasMore) return
    setLoadingMore(true)
    await dispatch(fetchOlderMessages(conversationId)).catch((reason) => log('Failed to load older messages', reason))
    setLoadingMore(false)
  })
  const messages = useSelector((state) => getThread(state, conversationId))
  // Whether the oldest one begins a row of messages by one person shows only when the one before it has arrived.
  const settled = useMemo(
    () => (hasMore && messages.length > 1 ? messages.slice(0, -1) : messages),
    [messages, hasMore],
  )
  return {
    messages: settled,
    hasMore,
    loadMore,
    isLoadingMore,
    /** Why nothing could be loaded, if so. */
    failure,
    refresh,
  }
}
