import type {Person} from './model.ts'
import type {World} from './world.ts'

export const isEmail = (text: string) => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text)

export const findByEmail = ({people}: World, email: string) =>
  [...people.values()].find((person) => person.email === email.trim().toLowerCase())

export const isVerified = ({verifications}: Person) =>
  verifications.some(({method, status}) => method !== 'email' && status === 'completed')

/** Why a person may publish nothing, in the words that the app knows; nothing when they may. */
export function barsTo(person: Person) {
  if (person.isSuspended) return ['user is suspended']
  return isVerified(person) ? undefined : ['not verified']
}
