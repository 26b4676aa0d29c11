/*
 * Lists the names an icon can have and derives their type from the same table.
 */
import {frozen} from '../theme/frozen'

export const successIconNames = frozen({
  FORUM_POST_SUCCESS: 'forum-post-success',
  GROUP_CHAT_SUCCESS: 'group-chat-success',
  LISTING_SUCCESS: 'listing-success',
  EVENT_CREATE_SUCCESS: 'event-create-success',
  TICK: 'tick',
})
export type SuccessIconName = (typeof successIconNames)[keyof typeof successIconNames]
