import type {Conversation, Listing, Person} from './model.ts'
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

export function createWorld(seed: Seed): World {
  let lastId = 100_000
  const people = seedPeople(Date.now())
  const listings = seedListings(people, seed.listings, Date.now())
  return {
    people: new Map(people.map((person) => [person.id, person])),
    listings: new Map(listings.map((listing) => [listing.id, listing])),
    conversations: new Map(),
    nextId: () => ++lastId,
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
