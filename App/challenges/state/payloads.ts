/*
 * Ties each challenge action type to the shape of its payload by adding to the store's `Payloads`
 * interface, so that thunks and reducer handlers agree on it. The imports make this a module,
 * which is what lets the declaration extend the existing one instead of standing in for it.
 */
import type {challengeFigures, ListedStatus, ParticipationLevelCount} from './challenge'
import type {ChallengeSection} from './constants'
import type {ServerChallenge, ServerParticipation} from './normaliseChallenge'

/**
 * Partial, because `fetchParticipationState` reports a standing without any figures.
 */
type Figures = Partial<ReturnType<typeof challengeFigures>>

declare module '@/core/store/types' {
  interface Payloads {
    CHALLENGE_LIST_FETCH_SUCCESS: readonly ServerChallenge[]
    CHALLENGE_FETCH_SUCCESS: ServerChallenge
    CHALLENGE_SIMILAR_LIST_FETCH_SUCCESS: {challengeId: number; challenges: readonly ServerChallenge[]}
    CHALLENGE_PARTICIPATION_LIST_FETCH_SUCCESS: {
      state: ListedStatus
      challengesState: readonly ServerParticipation[]
      userId: number
      /**
       * Left undefined when the reply had no usable count header, which means unknown and not 0.
       */
      totalCount?: number
    }
    CHALLENGE_PARTICIPATION_LEVELS_FETCH_SUCCESS: {
      levels: readonly ParticipationLevelCount[]
      challengeState: ListedStatus
    }
    /** Carries the `id` when the user has just taken the challenge on. */
    CHALLENGE_USER_STATE_UPDATE: {id?: number; status: ServerParticipation; userId: number} & Figures
    CHALLENGE_COMPLETE_SUCCESS: {id: number; status: ServerParticipation; userId: number} & Figures
    CHALLENGE_DELETE_SUCCESS: {id: number; userId: number}
    CHALLENGE_REMOVE_FROM_AVAILABLE: {id: number}
    CHALLENGE_SET_TOP_CARD: {id?: number}
    CHALLENGE_REJECTED: {challengeName?: string}
    CHALLENGE_INCOMPLETE_LIMIT_SHOW: number
    /**
     * The reducer reads undefined as the stack section.
     */
    CHALLENGE_SET_SECTION: ChallengeSection | undefined
    CHALLENGE_PURCHASE: {linkId: number; linkUrl: string; challengeId: number}
    CHALLENGE_CLAIM_SUCCESS_MODAL: {id: number}
  }
}
