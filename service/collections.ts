import {distanceKm} from './geo.ts'
import type {Coordinate, Person} from './model.ts'
import {DAY, HOUR, iso} from './time.ts'
import {perWorld, type World} from './world.ts'

const BUSINESSES = [
  ['corner-bakery', 'The Corner Bakery', 'croissant'],
  ['green-grocer', 'Patel’s Greengrocer', 'broccoli'],
  ['little-cafe', 'The Little Café', 'hot-beverage'],
  ['fresh-market', 'Broadway Fresh Market', 'basket'],
] as const

/** A business that gives food away, or nothing when there is none by this id. */
export function businessView(id: number, origin: string) {
  const business = BUSINESSES[id - 1]
  if (!business) return undefined
  const [name, displayName, drawing] = business
  const logo = `${origin}/media/drawings/${drawing}`
  return {id, name, display_name: displayName, logo: {resized: logo, url: logo}, show_details: true}
}

interface Store {
  business: number
  name: string
  line: string
  postcode: string
  location: Coordinate
  /** How its food is given away: once, for a while, or every week. */
  type: 'adhoc' | 'temporary' | 'ongoing'
  /** How many more volunteers it could do with. */
  slots: number
}

const STORES: readonly Store[] = [
  {
    business: 1,
    name: 'Crouch End Broadway',
    line: '14 The Broadway',
    postcode: 'N8 9SN',
    location: {latitude: 51.5793, longitude: -0.1238},
    type: 'ongoing',
    slots: 2,
  },
  {
    business: 2,
    name: 'Park Road',
    line: '63 Park Road',
    postcode: 'N8 8SY',
    location: {latitude: 51.5822, longitude: -0.1291},
    type: 'adhoc',
    slots: 1,
  },
  {
    business: 4,
    name: 'Hornsey',
    line: '2 High Street',
    postcode: 'N8 7PD',
    location: {latitude: 51.5871, longitude: -0.1172},
    type: 'temporary',
    slots: 1,
  },
]

const nameOf = (business: number) => BUSINESSES[business - 1]?.[1] ?? ''
const today = () => Math.floor(Date.now() / DAY) * DAY

/** What Pantry Keepers have just collected or are about to: yesterday evening, this morning, tonight. */
const slots = perWorld(() =>
  STORES.map(({business, name, line, postcode}, index) => ({
    id: business,
    business_id: business,
    business_name: nameOf(business),
    store_id: 10 + business,
    store_name: name,
    collection_time: iso(today() + (index * 12 - 5) * HOUR),
    store_timezone: 'Europe/London',
    store_address_line_1: line,
    store_address_line_3: 'London',
    store_postal_code: postcode,
  })),
)

/** The collection slots for which somebody may list food; none for whoever is no Pantry Keeper. */
export const slotsOf = (world: World, {roles}: Person) => (roles.includes('Pantry Keeper') ? slots(world) : [])

/** How far volunteers go for food. */
const WALK_KM = 5

/** The stores near somebody's home that look for volunteers. */
export const openStores = ({home}: Person) =>
  home ? STORES.filter(({location}) => distanceKm(home, location) <= WALK_KM) : []

/** A store's next collection that is open to volunteers. */
export function openCollectionView(store: Store, origin: string) {
  const {business, name, line, postcode, location, type, slots} = store
  return {
    id: 100 + business,
    details: {type, slots, next_collection: iso(today() + (24 + 18 + business) * HOUR)},
    business: businessView(business, origin),
    store: {
      id: 10 + business,
      name,
      location,
      address: {address_line_1: line, address_line_2: '', address_line_3: 'London', postal_code: postcode},
    },
  }
}
