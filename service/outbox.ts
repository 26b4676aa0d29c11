import {perWorld, type World} from './world.ts'

export interface Sent {
  to: string
  subject: string
  text: string
  /** A page of the app that the message leads to. */
  link?: string
  /** A code to type in. */
  code?: string
  sentAt: string
}

export const outbox = perWorld((): Sent[] => [])

/** Nothing leaves this machine: what would be sent shows at /outbox, newest first. */
export function sendMail(world: World, mail: Omit<Sent, 'sentAt'>) {
  outbox(world).unshift({...mail, sentAt: new Date().toISOString()})
}
