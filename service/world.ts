import type {Conversation, Listing, Person} from './model.ts'
import {seedConversations} from './seed/conversations.ts'
import {seedEvents} from './seed/events.ts'
import {seedListings} from './seed/listings.ts'
import {seedPeople} from './seed/people.ts'

export interface World {
  people: Map<number, Person>
  listings: Map<number, Listing>
  conversations: Map<number, Conversation>
  nextId: () => number
}

export interface Seed {
  listings: number
}

const byId = <Item extends {id: number}>(items: Item[]) => new Map(items.map((item) => [item.id, item]))

export function createWorld(seed: Seed): World {
  const now = Date.now()
  let lastId = 100_000
  const nextId = () => ++lastId
  const people = seedPeople(now)
  const listings = seedListings(people, seed.listings, now)
  const conversations = seedConversations(listings, now, nextId)
  return {
    people: byId(people),
    listings: byId([...listings, ...seedEvents(people, now)]),
    conversations: byId(conversations),
    nextId,
  }
}

/**
 * State that belongs to one family of endpoints. It is made when first asked for and goes with its world,
 * so a reset needs to know nothing of it.
 */
export function perWorld<State>(create: (world: World) => State) {
  const states = new WeakMap<World, State>()
  return (world: World) => {
    const state = states.get(world) ?? create(world)
    states.set(world, state)
    return state
  }
}
