import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useState} from 'react'
import {shallowEqual} from 'react-redux'
import {logger} from '@/core/log'
import {fetchUnreadNotificationCount} from '@/core/startup/lifecycleActions'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {fetchMoreStories, openFeed, refreshStories, retryStories} from '../../state/fetchStories'
import {getFeed} from '../../state/stories'

const log = logger('app:scenes:feed')
const logFailure = (failure: unknown) => log('Failed to load', failure)

/** The feed and all that a user can do to it. */
export function useFeed() {
  const dispatch = useDispatch()
  const list = useSelector(getFeed, shallowEqual)
  const [isRefreshing, setIsRefreshing] = useState(false)

  const countUnread = useCallback(() => dispatch(fetchUnreadNotificationCount()).catch(logFailure), [dispatch])
  useFocusEffect(
    useCallback(() => {
      countUnread()
      dispatch(openFeed()).catch(logFailure)
    }, [dispatch, countUnread]),
  )
  return {
    ...list,
    isRefreshing,
    handleRefresh: async () => {
      setIsRefreshing(true)
      await Promise.all([countUnread(), dispatch(refreshStories()).catch(logFailure)])
      setIsRefreshing(false)
    },
    handleShowNextPage: () => {
      // After a failure the user says when to go on, or a service in trouble would be asked without end.
      if (list.hasFailed) return
      countUnread()
      dispatch(fetchMoreStories()).catch(logFailure)
    },
    onRetry: () => void dispatch(retryStories()).catch(logFailure),
  }
}
