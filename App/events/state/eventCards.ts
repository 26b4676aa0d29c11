import {formatEventCardDateTimeRange} from './dateTexts'
import {type CommunityEvent, type EventOccurrence, OCCURRENCE_STATUS} from './records'

/** What lists of events show of one. */
export const toEventCard = (event: CommunityEvent, occurrence: EventOccurrence) => ({
  id: event.id,
  occurrence_id: occurrence.id,
  title: event.title,
  description: event.description,
  imgUri: event.images[0]?.files.original,
  isInterested: occurrence.current_user_attending === 'interested',
  isVirtual: occurrence.event_type !== 'inperson',
  going: occurrence.attendees_count ?? 0,
  distance: event.location?.distance ?? 0,
  dateHeader: formatEventCardDateTimeRange(occurrence.start_at, occurrence.end_at) ?? ' ',
  location: event.location,
  /** The address or the web link. */
  locationString: occurrence.location,
  status: occurrence.status,
  /** That of the listing. */
  parentStatus: event.status,
  createdAt: occurrence.created_at,
})

export type EventCardItem = Readonly<ReturnType<typeof toEventCard>>

/** Joins events with their occurrences. Those without a picture or an occurrence are not ready to be shown. */
export function eventDataParse(
  events: readonly CommunityEvent[] = [],
  occurrences: readonly EventOccurrence[] = [],
): EventCardItem[] {
  const left = new Map(occurrences.map((occurrence) => [occurrence.id, occurrence]))
  return events.flatMap((event) => {
    const occurrence = left.get(event.occurrence_id ?? 0)
    if (!occurrence || !event.images[0]) return []
    left.delete(occurrence.id)
    return [toEventCard(event, occurrence)]
  })
}

/** Those that are listed and take place. */
export const filterEventByActive = (cards: readonly EventCardItem[]) =>
  cards.filter(({status, parentStatus}) => status === OCCURRENCE_STATUS.ACTIVE && parentStatus === status)
