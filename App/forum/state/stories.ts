import type {LoadStatus} from '@/core/store/loadStatus'
import type {PagedList} from '@/core/store/pagedList'
import {reader} from '@/core/store/records'
import type {RootState} from '@/core/store/types'

/** The feed's filter value for every category. */
export const ALL = 'all'

export type CategoryFilter = typeof ALL | number

export interface Likes {
  byUser?: boolean
  count?: number
}

export interface StoryComment {
  id: number
  content: string
  userId: number
  storyId: number
  createdAt: string
  likes: Likes
}

/** A post in the forum. */
export interface Story {
  id: number
  content: string
  categoryId: number
  userId: number
  createdAt: string
  updatedAt: string
  /** Absent means yes. */
  allowComments?: boolean
  commentCount: number
  likes: Likes
  banner?: {url?: string | null}
  link?: {url?: string | null; label?: string | null}
  loadStatus: LoadStatus
  /** Those that have been loaded, by their ids. */
  comments?: Record<string, StoryComment>
  hasMoreComments?: boolean
  hasLoadedComments?: boolean
}

export interface FeedCategory {
  id: number
  name?: string
  icon?: string | null
  loadStatus: LoadStatus
}

/** What the user may do in a category. */
export const SUBSCRIPTION = {PUBLISHER: 'publisher', COMMENTER: 'commenter'} as const

export interface FeedSubscription {
  id: number
  categoryId: number
  status: (typeof SUBSCRIPTION)[keyof typeof SUBSCRIPTION]
}

interface StoriesSlice extends PagedList {
  /** One that is being asked for may hold no more than its `loadStatus`; `getStory` leaves those out. */
  items: Record<string, Story>
  categories: Record<string, FeedCategory>
  /** Absent until they have arrived. */
  subscriptions?: readonly FeedSubscription[]
  filter: {category: CategoryFilter}
  /** Words that have not been sent: see `useUnsentWords`. */
  drafts: Record<string, string>
}

export const readStories = reader<StoriesSlice>()('stories')

type StoriesState = Pick<RootState, 'stories'>

/** A post of which the store knows the content, also while a newer version is on its way. */
export function getStory(state: StoriesState, id: number | string): Story | undefined {
  const story = readStories(state, 'items', id)
  return story?.userId === undefined ? undefined : story
}

/** The feed as a list, without the posts themselves. */
export const getFeed = (state: StoriesState): PagedList => ({
  order: readStories(state, 'order'),
  hasMore: readStories(state, 'hasMore'),
  hasLoaded: readStories(state, 'hasLoaded'),
  isLoading: readStories(state, 'isLoading'),
  hasFailed: readStories(state, 'hasFailed'),
  reason: readStories(state, 'reason'),
  page: readStories(state, 'page'),
  asked: readStories(state, 'asked'),
})
