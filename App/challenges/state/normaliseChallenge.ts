import type {Challenge, ChallengeAffiliateLink, ChallengeHelp, ChallengeReference} from './challenge'
import type {ChallengeStatus} from './constants'

/** A challenge as the service sends it. */
export interface ServerChallenge extends Omit<Challenge, 'meta' | 'helps' | 'references' | 'affiliates' | 'similar'> {
  meta?: {name?: string; points?: number; description?: string; activation_date?: string; display_delay?: number}
  helps?: readonly ChallengeHelp[]
  references?: readonly ChallengeReference[]
  affiliates?: readonly ChallengeAffiliateLink[]
}

/** How the user stands in a challenge, as the service tells it. */
export interface ServerParticipation {
  challenge_id: number
  state: ChallengeStatus
  points: number
  created_at?: string
  completed_at?: string | null
}

/** Drops whatever else the service may tell in `meta`. */
export function cleanChallenge({meta, ...challenge}: ServerChallenge) {
  if (!meta) return challenge
  const {name, points, description, activation_date: activationDate, display_delay: displayDelay} = meta
  return {...challenge, meta: {name, points, description, activationDate, displayDelay}}
}

const LINKED = ['helps', 'references', 'affiliates'] as const

/** Challenges in the form of the slice: each with the ids of what belongs to it, and that by id beside them. */
export function normaliseChallenges(challenges: readonly ServerChallenge[]) {
  const linked = {helps: {}, references: {}, affiliates: {}}
  const items = challenges.map((challenge) => {
    const item: Record<string, unknown> = cleanChallenge(challenge)
    for (const name of LINKED) {
      const records = challenge[name]
      if (!records) continue
      Object.assign(linked[name], Object.fromEntries(records.map((record) => [record.id, record])))
      item[name] = records.map(({id}) => id)
    }
    return [challenge.id, item]
  })
  return {items: Object.fromEntries(items), ...linked}
}
