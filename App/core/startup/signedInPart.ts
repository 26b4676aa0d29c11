import '@/core/store/featureSlices'
import {fetchConversations} from '@/conversations/state/fetchConversations'
import {fetchMessages} from '@/conversations/state/fetchMessages'
import {markConversationRead} from '@/conversations/state/markConversationRead'
import {loadPatiently} from '@/core/api/recovery'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {fetchAhead} from '@/discovery/state/articleLists'
import {refreshStories} from '@/forum/state/fetchStories'
import {navigationService} from '@/navigation/navigationService'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {fetchActivities} from '@/notifications/state/fetchActivities'
import {fetchAccount} from '@/profiles/state/fetchAccount'
import {fetchUnreadNotificationCount} from './lifecycleActions'

export {fetchAccount}

const log = logger('app:services:initialisation-provider')

const quietly = (what: string, request: Promise<unknown>) =>
  request.catch((failure) => log(`Failed to ${what}`, failure))

export const loadInitialData = (): Thunk => (dispatch) => {
  // First of all, as somebody may owe a step since the last time.
  loadPatiently(() => dispatch(fetchAccount()))
  loadPatiently(() => dispatch(refreshStories()))
  loadPatiently(() => dispatch(fetchConversations()))
  loadPatiently(() => dispatch(fetchUnreadNotificationCount()))
  loadPatiently(() => dispatch(fetchActivities()))
}

/** What log-in leads to, asked for while its screen is still being drawn. */
export const loadFirstListings = (): Thunk => (dispatch) => {
  quietly('load the first listings', dispatch(fetchAhead()))
}

/** What changed on the service while the app was away, for the screen in front. */
export const loadSceneData = (): Thunk => (dispatch) => {
  const route = navigationService.getCurrentRoute()
  const conversationId = Number(route?.params?.conversationId)
  if (route?.name === ROUTE_NAMES.CONVERSATIONS) quietly('load the conversations', dispatch(fetchConversations()))
  if (route?.name !== ROUTE_NAMES.MESSAGES || !conversationId) return
  quietly('load the messages', dispatch(fetchMessages(conversationId)))
  quietly('mark the conversation as read', dispatch(markConversationRead(conversationId)))
}
