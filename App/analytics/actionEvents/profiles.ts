/*
 * Turns store actions about profiles, ratings, points, impact, help and invitations into events.
 * The avatar, status and sidebar rows go to Google Analytics alone, and the others go through
 * sendEvent.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {sendEvent} from '../facade'
import {googleAnalyticsService} from '../providers/googleAnalyticsService'
import type {Rows} from './row'

export const profileEvents: Rows = {
  // Says who changed a profile, not what was changed.
  [ACTION_TYPES.USER_UPDATE]: (_action, {distinct_id}) => sendEvent('profile-updated', {distinct_id}),
  [ACTION_TYPES.USER_AVATAR_EXPANDED]: ({payload}) =>
    googleAnalyticsService.logEvent('profile_photo_expanded', {id: payload?.userId}),
  [ACTION_TYPES.NEWBIE_MODAL_SHOW]: ({payload}) =>
    googleAnalyticsService.logEvent('user_status_description_opened', {status: payload?.status}),
  // The action's whole tracking object becomes the event's properties, so a key added where the
  // action is dispatched reaches the services as well. A source among them is replaced by the
  // platform.
  [ACTION_TYPES.USER_RATING_SUCCESS]: ({tracking}) => sendEvent('RATE_USER', tracking),
  [ACTION_TYPES.POINTS_MODAL_SHOW]: ({tracking}) => sendEvent('LEVELS_MORE_INFO', tracking),
  [ACTION_TYPES.COMMUNITY_IMPACT_REDIRECT]: (_action, {distinct_id}) => sendEvent('community-impact', {distinct_id}),
  [ACTION_TYPES.USER_IMPACT_SHARE_STARTED]: () => sendEvent('USER_IMPACT_SHARE_STARTED'),
  [ACTION_TYPES.USER_IMPACT_SOCIAL_SHARE]: (_action, {distinct_id}) =>
    sendEvent('social-shared-item', {distinct_id, type: 'user-impact'}),
  [ACTION_TYPES.HELP_CENTRE_QUESTION_EXPAND]: ({payload}) =>
    sendEvent('HELP_CENTRE_QUESTION_EXPAND', {title: payload?.title}),
  [ACTION_TYPES.INVITE_A_FRIEND]: (_action, {distinct_id}) => sendEvent('invite-a-friend', {distinct_id}),
  [ACTION_TYPES.SIDEBAR_TOGGLED]: () => googleAnalyticsService.logEvent('sidebar_toggled'),
}
