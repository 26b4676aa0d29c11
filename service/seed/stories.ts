/** Each category has a drawing as its icon. In some only volunteers post, and the others comment. */
interface Category {
  id: number
  name: string
  icon: string
  isForVolunteers?: boolean
}

export const categories: Category[] = [
  {id: 1, name: 'Good news', icon: 'sunflower'},
  {id: 2, name: 'Questions', icon: 'light-bulb'},
  {id: 3, name: 'Tips', icon: 'herb'},
  {id: 4, name: 'Recipes', icon: 'cooking'},
  {id: 5, name: 'Events', icon: 'balloon'},
  {id: 6, name: 'Lost and found', icon: 'umbrella'},
  {id: 7, name: 'Pets', icon: 'paw-prints'},
  {id: 8, name: 'Notices', icon: 'pushpin', isForVolunteers: true},
]

/** Category, hours ago, the text, a picture if there is one (see `drawScene`), and the comments. */
export type SeedStory = readonly [category: number, ago: number, content: string, picture: string, comments: string[]]

export const stories: SeedStory[] = [
  [
    1,
    0.6,
    'My daughter’s old bike just rolled past the window with a very proud new owner on it. Best thing I have seen all week.',
    'garden: bicycle',
    [
      'This is why I love this street 🥹',
      'Was he ringing the bell? We heard the bell.',
      'He has not stopped ringing the bell.',
    ],
  ],
  [
    2,
    2,
    'Does anyone know why my basil dies when the mint next to it could survive a war?',
    '',
    [
      'Too much water. Basil likes to be ignored until lunch.',
      'Supermarket pots are twenty plants in one. Split them up!',
      'Mint is not a plant, it is a plan.',
    ],
  ],
  [
    3,
    5,
    'Stale bread? Wet it under the tap, ten minutes at 180°. I felt like a magician.',
    'board: bread butter',
    ['Tried it. Witchcraft.', 'My nan did this. She was also a witch.'],
  ],
  [
    6,
    8,
    'Found: one small red mitten outside the library. It is sitting on the railing, waving.',
    '',
    ['That’s ours! Thank you, there have been tears.'],
  ],
  [
    4,
    11,
    'Courgette cake, because we all know why. 200 g courgette, 2 eggs, 150 g sugar, 200 g flour, 100 ml oil, lemon. 40 minutes at 170°. Nobody will know.',
    'cloth: birthday-cake',
    [
      'My kids had thirds. I said nothing.',
      'Can you use marrow? I am asking for a friend, who is a marrow.',
      'Works with carrots too.',
    ],
  ],
  [
    7,
    16,
    'Keith the cat is not lost. He is visiting. Please stop feeding him, he has four breakfasts.',
    '',
    ['Five.', 'He told us he was a stray 😳', 'He brought a friend to ours.', 'Keith for mayor.'],
  ],
  [
    5,
    20,
    'Street party on Saturday the 14th! Bring a chair, a mug and something to share. If it rains we all squeeze into Delroy’s garage.',
    'table: birthday-cake teapot cupcake*2',
    ['Can we help to set up?', 'Yes please, from noon!', 'I’m bringing the lemon drizzle.', 'So am I.'],
  ],
  [
    1,
    27,
    'The community fridge gave away its 10,000th meal today. It was a lasagne.',
    'crate: carrot potato onion broccoli leafy-green tomato',
    ['Huge thanks to everyone who volunteers.', 'I had that lasagne. It was excellent.'],
  ],
  [
    2,
    33,
    'Which day is the garden waste this week? The app says Tuesday, the lorry says never.',
    '',
    ['Wednesday after a bank holiday.', 'It came at 6:10. I was in my dressing gown. We waved.'],
  ],
  [
    3,
    46,
    'Before you buy a drill: the average drill is used for 13 minutes in its whole life. There are three of them to borrow within 400 metres of here.',
    'flat: hammer screwdriver wrench toolbox',
    ['And one of them is mine. Please bring back the 6 mm bit, whoever you are.', 'I have it! Coming round now 🙈'],
  ],
  [
    6,
    55,
    'Lost: a grey umbrella on the W7. Sentimental value, three broken ribs.',
    '',
    ['The driver at the terminus has a whole bin of them, worth asking.'],
  ],
  [
    4,
    71,
    'What do you do with half a cabbage, every single time?',
    '',
    [
      'Butter, pepper, hot pan, done in five minutes.',
      'Okonomiyaki! I’ll post the recipe.',
      'I put it back in the fridge and feel it looking at me.',
    ],
  ],
  [
    1,
    80,
    'Moved in on Monday. By Thursday I had a chair, a lamp, a plant and three dinner invitations. Thank you, all of you.',
    'room: chair',
    ['Welcome! The plant likes morning sun.', 'You are coming to the street party, no discussion.'],
  ],
  [
    7,
    95,
    'Our hens have stopped laying. They stand by the fence and watch the builders.',
    'basket: egg*9',
    ['So does my husband.', 'Less light, it’s normal. They will be back in spring.'],
  ],
  [
    3,
    120,
    'Jam jar labels come off with a bit of oil. Leave it for ten minutes, then rub. You are welcome.',
    '',
    ['Peanut butter works too. Then you lick the jar.'],
  ],
  [
    5,
    140,
    'Board games on Thursday, 7 pm at the library. No experience needed, only a bit of courage.',
    'flat: game-die*2 chess-pawn puzzle-piece',
    ['Is there the one with the sheep?', 'There is always the one with the sheep.'],
  ],
  [
    2,
    170,
    'Can I put a ladder on the bus? I’m at the bus stop. With a ladder.',
    '',
    ['How did it go???', 'Driver said “not today, love”. I am walking.'],
  ],
  [
    8,
    190,
    'The toy library has moved to the room behind the café. Same toys, better cake.',
    '',
    ['Is the wooden train still there?', 'It is, and it has a new bridge.'],
  ],
]
