import {apiAuthenticatedFetch} from '@/core/api/apiAuthenticatedFetch'
import {apiRequest} from '@/core/api/apiRequest'
import {SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import type {ApiError} from '@/core/api/errors'
import type {HTTP_METHODS} from '@/core/api/http'
import {PAGINATION, pageQuery} from '@/core/api/pagination'
import {EventTypeFilterValue} from '@/discovery/state/filterOptions'
import {validRange} from '@/discovery/state/filters'
import {orders} from '@/discovery/state/orders'
import {TimeframedStatus} from '@/discovery/state/searchRequest'
import {redirectToVerificationSMS} from '@/navigation/redirects/accounts'
import type {Coordinate} from '@/platform/map/types'
import type {EventListingBody, OccurrenceBody} from './bodies'
import type {CommunityEvent, EventIds, EventOccurrence, OccurrenceStatus} from './records'

/** Rejects with an `ApiError`. */
async function ask<Reply>(method: keyof typeof HTTP_METHODS, path: string, body?: object): Promise<Reply> {
  const response = await apiAuthenticatedFetch(apiRequest(method, `/api/v2/articles${path}`, body))
  return response.json()
}

const occurrencePath = ({articleId, occurrenceId}: EventIds) => `/${articleId}/events/occurrences/${occurrenceId}`

export const articleQuery = (articleId: number) => ask<CommunityEvent>('GET', `/${articleId}`)
export const eventOccurrenceQuery = (ids: EventIds) => ask<EventOccurrence>('GET', occurrencePath(ids))

/** All events of the signed-in user, however they stand. */
export const userEvents = () => ask<CommunityEvent[]>('GET', '/mine?section=event')

export interface EventSearch {
  home: Coordinate
  /** One of the values of `eventsFilters`. */
  order?: string
  /** One of `EventTypeFilterValue`. */
  type?: string
  /** For the events that this user, the signed-in one, is interested in. */
  interestedId?: number
}

/** One page of the events around a place. */
export function searchEvents({home, order, type, interestedId}: EventSearch, page: number = PAGINATION.INITIAL_PAGE) {
  const query = new URLSearchParams({
    section: 'event',
    latitude: String(home.latitude),
    longitude: String(home.longitude),
    order: order ?? orders.DISTANCE_ASCENDING,
    timeframed_status: TimeframedStatus.ALL_ACTIVE,
    range_to: validRange.TWENTYFIVE_KILOMETRE,
  })
  if (interestedId) query.set('event_interested', String(interestedId))
  if (type === EventTypeFilterValue.VIRTUAL || type === EventTypeFilterValue.IN_PERSON) query.set('event_type', type)
  return ask<CommunityEvent[]>('GET', `/search?${pageQuery(page, PAGINATION.RESULTS_PER_PAGE)}&${query}`)
}

/** When and where these events take place. */
export async function occurrencesOf(events: readonly CommunityEvent[]): Promise<EventOccurrence[]> {
  const ids = new Set(events.flatMap(({occurrence_id: id}) => id ?? []))
  if (ids.size === 0) return []
  return ask('GET', `/events/occurrences?${[...ids].map((id) => `ids[]=${id}`).join('&')}`)
}

export const createArticle = (body: EventListingBody) => ask<CommunityEvent>('POST', '', body)
export const updateArticleMutation = (articleId: number, body: EventListingBody) =>
  ask<CommunityEvent>('PATCH', `/${articleId}`, body)
export const createOccurrence = (articleId: number, body: OccurrenceBody) =>
  ask<EventOccurrence>('POST', `/${articleId}/events/occurrences`, body)
/** Changes the members that it is given: an event is cancelled by its status alone. */
export const updateEventOccurrenceMutation = (ids: EventIds, body: OccurrenceBody | {status: OccurrenceStatus}) =>
  ask<EventOccurrence>('PUT', occurrencePath(ids), body)

/** Whether the service turns the user away because they have not verified who they are. */
export function isNotVerified(failure: unknown) {
  // It says so in a text, a list or a record of lists.
  const {error} = (failure ?? {}) as Partial<ApiError>
  return JSON.stringify(error?.errors ?? '').includes(SERVER_ERROR_MESSAGES.user.NOT_VERIFIED)
}

/**
 * Marks the user's interest in an event, or takes it back. Whoever is not verified is led to the verification, and
 * every other failure is the caller's to tell.
 */
export async function switchAttendance(ids: EventIds, occurrence: EventOccurrence) {
  const {current_user_attending: attending, current_user_attendee_id: attendeeId} = occurrence
  const path = `${occurrencePath(ids)}/attendees`
  const status = attending === 'interested' ? 'uninterested' : 'interested'
  try {
    await (attendeeId ? ask('PUT', `${path}/${attendeeId}`, {status}) : ask('POST', path, {status}))
  } catch (failure) {
    if (!isNotVerified(failure)) throw failure
    redirectToVerificationSMS()
  }
}
