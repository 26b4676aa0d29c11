import {PAGINATION} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {fetchUnreadNotificationCount} from '@/core/startup/lifecycleActions'
import type {RootState, Thunk} from '@/core/store/types'
import {getConversation, latestOf, readConversations} from './conversations'
import {fetchConversation} from './fetchConversation'
import {fetchMessages} from './fetchMessages'
import type {Message} from './records'
import {MEDIA} from './values'

const log = logger('app:scenes:message-thread')

/** A row of a thread. The first of several messages by one person tells who wrote them. */
export interface ThreadEntry {
  messageId: number
  showAvatar: boolean
}

const NOTHING: readonly ThreadEntry[] = []
const remembered = new WeakMap<object, readonly ThreadEntry[]>()

/** Messages on nobody's side stand between those of people, whoever caused them. */
const senderOf = ({media, userId}: Message) =>
  media === MEDIA.SYSTEM_INFO || media === MEDIA.DATE_TIME ? undefined : userId

function entriesOf(messages: Readonly<Record<string, Message>>): readonly ThreadEntry[] {
  const newestFirst = Object.values(messages).sort((a, b) => b.id - a.id)
  return newestFirst.map((message, index) => {
    const older = newestFirst[index + 1]
    return {messageId: message.id, showAvatar: !older || senderOf(message) !== senderOf(older)}
  })
}

/** The messages of a conversation, newest first. */
export function getThread(state: Pick<RootState, 'conversations'>, id: number) {
  const messages = readConversations(state, 'items', id, 'messages')
  if (!messages) return NOTHING
  const known = remembered.get(messages) ?? entriesOf(messages)
  remembered.set(messages, known)
  return known
}

const {RESULTS_PER_PAGE} = PAGINATION

/** Looks for what others have written. Each step of a handover brings a message too, and changes the conversation. */
export const lookForMessages =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const latest = () => latestOf(getConversation(getState(), id)?.messages)?.id
    const before = latest()
    if (before === undefined || getConversation(getState(), id)?.loadStatus === 'NOT_FOUND') return
    await dispatch(fetchMessages(id))
    if (latest() !== before) await dispatch(fetchConversation(id))
  }

/** Brings a conversation up to date: the newest messages first, then the oldest page that has been loaded. */
export const refreshThread =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const loadStatus = () => getConversation(getState(), id)?.loadStatus
    const isKnown = loadStatus() === 'LOADED'
    // Without the people in it nobody could tell whose messages they are.
    if (!isKnown) await dispatch(fetchConversation(id))
    if (loadStatus() === 'NOT_FOUND') return
    const oldestPage = Math.ceil(getThread(getState(), id).length / RESULTS_PER_PAGE)
    const messages = dispatch(fetchMessages(id))
    if (isKnown) {
      // Loading the messages is what marks them as read. Asked before, the conversation would come back as unread.
      await Promise.allSettled([messages])
      await dispatch(fetchConversation(id))
      if (loadStatus() === 'NOT_FOUND') return
    }
    await messages
    if (oldestPage > 1) await dispatch(fetchMessages(id, oldestPage))
    dispatch(fetchUnreadNotificationCount()).catch((failure) => log('Failed to load the unread counts', failure))
  }

/**
 * Loads older messages than those at hand. Pages count from the newest message, so a page may hold nothing new when
 * others have written since; then the one after it does.
 */
export const fetchOlderMessages =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const count = () => getThread(getState(), id).length
    const before = count()
    const next = Math.floor(before / RESULTS_PER_PAGE) + 1
    await dispatch(fetchMessages(id, next))
    if (count() === before && getConversation(getState(), id)?.hasMoreMessages)
      await dispatch(fetchMessages(id, next + 1))
  }
