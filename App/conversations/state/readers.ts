import type {RootState} from '@/core/store/types'
import {readUsers} from '@/profiles/state/users'
import {readConversations} from './conversations'

export interface Reader {
  id: number
  name?: string
  hasRead: boolean
}

/** Who has read a message, and then who has not, each by first name. Nothing while the message is not there. */
export function getReaders(state: RootState, conversationId: number, messageId: number): Reader[] | undefined {
  const readBy = readConversations(state, 'items', conversationId, 'messages', messageId)?.readBy
  return (
    readBy &&
    Object.entries(readBy)
      .map(([id, mark]) => ({id: Number(id), name: readUsers(state, 'items', id, 'firstName'), hasRead: mark === true}))
      .sort((a, b) => Number(b.hasRead) - Number(a.hasRead) || (a.name ?? '').localeCompare(b.name ?? ''))
  )
}
