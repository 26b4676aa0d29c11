import {PAGINATION} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {fetchUnreadNotificationCount} from '@/core/startup/lifecycleActions'
import type {RootState, Slice, Thunk} from '@/core/store/types'
import {getConversation} from './conversations'
import {fetchConversation} from './fetchConversation'
import {fetchMessages} from './fetchMessages'
import {itemPath} from './order'

const log = logger('app:scenes:message-thread')

/** A row of a thread. The first message of several in a row tells who wrote them. */
export interface ThreadEntry {
  messageId: number
  showAvatar: boolean
}

const NOTHING: readonly ThreadEntry[] = []
const remembered = new WeakMap<object, readonly ThreadEntry[]>()

function entriesOf(messages: Iterable<Slice>): readonly ThreadEntry[] {
  const newestFirst = [...messages]
    .map((message) => ({messageId: message.get('id') as number, sender: message.get('userId')}))
    .sort((a, b) => b.messageId - a.messageId)
  return newestFirst.map(({messageId, sender}, index) => ({
    messageId,
    showAvatar: sender !== newestFirst[index + 1]?.sender,
  }))
}

/** The messages of a conversation, newest first. Of long threads no more is read than where each message stands. */
export function getThread({conversations}: Pick<RootState, 'conversations'>, id: number) {
  const messages = conversations.getIn([...itemPath(id), 'messages']) as ReadonlyMap<string, Slice> | undefined
  if (!messages) return NOTHING
  const known = remembered.get(messages) ?? entriesOf(messages.values())
  remembered.set(messages, known)
  return known
}

const {RESULTS_PER_PAGE} = PAGINATION

/** Brings a conversation up to date: the newest messages first, then the oldest page that has been loaded. */
export const refreshThread =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Without the people in it nobody could tell whose messages they are.
    const conversation = dispatch(fetchConversation(id))
    if (getConversation(getState(), id)?.loadStatus !== 'LOADED') await conversation
    const oldestPage = Math.ceil(getThread(getState(), id).length / RESULTS_PER_PAGE)
    await Promise.all([conversation, dispatch(fetchMessages(id))])
    if (oldestPage > 1) await dispatch(fetchMessages(id, oldestPage))
    dispatch(fetchUnreadNotificationCount()).catch((failure) => log('Failed to load the unread counts', failure))
  }

/** Pages count from the newest message, so the number of those at hand says which comes next. */
export const fetchOlderMessages =
  (id: number): Thunk<Promise<true>> =>
  (dispatch, getState) =>
    dispatch(fetchMessages(id, Math.floor(getThread(getState(), id).length / RESULTS_PER_PAGE) + 1))
