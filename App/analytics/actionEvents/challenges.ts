/*
 * Turns store actions about challenges into events. The challenge helper gives two rows the same
 * set of properties, and a table decides which sections have an event. One action can send several
 * events under different names, so adding up event names counts some actions more than once.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Action} from '@/core/store/types'
import {sendEvent} from '../facade'
import {googleAnalyticsService} from '../providers/googleAnalyticsService'
import type {Rows} from './row'

const sectionEvents: Record<string, string> = {stack: 'NAVIGATE_CHALLENGE_STACK', lists: 'NAVIGATE_CHALLENGE_LIST'}

/**
 * The id and the points come from the nested status, the rest from the payload itself; without a
 * status those two are undefined.
 */
const challenge = ({payload}: Action) => ({
  challenge_id: payload?.status?.challenge_id,
  title: payload?.challengeName,
  difficulty: payload?.difficulty,
  helps: payload?.helps,
  participants: payload?.participants,
  points: payload?.status?.points,
})

export const challengeEvents: Rows = {
  // The payload is the section's name, and a section outside the table sends nothing.
  [ACTION_TYPES.CHALLENGE_SET_SECTION]: ({payload}) => {
    const event = sectionEvents[payload]
    if (event) sendEvent(event)
  },
  // The detailed event needs tracking, but the last one goes out regardless: state 'incomplete'
  // gives challenge_accepted to Google and then challenge-incomplete to all three services.
  [ACTION_TYPES.CHALLENGE_USER_STATE_UPDATE]: (action) => {
    const {payload, tracking} = action
    const state = payload?.status?.state
    const name = payload?.challengeName
    if (tracking) {
      sendEvent('CHALLENGE_USER_STATE_UPDATE', {origin: tracking.origin, ...challenge(action), state})
    }
    if (state === 'incomplete') googleAnalyticsService.logEvent('challenge_accepted', {name})
    sendEvent(`challenge-${state}`, {name, id: payload?.id})
  },
  [ACTION_TYPES.CHALLENGE_COMPLETE_SUCCESS]: (action) => {
    sendEvent('CHALLENGE_COMPLETE_SUCCESS', challenge(action))
    sendEvent('challenge-completed', {id: action.payload?.id})
  },
  [ACTION_TYPES.CHALLENGE_REJECTED]: ({payload}) =>
    googleAnalyticsService.logEvent('challenge_rejected', {name: payload?.challengeName}),
  [ACTION_TYPES.CHALLENGE_PURCHASE]: ({payload}) =>
    sendEvent('CHALLENGE_PURCHASE', {
      challenge_id: payload?.challengeId,
      link_id: payload?.linkId,
      link_url: payload?.linkUrl,
    }),
}
