/*
 * Turns a table of invitations into event listings whose dates lie around the moment of seeding.
 * seedEvents walks the table in order, finds the organiser among the people, lets occurrenceOf
 * work out time, place and guests, and wraps the result in a listing. Organisers and places are
 * looked up by name, so the table depends on matching entries in both. One random generator runs
 * through it all, with three draws for an event: the first guest, the time of the announcement and
 * the impressions. Adding or moving a row therefore shifts the draws of the rows after it.
 */
import {pictureUid} from '../media/uids.ts'
import type {EventOccurrence, Listing, ListingStatus, Person} from '../model.ts'
import {newListing} from '../newListing.ts'
import {type Random, seededRandom} from '../random.ts'
import {DAY, HOUR} from '../time.ts'
import {places} from './places.ts'

/**
 * What a row leaves out has a meaning: no picture gives an empty list of photos, and no status
 * means 'active'. Times are relative, so the same table fits whatever day it is seeded on.
 */
interface SeedEvent {
  /** First name of the neighbour who organises it. */
  by: string
  title: string
  /**
   * Becomes the description of the listing; \n\n parts its paragraphs.
   */
  words: string
  /** What is on its photo (see `drawScene`). */
  picture?: string
  /** Days from today, and the hour of that day; today's begin so many hours from now. */
  day: number
  /**
   * A fraction stands for minutes, so 10.5 is 10:30, but not on day 0: there the minutes are set
   * to zero, so give whole numbers.
   */
  at: number
  /** In hours; without it the event has no end. */
  lasts?: number
  /** The name of a place, or a web link. */
  where: string
  /**
   * An upper limit rather than a promise: the guests are taken from the people passed in, each at
   * most once, so 128 is reached only if there are that many to choose from. Stay within 200, the
   * room for guest ids that an event has.
   */
  going: number
  /**
   * Belongs to the listing, not to the occurrence. It is written by hand and not worked out from
   * the date: 'Jam swap', at day -6, has to say 'expired' itself.
   */
  status?: ListingStatus
  /**
   * Ends up as the status of the occurrence, while the listing keeps its own. 'Picnic in the park'
   * is therefore an active listing with a cancelled event.
   */
  isCancelled?: boolean
}

/**
 * The rows need not be in order of date, but their position counts: it gives the id, 501 for the
 * first and 502 for the second, and with it the ids of the guests and the number handed to
 * pictureUid. Add new rows at the end to keep the others as they are.
 */
const events: SeedEvent[] = [
  {
    by: 'Callum',
    title: 'Seed swap and a brew',
    words:
      'Bring the seeds you will never plant, take home the ones you might. Labels are welcome, guesses are fine.\n\nTea is on, and I have far too many bean seeds. Even if you have nothing to swap, come and be talked into growing something.',
    picture: 'table: seedling potted-plant tomato',
    day: 0,
    at: 3,
    lasts: 2,
    where: 'Hornsey Library',
    going: 23,
  },
  {
    by: 'Samuel',
    title: 'Repair café: lamps, toasters, trousers',
    words:
      'If it is broken and you can carry it, bring it. Jack does wood, Chloe does zips, and I do anything with a plug.\n\nFree, with a jar by the door for the tea fund. Please come before half past so that nobody has to rush.',
    picture: 'flat: hammer screwdriver scissors thread light-bulb nut-and-bolt',
    day: 1,
    at: 10.5,
    lasts: 3.5,
    where: 'Crouch End Clock Tower',
    going: 41,
  },
  {
    by: 'Aisha',
    title: 'Thursday board games, on a different day',
    words:
      'The pub has a quiz on our usual night, so we have moved. Beginners sit next to me. Bring snacks that don’t leave fingerprints on the cards.',
    picture: 'cloth: game-die*2 chess-pawn puzzle-piece',
    day: 0,
    at: 7,
    lasts: 3,
    where: 'Crouch End',
    going: 12,
  },
  {
    by: 'Sofia',
    title: 'Fresh pasta, from my kitchen to yours',
    words:
      'We cook together on a video call. You need 200 g of flour, two eggs and a clean table. I bring my grandmother’s opinions.\n\nIt takes an hour, and then we eat!',
    picture: 'board: egg*3 spaghetti garlic',
    day: 2,
    at: 18.5,
    lasts: 1.5,
    where: 'https://meet.tavo.example/fresh-pasta',
    going: 34,
  },
  {
    by: 'Nadia',
    title: 'Community fridge: sort and share',
    words:
      'We empty the vans, check the dates and fill the shelves. Two hours, no experience needed, and nobody goes home without bread.',
    picture: 'crate: broccoli carrot bread banana',
    day: 1,
    at: 17,
    lasts: 2,
    where: 'Hornsey',
    going: 9,
  },
  {
    by: 'Grace',
    title: 'Sing in the park (nobody is listening)',
    words:
      'No auditions, no sheet music, no solos unless you insist. We sing things that everyone half knows.\n\nIf it rains, we sing under the trees.',
    picture: 'garden: microphone guitar',
    day: 3,
    at: 11,
    lasts: 1.5,
    where: 'Priory Park',
    going: 18,
  },
  {
    by: 'Chloe',
    title: 'Clothes swap: five in, five out',
    words:
      'Up to five things you no longer wear, clean please. There will be rails, a mirror and brutally honest neighbours. What is left goes to the shelter.',
    picture: 'room: dress t-shirt jeans',
    day: 4,
    at: 14,
    lasts: 3,
    where: 'Archway',
    going: 57,
  },
  {
    by: 'Ravi',
    title: 'Film night on the roof',
    words:
      'Blankets from home, popcorn from me. We vote on the film when the sun has gone. Fourth floor, no lift, great view.',
    picture: 'shelf: film-projector popcorn',
    day: 5,
    at: 20,
    lasts: 2.5,
    where: 'Stroud Green',
    going: 26,
  },
  {
    by: 'Tom',
    title: 'Dr Bike: brakes and punctures',
    words:
      'Free ten-minute check for any bike. I will show you how to fix it rather than fix it for you, unless you look sad.',
    picture: 'garden: bicycle toolbox',
    day: 2,
    at: 9.5,
    lasts: 3,
    where: 'Finsbury Park Station',
    going: 15,
  },
  {
    by: 'Ingrid',
    title: 'Cold dip, hot chocolate',
    words: 'Three minutes in, twenty minutes of talking about it. Bring a towel and a hat. I bring the flasks.',
    picture: 'cloth: hot-beverage*3 cookie*3',
    day: 3,
    at: 7,
    where: 'Waterlow Park',
    going: 6,
  },
  {
    by: 'Harriet',
    title: 'The book group that reads half the book',
    words:
      'Read as much as you like and tell nobody the end. We meet online so that cats can take part. New readers are very welcome, and I can lend you the book.',
    picture: 'shelf: books glasses hot-beverage',
    day: 6,
    at: 19,
    lasts: 1.5,
    where: 'https://meet.tavo.example/half-the-book',
    going: 8,
  },
  {
    by: 'Yusuf',
    title: 'Pay-what-you-like soup',
    words: 'Whatever was left at the market, in one very large pot. Bring your own bowl and save me the washing-up.',
    picture: 'table: pot-of-food bread*2',
    day: 1,
    at: 12.5,
    lasts: 2,
    where: 'Harringay',
    going: 38,
  },
  {
    by: 'Mei',
    title: 'Draw your neighbour’s cat',
    words: 'One cat, many pencils. Keith has agreed to sit, which is not the same as sitting still.',
    picture: 'flat: pencil crayon artist-palette paintbrush',
    day: 7,
    at: 15,
    lasts: 2,
    where: 'Crouch End',
    going: 14,
  },
  {
    by: 'Jack',
    title: 'Build a bird box',
    words:
      'Wood, screws and saws are here, all offcuts from jobs. Children from six, each with a grown-up who can hold things still.',
    picture: 'flat: wood carpentry-saw hammer pencil',
    day: 8,
    at: 10,
    lasts: 2.5,
    where: 'Highgate Wood',
    going: 19,
  },
  {
    by: 'Martha',
    title: 'Knit and natter',
    words: 'Learn to cast on, or just hold my wool and tell me things. I have needles for everybody.',
    picture: 'basket: yarn*5',
    day: 2,
    at: 14,
    lasts: 2,
    where: 'Hornsey Library',
    going: 11,
  },
  {
    by: 'Kwame',
    title: 'Sunday kickabout, all ages, all knees',
    words: 'Jumpers for goalposts. I am in goal, so you will score.',
    picture: 'garden: soccer-ball running-shoe',
    day: 9,
    at: 10,
    lasts: 1.5,
    where: 'Finsbury Park',
    going: 22,
  },
  {
    by: 'Rosa',
    title: 'Chilli tasting, from mild to sorry',
    words: 'Eleven kinds from a balcony the size of a door. There will be milk.',
    picture: 'plate: hot-pepper*5',
    day: 10,
    at: 18,
    lasts: 2,
    where: 'Tufnell Park',
    going: 17,
  },
  {
    by: 'Leo',
    title: 'First three chords',
    words:
      'An online hour for people whose guitar has been decoration so far. After that you can play about 400 songs.',
    picture: 'room: guitar',
    day: 4,
    at: 19.5,
    lasts: 1,
    where: 'https://meet.tavo.example/three-chords',
    going: 29,
  },
  {
    by: 'Ben',
    title: 'A year without buying new: questions and biscuits',
    words: 'Month four. I will show what worked, what did not, and what I had to borrow to get here.',
    picture: 'plate: cookie*6',
    day: 11,
    at: 19,
    lasts: 1.5,
    where: 'Holloway',
    going: 20,
  },
  {
    by: 'Freya',
    title: 'Cargo bike try-out',
    words: 'Three bikes, one quiet road, helmets in all sizes. Bring a small passenger or a large shop.',
    picture: 'garden: bicycle billed-cap',
    day: 8,
    at: 13,
    lasts: 2,
    where: 'Muswell Hill',
    going: 13,
  },
  {
    by: 'Hiroshi',
    title: 'Mend a cup with gold',
    words: 'Bring one broken cup and all of its pieces. The paste needs two days to dry, so you collect it on Friday.',
    picture: 'table: teapot hot-beverage*2 paintbrush',
    day: 12,
    at: 11,
    lasts: 3,
    where: 'Kentish Town',
    going: 10,
  },
  {
    by: 'Priya',
    title: 'First aid for parents',
    words: 'Choking, burns, bumps. One hour, a doll, and time for every question that you have googled at night.',
    picture: 'flat: adhesive-bandage thermometer baby-bottle teddy-bear',
    day: 5,
    at: 10,
    lasts: 1,
    where: 'https://meet.tavo.example/first-aid',
    going: 63,
  },
  {
    by: 'Dominic',
    title: 'Home brew: bring a bottle, be kind',
    words: 'Six of us brew and nobody knows whose is best. Over 18 only. The loser washes up.',
    picture: 'table: beverage-box pretzel*2 peanuts',
    day: 13,
    at: 19,
    lasts: 3,
    where: 'East Finchley',
    going: 16,
  },
  {
    by: 'George',
    title: 'Long table for one long street',
    words:
      'We close the road from noon. Bring a chair and one dish to share. I bring the lemons.\n\nThe council has said yes, the weather has not answered yet.',
    picture: 'cloth: lemon*3 olive flatbread watermelon',
    day: 16,
    at: 12,
    lasts: 6,
    where: 'Crouch End Clock Tower',
    going: 128,
  },
  {
    by: 'Zoë',
    title: 'Cuttings and cake',
    words: 'Bring a plant that has got out of hand. Leave with three small ones.',
    picture: 'shelf: potted-plant cactus herb',
    day: 6,
    at: 16,
    lasts: 2,
    where: 'Hampstead',
    going: 24,
  },
  {
    by: 'Tara',
    title: 'Litter pick, then bacon rolls',
    words: 'Gloves and grabbers are there. Vegetarian rolls too, I promise.',
    picture: 'room: bucket broom gloves',
    day: 9,
    at: 9,
    lasts: 1.5,
    where: 'Alexandra Palace',
    going: 31,
  },
  {
    by: 'Amina',
    title: 'Know your rights as a renter',
    words: 'Third-year law students answer what they can and say so when they can’t. Deposits, damp, doors that stick.',
    picture: 'flat: key notebook pen',
    day: 7,
    at: 18.5,
    lasts: 1.5,
    where: 'https://meet.tavo.example/renters',
    going: 45,
  },
  {
    by: 'Marcus',
    title: 'Free haircuts before school starts',
    words: 'Children only, first come, first cut. Fades are possible, unicorns are not.',
    picture: 'shelf: scissors mirror',
    day: 14,
    at: 9,
    lasts: 5,
    where: 'Wood Green',
    going: 36,
  },
  {
    by: 'Emeka',
    title: 'Weekend camp-out in Highgate Wood for families who have never slept in a tent before',
    words: 'Two nights, one fire, many jokes. We lend you the tent and show you how it stands up.',
    picture: 'garden: tent flashlight',
    day: 17,
    at: 16,
    lasts: 43,
    where: 'Highgate Wood',
    going: 27,
  },
  {
    by: 'Will',
    title: 'Barn dance for two left feet',
    words: 'A caller, a fiddle, and me to make you look good.',
    picture: 'room: violin mirror-ball',
    day: 15,
    at: 19.5,
    lasts: 3,
    where: 'Islington',
    going: 40,
    isCancelled: true,
  },
  {
    by: 'Ellie',
    title: 'Help me carry a sofa',
    words: 'Third floor. There will be pizza.',
    day: 1,
    at: 18,
    where: 'Crouch End',
    going: 2,
  },
  {
    by: 'Fatima',
    title: 'Twins’ toy swap',
    words: 'Everything is double, so take two.',
    picture: 'room: teddy-bear*2 puzzle-piece',
    day: 18,
    at: 10,
    lasts: 2,
    where: 'Palmers Green',
    going: 21,
  },
  {
    by: 'Oliver',
    title: 'Box amnesty',
    words: 'I have 60 moving boxes and want to have none. Take a stack, stay for a coffee.',
    picture: 'room: package*3',
    day: 3,
    at: 17,
    lasts: 1,
    where: 'Southgate',
    going: 5,
  },
  // Ana's own: one for each way in which an event can stand.
  {
    by: 'Ana',
    title: 'Sourdough for beginners',
    words:
      'You take home a loaf, a jar of starter and the courage to keep it alive.\n\nPlease bring an apron and a tea towel. I have eight places at the table, and flour up to the ceiling.',
    picture: 'board: bread*2 baguette-bread',
    day: 4,
    at: 10,
    lasts: 3,
    where: 'Crouch End',
    going: 8,
  },
  {
    by: 'Ana',
    title: 'Portuguese and pastries',
    words: 'An hour of small talk in Portuguese, with your camera on and your mouth full.',
    picture: 'plate: custard*3 hot-beverage',
    day: 10,
    at: 18,
    lasts: 1,
    where: 'https://meet.tavo.example/pastries',
    going: 1,
  },
  {
    by: 'Ana',
    title: 'Picnic in the park',
    words: 'Bring something to share and something to sit on.',
    picture: 'garden: basket watermelon',
    day: 6,
    at: 13,
    lasts: 3,
    where: 'Priory Park',
    going: 19,
    isCancelled: true,
  },
  {
    by: 'Ana',
    title: 'Biscuit decorating',
    words: 'I still have to count the icing bags before I can say how many of you may come.',
    picture: 'plate: cookie*5 cupcake',
    day: 20,
    at: 15,
    lasts: 2,
    where: 'Hornsey Library',
    going: 0,
    status: 'inactive',
  },
  {
    by: 'Ana',
    title: 'Jam swap',
    words: 'One jar in, one jar out. No marmalade disputes.',
    picture: 'shelf: jar*2 honey-pot strawberry',
    day: -6,
    at: 11,
    lasts: 2,
    where: 'Crouch End Clock Tower',
    going: 33,
    status: 'expired',
  },
]

/**
 * The events take an unbroken run of ids from here upwards, one for each row.
 */
const FIRST_ID = 501
/**
 * Guests get their ids in blocks of 200 per event: the first event starts at 50001, the second,
 * with id 502, at 50201, the third at 50401. The largest number in the table, 128, fits; beyond
 * 200 guests, a block would run into the next and ids would repeat.
 */
const FIRST_ATTENDEE_ID = 50_001

/**
 * Gives the start in milliseconds, worked out in the local time of the process. The hours in the
 * table thus mean the clock of the machine that seeds.
 */
function startOf({day, at}: SeedEvent, now: number) {
  const start = new Date(now)
  // Counted from the hour that has begun, so that with an at of 1 or more the event still lies
  // ahead at whatever time the seed runs. At 14:20 an at of 3 gives 17:00. Late in the evening the
  // sum passes 23 and Date carries it over: 22 + 3 becomes 1:00 on the next day.
  if (day === 0) start.setHours(start.getHours() + at, 0, 0, 0)
  else {
    // Date carries over the ends of the month in both directions: 20 days after the 25th falls in
    // the next month, and -6 on the 3rd in the one before. Counting calendar days and setting the
    // hour afterwards, instead of adding milliseconds, also keeps 19:00 at 19:00 when the clocks
    // change in between.
    start.setDate(start.getDate() + day)
    // 18.5 gives the hour 18 and 0.5 * 60 = 30 minutes. The zeros clear the seconds and
    // milliseconds that are left over from now.
    start.setHours(Math.floor(at), (at % 1) * 60, 0, 0)
  }
  return start.getTime()
}

/**
 * Works out what depends on the moment and on the people. Without lasts, the && passes undefined
 * on and there is no endAt. The creation time lies before both now and the start: for day 17 and a
 * draw of 4 it is 17 * 10 + 4 = 174 hours ago, while a past event is counted back from its own
 * start, so that it was not announced after it had happened.
 */
function occurrenceOf(event: SeedEvent, id: number, people: Person[], now: number, random: Random): EventOccurrence {
  const {by, day, lasts, where, going, isCancelled} = event
  const startAt = startOf(event, now)
  // The text in where has to equal the name of a place to the letter. If nothing matches, as with
  // a web link, name is undefined: the event then counts as virtual, and where itself becomes its
  // location.
  const [name, area] = places.find(([place]) => place === where) ?? []
  // Keeps the organiser from being a guest. The comparison is by first name, so namesakes are left
  // out as well, as are people who have not completed their onboarding.
  const others = people.filter(({firstName, state}) => firstName !== by && state === 'onboarding_completed')
  const first = random.int(0, others.length - 1)
  // Takes the guests in a row from the drawn starting point and wraps round at the end of the
  // list. With ten to choose from, first 7 and going 5, they are positions 7, 8, 9, 0 and 1.
  // Nobody is taken twice; if going exceeds the list, everybody comes once, and 0 gives no guests.
  const attendees = others.slice(first).concat(others.slice(0, first)).slice(0, going)
  return {
    id,
    startAt,
    endAt: lasts && startAt + lasts * HOUR,
    type: name ? 'inperson' : 'virtual',
    location: name ? `${name}, ${area}` : where,
    status: isCancelled ? 'cancelled' : 'active',
    // What lies far ahead was announced long ago.
    createdAt: Math.min(now, startAt) - (Math.abs(day) * 10 + random.int(2, 9)) * HOUR,
    attendees: new Map(
      attendees.map((person, index) => [
        person.id,
        {id: FIRST_ATTENDEE_ID + (id - FIRST_ID) * 200 + index, status: 'interested'},
      ]),
    ),
  }
}

/** What the neighbours invite each other to, around today. */
export function seedEvents(people: Person[], now: number): Listing[] {
  const random = seededRandom(5)
  return events.map((event, index) => {
    const {by, title, words, picture, where, status = 'active'} = event
    const id = FIRST_ID + index
    // Somebody in people has to bear this first name. The cast merely tells the compiler so, and
    // without a match reading owner.id below throws. If several share the name, the first one
    // found is the owner.
    const owner = people.find(({firstName}) => firstName === by) as Person
    const occurrence = occurrenceOf(event, id, people, now, random)
    // The listing takes over the creation time of its occurrence, so the two agree.
    const {startAt, endAt, createdAt} = occurrence
    // Skips the name and the area of the place. An online event matches no place, so its position
    // falls back to the organiser's home, and to 0 if there is none.
    const [, , latitude, longitude] = places.find(([place]) => place === where) ?? []
    // newListing is spread first so that the fields after it replace its values. An event without
    // an end, such as 'Help me carry a sofa', still needs an expiry and gets one a quarter of a
    // day after its start.
    return {
      ...newListing(id, owner.id, createdAt),
      title,
      description: words,
      section: 'event',
      status,
      expiry: endAt ?? startAt + DAY / 4,
      location: {
        latitude: latitude ?? owner.home?.latitude ?? 0,
        longitude: longitude ?? owner.home?.longitude ?? 0,
        town: 'London',
        country: 'GB',
      },
      photos: picture ? [pictureUid(picture, id)] : [],
      impressions: random.int(20, 400),
      event: occurrence,
    }
  })
}
