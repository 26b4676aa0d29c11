/*
 * Loads one event by the ids of its route and shows it in full, or else a placeholder, a failure
 * with a retry, or the notice that it is gone. The header follows the same state. The page draws
 * on two records: title, description and photos belong to the event, whereas status, time, address
 * and the number of interested people belong to the occurrence. From here users can mark their
 * interest, share the event or report it.
 */
import {useNavigation} from '@react-navigation/native'
import type {StackNavigationProp} from '@react-navigation/stack'
import {useLayoutEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {origin} from '@/analytics/vocabulary'
import {errorType} from '@/core/api/errors'
import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {ArticleFrame} from '@/listing/components/details/ArticleFrame'
import {ArticlePlaceholder} from '@/listing/components/details/ArticlePlaceholder'
import {RequestBar} from '@/listing/components/details/RequestBar'
import {redirectToReportWithComment} from '@/navigation/redirects/modals'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {type ParamList, useParams} from '@/navigation/routeParams'
import {reportTypes} from '@/reporting/state/reportTypes'
import {HeaderButton} from '@/ui/HeaderButton'
import {REPORT_LIGHT} from '@/ui/images'
import {LoadFailure} from '@/ui/LoadFailure'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {WebLinks} from '@/ui/WebLinks'
import {ActionBar} from '../components/detail/ActionBar'
import {DateTimeAndLocation} from '../components/detail/DateTimeAndLocation'
import {DetailMap} from '../components/detail/DetailMap'
import {EventImages} from '../components/detail/EventImages'
import {GoneEvent} from '../components/detail/GoneEvent'
import {HeaderSection} from '../components/detail/HeaderSection'
import {InterestedButton} from '../components/detail/InterestedButton'
import {Section} from '../components/detail/Section'
import {formatDateTimeRange} from '../state/dateTexts'
import {useEvent} from '../state/queries'
import {type CommunityEvent, type EventOccurrence, OCCURRENCE_STATUS} from '../state/records'
import {useInterest} from '../state/useInterest'
import viewTexts from '../viewTexts'

// Runs as the module is loaded, before a component in it is rendered and asks for its texts.
addTexts(viewTexts)

/**
 * Opens the report with the type and the generic reason for events already filled in.
 */
function ReportButton({articleId}: {articleId: number}) {
  const t = useTexts('scenes.eventDetail')
  const {type, generic} = reportTypes.event
  const report = () =>
    redirectToReportWithComment({id: articleId, type, reason: generic.name, description: generic.description})
  return <HeaderButton icon={REPORT_LIGHT} accessibilityLabel={t('report')} onPress={report} />
}

/**
 * Called without an event, it empties the title and takes the button away, so nothing can be
 * reported from the header while the event is loading or once it is gone.
 */
function useHeader(event?: CommunityEvent) {
  const navigation = useNavigation()
  const {id, title = ''} = event ?? {}
  // A layout effect, so the header is set before the screen is painted. As it depends on id and
  // title alone, a reload that changes neither leaves the header as it is.
  useLayoutEffect(() => {
    const headerRight = id === undefined ? undefined : () => <ReportButton articleId={id} />
    navigation.setOptions({title, headerRight})
  }, [navigation, id, title])
}

/** An event in full: whoever opens it can join it, tell others, and find the way. */
export function EventDetails() {
  const ids = useParams('EventDetails')
  const {event, occurrence, failure, isGone, load} = useEvent(ids)
  // Stands above the early returns because hooks must run in the same order at each render. A gone
  // event is withheld even if its record is still at hand.
  useHeader(isGone ? undefined : event)

  if (isGone) return <GoneEvent />
  // Records at hand win over a failure: if a later load fails while they are still there, the page
  // stays. The failure is shown only when one of the two is missing.
  if (event && occurrence) return <EventPage event={event} occurrence={occurrence} load={load} />
  if (!failure) return <ArticlePlaceholder />
  return (
    <View style={styles.failure}>
      <LoadFailure reason={errorType(failure)} onRetry={load} />
    </View>
  )
}

interface EventPageProps {
  event: CommunityEvent
  /**
   * Typed after the hook, so it follows when the loader of useEvent changes.
   */
  occurrence: EventOccurrence
  load: ReturnType<typeof useEvent>['load']
}

/** A place without one of its coordinates is none. */
function placeOf({location}: CommunityEvent) {
  // The location as a whole may be absent; the empty object keeps the destructuring from throwing.
  const {latitude, longitude} = location ?? {}
  return latitude && longitude ? {latitude, longitude} : undefined
}

function EventPage({event, occurrence, load}: EventPageProps) {
  const t = useTexts('scenes.eventDetail')
  const navigation = useNavigation<StackNavigationProp<ParamList>>()
  const {id: articleId, title, description, images} = event
  // A record without attendees_count counts as 0 interested people.
  const {status, location, start_at: start, end_at: end, attendees_count: count = 0} = occurrence
  const interest = useInterest({articleId, occurrenceId: occurrence.id}, occurrence, load)
  // The location of a virtual event is its link, otherwise it is an address. A virtual event
  // therefore gets neither address, place nor map, and its location appears in a section of its
  // own, where it can be opened.
  const isVirtual = occurrence.event_type === 'virtual'
  const place = isVirtual ? undefined : placeOf(event)
  // Without a start there is nothing to format, and the block with date and address is left out.
  // The map further down depends on place alone.
  const dateAndTime = start ? formatDateTimeRange(start, end) : undefined

  const share = () => {
    const from = origin.EVENT_DETAIL
    // The modal gets its texts as route parameters, dateAndTime already formatted, so it has no
    // need to load the event again.
    navigation.push(ROUTE_NAMES.MODAL_SHARE_EVENT, {
      articleId,
      origin: from,
      title,
      dateAndTime,
      location,
      description,
    })
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.PRESS_SHARE_EVENT, {origin: from})
  }
  // The button is blocked while a change of interest is pending, which keeps a second press from
  // overtaking the first, and for as long as the occurrence is cancelled.
  const step = (
    <RequestBar>
      <InterestedButton
        isInterested={interest.isInterested}
        disabled={interest.isPending || status === OCCURRENCE_STATUS.CANCELLED}
        onPress={interest.toggle}
      />
    </RequestBar>
  )
  return (
    <ArticleFrame photos={<EventImages id={articleId} images={images} status={status} />} nextStep={step}>
      <ActionBar interestedCount={count} onShare={share} />
      <View style={styles.text}>
        <HeaderSection userId={event.user.id} eventName={title} createdAt={event.created_at} />
        {dateAndTime && (
          <DateTimeAndLocation dateTime={dateAndTime} address={isVirtual ? undefined : location} place={place} />
        )}
        {description ? (
          <Section title={t('description.title')}>
            <Text>
              <WebLinks labelled>{description}</WebLinks>
            </Text>
          </Section>
        ) : null}
        {isVirtual && location ? (
          <Section title={t('linkTo.title')}>
            <Text size="small" weight="medium">
              <WebLinks>{location}</WebLinks>
            </Text>
          </Section>
        ) : null}
        <Section title={t('numberInterested.title')}>
          <Text>{t('numberInterested.collectiveNoun.pluralise', {count})}</Text>
        </Section>
        {place && <DetailMap location={place} />}
      </View>
    </ArticleFrame>
  )
}

const styles = StyleSheet.create({
  failure: {flex: 1, justifyContent: 'center'},
  text: {gap: metrics.oneAndAHalfSpacing, padding: metrics.spacing, paddingBottom: metrics.doubleSpacing},
})
