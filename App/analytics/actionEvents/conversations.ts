/*
 * Turns store actions about requests, messages, archiving and pickups into events. The
 * conversation and pickup helpers build property sets that several rows share, so related events
 * can be compared. A new conversation goes furthest, reaching Facebook as well as the services
 * behind sendEvent.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Action} from '@/core/store/types'
import {ANALYTICS_EVENTS} from '../events'
import {sendEvent, withSource} from '../facade'
import {facebookEventsLogger} from '../providers/facebookEventsLogger'
import {googleAnalyticsService} from '../providers/googleAnalyticsService'
import {type Rows, type Sender, sectionOf} from './row'

/**
 * The owner check is strict, so a number does not match the same id held as a string. A missing
 * owner id is undefined and does not match a null userId either, which gives false.
 */
const conversation = ({payload}: Action, {userId}: Sender) => ({
  article_id: payload?.articleId,
  conversation_type: payload?.conversationType,
  conversation_owner: payload?.conversationOwnerId === userId,
})

/**
 * The origin comes from the action's tracking, beside the payload, and is undefined when the
 * action has none.
 */
const pickup = ({payload, tracking}: Action) => ({
  article_id: payload?.articleId,
  article_section: sectionOf(payload?.subcategory),
  collection_id: payload?.collectionId,
  origin: tracking?.origin,
})

export const conversationEvents: Rows = {
  [ACTION_TYPES.CONVERSATION_CREATE_SUCCESS]: ({payload}, {distinct_id}) => {
    const article_id = payload?.article_id
    const section = sectionOf(payload?.subcategory)
    const request = {article_id, article_section: section, collection_id: payload?.collectionId}
    facebookEventsLogger.logEvent('fb_mobile_add_to_wishlist', {fb_content_id: article_id, fb_content_type: section})
    sendEvent('request-item', {distinct_id, item_id: article_id, section})
    sendEvent(ANALYTICS_EVENTS.ARTICLE_REQUEST_FIRST_MESSAGE, request)
    // This call bypasses sendEvent, so withSource has to add the platform here.
    googleAnalyticsService.logEvent('CONVERSATION_CREATE_SUCCESS_CONVERSION', withSource(request))
  },
  [ACTION_TYPES.MESSAGE_CREATE_SUCCESS]: (action, sender) =>
    sendEvent('MESSAGE_CREATE_SUCCESS', conversation(action, sender)),
  // Only a move to 'archived' is an event. The early return also ensures that a payload exists,
  // which is why subcategory is read without optional chaining.
  [ACTION_TYPES.CONVERSATION_STATE_UPDATE]: (action, sender) => {
    if (action.payload?.state !== 'archived') return
    const article_section = sectionOf(action.payload.subcategory)
    sendEvent('CONVERSATION_ARCHIVED', {...conversation(action, sender), article_section})
  },
  // Switching the filter off sends nothing.
  [ACTION_TYPES.CONVERSATION_FILTER_ARCHIVE_TOGGLE]: ({payload}, {distinct_id}) => {
    if (payload?.active === true) sendEvent('conversation-filter-view-archived', {distinct_id})
  },
  [ACTION_TYPES.PICKUP_CREATED]: (action) => sendEvent('ARTICLE_PICKUP_CREATE', pickup(action)),
  [ACTION_TYPES.PICKUP_DELETED]: (action) => sendEvent('ARTICLE_PICKUP_CANCEL', pickup(action)),
  [ACTION_TYPES.PICKUP_DID_NOT_ATTEND]: ({payload}) =>
    sendEvent('ARTICLE_PICKUP_DID_NOT_ATTEND', {article_id: payload?.articleId}),
  // The action type doubles as the event name here, so changing the constant's value also renames
  // the event.
  [ACTION_TYPES.SAVED_PICKUP_LOCATION_SHARING_STARTED]: ({type}) => sendEvent(type),
  [ACTION_TYPES.SAVED_PICKUP_LOCATION_SHARING_SUCCESS]: ({type}) => sendEvent(type),
}
