/*
 * Makes the people of the neighbourhood: near ones, a few far away, and accounts that stand for a
 * step or a role. `neighbour` builds each of them on top of `newPerson`, then `giveHistory` works
 * out past pickups and answers from the points, the first person gets fixed values, and
 * `rateEachOther` hands out ratings by points. That order matters, as each step reads what the one
 * before has set. Ids come in bands, from 1, 81 and 91, which the seeding of listings depends on.
 * `stateAfter` stands apart from the seeding and tells which step of signing up a person has
 * reached.
 */
import {CENTRE} from '../geo.ts'
import type {AccountState, Coordinate, Person} from '../model.ts'
import {type Random, seededRandom} from '../random.ts'
import {DAY, iso} from '../time.ts'
import {farNeighbours, type Neighbour, neighbours} from './neighbours.ts'

/**
 * Given to everyone made by `neighbour`. `newPerson` sets no password.
 */
export const PASSWORD = 'sharing-is-caring'

/**
 * The values are strings, numbers and switches too. `newPerson` copies the object, so that
 * changing a setting for one person leaves the others alone.
 */
const PREFERENCES = {
  currency: 'GBP',
  distance: 'km',
  'unread-message-delay': '60',
  'notifications-comment': '1',
  'notifications-reply': '1',
  'notifications-event': '1',
  'notifications-marketing': '0',
  'notifications-message': '1',
  'notification-occurrence-offered-food': 'once_hourly',
  'notification-occurrence-offered-product': 'once_daily',
  'notification-occurrence-payment': 'once_daily',
  'notification-occurrence-borrow': 'disabled',
  'notification-occurrence-wanted': 'once_daily',
  'notification-range-offered-food': '5.0',
  'notification-range-offered-product': '5.0',
  'notification-range-payment-product': '10.0',
  'notification-range-borrow': '5.0',
  'notification-range-wanted-product': '10.0',
  'challenges-maximum-allowed-incomplete': '5',
}

const LIKES = [
  'Baking',
  'Gardening',
  'Cycling',
  'Books',
  'Live music',
  'Board games',
  'Upcycling',
  'Dogs',
  'Long walks',
]
const DISLIKES = ['Food waste', 'No-shows', 'Plastic bags', 'Coriander', 'Mondays', 'Leaf blowers']

/**
 * Matched by position with `farNeighbours`, so there must be at least as many homes as people
 * there. Someone without an entry would end up with no home at all, since the missing value
 * replaces the one drawn before.
 */
const FAR_HOMES: Coordinate[] = [
  {latitude: 51.3727, longitude: -0.0994},
  {latitude: 51.6565, longitude: -0.3903},
  {latitude: 51.8787, longitude: -0.42},
  {latitude: 51.7527, longitude: -0.3394},
  {latitude: 51.2362, longitude: -0.5704},
  {latitude: 51.5459, longitude: 0.7077},
]

/** Closer to the centre there are more of them, as around any high street. */
function nearHome(random: Random): Coordinate {
  // In degrees, from 0.002 to 0.032. A draw of 0.5 gives about 0.013, roughly a kilometre and a
  // half.
  const distance = 0.002 + 0.03 * random() ** 1.4
  const direction = random() * 2 * Math.PI
  // In London a degree of longitude is only about 0.62 as long as one of latitude. The 1.6 evens
  // that out, so that homes spread in a circle and not in a narrow oval.
  return {
    latitude: CENTRE.latitude + distance * Math.sin(direction),
    longitude: CENTRE.longitude + 1.6 * distance * Math.cos(direction),
  }
}

/**
 * Gives up to `count` different values, and fewer when one is drawn twice: Baking, Dogs, Baking,
 * Books leaves three. The number of draws stays the same either way.
 */
const some = (random: Random, from: string[], count: number) => [
  ...new Set(Array.from({length: count}, () => random.pick(from))),
]

/** Somebody who has just signed up, and still owes every step of the way in. */
export const newPerson = (id: number, now: number): Person => ({
  id,
  firstName: '',
  lastName: '',
  email: '',
  state: 'terms_and_conditions',
  termsAccepted: false,
  roles: ['Consumer'],
  createdAt: now,
  preferences: {...PREFERENCES},
  verifications: [],
  ratings: new Map(),
  description: '',
  likes: [],
  dislikes: [],
  points: 0,
  pastPickups: {received: 0, offered: 0},
  pastAnswers: {requests: 0, answered: 0, time: 0},
  collections: 0,
  events: [],
  appOpens: 0,
  devices: new Set(),
})

/**
 * Draws in a fixed order: joining date, home, likes, dislikes, points. Another draw in between
 * would change everybody who comes after.
 */
function neighbour(
  [firstName, lastName, face, description]: Neighbour,
  id: number,
  now: number,
  random: Random,
): Person {
  // The address is built from the first name alone, so two neighbours with the same one would
  // share it. Zoë becomes "zoe", and `replace` changes only the first ë.
  const email = `${firstName.toLowerCase().replace('ë', 'e')}@tavo.example`
  const joined = now - random.int(30, 1500) * DAY
  const verifiedAt = iso(joined)
  // `as const` keeps the status as the literal 'completed' and not just any string, which the
  // spreads into `verifications` below need.
  const verified = {status: 'completed', verified_at: verifiedAt, updated_at: verifiedAt} as const
  // The blank person comes first, so that the fields after it win. The id is padded to five digits
  // to keep every phone number the same length, with 7 becoming 00007. Points lean low: a draw of
  // 0.5 gives 392 of 1800. A face such as "w1" means a woman with skin 1; any other first letter
  // gives `woman: false`.
  return {
    ...newPerson(id, now),
    firstName,
    lastName,
    email,
    password: PASSWORD,
    state: 'onboarding_completed',
    termsAccepted: true,
    createdAt: joined,
    home: nearHome(random),
    verifications: [
      {method: 'email', value: email, ...verified},
      {method: 'sms', value: `+4477009${String(id).padStart(5, '0')}`, ...verified},
    ],
    description,
    likes: some(random, LIKES, 4),
    dislikes: some(random, DISLIKES, 2),
    points: Math.round(1800 * random() ** 2.2),
    face: {woman: face.startsWith('w'), skin: Number(face.slice(1))},
  }
}

/** One account for each step that someone may still owe, and for each role; all with the same password. */
const SPECIAL: [email: string, change: Partial<Person>][] = [
  ['terms@tavo.example', {firstName: 'Theo', state: 'terms_and_conditions', termsAccepted: false, home: undefined}],
  ['placeholder@tavo.example', {firstName: 'Phoebe', state: 'placeholder_email', home: undefined}],
  ['postcode@tavo.example', {firstName: 'Percy', state: 'postcode_needed', home: undefined}],
  ['deleted@tavo.example', {firstName: 'Dora', state: 'deleted'}],
  ['keeper@tavo.example', {firstName: 'Kit', roles: ['Consumer', 'Pantry Keeper', 'Volunteer']}],
  ['admin@tavo.example', {firstName: 'Ada', roles: ['Consumer', 'Administrator']}],
  ['unverified@tavo.example', {firstName: 'Uma', verifications: []}],
  ['suspended@tavo.example', {firstName: 'Sid', isSuspended: true}],
  ['quota@tavo.example', {firstName: 'Quinn', pastPickups: {received: 200, offered: 12}}],
]

/** People whom the neighbourhood knows for something else than their listings. */
const KNOWN: Record<string, (now: number) => Partial<Person>> = {
  // The number drawn in `neighbour` is replaced, and the history follows from this one: 720 points
  // make 10 things offered, 9 received and 20 requests.
  Grace: () => ({points: 720}),
  // With no points there are no pickups, no requests and no ratings either, as fits somebody who
  // came five days ago.
  Sofia: (now) => ({points: 0, createdAt: now - 5 * DAY}),
  // `roles` replaces the whole list, so 'Consumer' has to be named again.
  Nadia: () => ({points: 1240, collections: 55, roles: ['Consumer', 'Volunteer', 'Pantry Keeper']}),
  Lucy: () => ({points: 1630, collections: 112, roles: ['Consumer', 'Volunteer', 'Pantry Keeper', 'Squad Captain']}),
}

/** Their points have come from somewhere. */
function giveHistory(person: Person, now: number) {
  // Has to come before `points` is read below, or the history would be worked out from the number
  // drawn earlier. For a name that isn't in `KNOWN` nothing is assigned. The match is by first
  // name only, near or far.
  Object.assign(person, KNOWN[person.firstName]?.(now))
  const {id, points} = person
  const offered = Math.floor(points / 70)
  const requests = offered * 2
  person.pastPickups = {received: Math.floor(points / 80), offered}
  // The share answered runs from 0.70 to 0.99 by id, so it never passes the number of requests.
  // The time depends on the id as well: 600 for id 9, 15,600 for id 5, and 39,000 at most.
  person.pastAnswers = {
    requests,
    answered: Math.round(requests * (0.7 + (id % 30) / 100)),
    time: 600 * (1 + (id % 9) ** 2),
  }
}

/** Ana, whom people sign in as first, has her ratings still to give. */
function rateEachOther(people: Person[], random: Random) {
  // Relies on her being first in the list, which `seedPeople` takes care of.
  const [ana] = people
  for (const person of people) {
    // One try for each 25 points, and no more than 24, which is reached at 600 points.
    const most = Math.min(24, Math.floor(person.points / 25))
    // With 236 points `most` is 9, so there are between 5 and 9 tries.
    const number = random.int(Math.ceil(most / 2), most)
    for (let given = 0; given < number; given++) {
      const rater = random.pick(people)
      // These are tries, not ratings: one is lost when the person draws themselves or Ana, and a
      // second rating from the same rater replaces the first. Repeated numbers in the list are
      // weights, so half of the ratings are 10, a third 8 and a sixth 6.
      if (rater !== person && rater !== ana) person.ratings.set(rater.id, random.pick([10, 10, 10, 8, 8, 6]))
    }
  }
}

/**
 * Near ids start at 1 and must stop before 81, and far ones before 91, or two people would share
 * an id.
 */
export function seedPeople(now: number): Person[] {
  const random = seededRandom(2024)
  const near = neighbours.map((someone, index) => neighbour(someone, index + 1, now, random))
  // `neighbour` draws a home near the centre here too, and the fixed one then replaces it, so
  // `home` has to come after the spread.
  const far = farNeighbours.map((someone, index) => ({
    ...neighbour(someone, 81 + index, now, random),
    home: FAR_HOMES[index],
  }))
  // The id follows from the place in `SPECIAL`, from 91 to 99 now. A new account belongs at the
  // end, so that the others keep theirs.
  const special = SPECIAL.map(([email, change], index): Person => {
    const base = neighbour(['Robin', 'Example', 'w1', ''], 91 + index, now, random)
    // `change` is spread last so that it wins, also where it sets `home` to undefined: that takes
    // away the home which `neighbour` has drawn.
    return {...base, email, points: 0, ...change}
  })
  // The special accounts are left out, which keeps the pickups that one of them sets for itself.
  for (const person of [...near, ...far]) giveHistory(person, now)
  const [ana] = near
  if (ana) {
    const joined = iso(ana.createdAt)
    ana.verifications.push(
      {method: 'facebook', value: '100001', status: 'completed', verified_at: joined, updated_at: joined},
      {method: 'whatsapp', value: '', status: 'required', verified_at: null, updated_at: joined},
    )
    // Comes after `giveHistory`, which would otherwise overwrite the pickups, and before the
    // ratings, whose number follows from these points. The centre is copied, so that a change to
    // her home doesn't move it for everyone.
    Object.assign(ana, {
      facebookId: '100001',
      home: {...CENTRE},
      points: 236,
      events: ['story-create-charter-v1'],
      appOpens: 14,
      pastPickups: {received: 2, offered: 3},
    })
  }
  // Special accounts neither give nor get ratings here.
  rateEachOther([...near, ...far], random)
  // The first near neighbour has to stay in front, since `seedListings` gives its fixed share of
  // listings to the first settled person.
  return [...near, ...far, ...special]
}

/**
 * Works out the state from what the person has, and changes nothing. The checks run in the order
 * of the steps, and the first one still owed is returned. Somebody from `newPerson` gets
 * 'terms_and_conditions', then 'placeholder_email' once the terms are accepted, 'postcode_needed'
 * with a real address, and 'onboarding_completed' with a home.
 */
export const stateAfter = (person: Person): AccountState => {
  // The only stored state that counts. It comes first, so that a deleted account stays deleted
  // however complete it is.
  if (person.state === 'deleted') return 'deleted'
  if (!person.termsAccepted) return 'terms_and_conditions'
  // An empty address counts the same as a placeholder, which is what a new person starts with.
  if (!person.email || person.email.endsWith('@placeholder.example')) return 'placeholder_email'
  return person.home ? 'onboarding_completed' : 'postcode_needed'
}
