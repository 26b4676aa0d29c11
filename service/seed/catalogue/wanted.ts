/*
 * Holds what neighbours in the catalogue are looking for, as two plain lists of things and food.
 * The table of kinds gives them the sections 'wanted_product' and 'wanted_food', both without
 * payment, so the entries stop after the picture. A fourth member would still compile and would
 * count as a price.
 */
import type {Entry} from './entry.ts'

/**
 * Each picture here begins with 'note:', in the food list below as well, where the goods on offer
 * in the made lists use settings such as 'plate:' or 'shelf:'. Several things are separated by a
 * space, as in the board games entry. The apostrophe in the bike's title is the curly one, which
 * does not end the single-quoted string as a straight one would.
 */
export const wanted: Entry[] = [
  ['Moving boxes', 'We are off to a bigger flat (two streets away). Any size, any state.', 'note: package*2'],
  ['A ladder for one afternoon', 'A frisbee, a roof, a long story.', 'note: ladder'],
  ['Desk chair for working at home', 'My back and I would be so grateful.', 'note: chair'],
  ['Jam jars with lids', 'The blackberries are coming and I am not ready.', 'note: jar*2'],
  ['Child’s bike, age 6', 'She has been practising on a chair.', 'note: bicycle'],
  ['Wool for a school project', 'Thirty children, thirty sheep. Any colour, sheep are flexible.', 'note: yarn*2'],
  ['Plant cuttings', 'First flat, very empty window sills. Hard to kill, please.', 'note: potted-plant'],
  ['Old towels for the cat shelter', 'They do not mind the pattern.', 'note: basket'],
  ['Guitar to learn on', 'Need not be pretty. Neither will I, at first.', 'note: guitar'],
  ['Winter coat, size S', 'Just arrived from Brazil. Nobody warned me.', 'note: coat'],
  [
    'Board games for our club',
    'Thursday evenings at the library, all ages. Missing pieces are fine, we improvise.',
    'note: game-die chess-pawn',
  ],
  [
    'Working radio for my grandad',
    'One with big buttons. He will only use it for the shipping forecast.',
    'note: radio',
  ],
  ['Buckets and spades', 'Half-term in Margate, three small diggers.', 'note: bucket'],
  ['Bricks, about ten', 'To lift a shed by one hedgehog.', 'note: brick*2'],
  ['Picture frames', 'Any size. My walls have been white for four years.', 'note: framed-picture'],
  ['Football boots, size 3', 'Trials on Saturday!', 'note: running-shoe'],
  ['Sewing help and a needle', 'I own trousers and a hole, and would like only one of them.', 'note: thread'],
  ['Tent for a scout trip', 'Last weekend of the month. It will come back cleaner than it left.', 'note: tent'],
  ['Bookshelf or just the books', 'Building a small free library at the bus stop.', 'note: books'],
  ['Keyboard for a five-year-old', 'The musical kind. Headphone socket a plus. A big plus.', 'note: musical-keyboard'],
  ['Baby bath', 'Due in three weeks. Slightly panicking.', 'note: bathtub'],
  ['Cake tin shaped like a 7', 'I hear someone on here has one.', 'note: birthday-cake'],
  ['Umbrella stand', 'We have five umbrellas and one puddle.', 'note: umbrella'],
  ['Desktop lamp', 'Revising by fridge light at the moment.', 'note: light-bulb'],
]

/**
 * Kept apart from the things above because the section belongs to the whole list: an entry moved
 * between the two would be offered under the other section, with no error to show for it.
 */
export const wantedFood: Entry[] = [
  ['Sourdough starter', 'Mine has died. His name was Clint Yeastwood.', 'note: bread'],
  ['Windfall apples for chutney', 'You get a jar back, that is the deal.', 'note: red-apple*2'],
  ['Stale bread for the school hens', 'They are not fussy and very polite.', 'note: baguette-bread'],
  ['Egg boxes and eggs', 'Baking for sixty on Saturday. Boxes go back to the hens.', 'note: egg*2'],
  ['Lemons, today if you can', 'Marmalade emergency.', 'note: lemon*2'],
]
