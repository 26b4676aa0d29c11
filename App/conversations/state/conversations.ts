import type {PagedList} from '@/core/store/pagedList'
import {reader} from '@/core/store/records'

/** What the conversation list is narrowed to. */
export interface ConversationParameters {
  archived: boolean
  order: string
  articleId: number | null
  userId: number | null
}

interface ConversationsSlice extends PagedList {
  items: Record<string, {id: number; loadStatus: string}>
  parameters: {current: ConversationParameters; previous: ConversationParameters}
  filters: {users: readonly number[]; articles: readonly number[]}
}

export const readConversations = reader<ConversationsSlice>()('conversations')
