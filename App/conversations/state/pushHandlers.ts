import {logger} from '@/core/log'
import {fetchUnreadNotificationCount} from '@/core/startup/lifecycleActions'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import type {Action, Thunk} from '@/core/store/types'
import {redirectToConversations, redirectToMessages} from '@/navigation/redirects/conversations'
import type {PushData} from '@/platform/pushMessaging/types'
import {INCREASE_COUNT_BY_ONE} from '@/profiles/state/unreadCounters'
import {fetchConversation} from './fetchConversation'
import {fetchConversations} from './fetchConversations'
import {fetchMessages} from './fetchMessages'
import {isThreadOpen} from './isThreadOpen'
import {ChatState} from './values'

const log = logger('app:services:push-notifications:handlers:conversations')

/** A failed fetch stops nothing: the rest of what the push brings still happens. */
const load = (request: Thunk<Promise<unknown>>) =>
  store.dispatch(request).catch((failure: unknown) => log('Failed to load what a push told of', failure))

const idOf = (given: unknown) => Number.parseInt(String(given), 10)

/** Brings up to date what the user is looking at. */
async function refresh(id: number, isOpen: boolean) {
  // An open thread is read first, so that the message never counts as unread.
  if (isOpen) await load(fetchMessages(id))
  load(fetchUnreadNotificationCount(isOpen ? undefined : INCREASE_COUNT_BY_ONE))
  load(fetchConversation(id))
  if (!isOpen) await load(fetchConversations())
}

/** The user came by tapping the notification. */
export function openNewConversation({conversation_id}: PushData) {
  const id = idOf(conversation_id)
  log('Redirecting to conversations')
  return id ? redirectToMessages(id) : redirectToConversations()
}

/** Somebody has written while the app is in front. Never rejects. */
export async function handleNewConversations({conversation_id, user_id}: PushData, showToast: () => void) {
  const id = idOf(conversation_id)
  log('Handling new conversation', id)
  const isOpen = isThreadOpen(id)
  await refresh(id, isOpen)
  if (!isOpen) showToast()
  const timestamp = new Date().toISOString()
  handleConversationChatStatusUpdate({conversation_id: id, user_id, chat_state: ChatState.INACTIVE, timestamp})
}

type Told<Type extends string> = Action<Type>['payload']

/** A participant has read everything up to a moment. */
export function handleConversationRead(data: PushData) {
  log('Received conversation read update')
  const payload = data as Told<'CONVERSATION_PARTICIPANT_LAST_READ_UPDATE'>
  store.dispatch({type: ACTION_TYPES.CONVERSATION_PARTICIPANT_LAST_READ_UPDATE, payload})
}

export function handleConversationChatStatusUpdate(data: PushData) {
  log('Received conversation chat state update')
  const payload = data as Told<'CONVERSATION_PARTICIPANT_CHAT_STATE_UPDATE'>
  store.dispatch({type: ACTION_TYPES.CONVERSATION_PARTICIPANT_CHAT_STATE_UPDATE, payload})
}
