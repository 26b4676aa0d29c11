import type {ServerListing} from '@/listing/state/normaliseArticle'
import type {ServerPerson} from '@/profiles/state/users'
import type {RequestTry, ServerConversation, ServerMessage, UnsentMessage} from './records'
import type {ChatState, ConversationState, ConversationType} from './values'

/** What analytics tells of the conversation that something happened in. */
interface ConversationTracking {
  articleId?: number
  conversationType?: ConversationType
  conversationOwnerId?: number
}

declare module '@/core/store/types' {
  interface Payloads {
    CONVERSATIONS_FETCH_SUCCESS: readonly ServerConversation[]
    /** The reply to the request, and the listing that it was for. */
    CONVERSATION_CREATE_SUCCESS: {
      conversation_id: number | string
      user_id: number | string
      article_id: number | string
      /** The listing's owner. */
      recipientId: number | string
      section?: string
      subcategory?: string
      collectionId?: number
    }
    CONVERSATION_FETCH_SUCCESS: ServerConversation
    CONVERSATION_FETCH_WITH_USER_SUCCESS: readonly ServerConversation[]
    /** The value that the switch is to take; the reducer turns it round. */
    CONVERSATION_FILTER_ARCHIVE_TOGGLE: {active: boolean}
    CONVERSATION_FILTER_ARTICLES: readonly ServerListing[]
    CONVERSATION_FILTER_BY_ARTICLE: number | null
    CONVERSATION_FILTER_BY_USER: number | null
    CONVERSATION_FILTER_USERS: readonly ServerPerson[]
    CONVERSATION_INVITE_SUCCESS: {conversationId: number}
    CONVERSATION_LEAVE_SUCCESS: {id: number}
    CONVERSATION_NOT_FOUND: {id: number}
    CONVERSATION_PARTICIPANT_CHAT_STATE_UPDATE: {
      conversation_id: number | string
      user_id: number | string
      chat_state: ChatState
      timestamp: string
    }
    CONVERSATION_PARTICIPANT_LAST_READ_UPDATE: {
      conversation_id: number | string
      user_id: number | string
      timestamp: string
    }
    CONVERSATION_PHOTO_EXPANDED: {messageId: number}
    /** The picture is stored; only its message is missing. */
    CONVERSATION_PHOTO_STORED: {localImage: string; conversationId: number; uid: string}
    CONVERSATION_PHOTO_UPLOAD_FAIL: {localImage: string; conversationId: number}
    /** The conversation's id. */
    CONVERSATION_READ: number
    CONVERSATION_STATE_UPDATE: ConversationTracking & {id: number; state: ConversationState; subcategory?: string}
    CONVERSATION_THREAD_FETCH_SUCCESS: {id: number; messages: readonly ServerMessage[]}
    MESSAGE_CREATE_SUCCESS: ServerMessage & ConversationTracking & {conversation_id: number}
    MESSAGE_DELETE_SUCCESS: {conversationId: number; messageId: number}
    /** Without a text the field goes back to how it begins. */
    MESSAGE_DRAFTED: {thread: string; text?: string}
    /** Without a try, the service has answered. */
    REQUEST_TRIED: {draft: string; tried?: RequestTry}
    UNSENT_MESSAGES_CHANGED: {conversationId: number; unsent: readonly UnsentMessage[]}
    /** Without a conversation these belong to the listing form. */
    PHOTO_ADD_LOCAL_PREVIEW: {files: readonly string[]; conversationId?: number}
    PHOTO_PREVIEW_CLEAR: {localImage: string; conversationId?: number}
  }
}
