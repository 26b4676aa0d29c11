import {reader} from '@/core/store/records'
import type {RootState} from '@/core/store/types'

export interface Challenge {
  id: number
  meta?: {name?: string; points?: number}
  participants?: {total?: number}
  /** What it is good for, by the ids of the texts that say so. */
  helps?: readonly number[]
  level?: {title?: string}
}

interface ChallengesSlice {
  items: Record<string, Challenge>
  helps?: Record<string, {title: string}>
}

export const readChallenges = reader<ChallengesSlice>()('challenges')

export const getChallenge = (state: RootState, id: number) => readChallenges(state, 'items', id)

/** What analytics tell of a challenge. Each is absent while the challenge is not loaded. */
export function challengeFigures(state: RootState, id: number) {
  const {meta, level, participants, helps = []} = getChallenge(state, id) ?? {}
  return {
    challengeName: meta?.name,
    difficulty: level?.title,
    helps: helps.map((help) => readChallenges(state, 'helps', help)?.title),
    participants: participants?.total,
  }
}
