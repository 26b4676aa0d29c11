import type {RootState} from '@/core/store/types'
import {readUsers} from '@/profiles/state/users'
import {readConversations} from './conversations'
import {ChatState} from './values'

/** How long the news of what somebody is doing counts as fresh. */
export const STATE_VALID_FOR_MILLISECONDS = 10_000

/**
 * What the other person is doing right now, if one person alone is doing something. Whoever has stopped typing without
 * a word counts as pausing for a while.
 */
export function typingState(state: RootState, conversationId: number, now: number) {
  const states = Object.entries(readConversations(state, 'items', conversationId, 'chatState') ?? {}).filter(
    ([userId, {value}]) => value && readUsers(state, 'items', userId, 'firstName'),
  )
  const [only, another] = states
  if (!only || another) return undefined
  const [userId, {value, timestamp}] = only
  const age = now - Date.parse(timestamp)
  // A moment that cannot be read never ages.
  if (!(age > STATE_VALID_FOR_MILLISECONDS)) return {userId: Number(userId), value}
  const isPausing = value === ChatState.COMPOSING && age < 2 * STATE_VALID_FOR_MILLISECONDS
  return isPausing ? {userId: Number(userId), value: ChatState.PAUSED} : undefined
}
