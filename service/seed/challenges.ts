/**
 * Builds the seed's catalogue of challenges, together with the helps, reading links and shop links
 * that go with them. These lists pass through numbered, which gives entries their ids by position,
 * and a challenge points to its companions by id instead of holding them. The builder challenge
 * turns a short row of arguments into a full record, looking up heading and colour by action and
 * points by level. Since the links are bare numbers, the order of helps, references and affiliates
 * is part of the data: moving an entry there changes what the challenges point to.
 */
const colours = {
  kitchen: {title: 'Food', colour: '#FFE3C7'},
  home: {title: 'Home', colour: '#DDD7F5'},
  garden: {title: 'Garden', colour: '#CDEBD3'},
  energy: {title: 'Energy', colour: '#FFF0B8'},
  neighbours: {title: 'People', colour: '#FFD6DE'},
  travel: {title: 'Travel', colour: '#CBE5F7'},
}

/**
 * The key is what a challenge is written with, the value is what it carries: 'hard' puts this very
 * object under level and copies its 100 points to the top of the record as well. The challenges
 * hold the object itself and no copy, so all hard ones share it, and a change made to it at
 * runtime would show in the level of each. The ids are written out, so unlike those from numbered
 * they stay the same when the levels are reordered.
 */
export const challengeLevels = {
  easy: {id: 1, title: 'Easy', colour: '#00703C', points: 20},
  medium: {id: 2, title: 'Medium', colour: '#3C50C1', points: 50},
  hard: {id: 3, title: 'Hard', colour: '#B0304F', points: 100},
}

/**
 * Counts from 1, so 'Lidded boxes' is help 1 and 'A timer', tenth in its list, is help 10. The id
 * is set before the item is spread, so an item that brought its own id would keep it; none here
 * does. New entries belong at the end: one put in the middle raises the ids of all that follow,
 * and the numbers written in the challenges would then mean different things. The type parameter
 * keeps the item's own fields in the result type, next to the id.
 */
const numbered = <Item extends object>(items: Item[]) => items.map((item, index) => ({id: index + 1, ...item}))

/** Things that help, each with its drawing. */
export const helps = numbered(
  (
    [
      ['Lidded boxes', 'bento-box'],
      ['A shopping list', 'memo'],
      ['A big pot', 'pot-of-food'],
      ['Empty jars', 'jar'],
      ['Needle and thread', 'sewing-needle'],
      ['A toolbox', 'toolbox'],
      ['Pots and soil', 'potted-plant'],
      ['A bucket', 'bucket'],
      ['A warm jumper', 'yarn'],
      ['A timer', 'alarm-clock'],
      ['A cloth bag', 'shopping-bags'],
      ['A neighbour', 'waving-hand'],
      ['A bicycle', 'bicycle'],
      ['Good shoes', 'hiking-boot'],
    ] as const
  ).map(([title, picture]) => ({title, picture})),
)

/**
 * The page goes into the address as it stands, so it has to be written the way Wikipedia's
 * addresses have it: underscores for spaces, and other characters already percent-encoded. In
 * 'Repair_caf%C3%A9' the %C3%A9 are the two UTF-8 bytes of é. Encoding it here once more would
 * turn each % into %25 and lead to another page. The title is free text and need not match the
 * name of the page.
 */
const article = (title: string, page: string) => ({title, url: `https://en.wikipedia.org/wiki/${page}`})

/** To read on. */
export const references = numbered([
  article('Why so much food is thrown away', 'Food_waste'),
  article('What “best before” really means', 'Shelf_life'),
  article('How a compost heap works', 'Compost'),
  article('The art of mending things', 'Visible_mending'),
  article('Where people repair together', 'Repair_caf%C3%A9'),
  article('Bees that live alone', 'Solitary_bee'),
  article('What appliances use while they sleep', 'Standby_power'),
  article('Sharing things instead of owning them', 'Library_of_Things'),
  article('Cities made for bicycles', 'Cycling_infrastructure'),
])

/**
 * Seller and price are plain words inside the description, such as 'Corner Shop Refill, from £8',
 * so there is no number to sort by or add up. The path is appended unencoded after a slash that
 * the template already has, so it starts without one and keeps to characters that may stand in an
 * address, as 'wild-flowers' does.
 */
const shop = (title: string, description: string, path: string) => ({
  title,
  description,
  url: `https://shop.tavo.example/${path}`,
})

/**
 * Challenges name these in the third list of their links. 'Keep the warmth in' ends with [5] and
 * so offers the draught strip; 'Grow something on a windowsill' and 'Make room for bees' both end
 * with [3], the wild flower seeds. An entry may be shared like this, so a new title or price shows
 * wherever its number is used. Taking one out of the middle would lower the ids of the later ones
 * by one.
 */
export const affiliates = numbered([
  shop('Glass boxes with lids', 'Corner Shop Refill, from £8', 'glass-boxes'),
  shop('Beeswax wraps', 'Corner Shop Refill, from £6', 'wraps'),
  shop('Wild flower seeds', 'Rosebank Nursery, from £2', 'wild-flowers'),
  shop('Darning kit', 'Thimble & Co, £9', 'darning-kit'),
  shop('Draught strip, six metres', 'Hill Road Hardware, £5', 'draught-strip'),
])

/**
 * Taken from the keys of the table, so a new kind of challenge needs an entry in colours and no
 * change here, and a misspelt one does not compile. Key and title may differ: 'neighbours' has the
 * title 'People'.
 */
type Action = keyof typeof colours
/**
 * Works the same way for levels. With a Level in hand, challengeLevels[level] is known to exist,
 * so challenge needs no branch for a missing one.
 */
type Level = keyof typeof challengeLevels
/** The main thing in its picture, and one on either side. */
type Picture = readonly [string, string, string]
/** Numbers of its helps, references and affiliate links. */
type Links = readonly [helps: number[], references?: number[], affiliates?: number[]]

/**
 * The spread adds title and colour, so name is the challenge's own name while title is the heading
 * of its action: 'Love your leftovers' gets the title 'Food'. The last parameter has defaults at
 * two depths. Left out, as in 'Say hello to a new neighbour', it becomes [[]] and gives three
 * empty lists; [[1, 3, 12]] gives three helps and leaves the other two lists empty. Affiliates
 * come third, so the references have to be written before them. The compiler accepts any number:
 * keep helps within 1 to 14, references within 1 to 9 and affiliates within 1 to 5.
 */
const challenge = (
  name: string,
  action: Action,
  level: Level,
  picture: Picture,
  description: string,
  [ownHelps, ownReferences = [], ownAffiliates = []]: Links = [[]],
) => ({
  name,
  action,
  ...colours[action],
  level: challengeLevels[level],
  points: challengeLevels[level].points,
  picture,
  description,
  helps: ownHelps,
  references: ownReferences,
  affiliates: ownAffiliates,
})

/**
 * Derived from the builder, so a field added there reaches this type by itself. The id is joined
 * on because challenge does not know it: numbered adds it once the record stands in the list. 'A
 * week without food waste' is fourth and so has the id 4; reordering the list renumbers the
 * challenges.
 */
export type Challenge = ReturnType<typeof challenge> & {id: number}

/** In the order in which they are on offer. */
export const challenges: Challenge[] = numbered([
  challenge(
    'Love your leftovers',
    'kitchen',
    'easy',
    ['pot-of-food', 'carrot', 'onion'],
    'Cook one dinner this week only from what is already in the fridge. Soup, fried rice and omelettes forgive almost anything.',
    [[1, 3, 10], [1], [1]],
  ),
  challenge(
    'Lend something you rarely use',
    'neighbours',
    'easy',
    ['hammer-and-wrench', 'ladder', 'handshake'],
    'A drill works for about thirteen minutes in its whole life. List yours, or a tent, a cake tin or a ladder, and let the street borrow it.',
    [[6, 12], [8]],
  ),
  challenge(
    'Grow something on a windowsill',
    'garden',
    'easy',
    ['potted-plant', 'seedling', 'herb'],
    'Basil, chives or cress: sow a pot, water it, and cut your first bunch.',
    [[7, 4], [3], [3]],
  ),
  challenge(
    'A week without food waste',
    'kitchen',
    'hard',
    ['green-salad', 'banana', 'bread'],
    'Seven days, and nothing that could have been eaten goes in the bin. Plan your meals, freeze what will not last, and give away what you cannot finish.',
    [
      [1, 2, 3],
      [1, 2],
      [1, 2],
    ],
  ),
  challenge(
    'Mend instead of replace',
    'home',
    'medium',
    ['jeans', 'sewing-needle', 'thread'],
    'A lost button, a loose seam, a hole in a sock. Pick one thing from the pile you have been meaning to get to.',
    [[5, 12], [4, 5], [4]],
  ),
  challenge(
    'Leave the car at home for a day',
    'travel',
    'easy',
    ['bicycle', 'hiking-boot', 'sun'],
    'Walk, cycle or take the bus for everything you do on one day of your choice.',
    [[13, 14], [9]],
  ),
  challenge(
    'Say hello to a new neighbour',
    'neighbours',
    'easy',
    ['house-with-garden', 'waving-hand', 'cookie'],
    'Somebody on your street has just moved in. Knock, say hello, and tell them which day the bins go out.',
  ),
  challenge(
    'Switch off the sleepers',
    'energy',
    'easy',
    ['electric-plug', 'television', 'light-bulb'],
    'Find five things at home that use power while nobody uses them, and pull their plugs overnight.',
    [[2, 10], [7]],
  ),
  challenge(
    'Make room for bees',
    'garden',
    'medium',
    ['honeybee', 'sunflower', 'tulip'],
    'Sow wild flowers in a pot, a bed or that forgotten corner by the shed. Bees travel further than you think to find them.',
    [[7, 8], [6], [3]],
  ),
  challenge(
    'Cook for next door',
    'neighbours',
    'medium',
    ['steaming-bowl', 'wrapped-gift', 'shallow-pan-of-food'],
    'Make a little more of tonight’s dinner, and take a portion to somebody who would enjoy not cooking.',
    [[1, 3, 12]],
  ),
  challenge(
    'Shop with a list',
    'kitchen',
    'easy',
    ['shopping-cart', 'memo', 'red-apple'],
    'Look in the cupboards, write a list, and buy what is on it. Nothing else, however well it is stacked by the till.',
    [[2, 11], [1]],
  ),
  challenge(
    'Five-minute showers',
    'energy',
    'medium',
    ['shower', 'alarm-clock', 'droplet'],
    'Keep your showers to five minutes for a week. Most playlists have a song that fits.',
    [[10]],
  ),
  challenge(
    'Clear one shelf',
    'home',
    'easy',
    ['books', 'teddy-bear', 'package'],
    'Choose one shelf. Whatever you have not touched for a year may make somebody nearby very happy.',
    [[11, 12], [8]],
  ),
  challenge(
    'A litter walk',
    'neighbours',
    'medium',
    ['wastebasket', 'gloves', 'deciduous-tree'],
    'Take a bag and a pair of gloves on your next walk, and leave the path nicer than you found it. It is more fun with two.',
    [[8, 12, 14]],
  ),
  challenge(
    'Start a compost heap',
    'garden',
    'hard',
    ['worm', 'leafy-green', 'bucket'],
    'Peelings, coffee grounds and dry leaves turn into the best soil you can get. Build a heap, or ask who already has one and would share it.',
    [[8, 7], [3]],
  ),
  challenge(
    'The freezer week',
    'kitchen',
    'medium',
    ['ice', 'dumpling', 'bread'],
    'Eat your way through the freezer. That mystery box at the back counts double for courage.',
    [[1, 2], [2]],
  ),
  challenge(
    'Wash at thirty degrees',
    'energy',
    'easy',
    ['t-shirt', 'thermometer', 'soap'],
    'Turn the washing machine down for your next five loads. Your clothes will last longer, too.',
  ),
  challenge(
    'Borrow before you buy',
    'home',
    'medium',
    ['toolbox', 'tent', 'handshake'],
    'The next time you need something for one weekend, ask the neighbourhood first.',
    [[12], [8]],
  ),
  challenge(
    'A month of packed lunches',
    'kitchen',
    'hard',
    ['bento-box', 'sandwich', 'tangerine'],
    'Take your own lunch on every working day for four weeks. You will save money, boxes, and the queue.',
    [[1, 2], [1], [1, 2]],
  ),
  challenge(
    'Walk the school run',
    'travel',
    'medium',
    ['backpack', 'hiking-boot', 'umbrella'],
    'Five mornings on foot, whatever the weather says. Take the neighbours’ children along and share the week.',
    [[14, 12]],
  ),
  challenge(
    'Water for the birds',
    'garden',
    'easy',
    ['bird', 'droplet', 'evergreen-tree'],
    'Put out a shallow dish of fresh water, and fill it every day for a week. Wait and see who comes.',
    [[8]],
  ),
  challenge(
    'Teach somebody something',
    'neighbours',
    'hard',
    ['guitar', 'books', 'handshake'],
    'Sourdough, bicycle brakes, the first three chords. Spend an hour passing on something you are good at.',
    [[12], [5]],
  ),
  challenge(
    'Keep the warmth in',
    'energy',
    'medium',
    ['yarn', 'window', 'hot-beverage'],
    'Find the draughts at home on a windy evening, and stop three of them. A rolled-up towel is a fine start.',
    [[9, 6], [7], [5]],
  ),
  challenge(
    'Second-hand first',
    'home',
    'easy',
    ['shopping-bags', 'scarf', 'chair'],
    'Make your next purchase for the home or the wardrobe one that somebody has already loved.',
    [[11], [8]],
  ),
  challenge(
    'Bake with what is ripe',
    'kitchen',
    'easy',
    ['banana', 'birthday-cake', 'egg'],
    'Spotty bananas and soft apples make the best cakes. Bake one, and bring a slice next door.',
    [[12, 10], [2]],
  ),
  challenge(
    'A weekend without a screen',
    'home',
    'hard',
    ['game-die', 'puzzle-piece', 'candle'],
    'From Friday night to Monday morning: board games, long walks and people. We will still be here when you are back.',
    [[12, 14]],
  ),
  challenge(
    'Host a swap',
    'neighbours',
    'hard',
    ['dress', 'books', 'teapot'],
    'Invite five people, ask each to bring five things, and let everybody leave with something new to them.',
    [[11, 12], [8]],
  ),
  challenge(
    'Share a car',
    'travel',
    'medium',
    ['automobile', 'handshake', 'world-map'],
    'Somebody nearby is going your way. Share one journey that both of you would have driven alone.',
    [[12]],
  ),
  challenge(
    'Jar it',
    'kitchen',
    'medium',
    ['jar', 'strawberry', 'cucumber'],
    'Turn a glut into jam, chutney or pickles. A full shelf of jars looks like summer all winter.',
    [[4, 3], [2]],
  ),
  challenge(
    'Dry your washing outside',
    'energy',
    'easy',
    ['sun', 'basket', 'socks'],
    'Give the tumble dryer a fortnight off. Sun and wind work for nothing.',
  ),
  challenge(
    'Plant a tree together',
    'garden',
    'hard',
    ['evergreen-tree', 'seedling', 'gloves'],
    'Ask around for a spot, choose a young tree that suits it, and plant it with somebody who will help to water it.',
    [[7, 8, 12]],
  ),
  challenge(
    'Repair a bicycle',
    'travel',
    'hard',
    ['bicycle', 'toolbox', 'wheel'],
    'There is one in the shed, isn’t there? Pump it, oil it, fix the brakes, and take it round the block.',
    [
      [6, 13],
      [5, 9],
    ],
  ),
  challenge(
    'No new plastic bags',
    'home',
    'easy',
    ['shopping-bags', 'basket', 'lemon'],
    'Put a cloth bag in every coat and by the door. Go two weeks without taking a new one.',
    [[11]],
  ),
  challenge(
    'A meat-free week',
    'kitchen',
    'medium',
    ['tomato', 'beans', 'broccoli'],
    'Seven dinners full of beans, greens and good spices. Ask in the forum for everyone’s best recipe.',
    [[2, 3]],
  ),
  challenge(
    'Check on somebody',
    'neighbours',
    'easy',
    ['hot-beverage', 'telephone', 'cookie'],
    'Think of a neighbour who lives alone. Ring the bell, or ring them up, and have a chat.',
    [[12]],
  ),
  challenge(
    'Catch the rain',
    'garden',
    'medium',
    ['umbrella', 'bucket', 'droplet'],
    'Put a barrel or a few buckets under the gutter, and water your plants from the sky for a month.',
    [[8]],
  ),
  challenge(
    'Lights out for an hour',
    'energy',
    'easy',
    ['candle', 'light-bulb', 'glowing-star'],
    'Spend one evening hour by candlelight. Stories are better that way, and so are faces.',
  ),
  challenge(
    'Fix the thing that drips',
    'home',
    'medium',
    ['toolbox', 'droplet', 'hammer-and-wrench'],
    'A dripping tap fills a bath every week or two. Change the washer yourself, or find a neighbour who has done it before.',
    [[6, 12], [5]],
  ),
  challenge(
    'Holiday close to home',
    'travel',
    'hard',
    ['tent', 'world-map', 'hiking-boot'],
    'Plan a few days off that need no plane. Half the fun is telling people how near it was.',
    [[13, 14], [9]],
  ),
  challenge(
    'Empty a cupboard',
    'home',
    'hard',
    ['broom', 'luggage', 'roller-skate'],
    'The big one. Take everything out, keep what you use, and list the rest.',
    [[11, 12], [8]],
  ),
])
