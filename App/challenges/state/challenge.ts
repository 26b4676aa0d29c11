import type {PagedList} from '@/core/store/pagedList'
import {reader} from '@/core/store/records'
import type {RootState} from '@/core/store/types'
import {getAccountId} from '@/profiles/state/account'
import type {ChallengeSection, ChallengeStatus} from './constants'

/** A challenge as it is kept. One of which only `similar` is known has not arrived yet: see `getLoadedChallenge`. */
export interface Challenge {
  id: number
  meta?: {name?: string; points?: number; description?: string; activationDate?: string; displayDelay?: number}
  display?: {colour?: string; image?: string}
  level?: {title?: string; colour?: string}
  /** What kind of thing there is to do. */
  action?: {title?: string}
  participants?: {total?: number}
  /** Ids: the records stand in the slice's maps of the same names. */
  helps?: readonly number[]
  references?: readonly number[]
  affiliates?: readonly number[]
  similar?: readonly number[]
}

export interface ChallengeHelp {
  id: number
  title: string
  image: string
}

export interface ChallengeReference {
  id: number
  title: string
  url: string
}

export interface ChallengeAffiliateLink {
  id: number
  title: string
  /** Where it is sold. */
  description: string
  url: string
}

export interface ParticipationLevelCount {
  id: number
  title: string
  count: number
}

export type ListedStatus = 'incomplete' | 'completed'

interface UserChallenges {
  byStatus?: Partial<Record<ListedStatus, PagedList>> & {
    /** What the service has counted, loaded or not. */
    totalCount?: Partial<Record<ListedStatus, number>>
  }
  byChallengeId?: Record<string, {status: ChallengeStatus}>
}

/** The list at its root are the challenges on offer. */
interface ChallengesSlice extends PagedList {
  items: Record<string, Challenge>
  helps: Record<string, ChallengeHelp>
  references: Record<string, ChallengeReference>
  affiliates: Record<string, ChallengeAffiliateLink>
  /** The service's limit while the user is told that they have reached it, otherwise 0. */
  incompleteLimitWarning: number
  users: Record<string, UserChallenges>
  section: ChallengeSection
  showIntroduction: boolean
  topCardId?: number
  levels?: Partial<Record<ListedStatus, readonly ParticipationLevelCount[]>>
}

export const readChallenges = reader<ChallengesSlice>()('challenges')

export const getChallenge = (state: RootState, id: number) => readChallenges(state, 'items', id)

/** Every challenge has a colour, so one without has not been loaded. */
export function getLoadedChallenge(state: RootState, id: number) {
  const challenge = getChallenge(state, id)
  return challenge?.display?.colour ? challenge : undefined
}

/** How the signed-in user stands in a challenge. Absent when they have not taken it on. */
export const getStatus = (state: RootState, id: number) =>
  readChallenges(state, 'users', getAccountId(state) ?? 0, 'byChallengeId')?.[id]?.status

const NOT_ASKED: PagedList = {order: [], hasMore: true}

/** The signed-in user's challenges in one state. */
export const getOwnChallenges = (state: RootState, status: ListedStatus): PagedList =>
  readChallenges(state, 'users', getAccountId(state) ?? 0, 'byStatus')?.[status] ?? NOT_ASKED

export const getTotal = (state: RootState, status: ListedStatus) =>
  readChallenges(state, 'users', getAccountId(state) ?? 0, 'byStatus')?.totalCount?.[status] ?? 0

/** What the user may still take on. A page that was under way may hold what they have taken on since. */
export function getOffer(state: RootState) {
  const own = readChallenges(state, 'users', getAccountId(state) ?? 0, 'byChallengeId')
  return readChallenges(state, 'order').filter((id) => !own?.[id])
}

/** What analytics tell of a challenge. Each is absent while the challenge is not loaded. */
export function challengeFigures(state: RootState, id: number) {
  const {meta, level, participants, helps = []} = getChallenge(state, id) ?? {}
  return {
    challengeName: meta?.name,
    difficulty: level?.title,
    helps: helps.map((help) => readChallenges(state, 'helps', help)?.title),
    participants: participants?.total,
  }
}
