import type {ARTICLE_STATUS} from '@/listing/state/status'

/** An event is a listing; when and where it takes place stands in its one occurrence. */
export interface CommunityEvent {
  id: number
  title: string
  description: string
  /** In the order in which they show. */
  images: {uid: string; files: {original: string; medium?: string}}[]
  location: {latitude?: number; longitude?: number; distance?: number}
  status: (typeof ARTICLE_STATUS)[keyof typeof ARTICLE_STATUS]
  created_at: string
  user: {id: number}
  /** Absent while the event is still being added. */
  occurrence_id?: number
}

export const OCCURRENCE_STATUS = {ACTIVE: 'active', INACTIVE: 'inactive', CANCELLED: 'cancelled'} as const
export type OccurrenceStatus = (typeof OCCURRENCE_STATUS)[keyof typeof OCCURRENCE_STATUS]

export type Attendance = 'interested' | 'uninterested'

export interface EventOccurrence {
  id: number
  start_at: string
  end_at?: string
  event_type: 'inperson' | 'virtual'
  /** The address, or the web link of a virtual event. */
  location: string
  status: OccurrenceStatus
  attendees_count: number
  /** Absent while the user has never marked interest. */
  current_user_attending?: Attendance
  current_user_attendee_id?: number
  created_at: string
}

/** What opens an event. */
export interface EventIds {
  articleId: number
  occurrenceId: number
}
