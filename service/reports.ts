import type {Listing, Person} from './model.ts'
import {perWorld, type World} from './world.ts'

export const REPORTED_TYPES = ['Article', 'User', 'Story', 'Comment', 'Message'] as const
export type ReportedType = (typeof REPORTED_TYPES)[number]

export interface Report {
  id: number
  reporterId: number
  type: ReportedType
  /** Of what is reported. */
  itemId: number
  reason: string
  description: string
  comments: string[]
}

export const reportsOf = perWorld(() => [] as Report[])

/** Who has blocked whom: "1 2" means that 1 wants to see nothing of 2. */
const blocks = perWorld(() => new Set<string>())

export const block = (world: World, member: Person, otherId: number) => blocks(world).add(`${member.id} ${otherId}`)

/** People who have blocked each other, or one the other, never meet again. */
export const areApart = (world: World, id: number, otherId: number) =>
  blocks(world).has(`${id} ${otherId}`) || blocks(world).has(`${otherId} ${id}`)

/** Nobody is shown what they have reported, whatever becomes of the report, nor anything by people they are kept from. */
export const isShownTo = (world: World, {id}: Person, type: ReportedType, itemId: number, ownerId: number) =>
  !areApart(world, id, ownerId) &&
  !reportsOf(world).some((report) => report.reporterId === id && report.type === type && report.itemId === itemId)

/** Whether a listing still stands in the member's lists. */
export const isListedFor = (world: World, member: Person, {id, ownerId}: Listing) =>
  isShownTo(world, member, 'Article', id, ownerId)
