import type {PhotoEntry} from '@/creation/state/form'
import type {ARTICLE_STATUS} from '@/listing/state/status'
import {createDateTime, type EventForm, LocationOption} from './eventForm'
import type {EventOccurrence, OccurrenceStatus} from './records'

export interface EventListingBody {
  article: {
    status?: (typeof ARTICLE_STATUS)[keyof typeof ARTICLE_STATUS]
    title?: string
    description?: string
    photos?: PhotoEntry[]
    expiry?: Date
    [fixed: string]: unknown
  }
  pickup_location?: {lat: number; long: number}
}

export interface OccurrenceBody extends Pick<EventOccurrence, 'event_type' | 'location'> {
  start_at: Date
  end_at?: Date
  status?: OccurrenceStatus
}

const isInPerson = ({selectedOption}: EventForm) => selectedOption === LocationOption.IN_PERSON

/** An event without an end is over with its day. */
function lastMomentOf(start?: Date) {
  if (!start) return undefined
  const last = new Date(start)
  last.setHours(23, 59, 59, 0)
  return last
}

/** The event as a listing: what others read, and until when. */
export function createArticleBody(form: EventForm): EventListingBody {
  const {region} = form.location
  return {
    article: {
      section: 'event',
      // Photos that have not arrived have no uid, and no place in what is saved.
      photos: form.photos.flatMap(({uid}) => uid ?? []).map((uid, order) => ({uid, order})),
      title: form.name,
      description: form.description,
      expiry: createDateTime(form.end) ?? lastMomentOf(createDateTime(form.start)),
      veteran_delay: 0,
      payment_type: 'no_payment_type',
      price: 0,
      currency: 'GBP',
      items: 1,
    },
    pickup_location: isInPerson(form) && region ? {lat: region.latitude, long: region.longitude} : undefined,
  }
}

/** People leave out the beginning of an address, without which nobody could open it. */
const completeUrl = (url: string) => (/^[a-z]+:/i.test(url.trim()) ? url.trim() : `https://${url.trim()}`)

/** When and where the event takes place. */
export const createEventBody = (form: EventForm): OccurrenceBody => ({
  start_at: createDateTime(form.start) ?? new Date(),
  end_at: createDateTime(form.end),
  location: isInPerson(form) ? (form.location.address ?? '') : completeUrl(form.url),
  event_type: isInPerson(form) ? 'inperson' : 'virtual',
})
