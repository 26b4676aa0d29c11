import type {World} from './world.ts'

export const isEmail = (text: string) => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text)

export const findByEmail = ({people}: World, email: string) =>
  [...people.values()].find((person) => person.email === email.trim().toLowerCase())
