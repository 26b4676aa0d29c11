import type {Person} from './model.ts'
import {seededRandom} from './random.ts'
import {type Challenge, challenges} from './seed/challenges.ts'
import {DAY} from './time.ts'
import {perWorld} from './world.ts'

export const PARTICIPATION_STATES = ['incomplete', 'started', 'completed'] as const
type State = (typeof PARTICIPATION_STATES)[number]

/** How somebody stands in a challenge that they have taken on. */
export interface Participation {
  challenge: Challenge
  state: State
  createdAt: number
  completedAt?: number
}

/** By the id of the person, in the order in which they took them on. */
type Participations = Map<number, Map<number, Participation>>

/** What those have on their lists whom people sign in as; Lucy has done nearly everything. */
const KNOWN: Record<string, {completed: number[]; incomplete: number[]}> = {
  Ana: {completed: [11, 21, 5, 6], incomplete: [3, 14]},
  Lucy: {completed: challenges.slice(0, 30).map(({id}) => id), incomplete: []},
}

export const participations = perWorld(({people}): Participations => {
  const random = seededRandom(15)
  const now = Date.now()
  const start = (id: number, isDone: boolean, index: number): [number, Participation] => {
    const challenge = challenges[id - 1] as Challenge
    const createdAt = now - (index + 1) * 3 * DAY - random.int(0, DAY)
    const completedAt = createdAt + random.int(DAY, 2 * DAY)
    return [id, {challenge, createdAt, ...(isDone ? {state: 'completed', completedAt} : {state: 'incomplete'})}]
  }
  const listOf = ({firstName, points}: Person) => {
    const some = Array.from({length: Math.min(12, Math.floor(points / 60))}, () => random.int(1, challenges.length))
    const {completed, incomplete} = KNOWN[firstName] ?? {completed: some.slice(2), incomplete: some.slice(0, 2)}
    return new Map([
      ...completed.map((id, index) => start(id, true, index)),
      ...incomplete.map((id, index) => start(id, false, index)),
    ])
  }
  return new Map([...people.values()].map((person) => [person.id, listOf(person)]))
})
