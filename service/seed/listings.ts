/*
 * Turns the catalogue into `count` listings, each with an owner, a place, times and pictures.
 * `seedListings` puts the offers in order once, then walks through them round after round: `stage`
 * settles how a listing has fared, that decides which group its owner is drawn from, and
 * `listingOf` fills in the rest. All draws come from one generator, so an added, dropped or moved
 * draw changes whatever is drawn after it. Ids follow the index, and some traits hang on the id
 * alone, such as a missing picture or an early end.
 */
import {pictureUid} from '../media/uids.ts'
import type {Listing, ListingStatus, Person} from '../model.ts'
import {type Random, seededRandom} from '../random.ts'
import {DAY} from '../time.ts'
import type {Entry} from './catalogue/entry.ts'
import {type Kind, kinds} from './catalogue/kinds.ts'

const MINUTE = 60_000
/**
 * The listing at index 0 gets this id. Changing it also moves the picks made by remainder in
 * `lifetime` and `photosOf`.
 */
const FIRST_ID = 1001

const FOOD_TIMES = [
  'After 6pm',
  'Any time today',
  'Mornings before 10',
  'Just ring the bell',
  'Left on the porch, help yourself',
]
const THING_TIMES = ['Evenings and weekends', 'Weekdays after 5', 'Saturday morning', 'Most days, just ask']
const BORROW_TAGS = [
  'public-borrow-rating-gte-8',
  'public-borrow-interactions-gte-5',
  'public-borrow-distance-lte-2000',
]

/** Takes the kinds in turns, so that a small neighbourhood has some of everything too. */
function inTurns(random: Random) {
  // Each kind is spread evenly over 0 to 1, whatever its size. With four entries they land in
  // 0–0.2, 0.25–0.45, 0.5–0.7 and 0.75–0.95, with two in 0–0.4 and 0.5–0.9. The 0.8 keeps the
  // shift below one step, so entries of the same kind never overtake each other.
  const offers = kinds.flatMap((kind) =>
    kind.entries.map((entry, index) => ({kind, entry, at: (index + random() * 0.8) / kind.entries.length})),
  )
  return offers.sort((a, b) => a.at - b.at)
}

/** The catalogue once as it stands; later rounds are what is gone, out of date or far away. */
function stage(round: number, random: Random): {status: ListingStatus; far: boolean; age: number} {
  // The power pulls ages towards the recent end: a draw of 0.5 gives 0.18 of six days, so about
  // one day, and nothing is younger than eight minutes.
  const age = 8 * MINUTE + 6 * DAY * random() ** 2.5
  if (round === 0) return {status: 'active', far: false, age}
  if (round > 1) return {status: 'active', far: random.chance(0.3), age}
  // In the second round 40% are active but far away, 45% are arranged and 15% have expired: a fate
  // of 0.3, 0.6 and 0.9 in that order.
  const fate = random()
  if (fate < 0.4) return {status: 'active', far: true, age}
  // The age from above is replaced here. Multiplying two draws favours the lower ages.
  return {status: fate < 0.85 ? 'pickup_arranged' : 'expired', far: false, age: DAY * random.int(1, 12) * random()}
}

function blur({latitude, longitude}: {latitude: number; longitude: number}, random: Random) {
  // At most 0.0015° north or south and 0.002° east or west, in London well under 200 metres each
  // way, so that the listings of one owner don't all lie on the same spot.
  return {latitude: latitude + (random() - 0.5) * 0.003, longitude: longitude + (random() - 0.5) * 0.004}
}

interface Offer {
  kind: Kind
  entry: Entry
}

/** Every ninth listing is about to end. */
function lifetime(id: number, isFood: boolean, random: Random) {
  // Food is drawn in hours and turned into days, so 48 becomes two days. The draw is made even if
  // the next line doesn't use it, which keeps later draws the same for either outcome.
  const usual = (isFood ? random.int(3, 110) / 24 : random.int(7, 28)) * DAY
  // The first id this applies to is 1003, then 1012: food has 100 minutes left, anything else half
  // a day.
  return id % 9 === 4 ? (isFood ? 100 * MINUTE : DAY / 2) : usual
}

function tagsOf({kind, entry: [title]}: Offer, random: Random) {
  // This comes before the look at the section, so a surprise that is lent out gets this tag and no
  // borrowing rule.
  if (title.startsWith('Surprise')) return ['public-lucky-dip']
  return kind.section === 'borrow' && random.chance(0.4) ? [random.pick(BORROW_TAGS)] : []
}

/** All of it in one picture, then each thing by itself. Some of those who look for something have no picture of it. */
function photosOf({kind, entry: [, , scene]}: Offer, id: number) {
  if (kind.section.startsWith('wanted') && id % 3 === 0) return []
  // A scene reads "stage: thing thing". Without the colon `things` is empty, and the scene stays a
  // single picture.
  const [stage, things = ''] = scene.split(': ')
  const parts = things.split(' ')
  // "board: bread butter" gives three pictures: both together, then "board: bread" and "board:
  // butter". One thing alone gets no closer picture, as it would only repeat the first.
  const closer = parts.length > 1 ? parts.map((part) => `${stage}: ${part}`) : []
  return [scene, ...closer].map((one) => pictureUid(one, id))
}

function listingOf(
  offer: Offer,
  id: number,
  owner: Person,
  seen: ReturnType<typeof stage>,
  now: number,
  random: Random,
): Listing {
  const {kind, entry} = offer
  // The skipped third part is the scene, which `photosOf` reads. An entry without a price is free.
  const [title, description, , price = 0] = entry
  const isFood = kind.section === 'food' || kind.section === 'wanted_food'
  // One moment serves for creation, status, update and last listing, and for an expired listing it
  // is the expiry too.
  const since = now - seen.age
  // The draw is made for offered food only. Other sections, `wanted_food` among them, skip it and
  // have no keeper.
  const isKeeper = kind.section === 'food' && random.chance(0.12)
  // `seedListings` passes on only owners with a home, so the zeros are there for the type.
  const home = owner.home ?? {latitude: 0, longitude: 0}
  // The fields are worked out from top to bottom, so their order is also the order of the draws:
  // moving one that uses `random` changes the seed data. Likes are a set of person ids from 2 up,
  // so person 1 has liked nothing yet. Their number leans low, as a draw of 0.5 makes two, and a
  // repeated id counts once.
  return {
    id,
    ownerId: owner.id,
    title,
    description,
    section: kind.section,
    paymentType: kind.paymentType,
    price,
    currency: 'GBP',
    status: seen.status,
    statusSince: since,
    createdAt: since,
    updatedAt: since,
    lastListed: since,
    firstRequest: seen.status === 'pickup_arranged' ? since + random.int(4, 90) * MINUTE : undefined,
    expiry: seen.status === 'expired' ? since : now + lifetime(id, isFood, random),
    location: {...blur(home, random), town: 'London', country: 'GB'},
    collectionId: isKeeper ? random.int(1, 9) : 0,
    businessId: isKeeper ? random.int(1, 4) : undefined,
    collectionNotes: random.pick(isFood ? FOOD_TIMES : THING_TIMES),
    items: random.int(1, 4),
    pickupUsers: [],
    tags: tagsOf(offer, random),
    photos: photosOf(offer, id),
    likes: new Set(Array.from({length: Math.floor(9 * random() ** 2)}, () => random.int(2, 60))),
    impressions: random.int(3, 340),
  }
}

export function seedListings(people: Person[], count: number, now: number): Listing[] {
  const random = seededRandom(11)
  // The filter keeps the order of `people`, and the owner picked below as `settled[0]` relies on
  // that.
  const settled = people.filter(({home, state}) => home && state === 'onboarding_completed')
  // These bounds follow the ids given out in `seedPeople`: neighbours from 1, far ones from 81.
  // Person 1 is left out here and gets listings only through the fixed turn below.
  const near = settled.filter(({id}) => id > 1 && id < 80)
  // The accounts after them stand for a step or a role, and have nothing to give.
  const far = settled.filter(({id}) => id > 80 && id <= 90)
  // Drawn once, before any listing, so every round runs through the offers in the same order.
  const offers = inTurns(random)
  return Array.from({length: count}, (_, index) => {
    // With 200 offers, indexes 0 to 199 are round 0, 200 to 399 round 1, and so on.
    const seen = stage(Math.floor(index / offers.length), random)
    // Indexes 7, 48, 89 and so on belong to the first settled person, even if `seen.far` is true.
    // The others need at least one person in the group they are drawn from.
    const owner = index % 41 === 7 ? settled[0] : random.pick(seen.far ? far : near)
    // The remainder starts the catalogue again when `count` is larger than it. The casts check
    // nothing at run time, so an empty catalogue or group would only show up inside `listingOf`.
    return listingOf(offers[index % offers.length] as Offer, FIRST_ID + index, owner as Person, seen, now, random)
  })
}
