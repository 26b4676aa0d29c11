/*
 * Turns store actions about forum stories and their comments into events. Likes on both share one
 * event name and are told apart by type.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {sendEvent} from '../facade'
import {googleAnalyticsService} from '../providers/googleAnalyticsService'
import {LIKE_ACTION} from '../vocabulary'
import type {Rows} from './row'

/**
 * Counted in UTF-16 units, as slice does: a story of 200 units sends its first 128.
 */
const LONGEST_CONTENT = 128

/**
 * The loose comparison treats a null url, an undefined one and a missing record alike, as no
 * address.
 */
const hasAddress = (record?: {url?: string | null} | null) => record?.url != null

export const forumEvents: Rows = {
  [ACTION_TYPES.STORY_CREATE_STARTED]: () => sendEvent('STORY_CREATE_STARTED'),
  // The banner and the link go out as booleans, without their addresses.
  [ACTION_TYPES.STORY_CREATE_SUCCESS]: ({payload}, {distinct_id}) =>
    sendEvent('STORY_CREATE_COMPLETED', {
      distinct_id,
      content: payload?.content?.slice(0, LONGEST_CONTENT),
      banner: hasAddress(payload?.banner),
      url: hasAddress(payload?.link),
      local: payload?.local,
      category_id: payload?.category_id,
      story_id: payload?.id,
    }),
  [ACTION_TYPES.STORY_BANNER_EXPANDED]: ({payload}) =>
    googleAnalyticsService.logEvent('story_photo_expanded', {id: payload?.storyId}),
  // Taking a like back sends nothing; another action, or none at all, counts as a like.
  [ACTION_TYPES.STORY_TOGGLE_LIKE_SUCCESS]: ({payload}, {distinct_id}) => {
    if (payload?.action !== LIKE_ACTION.UNLIKE) {
      sendEvent('like-item', {distinct_id, item_id: payload?.id, type: 'story'})
    }
  },
  [ACTION_TYPES.STORY_COMMENT_TOGGLE_LIKE_SUCCESS]: ({payload}, {distinct_id}) => {
    if (payload?.action !== LIKE_ACTION.UNLIKE) {
      sendEvent('like-item', {distinct_id, item_id: payload?.commentId, type: 'comment'})
    }
  },
  [ACTION_TYPES.STORY_COMMENT_CREATE_SUCCESS]: ({payload}, {distinct_id}) =>
    sendEvent('STORY_COMMENT_CREATED', {distinct_id, story_id: payload?.story_id, comment_id: payload?.id}),
}
