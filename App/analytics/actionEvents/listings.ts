/*
 * Turns store actions about a listing's life, from opening the create form to sharing and liking
 * it, into events. Listings in the service's form pass through savedListing and status changes
 * through changedStatus, so both give the id, section and collection under the same names.
 * Creating a listing also spans a crash monitor moment, which one action starts and another ends.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Action} from '@/core/store/types'
import {sendEvent, withSource} from '../facade'
import {crashMonitor} from '../providers/crashMonitor'
import {facebookEventsLogger} from '../providers/facebookEventsLogger'
import {googleAnalyticsService} from '../providers/googleAnalyticsService'
import {LIKE_ACTION, origin} from '../vocabulary'
import {type Rows, savedListing, sectionOf} from './row'

const MANAGING = origin.ARTICLE_MANAGEMENT
const COPYING = origin.ARTICLE_MANAGEMENT_COPY_LISTING

/**
 * Takes the subcategory straight from the payload, whereas savedListing derives it from the
 * section and the payment type.
 */
const changedStatus = ({payload, tracking}: Action) => ({
  article_id: payload?.id,
  article_section: sectionOf(payload?.subcategory),
  collection_id: payload?.collection?.id,
  origin: tracking?.origin,
})

export const listingEvents: Rows = {
  // Starts the moment that ARTICLE_CREATE_SUCCESS ends, so the name must be the same in both rows.
  [ACTION_TYPES.ARTICLE_CREATE_OPEN]: ({payload}, {distinct_id}) => {
    crashMonitor.startMoment('ARTICLE_CREATE_OPEN', {section: String(payload?.category)})
    // Spreading undefined adds nothing, so without a type the key is left out rather than sent as
    // undefined.
    sendEvent('article-create', {distinct_id, ...(payload?.type && {type: payload.type})})
  },
  // A change that carries no category sends nothing.
  [ACTION_TYPES.ARTICLE_FIELD_CHANGE]: ({payload}) => {
    if (payload?.category) {
      sendEvent('article-create-section-change', {article_section: sectionOf(payload.category)})
    }
  },
  [ACTION_TYPES.PHOTO_UPLOAD_SUCCESS]: () => googleAnalyticsService.logEvent('item_photo_uploaded'),
  // This row needs a payload: savedListing destructures it and would throw on undefined. The same
  // holds for the edit, relist and duplicate rows.
  [ACTION_TYPES.ARTICLE_CREATE_SUCCESS]: ({payload}, {distinct_id}) => {
    const listing = savedListing(payload)
    const section = listing.article_section
    facebookEventsLogger.logEvent('fb_mobile_initiated_checkout', {
      fb_content_id: payload.id,
      fb_content_type: section,
    })
    // collection_slot is a flag, not an id: collection 12 gives true, while no collection gives
    // Number(undefined), which is NaN, and so false.
    sendEvent('add-item', {distinct_id, section, collection_slot: Number(listing.collection_id) > 0})
    sendEvent('ARTICLE_CREATE_SUCCESS', listing)
    googleAnalyticsService.logEvent('ARTICLE_CREATE_SUCCESS_CONVERSION', withSource(listing))
    crashMonitor.endMoment('ARTICLE_CREATE_OPEN', {section})
  },
  // Editing and copying share this setup action, and isCloning alone decides which origin is sent.
  [ACTION_TYPES.ARTICLE_EDIT_SETUP]: ({payload}) =>
    sendEvent('ARTICLE_EDIT_START', {
      article_id: payload?.id,
      article_section: sectionOf(payload?.category),
      collection_id: payload?.collectionSlot?.id,
      origin: payload?.isCloning ? COPYING : MANAGING,
    }),
  [ACTION_TYPES.ARTICLE_EDIT_SUCCESS]: ({payload}) => sendEvent('ARTICLE_EDIT_SUCCESS', savedListing(payload)),
  [ACTION_TYPES.ARTICLE_RELIST_SUCCESS]: ({payload, tracking}) =>
    sendEvent('ARTICLE_STATUS_ACTIVE', {...savedListing(payload), origin: tracking?.origin}),
  [ACTION_TYPES.ARTICLE_STATE_INACTIVE]: (action) => sendEvent('ARTICLE_STATUS_INACTIVE', changedStatus(action)),
  [ACTION_TYPES.ARTICLE_PICKUP_ARRANGED]: (action) => {
    const listing = changedStatus(action)
    sendEvent('ARTICLE_STATUS_PICKUP_ARRANGED', listing)
    // Without an id, String would give Facebook the text 'undefined', so that call is skipped
    // while the other services still get the event.
    if (listing.article_id) {
      facebookEventsLogger.logEvent('fb_mobile_add_to_cart', {
        fb_content_id: String(listing.article_id),
        fb_content_type: listing.article_section,
      })
    }
    googleAnalyticsService.logEvent('ARTICLE_PICKUP_ARRANGED_CONVERSION', withSource(listing))
  },
  [ACTION_TYPES.ARTICLE_DUPLICATE_SUCCESS]: ({payload, originalArticleId}) => {
    // article_id is taken out of the spread so that the copy's id goes only as clone_article_id.
    // The original's id sits on the action itself, not in the payload.
    const {article_id, ...listing} = savedListing(payload)
    sendEvent('ARTICLE_CLONE_SUCCESS', {
      ...listing,
      original_article_id: originalArticleId,
      clone_article_id: article_id,
      origin: COPYING,
      expiry: payload.expiry,
      lastListed: payload.last_listed,
      status: payload.status,
    })
  },
  [ACTION_TYPES.ARTICLE_SOCIAL_SHARE]: ({payload}, {distinct_id}) =>
    sendEvent('ARTICLE_SHARE_STARTED', {
      distinct_id,
      type: 'article',
      article_id: payload?.articleId,
      article_section: sectionOf(payload?.subcategory),
      collection_id: payload?.collectionId,
      destination: payload?.isNextDoor ? 'nextdoor' : 'other',
    }),
  // Sends the same event name as likes in the forum, with type 'article'. Only UNLIKE is held
  // back, so a missing action counts as a like.
  [ACTION_TYPES.ARTICLE_TOGGLE_LIKE_SUCCESS]: ({payload}, {distinct_id}) => {
    if (payload?.action !== LIKE_ACTION.UNLIKE) {
      sendEvent('like-item', {distinct_id, item_id: payload?.articleId, type: 'article'})
    }
  },
  [ACTION_TYPES.ARTICLE_PHOTO_EXPANDED]: ({payload}) =>
    googleAnalyticsService.logEvent('item_photo_expanded', {id: payload?.articleId}),
}
