/*
 * Describes a person's record and the users part of the store, reads from it, and brings replies
 * of the service into its form. The normalise functions rename certain snake_case keys and pass
 * other top-level fields on as they came; those for impacts also mark their result as loaded.
 * usersReducer runs people and impacts through them on their way into the store, where getUser
 * finds them by id.
 */
import type {PagedList} from '@/core/store/pagedList'
import {reader} from '@/core/store/records'
import type {RootState} from '@/core/store/types'
import type {Coordinate} from '@/platform/map/types'
import type {Avatar} from './account'
import type {RatingSummary} from './rating'
import type {UserStatus} from './userStatus'

/** Another person, or the signed-in user as others see them. */
export interface User {
  id: number
  firstName?: string
  status?: UserStatus
  roles?: readonly string[]
  rating?: RatingSummary
  /** True when the signed-in user has dealt with this person. */
  has_interacted?: boolean
  location?: Partial<Coordinate> & {home?: Coordinate}
  current_avatar?: Avatar
  statistics?: Readonly<Record<string, unknown>>
  description?: string
  entries?: {likes?: readonly string[]; dislikes?: readonly string[]}
  verifications?: readonly {method: string; status: string}[]
  activity?: {points?: {total?: number}}
  /** Their listings, and the filter that these answer. */
  articleList?: PagedList & {sceneView?: string}
  impact?: UserImpactStats
  communityImpact?: CommunityImpactStats
  /** "LOADED" once a full record has arrived. */
  loadStatus?: string
}

interface Impact {
  meals: number
  water: number
}

interface PeriodStats {
  articles: {offered: number; received: number}
  distinctUserInteractions?: number
  collections?: number
  impact: Impact & {money_saved: number}
}

export interface UserImpactStats {
  createdAt?: string
  total: PeriodStats
  thirtyDays: PeriodStats
  four_weeks?: {articles: {recent_received_pickups: number}}
  loadStatus: string
}

/**
 * The saved money is spelt moneySaved here but money_saved in PeriodStats: communityPeriod renames
 * it, renamePeriod does not.
 */
interface CommunityPeriodStats {
  articles: number
  impact: Impact & {moneySaved: number}
}

export interface CommunityImpactStats {
  sevenDays: CommunityPeriodStats
  total: CommunityPeriodStats
  loadStatus: string
}

export interface NearbyParameters {
  latitude?: number
  longitude?: number
  range?: string
  order?: string
  excludeUser?: boolean
  createdTo?: string
  createdFrom?: string
}

interface UsersSlice {
  items: Record<string, User>
  /** When each full record arrived, apart from the records, so that a person who has not changed stays the same. */
  arrivedAt: Record<string, number>
  nearby: {
    /**
     * The search as it is set now, and the one that the last stored page answered. While they
     * differ, the next page starts a new order.
     */
    parameters: {current: NearbyParameters; previous?: NearbyParameters}
    /**
     * Ids only; the people themselves are in items.
     */
    order: readonly number[]
    hasMore: boolean
    total: number
  }
}

export const readUsers = reader<UsersSlice>()('users')

/**
 * Only undefined means "no id": a 0 is looked up like any other.
 */
export const getUser = (state: RootState, id?: number | string) =>
  id === undefined ? undefined : readUsers(state, 'items', id)

/** People rate those with whom they have shared. */
export const canRateUser = (user: User | undefined, ownId?: number) =>
  user?.has_interacted === true && user.id !== ownId

/**
 * The id becomes a string because the keys of items are strings, and an Immutable map tells 7 from
 * '7'.
 */
export const articleListPath = (id: number) => ['items', String(id), 'articleList']

type Fields = Record<string, unknown>

/** A person as the service sends them. */
export type ServerPerson = {id: number} & Fields

/**
 * Without a first_name no firstName key is added at all, so a merge cannot overwrite a known name
 * with undefined. {id: 7, first_name: 'Ana'} becomes {id: 7, firstName: 'Ana'}.
 */
export function normaliseUser({first_name, ...user}: Fields): Fields {
  return first_name === undefined ? user : {...user, firstName: first_name}
}

/**
 * Renames the one count and leaves the rest of the period as sent, the nested impact included.
 */
function renamePeriod({distinct_user_interactions: people, ...period}: Fields) {
  return people === undefined ? period : {...period, distinctUserInteractions: people}
}

/**
 * A part that the reply lacks is left out instead of being set to undefined: the condition is then
 * false, and spreading false adds nothing.
 */
export function normaliseUserImpact({created_at, total, thirty_days, ...impact}: Fields): Fields {
  return {
    ...impact,
    ...(created_at !== undefined && {createdAt: created_at}),
    ...(total !== undefined && {total: renamePeriod(total as Fields)}),
    ...(thirty_days !== undefined && {thirtyDays: renamePeriod(thirty_days as Fields)}),
    loadStatus: 'LOADED',
  }
}

type CommunityPeriodReply = {articles: number; impact: Impact & {money_saved: number}}

/**
 * Builds the period anew, so a field that is not named here is dropped. The impact must be there,
 * or reading its meals throws.
 */
const communityPeriod = ({articles, impact}: CommunityPeriodReply): CommunityPeriodStats => ({
  articles,
  impact: {meals: impact.meals, water: impact.water, moneySaved: impact.money_saved},
})

/**
 * As loadStatus comes last, it wins over one that the reply may carry in its other fields.
 */
export function normaliseCommunityImpact({seven_days, total, ...rest}: Fields): Fields {
  return {
    ...rest,
    ...(seven_days !== undefined && {sevenDays: communityPeriod(seven_days as CommunityPeriodReply)}),
    ...(total !== undefined && {total: communityPeriod(total as CommunityPeriodReply)}),
    loadStatus: 'LOADED',
  }
}
