import type {Person} from './model.ts'
import {DAY, HOUR, iso} from './time.ts'
import {perWorld} from './world.ts'

const STORES = [
  {id: 1, business: 'The Corner Bakery', name: 'Crouch End Broadway', line: '14 The Broadway', postcode: 'N8 9SN'},
  {id: 2, business: 'Patel’s Greengrocer', name: 'Park Road', line: '63 Park Road', postcode: 'N8 8SY'},
  {id: 4, business: 'Broadway Fresh Market', name: 'Hornsey', line: '2 High Street', postcode: 'N8 7PD'},
]

/** What Pantry Keepers have just collected or are about to: yesterday evening, this morning, tonight. */
const slots = perWorld(() =>
  STORES.map(({id, business, name, line, postcode}, index) => ({
    id,
    business_id: id,
    business_name: business,
    store_id: 10 + id,
    store_name: name,
    collection_time: iso(Math.floor(Date.now() / DAY) * DAY + (index * 12 - 5) * HOUR),
    store_timezone: 'Europe/London',
    store_address_line_1: line,
    store_address_line_3: 'London',
    store_postal_code: postcode,
  })),
)

/** The collection slots for which somebody may list food; none for whoever is no Pantry Keeper. */
export const slotsOf = (world: Parameters<typeof slots>[0], {roles}: Person) =>
  roles.includes('Pantry Keeper') ? slots(world) : []
