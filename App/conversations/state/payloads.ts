import type {ServerListing} from '@/listing/state/normaliseArticle'
import type {ServerPerson} from '@/profiles/state/users'
import type {ServerConversation, ServerMessage} from './records'

declare module '@/core/store/types' {
  interface Payloads {
    CONVERSATIONS_FETCH_SUCCESS: readonly ServerConversation[]
    CONVERSATION_CREATE_SUCCESS: {article_id: number; conversation_id: number | string}
    CONVERSATION_FETCH_SUCCESS: ServerConversation
    CONVERSATION_FILTER_ARTICLES: readonly ServerListing[]
    CONVERSATION_FILTER_USERS: readonly ServerPerson[]
    CONVERSATION_INVITE_SUCCESS: {conversationId: number}
    CONVERSATION_NOT_FOUND: {id: number}
    /** The conversation's id. */
    CONVERSATION_READ: number
    CONVERSATION_THREAD_FETCH_SUCCESS: {id: number; messages: readonly ServerMessage[]}
  }
}
