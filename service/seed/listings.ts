import type {Listing, Person} from '../model.ts'
import {seededRandom} from '../random.ts'

const titles = {food: 'Sourdough loaf', product: 'Reading lamp', borrow: 'Hammer drill', wanted_product: 'Moving boxes'}

export function seedListings(people: Person[], count: number, now: number): Listing[] {
  const random = seededRandom(11)
  const sections = ['food', 'product', 'borrow', 'wanted_product'] as const
  return Array.from({length: count}, (_, index) => {
    const owner = random.pick(people)
    const section = random.pick(sections)
    const listed = now - random.int(0, 4 * 86_400) * 1000
    const home = owner.home ?? {latitude: 0, longitude: 0}
    return {
      id: 1000 + index,
      ownerId: owner.id,
      title: titles[section],
      description: 'Good as new, free to a good home.',
      section,
      paymentType: 'no_payment_type',
      price: 0,
      currency: 'GBP',
      status: 'active',
      statusSince: listed,
      createdAt: listed,
      updatedAt: listed,
      lastListed: listed,
      expiry: now + 5 * 86_400_000,
      location: {...home, town: 'London', country: 'GB'},
      collectionId: 0,
      collectionNotes: 'After 6pm',
      items: 1,
      pickupUsers: [],
      tags: [],
      photos: [`listing-${1000 + index}`],
      likes: new Set(),
      impressions: random.int(3, 300),
    }
  })
}
