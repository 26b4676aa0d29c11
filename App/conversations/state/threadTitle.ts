import type {RootState} from '@/core/store/types'
import {readUsers} from '@/profiles/state/users'
import {getConversation} from './conversations'

const MOST_NAMES = 4

/** The first names of a group's members, as far as they fit. */
export function getGroupNames(state: RootState, conversationId?: number) {
  const {participants = []} = getConversation(state, conversationId) ?? {}
  if (participants.length < 2) return undefined
  const names = participants.flatMap((id) => readUsers(state, 'items', id, 'firstName') || [])
  return names.slice(0, MOST_NAMES).join(', ') + (participants.length > MOST_NAMES ? ', ...' : '')
}
