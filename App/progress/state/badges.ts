import {LOADED} from '@/core/store/loadStatus'
import type {PagedList} from '@/core/store/pagedList'
import {reader} from '@/core/store/records'
import type {RootState} from '@/core/store/types'
import type {ActionButtonSpec} from '@/navigation/actionButton/specs'

/** A badge, and how the signed-in user stands to it. */
export interface BadgeRecord {
  id: number
  name: string
  earned?: {
    description?: string
    actionButton?: readonly ActionButtonSpec[]
    /** What its owner may tell friends. */
    socialShareContent?: string
  }
  howToEarn?: {description?: string; actionButton?: readonly ActionButtonSpec[]}
  display?: {priority?: number; backgroundColour?: string; image?: string; unearnedImage?: string}
  user?: {earnedCount?: number; firstEarned?: string; lastEarned?: string}
  loadStatus: typeof LOADED
}

export interface BadgeList extends PagedList {
  /** How many there are, loaded or not. */
  total?: number
}

export interface BadgesState {
  items: Readonly<Record<string, BadgeRecord>>
  /** What people have earned, by their id. */
  users: Readonly<Record<string, BadgeList>>
  /** The signed-in user's own badges. */
  account: {
    /** Every badge, earned or not. */
    earnedAchievable: PagedList
    /** Those still to be earned. */
    achievable: PagedList
    hasEarned: boolean
    total: number
    totalAchievable: number
  }
  /** What the user has reached, and has not been congratulated on yet. */
  news: {hasNewLevel: boolean; badgeIds: readonly number[]}
}

export const readBadges = reader<BadgesState>()('badges')

const NONE: BadgeList = {order: [], hasMore: false}

export const getUserBadges = (state: RootState, userId: number) => readBadges(state, 'users', userId) ?? NONE

/** Every badge, earned or not. */
export const getOwnBadges = (state: RootState) => readBadges(state, 'account', 'earnedAchievable')

/** A badge that nobody has earned yet, for whom the record was made, counts none. */
export const isEarned = (badge?: Pick<BadgeRecord, 'user'>) => (badge?.user?.earnedCount ?? 0) > 0

type Fields = Record<string, unknown>

/** A badge as the service sends it. */
export interface ServerBadge extends Fields {
  id: number
  earned?: Fields
  how_to_earn?: Fields
  display?: Fields
  user?: Fields
}

const GROUPS: Record<string, string> = {earned: 'earned', how_to_earn: 'howToEarn', display: 'display', user: 'user'}
const inCamelCase = (name: string) => name.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase())

/** A badge in the form in which it is kept. What the service adds to it stays as it came. */
export function cleanBadge(badge: ServerBadge): Fields {
  const fields = Object.entries(badge).map(([name, value]) => {
    const group = GROUPS[name]
    if (!group) return [name, value]
    return [group, Object.fromEntries(Object.entries(value as Fields).map(([key, one]) => [inCamelCase(key), one]))]
  })
  return {...Object.fromEntries(fields), loadStatus: LOADED}
}
