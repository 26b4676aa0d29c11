import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {challengeFigures} from './challenge'

/** Passes on a challenge. It stays on offer. */
export const reject =
  (id: number): Thunk =>
  (dispatch, getState) => {
    const {challengeName} = challengeFigures(getState(), id)
    dispatch({type: ACTION_TYPES.CHALLENGE_REJECTED, payload: {challengeName}})
  }

/** Remembers the card to begin with next time. */
export const setTopCard = (id?: number) => ({type: ACTION_TYPES.CHALLENGE_SET_TOP_CARD, payload: {id}})

export const hideIncompleteLimitWarning = () => ({type: ACTION_TYPES.CHALLENGE_INCOMPLETE_LIMIT_HIDE})

export const closeChallengesIntroduction = () => ({type: ACTION_TYPES.CHALLENGE_INTRODUCTION_CLOSE})

/** Tells analytics that the user follows a shop link. */
export const purchase = (linkId: number, linkUrl: string, challengeId: number) => ({
  type: ACTION_TYPES.CHALLENGE_PURCHASE,
  payload: {linkId, linkUrl, challengeId},
})

/** Tells analytics that the user says they have done a challenge. The service learns it when they claim the points. */
export const showChallengeClaimModal = (id: number) => ({
  type: ACTION_TYPES.CHALLENGE_CLAIM_SUCCESS_MODAL,
  payload: {id},
})
