/*
 * Sends and withdraws the signed-in user's rating of another person. rateUser announces the
 * attempt in the store first and then calls the service; it ends either with a success action that
 * carries the reply and the tracking values, or with the failure thrown again. deleteRating has no
 * such first step: the store changes only after the service has answered. Both put the person's id
 * beside the payload, since RatingSummary does not carry one.
 */
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {BANNER_TYPES, readPreferences} from '@/core/store/preferences'
import type {RootState, Thunk} from '@/core/store/types'
import {getPointsCalculator, pointsCalculatorsConfig} from '@/progress/state/pointsCalculators'
import type {RatingSummary} from './rating'
import {getUser} from './users'

const log = logger('app:redux:modules:users:rate')

/** What analytics hears of a rating, worked out before it changes anything. */
function trackingOf(state: RootState, userId: number, ratingGiven: number) {
  const tracking = {distinctID_ratedUser: userId, ratingGiven_ratedUser: ratingGiven}
  const user = getUser(state, userId)
  if (!user) return tracking
  // Null and undefined both mean "not rated yet", but a 0 is a rating: with by_user 0 this is
  // false and pointsReceived is 0.
  const isFirst = user.rating?.by_user == null
  return {
    ...tracking,
    existingUserRating_ratedUser: user.rating?.rating ?? 0,
    pointsReceived: isFirst ? getPointsCalculator(state, pointsCalculatorsConfig['rating-create'])?.points : 0,
  }
}

const showsRating = (state: RootState) => readPreferences(state, 'banner', 'type') === BANNER_TYPES.RATING

/** Rates a user from 0 to 10. The banner that thanks for it shows at once, and goes if the rating does not arrive. */
export const rateUser =
  (userId: number, rating: number, conversationId?: number | string): Thunk<Promise<RatingSummary>> =>
  async (dispatch, getState) => {
    log(`Rating user ${userId} with ${rating}`)
    // Somebody the store does not know counts as unrated, so earnsPoints is true for them, while
    // trackingOf leaves the points out.
    const earnsPoints = getUser(getState(), userId)?.rating?.by_user == null
    dispatch({type: ACTION_TYPES.USER_RATING_ATTEMPT, rating, userId, earnsPoints})
    const query = conversationId ? `?conversation_id=${encodeURIComponent(conversationId)}` : ''
    // Must come before the success action: usersReducer then replaces the rating with the reply,
    // and a first rating could no longer be told from a repeated one.
    const tracking = trackingOf(getState(), userId, rating)
    try {
      const payload = await dispatch(
        callService<RatingSummary>('POST', `/api/v2/users/${userId}/rate${query}`, {rating}),
      )
      log('Successfully rated a user', payload)
      dispatch({type: ACTION_TYPES.USER_RATING_SUCCESS, payload, userId, tracking})
      return payload
    } catch (failure) {
      log('Failed to rate user', failure)
      // Another banner may have taken its place while the request ran, and that one must stay.
      if (showsRating(getState())) dispatch({type: ACTION_TYPES.BANNER_HIDE})
      throw failure
    }
  }

export const deleteRating =
  (userId: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    log(`Deleting the rating of user ${userId}`)
    try {
      const payload = await dispatch(callService<RatingSummary>('DELETE', `/api/v2/users/${userId}/rate`))
      log('Successfully deleted rating', payload)
      dispatch({type: ACTION_TYPES.USER_RATING_DELETED, payload, userId})
      return true
    } catch (failure) {
      log('Failed to delete user rating', failure)
      throw failure
    }
  }
