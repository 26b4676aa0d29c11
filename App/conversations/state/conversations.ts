import {shallowEqual} from 'react-redux'
import type {PagedList} from '@/core/store/pagedList'
import {reader} from '@/core/store/records'
import type {RootState} from '@/core/store/types'
import type {Conversation, Message, RequestTry, UnfinishedHandover, UnsentMessage} from './records'
import type {ConversationOrder} from './values'

/** What the conversation list is narrowed to. */
export interface ConversationParameters {
  archived: boolean
  order: ConversationOrder
  articleId: number | null
  userId: number | null
}

interface ConversationsSlice extends PagedList {
  items: Record<string, Conversation>
  /** What the next fetch of the list applies, what the latest one asked for, and what the list now holds. */
  parameters: Record<'current' | 'asked' | 'previous', ConversationParameters>
  /** The people and listings that the list can be narrowed to. */
  filters: {users: readonly number[]; articles: readonly number[]}
  /** What stands in the fields of messages, by conversation or by the listing that is asked for. Kept between runs. */
  drafts: Record<string, string>
  /** What nobody has heard of again after asking for a listing, by the draft that it was. Kept between runs. */
  requests: Record<string, RequestTry>
  /** Messages on their way and those that failed, by conversation. Kept between runs. */
  unsent: Record<string, readonly UnsentMessage[]>
  /** Handovers that are on their way or have stopped half-way, by conversation. Kept between runs. */
  handovers: Record<string, UnfinishedHandover>
}

export const readConversations = reader<ConversationsSlice>()('conversations')

type ConversationsState = Pick<RootState, 'conversations'>

export const getConversation = (state: ConversationsState, id?: number | string) =>
  id === undefined ? undefined : readConversations(state, 'items', id)

/** Ids rise with time; as texts they would sort wrongly. */
export const latestOf = (messages: Readonly<Record<string, Message>> = {}): Message | undefined =>
  messages[Math.max(...Object.keys(messages).map(Number))]

/** The inbox as a list, without the conversations themselves. */
export const getConversationList = (state: ConversationsState): PagedList => ({
  order: readConversations(state, 'order'),
  hasMore: readConversations(state, 'hasMore'),
  hasLoaded: readConversations(state, 'hasLoaded'),
  isLoading: readConversations(state, 'isLoading'),
  hasFailed: readConversations(state, 'hasFailed'),
  reason: readConversations(state, 'reason'),
  page: readConversations(state, 'page'),
  request: readConversations(state, 'request'),
  asked: readConversations(state, 'asked'),
})

/** Whether the list is being fetched with other filters than what it holds, or that has failed. */
export function isFilterArriving(state: ConversationsState) {
  const {asked, previous} = readConversations(state, 'parameters')
  const isMissing = readConversations(state, 'isLoading') || readConversations(state, 'hasFailed')
  return Boolean(isMissing) && !shallowEqual(asked, previous)
}
