/*
 * Shows a paged grid of badges, either the user's own overview or those earned by another user.
 * The hook picks a matching pair of selector and request, and hands both to the shared paged list
 * actions, which reload, extend or retry the list in the store. The list holds only ids, and each
 * cell's Badge looks up its own record. The list reloads whenever the screen gains focus.
 */
import {useFocusEffect} from '@react-navigation/native'
import {type ReactElement, type ReactNode, useCallback, useMemo} from 'react'
import {StyleSheet, View} from 'react-native'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {fetchNextPage, reload, retry} from '@/core/store/pagedList'
import type {RootState} from '@/core/store/types'
import {FlatList} from '@/ui/List'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {metrics} from '@/ui/theme/metrics'
import {useRefresh} from '@/ui/useRefresh'
import {getOwnBadges, getUserBadges} from '../state/badges'
import {fetchBadges, fetchUserBadges} from '../state/fetchBadges'
import {Badge} from './Badge'

const log = logger('scenes:badges')

type Page = {page: number}

/**
 * Kept outside the hook so that the selector and the request stay the same functions on every
 * render.
 */
const own = {getList: getOwnBadges, ask: ({page}: Page) => fetchBadges(page)}

/**
 * Builds new functions on each call, so the result has to be memoized by user id. Otherwise load
 * would change with every render and the focus effect would run again each time.
 */
const of = (userId: number) => ({
  getList: (state: RootState) => getUserBadges(state, userId),
  ask: ({page}: Page) => fetchUserBadges(userId, page),
})

function useBadges(userId?: number) {
  const dispatch = useDispatch()
  const {getList, ask} = useMemo(() => (userId === undefined ? own : of(userId)), [userId])
  const list = useSelector(getList)
  // Turns a rejected request into a log entry, so the callers can drop the promise without an
  // unhandled rejection. What the user sees of a failure comes from hasFailed in the list.
  const quietly = useCallback(
    (request: Promise<unknown>) => request.catch((failure) => log('Error fetching badges', failure)),
    [],
  )
  const load = useCallback(() => quietly(dispatch(reload(getList, ask))), [quietly, dispatch, getList, ask])
  // The inner void matters: a focus effect may return only a cleanup function or nothing, not the
  // promise of load.
  useFocusEffect(useCallback(() => void load(), [load]))
  return {
    ...list,
    ...useRefresh(load),
    // An end that could not be loaded waits for the user.
    loadMore: () => void (list.hasFailed || quietly(dispatch(fetchNextPage(getList, ask)))),
    retry: () => void quietly(dispatch(retry(getList, ask))),
  }
}

const drawBadge = (id: number, isPublic: boolean) => (
  <View style={styles.cell}>
    <Badge id={id} size="large" showTitle isPublic={isPublic} />
  </View>
)
/**
 * Passing false lets Badge grey those with an earned count of 0. The earned variant below passes
 * true, so nothing in another user's grid is greyed.
 */
const drawOwn = ({item}: {item: number}) => drawBadge(item, false)
const drawEarned = ({item}: {item: number}) => drawBadge(item, true)
const keyOf = (id: number) => `badge-${id}`

interface BadgeGridProps {
  /** Whose earned badges are shown; without it, all badges and which of them the user has earned. */
  userId?: number
  header?: ReactElement
  /**
   * Shown only below at least one badge.
   */
  footer?: ReactNode
  /** What shows in place of no badges. */
  empty?: ReactNode
}

/** Badges with their names, three in a row. */
export function BadgeGrid({userId, header, footer, empty}: BadgeGridProps) {
  const list = useBadges(userId)
  const {order, hasLoaded, isLoading, hasFailed, isRefreshing} = list
  const isEmpty = order.length === 0
  // The spinner stands for a first load or a further page. Asking for page 2 with badges on screen
  // shows it, while reloading page 1 behind visible badges does not, and neither does a pull to
  // refresh, which has its own indicator.
  const isWaiting = isLoading && !isRefreshing && (isEmpty || list.asked?.page !== 1)
  return (
    <FlatList
      padded
      numColumns={3}
      data={order}
      renderItem={userId === undefined ? drawOwn : drawEarned}
      keyExtractor={keyOf}
      refreshing={isRefreshing}
      onRefresh={list.refresh}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.1}
      ListHeaderComponent={header}
      ListFooterComponent={
        <>
          {isEmpty && hasLoaded && !hasFailed && empty}
          {hasFailed && <LoadFailure reason={list.reason} onRetry={list.retry} />}
          {isWaiting && <LoadingSpinner style={styles.loading} />}
          {!isEmpty && footer}
        </>
      }
    />
  )
}

const styles = StyleSheet.create({
  cell: {alignItems: 'center', marginBottom: metrics.spacing},
  loading: {marginVertical: metrics.doubleSpacing},
})
