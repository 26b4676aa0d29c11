/*
 * Shows the activity list with its header, footer and empty state, and lets the user refresh it,
 * load older entries and mark everything as read. `useStream` joins the paged list from the store
 * with the unread count and the actions, and the component only decides what to draw from them.
 * The list data lives in the store; just the refreshing flag and the last known count are local. A
 * failed page request is logged here and appears on screen through the list's own `hasFailed` and
 * `reason`.
 */
import {useCallback, useEffect, useRef, useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {fetchUnreadNotificationCount} from '@/core/startup/lifecycleActions'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {fetchNextPage, hasFailedToStart, isOutdated, retry} from '@/core/store/pagedList'
import type {Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {createStory} from '@/navigation/actionButton/internalLinks'
import {readAccount} from '@/profiles/state/account'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {TICK} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {FlatList} from '@/ui/List'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import activityTexts from '../activityTexts'
import {ActivityCard} from '../components/ActivityCard'
import {readActivities} from '../state/activities'
import {fetchActivities} from '../state/fetchActivities'
import {markAllRead} from '../state/markRead'

// Runs on import, so the texts are registered before the first render looks them up.
addTexts(activityTexts)

const log = logger('app:scenes:activity-stream')

/**
 * The paging helpers decide which page is due and hand it over here. Like the two functions below,
 * it sits outside the component and so stays the same from render to render.
 */
const askPage = ({page}: {page: number}) => fetchActivities(page)
/**
 * Rows receive only an id, because `order` holds ids and not the entries themselves.
 */
const drawCard = ({item}: {item: number}) => <ActivityCard id={item} />
const keyOf = (id: number) => `activity-${id}`

/** Failures stand in the list itself. */
const quietly = (request: Promise<unknown>) =>
  request.catch((failure) => log('Failed to load a page of the activity stream', failure))

/** For somebody who opens the stream. The app's start asks for it too, and once is enough. */
const openStream: Thunk<Promise<unknown>> = async (dispatch, getState) =>
  isOutdated(readActivities(getState())) ? undefined : dispatch(fetchActivities())

/**
 * An account without this counter counts as having nothing unread.
 */
const getUnreadCount = (state: Parameters<typeof readAccount>[0]) =>
  readAccount(state, 'unreadCounters', 'activities', 'unread') ?? 0

function useStream() {
  const dispatch = useDispatch()
  const list = useSelector((state) => readActivities(state))
  const unreadCount = useSelector(getUnreadCount)
  const [isRefreshing, setIsRefreshing] = useState(false)

  // `void` drops the promise, since an effect may return nothing but a cleanup function.
  useEffect(() => void quietly(dispatch(openStream)), [dispatch])
  useFollowNews(unreadCount, list.page)

  const refresh = useCallback(async () => {
    setIsRefreshing(true)
    // `quietly` turns a rejection into a log entry, so the next line is reached after a failed
    // request too and the refresh indicator does not stay on.
    await quietly(dispatch(fetchActivities()))
    setIsRefreshing(false)
  }, [dispatch])
  // The two steps fail differently. If marking fails, the user is told and the count is not
  // fetched; if only the count fails, the marking has already succeeded and a log entry is enough.
  const markAll = useOneAtATime(async () => {
    try {
      await dispatch(markAllRead())
    } catch (failure) {
      return tellFailure(failure)
    }
    await dispatch(fetchUnreadNotificationCount()).catch((failure) => log('The count may be out of date', failure))
  })
  return {
    ...list,
    unreadCount,
    isRefreshing,
    refresh,
    markAll,
    loadMore: () => void quietly(dispatch(fetchNextPage(readActivities, askPage))),
    onRetry: () => void quietly(dispatch(retry(readActivities, askPage))),
  }
}

/** Something has happened since the list was loaded. Whoever has read on to older entries keeps their place. */
function useFollowNews(unreadCount: number, page = 0) {
  const dispatch = useDispatch()
  // Starts with the count at mount, so the first run of the effect compares the number with itself
  // and finds no news.
  const known = useRef(unreadCount)
  useEffect(() => {
    // Only a rise is news: 0 to 1 counts, 2 to 1 after reading an entry does not.
    const hasNews = unreadCount > known.current
    // Updated whatever the page is. A rise that comes while page 2 is loaded is therefore noted
    // and not acted on later, when `page` is 1 again.
    known.current = unreadCount
    if (hasNews && page === 1) quietly(dispatch(openStream))
  }, [dispatch, unreadCount, page])
}

function MarkAllRead({onPress}: {onPress: () => void}) {
  const t = useTexts('scenes.activityStream')
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.markAll}>
      <Image source={TICK} resizeMode="contain" style={styles.tick} />
      <Text size="small">{t('markAllRead')}</Text>
    </Pressable>
  )
}

/**
 * Handed to the list as a component, not as an element, so it takes no props and fetches texts and
 * `dispatch` itself.
 */
function Nothing() {
  const t = useTexts('scenes.activityStream.noResults')
  const dispatch = useDispatch()
  return (
    <Layout.Center padded style={styles.nothing}>
      <Text role="heading" size="xlarge" weight="medium" align="center">
        {t('title')}
      </Text>
      <Text align="center" paragraph>
        {t('description')}
      </Text>
      <Button alignSelf="stretch" onPress={() => dispatch(createStory)}>
        {t('button')}
      </Button>
    </Layout.Center>
  )
}

/** What has happened around the user's listings, posts, comments and events. */
export function ActivityStream() {
  const t = useTexts('scenes.activityStream')
  const stream = useStream()
  const {order, hasMore, hasLoaded, hasFailed, isLoading, isRefreshing, unreadCount} = stream
  // Being empty does not yet mean there is no news: the invitation to write also waits for a
  // finished load without failure. In the footer, the spinner appears if the list is empty or a
  // page other than 1 was asked for, so reloading page 1 behind visible entries shows none.
  const isEmpty = order.length === 0
  // Drawn in one of two places: in the header if `isMissing` holds, otherwise in the footer, where
  // the next page would have appeared. Without a failure the value is `false`, which renders
  // nothing.
  const failure = hasFailed && <LoadFailure reason={stream.reason} onRetry={stream.onRetry} />
  const isMissing = hasFailedToStart(stream)
  return (
    <Layout.Full>
      <FlatList
        web
        data={order}
        renderItem={drawCard}
        keyExtractor={keyOf}
        refreshing={isRefreshing}
        onRefresh={stream.refresh}
        ListHeaderComponent={
          <View>
            {unreadCount > 0 && <MarkAllRead onPress={stream.markAll} />}
            {unreadCount === 0 && !isEmpty && (
              <Text size="small" color="grey" align="center" style={styles.caughtUp}>
                {t('noNewNotifications')}
              </Text>
            )}
            {isMissing && failure}
          </View>
        }
        ListEmptyComponent={hasLoaded && !hasFailed ? Nothing : undefined}
        ListFooterComponent={
          <View style={styles.end}>
            {!isMissing && failure}
            {isLoading && !isRefreshing && (isEmpty || stream.asked?.page !== 1) && <LoadingSpinner />}
            {!isEmpty && !isLoading && !hasFailed && hasMore && (
              <Button variant="secondary" alignSelf="center" onPress={stream.loadMore}>
                {t('loadMore')}
              </Button>
            )}
          </View>
        }
      />
    </Layout.Full>
  )
}

const {spacing, halfSpacing, oneAndAHalfSpacing, quadrupleSpacing} = metrics

/**
 * `end` has a minimum height so that the foot of the list keeps its room while spinner, button and
 * failure take turns there.
 */
const styles = StyleSheet.create({
  markAll: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: halfSpacing, padding: spacing},
  tick: {width: 16, height: 12},
  caughtUp: {padding: spacing},
  nothing: {gap: halfSpacing, paddingVertical: quadrupleSpacing},
  end: {minHeight: quadrupleSpacing, justifyContent: 'center', paddingVertical: oneAndAHalfSpacing},
})
