import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {origin} from '@/analytics/vocabulary'
import {errorType} from '@/core/api/errors'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {redirectToEventDetails} from '@/navigation/redirects/community'
import {getAccountId} from '@/profiles/state/account'
import {Chip} from '@/ui/Chip'
import {Image} from '@/ui/Image'
import {FILTER} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {metrics} from '@/ui/theme/metrics'
import {useRefresh} from '@/ui/useRefresh'
import {EventList, EventPlaceholders} from '../components/browser/EventList'
import {EventsFilter} from '../components/browser/EventsFilter'
import {NoEventsCard} from '../components/card/NoEventsCard'
import {readEventFilters} from '../state/eventFilters'
import {useAllEvents} from '../state/queries'
import type {EventIds} from '../state/records'

function openEvent(ids: EventIds) {
  redirectToEventDetails(ids)
  MixPanel.trackWithProperties(ANALYTICS_EVENTS.NAVIGATE_EVENT_DETAILS, {origin: origin.EVENTS_BROWSE})
}

/** The events that match the filters of the last reload, so that no page follows one that was searched differently. */
function useEventBrowser() {
  const userId = useSelector(getAccountId)
  const [filters, setFilters] = useState(readEventFilters)
  const {order, type, isInterested} = filters
  const events = useAllEvents({order, type, interestedId: isInterested ? userId : undefined})
  const {refetch} = events

  // An event may have changed while it lay above the list, which stays where it was.
  useFocusEffect(useCallback(() => void refetch({cancelRefetch: false}), [refetch]))

  const {isRefreshing, refresh} = useRefresh(async () => {
    const chosen = readEventFilters()
    if (shallowEqual(chosen, filters)) await events.reload().catch(tellFailure)
    else setFilters(chosen)
  })
  const fetchMore = () => {
    // After a failure the user says when to go on.
    if (events.hasNextPage && !events.isFetchingNextPage && !events.isFetchNextPageError) events.fetchNextPage()
  }
  return {...events, searched: `${order} ${type}`, isRefreshing, refresh, fetchMore}
}

type Browser = ReturnType<typeof useEventBrowser>

/** In place of the list: what is on its way, why it does not come, or that there is nothing. */
function Nothing({isPending, error, refetch}: Browser) {
  if (isPending && !error) return <EventPlaceholders />
  if (error) return <LoadFailure reason={errorType(error)} onRetry={refetch} />
  return (
    <View style={styles.end}>
      <NoEventsCard noFilterMatch />
    </View>
  )
}

/** Below the last event: more, or an invitation to add one. */
function End({data = [], error, ...browser}: Browser) {
  if (data.length === 0) return null
  if (browser.isFetchNextPageError) return <LoadFailure reason={errorType(error)} onRetry={browser.fetchNextPage} />
  if (browser.isFetchingNextPage) return <LoadingSpinner style={styles.spinner} />
  if (browser.hasNextPage) return null
  return (
    <View style={styles.end}>
      <NoEventsCard />
    </View>
  )
}

/** What goes on near home, in the order and of the kind that people choose. */
export function EventBrowse() {
  const t = useTexts('scenes.community.eventsBrowse')
  const browser = useEventBrowser()
  const [isFilterOpen, setFilterOpen] = useState(false)

  const save = () => {
    setFilterOpen(false)
    browser.refresh()
    const {order, type} = readEventFilters()
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.PRESS_APPLY_EVENT_FILTER, {sort_by: order, event_type: type})
  }
  return (
    <Layout.Full>
      <View style={styles.bar}>
        <Chip
          alignLeft
          icon={<Image source={FILTER} resizeMode="contain" style={styles.icon} />}
          accessibilityLabel={t('filterChip')}
          onPress={() => setFilterOpen(true)}
        >
          {t('filterChip')}
        </Chip>
      </View>
      <EventsFilter visible={isFilterOpen} toggle={() => setFilterOpen(false)} submit={save} />
      <View style={styles.list}>
        <EventList
          // Another search begins at its top.
          key={browser.searched}
          data={browser.data}
          onOpen={openEvent}
          smallShadow
          refreshing={browser.isRefreshing}
          onRefresh={browser.refresh}
          onEndReached={browser.fetchMore}
          onEndReachedThreshold={1}
          ListEmptyComponent={<Nothing {...browser} />}
          ListFooterComponent={<End {...browser} />}
        />
      </View>
    </Layout.Full>
  )
}

const {spacing, threeQuarterSpacing, doubleSpacing, shadow, colors} = metrics

const styles = StyleSheet.create({
  bar: {
    paddingVertical: threeQuarterSpacing,
    paddingHorizontal: threeQuarterSpacing,
    borderBottomWidth: 1,
    borderBottomColor: colors.lighterGrey,
  },
  icon: {width: 35, height: 35, marginLeft: -5},
  list: {flex: 1},
  end: {margin: shadow.spacing, marginTop: spacing},
  spinner: {padding: doubleSpacing},
})
