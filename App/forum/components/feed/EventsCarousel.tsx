/*
 * Shows up to six nearby events in a sideways scroll, under a header that leads to all of them.
 * The query decides what appears: an empty answer gives a card that says so, a failure with
 * nothing to show gives a retry, and waiting gives placeholders inside the same band. Presses on
 * the header or on a card navigate first and are then reported to analytics with the same origin.
 */
import {useFocusEffect} from '@react-navigation/native'
import {useCallback} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {origin} from '@/analytics/vocabulary'
import {errorType} from '@/core/api/errors'
import {useTexts} from '@/core/i18n/t'
import {CardType, COMPACT_WIDTH, EventCard} from '@/events/components/card/EventCard'
import {EventPlaceholder} from '@/events/components/card/EventPlaceholder'
import {NoEventsCard} from '@/events/components/card/NoEventsCard'
import {useNearbyEvents} from '@/events/state/queries'
import type {EventIds} from '@/events/state/records'
import {redirectToEventBrowseScreen, redirectToEventDetails} from '@/navigation/redirects/community'
import {CardScroll} from '@/ui/CardScroll'
import {Image} from '@/ui/Image'
import {ARROW_RIGHT_BLACK} from '@/ui/images'
import {LoadFailure} from '@/ui/LoadFailure'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/**
 * Longer answers are cut to this many cards; the rest is reached through the header.
 */
const MOST = 6
/**
 * These serve only as React keys; their number decides how many placeholders are drawn.
 */
const PLACEHOLDERS = ['first', 'second', 'third']

/**
 * One object for both destinations, so that the two tracked events, and the redirect to the list
 * of events, name the same origin.
 */
const from = {origin: origin.COMMUNITY_TAB}

function openAll() {
  redirectToEventBrowseScreen(from.origin)
  MixPanel.trackWithProperties(ANALYTICS_EVENTS.NAVIGATE_EVENTS, from)
}

function openEvent(ids: EventIds) {
  redirectToEventDetails(ids)
  MixPanel.trackWithProperties(ANALYTICS_EVENTS.NAVIGATE_EVENT_DETAILS, from)
}

function CarouselHeader() {
  const t = useTexts('scenes.community.eventsCarousel')
  return (
    <Pressable onPress={openAll} style={styles.header}>
      <Text size="medium" weight="medium">
        {t('title')}
      </Text>
      <View style={styles.all}>
        <Text size="small">{t('viewAll')}</Text>
        <Image source={ARROW_RIGHT_BLACK} resizeMode="contain" style={styles.arrow} />
      </View>
    </Pressable>
  )
}

/** The nearest events, above what the neighbours say. */
export function EventsCarousel() {
  // The refetch on focus also runs when the carousel first appears. With cancelRefetch false it
  // joins a request that is already under way, rather than cancelling it and starting another.
  const {data, error, refetch} = useNearbyEvents()
  const isInColumn = useWindowDimensions().width > metrics.widescreen.minWidth
  // Events change while others lie above the forum, such as by a press on "Interested".
  useFocusEffect(useCallback(() => void refetch({cancelRefetch: false}), [refetch]))

  // Only a loaded, empty list ends here. While data is undefined the comparison is false, and the
  // code goes on to the failure or the placeholders.
  if (data?.length === 0) return <NoEventsCard zeroEvents />
  // Events that were loaded before stay visible when a later refetch fails, as the failure takes
  // their place only if there is no data.
  if (!data && error) return <LoadFailure reason={errorType(error)} onRetry={refetch} />
  return (
    <View style={[styles.band, isInColumn && styles.rounded]}>
      <CarouselHeader />
      <CardScroll style={styles.cards}>
        {data
          ? data
              .slice(0, MOST)
              .map((item) => (
                <EventCard key={item.id} item={item} type={CardType.COMPACT} smallShadow onPress={openEvent} />
              ))
          : PLACEHOLDERS.map((name) => (
              <View key={name} aria-hidden style={styles.card}>
                <EventPlaceholder />
              </View>
            ))}
      </CardScroll>
    </View>
  )
}

/**
 * The feed pads its content by spacing - shadow.spacing at the sides, and the band has the same
 * amount as a negative margin, so the two cancel out. The cards then get that amount back as
 * padding inside the scroll. A change to one of the three needs the same change in the others.
 */
const {spacing, halfSpacing, quarterSpacing, shadow} = metrics

const styles = StyleSheet.create({
  band: {
    // To the edges of the screen, past the room that the posts keep.
    marginHorizontal: shadow.spacing - spacing,
    marginBottom: spacing,
    backgroundColor: colors.tonal.paleLilac_50,
  },
  rounded: {borderRadius: metrics.borderRadius.large},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: halfSpacing,
    marginTop: halfSpacing,
    marginBottom: -halfSpacing,
    padding: halfSpacing,
    borderRadius: metrics.borderRadius.small,
  },
  all: {flexDirection: 'row', alignItems: 'center', gap: quarterSpacing},
  arrow: {width: 22, height: 22},
  // With the margin that cards have for their shadow, the first one stands at the edge of everything else.
  cards: {flexDirection: 'row', paddingHorizontal: spacing - shadow.spacing, paddingBottom: halfSpacing},
  card: {width: COMPACT_WIDTH},
})
