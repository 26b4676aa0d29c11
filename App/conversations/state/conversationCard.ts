import type {RootState} from '@/core/store/types'
import {getConversation, latestOf} from './conversations'

export interface ConversationCardValues {
  isStored: boolean
  /** The service does not know it, or no longer shows it to this user. */
  isGone: boolean
  title?: string | null
  userId?: number
  articleId?: number
  /** The conversation's own picture. */
  picture?: string
  isRead: boolean
  isArchived: boolean
  /** What the latest message says; nothing when it is a photo. */
  message: string | null
  isDeleted: boolean
  createdAt?: string
}

/** What a card shows of a conversation. Only plain values, so that a change of anything else leaves the card as it is. */
export function getConversationCard(state: RootState, id: number): ConversationCardValues {
  const conversation = getConversation(state, id)
  const latest = latestOf(conversation?.messages)
  return {
    isStored: conversation !== undefined,
    isGone: conversation?.loadStatus === 'NOT_FOUND',
    title: conversation?.title,
    userId: conversation?.participants?.[0],
    articleId: conversation?.articleId,
    picture: conversation?.image?.original,
    isRead: conversation?.state !== 'unread',
    isArchived: conversation?.state === 'archived',
    message: latest?.summary || (latest?.body === undefined ? '' : latest.body),
    isDeleted: latest?.deleted === true,
    createdAt: latest?.createdAt,
  }
}
