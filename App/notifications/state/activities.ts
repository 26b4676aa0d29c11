import type {PagedList} from '@/core/store/pagedList'
import {reader} from '@/core/store/records'
import type {RootState} from '@/core/store/types'

export const ACTIVITY_TYPES = {
  LIKE: 'liked',
  REPLY: 'reply_comment',
  COMMENT: 'create_comment',
  STORY: 'create_story',
  EVENT: 'event_interested',
} as const

/** An event is a listing too; only the `occurrence_id` of its activity tells them apart. */
export const ACTIVITY_TARGET_TYPES = {STORY: 'Story', ARTICLE: 'Article', COMMENT: 'Comment', EVENT: 'Article'} as const

/** Stands between the kind of a target and its id. */
export const TARGET_SPLIT = ':::'

interface Interaction {
  firstName?: string
  id: number
  object: unknown
  userId: number
}

/** What happened around the user's own listings, posts, comments and events. */
export interface Activity {
  id: number
  /** One of `ACTIVITY_TYPES`, or one that this app does not know yet. */
  type: string
  /** Such as "Story:::5". */
  target?: string
  read: boolean
  createdAt: string
  userId: number
  /** How many people took part; `interactions` may name only some of them. */
  interactionCount: number
  interactions: readonly Interaction[]
  meta?: {
    title?: string
    summary?: string
    occurrence_id?: number
    /** The post that a comment belongs to. */
    target?: string
    category_name?: string
  }
}

interface ActivitiesState extends PagedList {
  items: Readonly<Record<string, Activity>>
}

export const readActivities = reader<ActivitiesState>()('activities')

export const selectActivity = (state: Pick<RootState, 'activities'>, {id}: {id: number}) =>
  readActivities(state, 'items', id)

export function splitTarget(target = '') {
  const [kind, id] = target.split(TARGET_SPLIT)
  return {kind, id: Number.parseInt(id ?? '', 10)}
}
