/** What the neighbours have told each other. */
export interface SeedStory {
  /** First name of the neighbour who wrote it. */
  by: string
  /**
   * The stories below use the whole numbers from 1 to 8, and each of those appears more than once.
   */
  category: number
  /** In hours. */
  ago: number
  /**
   * Plain text, in which "\n" starts a new line and two of them leave a gap, as the recipe for
   * courgette cake does.
   */
  content: string
  /** What is on its photo, if there is one (see `drawScene`). */
  picture?: string
  /**
   * A full web address, kept apart from the words. Only the story about the opening times of the
   * community fridge has one, so whatever reads a story has to manage without.
   */
  link?: string
  /**
   * Just a number, unlike the likes of a listing, which are a set of person ids. It says nothing
   * about who liked the story.
   */
  likes: number
  /** "Name: words", the oldest first. */
  comments: string[]
}

/**
 * The newest comes first: `ago` grows from 0.6 hours to 700, about 29 days, so a new story belongs
 * where its age puts it. Ages are relative, so the stories stay equally fresh whenever they are
 * seeded. Names in `by` and before each comment are first names and need the exact spelling, as in
 * Zoë. Only the first colon of a comment ends the name, because the words may hold another, as in
 * "Ben: Day 112 of buying nothing new: lentils." A story without comments still has its empty
 * list, while a missing picture or link is left out.
 */
export const stories: SeedStory[] = [
  {
    by: 'Freya',
    category: 1,
    ago: 0.6,
    content:
      'My daughter’s old bike just rolled past the window with a very proud new owner on it. Best thing I have seen all week.',
    picture: 'garden: bicycle',
    likes: 18,
    comments: [
      'Hannah: This is why I love this street 🥹',
      'Delroy: Was he ringing the bell? We heard the bell.',
      'Freya: He has not stopped ringing the bell.',
    ],
  },
  {
    by: 'Arjun',
    category: 4,
    ago: 1.5,
    content: 'Half a cauliflower, a tin of chickpeas, no ideas. What is everybody having for dinner tonight?',
    likes: 9,
    comments: [
      'Priya: Roast both with cumin and a lemon. Done in half an hour.',
      'Isaac: Soup.',
      'Tom: Fish fingers. I’m not proud.',
      'Rosa: Black beans and rice, with more chilli than is wise.',
      'Isaac: You could also make soup.',
      'Harriet: A boiled egg and the last of the good butter.',
      'Sofia: Pasta e ceci! Chickpeas, garlic, rosemary, any small pasta. The cauliflower goes in too, I won’t tell my mother.',
      'Arjun: Sofia, that sounds perfect. How much rosemary?',
      'Sofia: One branch. Take it out before you eat.',
      'Oliver: Whatever is in the box marked KITCHEN 3.',
      'Ellie: Toast, with a second toast for pudding.',
      'Kwame: Jollof. There is always jollof.',
      'Amina: Kwame, what number are you again?',
      'Kwame: Nice try 😄 but come round, there really is plenty.',
      'Gemma: Big bowl of porridge, I’m running in the morning.',
      'Hugo: In France we would open the wine and look at the cauliflower until it apologises.',
      'Martha: Shepherd’s pie. My grandson is coming, he eats like a horse.',
      'Noor: Pickles and cheese on crackers, standing up.',
      'Fatima: Three different dinners, because I have twins and no authority.',
      'Ben: Day 112 of buying nothing new: lentils.',
      'Yuki: Cold soba and cucumber. Five minutes, one pan.',
      'Alfie: One pan is all I have. Recipe please?',
      'Yuki: Boil 4 minutes, rinse cold, dip in soy and a little sugar. You will be fine.',
      'Carmen: Tortilla. The potato kind.',
      'George: Everything is better with lemon. I have forty lemons, ring at number 9.',
      'Ana: Taking six of those, George! I’ll pay in cake.',
      'Mateusz: It is breakfast for me. Rye bread, just out of the oven.',
      'Lucy: Now I want what Mateusz is having.',
      'Wendy: Leek and potato, from the plot. There are leeks on my wall, help yourselves.',
      'Arjun: Pasta e ceci is on the table and nobody is talking. That never happens. Thank you, Sofia 🙏',
      'Sofia: 🥰',
      'Isaac: So it was a kind of soup.',
    ],
  },
  {
    by: 'Zoë',
    category: 7,
    ago: 3,
    content: 'Keith is not lost. Keith is visiting. Please stop feeding him, he has four breakfasts.',
    picture: 'garden: cat',
    likes: 31,
    comments: [
      'Arthur: Five.',
      'Beth: He told us he was a stray 😳',
      'Leo: He brought a friend to ours.',
      'Marcus: Keith for mayor.',
    ],
  },
  {
    by: 'Ellie',
    category: 2,
    ago: 5,
    content: 'Does anyone know why my basil dies when the mint next to it could survive a war?',
    likes: 7,
    comments: [
      'Rosa: Too much water. Basil likes to be ignored until lunch.',
      'Wendy: Supermarket pots are twenty plants in one. Split them up and they’ll last all summer.',
    ],
  },
  {
    by: 'Nadia',
    category: 8,
    ago: 8,
    content:
      'The community fridge is open again, Tuesdays and Fridays from four to six. The new shelf on the left is for bread, the bottom drawer for vegetables. Please write the date on anything you have cooked.',
    link: 'https://fridge.tavo.example/opening-times',
    likes: 22,
    comments: [
      'Noor: I’m there this Friday, come and say hello.',
      'Mateusz: I’ll drop off what is left at the bakery.',
    ],
  },
  {
    by: 'Mateusz',
    category: 3,
    ago: 11,
    content: 'Stale loaf? Hold it under the tap for a second, then ten minutes in the oven at 180°. It comes back.',
    picture: 'board: bread butter',
    likes: 26,
    comments: ['Alfie: Tried it. Witchcraft.', 'Martha: My mother did this in the war, with a bucket.'],
  },
  {
    by: 'Harriet',
    category: 6,
    ago: 14,
    content: 'Found outside the library: small pink gloves, rather loved. They are sitting on the railing, waving.',
    picture: 'shelf: gloves',
    likes: 12,
    comments: ['Fatima: They’re ours! Thank you, there have been tears.'],
  },
  {
    by: 'Callum',
    category: 4,
    ago: 20,
    content:
      'Courgette cake, because we all know why.\n\n200 g courgette, grated\n2 eggs\n150 g sugar\n200 g flour and a teaspoon of baking powder\n100 ml oil\n1 lemon\n\nStir, tin, 40 minutes at 170°. Nobody will know.',
    picture: 'board: bread',
    likes: 34,
    comments: [
      'Tara: My kids had thirds. I said nothing.',
      'Wendy: Does it work with marrow? I’m asking for a friend who grows them.',
      'Callum: It does. Take the seeds out first.',
    ],
  },
  {
    by: 'Lucy',
    category: 5,
    ago: 26,
    content:
      'Street party on Saturday week! The road is closed from noon to eight. Bring a chair, a mug and something to share. We still need two trestle tables, an extension lead and somebody who can say no to children with water pistols.',
    picture: 'table: birthday-cake teapot cupcake*2',
    likes: 47,
    comments: [
      'Pete: Two tables here, and a very long ladder if that helps.',
      'Ana: I’m bringing the lemon cake.',
      'George: I’m bringing the lemons.',
      'Delroy: Music is sorted. If it rains, everybody into the garage.',
      'Grace: I teach thirty nine-year-olds. I can say no.',
    ],
  },
  {
    by: 'Nadia',
    category: 1,
    ago: 31,
    content: 'The community fridge gave away its 10,000th meal today. It was a lasagne.',
    picture: 'crate: carrot potato onion broccoli leafy-green tomato',
    likes: 54,
    comments: ['Grace: Huge thanks to everyone who helps out.', 'Amina: I had that lasagne. It was excellent.'],
  },
  {
    by: 'Oliver',
    category: 2,
    ago: 38,
    content: 'Which day is the garden waste this week? The website says Tuesday, the lorry says never.',
    likes: 5,
    comments: [
      'Bridget: Wednesday, after a bank holiday.',
      'Dominic: It came at ten past six. I was in my dressing gown. We waved.',
    ],
  },
  {
    by: 'Samuel',
    category: 3,
    ago: 46,
    content:
      'Before you buy a drill: there are three of them to borrow within a few hundred metres of here, and one of them is mine. It comes with the long extension lead and a short lecture.',
    picture: 'flat: hammer screwdriver wrench toolbox',
    likes: 29,
    comments: ['Jack: Please bring back the 6 mm bit, whoever you are.', 'Ellie: I have it! Coming round now 🙈'],
  },
  {
    by: 'Ana',
    category: 1,
    ago: 52,
    content:
      'I gave away a chair on Monday. By Thursday I had a lamp, a plant and two dinner invitations. I think I’m ahead.',
    picture: 'room: chair',
    likes: 24,
    comments: [
      'Stefan: The chair is very happy here. It has been waxed.',
      'Mei: The plant likes morning sun. Talk to it.',
      'Lucy: One of those dinners is still on, yes?',
    ],
  },
  {
    by: 'Arthur',
    category: 7,
    ago: 60,
    content:
      'There is a hedgehog living under the hedge at number 31. If you have a fence, a gap the size of a CD case is all it needs to get about. A saucer of water helps too, but no milk please, it makes them ill.',
    picture: 'garden: hedgehog',
    likes: 45,
    comments: [
      'Hannah: My class has named him Gary.',
      'Jack: I’ll cut a gap for anyone who wants one. Two minutes, no charge.',
      'Ingrid: Ours now has a gap and a little sign.',
    ],
  },
  {
    by: 'Dev',
    category: 6,
    ago: 71,
    content: 'Lost: a grey umbrella on the W7, Thursday evening. Sentimental value, three broken ribs.',
    likes: 3,
    comments: ['Arthur: The terminus has a whole bin of them. Ask for Maureen.'],
  },
  {
    by: 'Yusuf',
    category: 2,
    ago: 78,
    content: 'What do you do with half a cabbage, every single time?',
    likes: 14,
    comments: [
      'Callum: Butter, pepper, hot pan, five minutes.',
      'Hiroshi: Okonomiyaki. I’ll post the recipe.',
      'Noor: Salt it, jar it, forget it for two weeks.',
    ],
  },
  {
    by: 'Hiroshi',
    category: 4,
    ago: 80,
    content:
      'Okonomiyaki, as promised. Shred half a cabbage, mix with 2 eggs, 100 g flour, 100 ml water and a pinch of salt. Fry like a thick pancake, six minutes a side, lid on. Brown sauce and mayonnaise on top. Yes, really.',
    picture: 'plate: pancakes',
    likes: 37,
    comments: ['Yusuf: Made it for the café. Sold out by one o’clock!', 'Alfie: Works in my one pan.'],
  },
  {
    by: 'Grace',
    category: 7,
    ago: 95,
    content: 'The hens have stopped laying. They stand by the fence all day and watch the builders.',
    picture: 'garden: rooster rooster',
    likes: 28,
    comments: [
      'Wendy: It’s the light, quite normal. They’ll start again.',
      'Bridget: I do the same, and I never laid an egg.',
    ],
  },
  {
    by: 'Tara',
    category: 3,
    ago: 104,
    content: 'Labels on jam jars come off with a drop of cooking oil. Leave it for ten minutes, then rub.',
    picture: 'shelf: jar jar jar',
    likes: 19,
    comments: ['Noor: I have sixty jars and you have changed my weekend.'],
  },
  {
    by: 'Aisha',
    category: 5,
    ago: 118,
    content:
      'Board games this Thursday, seven o’clock at the library. All ages, no experience needed, snacks very welcome.',
    picture: 'flat: game-die*2 chess-pawn puzzle-piece',
    likes: 21,
    comments: ['Kofi: Is there chess?', 'Aisha: There is always chess, Kofi.', 'Yuki: I’ll bring rice crackers.'],
  },
  {
    by: 'Will',
    category: 2,
    ago: 130,
    content: 'Can I take a ladder on the bus? I’m at the bus stop. With a ladder.',
    likes: 41,
    comments: [
      'Pete: How did it go???',
      'Will: The driver said “not today, love”. I’m walking.',
      'Idris: Stay where you are, I have a van.',
    ],
  },
  {
    by: 'Chloe',
    category: 1,
    ago: 142,
    content:
      'Somebody gave me four old curtains here last month. On Saturday they walked on stage in the school play as a queen, two footmen and half a horse. Thank you, whoever you are!',
    picture: 'room: dress',
    likes: 39,
    comments: ['Shanice: I did the make-up for the front half of that horse.', 'Rosa: They were my curtains 😭'],
  },
  {
    by: 'Nadia',
    category: 8,
    ago: 150,
    content:
      'We are looking for two people who can collect surplus bread on Sunday evenings, about an hour each time. A bicycle with a basket is plenty. Write to me here if you would like to try it once.',
    likes: 16,
    comments: ['Ingrid: Me, please. I have panniers.', 'Kwame: Every other Sunday works for me.'],
  },
  {
    by: 'Marcus',
    category: 6,
    ago: 163,
    content: 'A pair of sunglasses has been on my counter since Tuesday. Blue lenses, very smart. Whose are they?',
    picture: 'shelf: glasses',
    likes: 6,
    comments: ['Harriet: Mine. I have been squinting since Tuesday.'],
  },
  {
    by: 'Idris',
    category: 5,
    ago: 175,
    content:
      'I’m driving to the recycling centre on Sunday morning and there is room in the van. If you have something too big for the bus and it is past giving away, tell me by Saturday evening.',
    likes: 33,
    comments: [
      'Jasmine: One broken fridge, two strong people to carry it. Would that fit?',
      'Idris: It would, and there’ll be a poem about it.',
    ],
  },
  {
    by: 'Ben',
    category: 3,
    ago: 190,
    content:
      'Four months without buying anything new. What I have learnt so far: ask before you order. I needed a cake tin, a bike pump, a black tie and a travel cot, and each of them was within ten minutes’ walk. The hardest thing to find second-hand was a decent pair of tweezers.',
    likes: 52,
    comments: [
      'Gemma: The pump was mine. Keep it!',
      'Fatima: The cot was ours and I never want to see it again.',
      'Shanice: I own eleven pairs of tweezers. Come round.',
    ],
  },
  {
    by: 'Beth',
    category: 7,
    ago: 204,
    content:
      'This is Biscuit. She is eleven, slow, and would like to meet other slow dogs. We’re in the park around eight.',
    picture: 'garden: dog',
    likes: 48,
    comments: [
      'Tom: Ours is fast, but he respects his elders.',
      'Arthur: I’m slow. May I come without a dog?',
      'Beth: Always!',
    ],
  },
  {
    by: 'Priya',
    category: 4,
    ago: 218,
    content:
      'Too much dal again. It’s on the stairs of number 44 in the big blue pot, bring a bowl. Medium hot, vegan, no nuts.',
    picture: 'table: curry-rice',
    likes: 36,
    comments: [
      'Amina: You are keeping at least one law student alive.',
      'Ravi: Pot is empty and washed. It’s back on the stairs.',
    ],
  },
  {
    by: 'Ravi',
    category: 5,
    ago: 232,
    content:
      'Film night on the roof this Friday, if the sky agrees. Something black and white, with a train in it. Blankets exist.',
    picture: 'room: film-projector popcorn',
    likes: 30,
    comments: ['Hugo: Is it sad?', 'Ravi: There is a train and a hat, Hugo. Of course it’s sad.'],
  },
  {
    by: 'Bridget',
    category: 2,
    ago: 250,
    content:
      'I have the spare keys to half this road and the labels have faded. If you ever gave me one, could you come and point at it? There’s tea.',
    picture: 'flat: key*6',
    likes: 44,
    comments: ['Tobias: I own a label maker. I’ll be there in ten minutes.', 'Bridget: I thought you might.'],
  },
  {
    by: 'Isaac',
    category: 4,
    ago: 266,
    content: 'The secret of a good stock: everything you were going to throw away, two hours, and no hurry.',
    picture: 'table: pot-of-food',
    likes: 23,
    comments: ['Dev: Even the onion skins?', 'Isaac: Especially the onion skins. That’s the colour.'],
  },
  {
    by: 'Joel',
    category: 1,
    ago: 290,
    content:
      'The piano that nobody wanted now stands in the station hall. I tuned it this morning and a man in a hi-vis jacket played Chopin until his train came.',
    picture: 'room: musical-keyboard',
    likes: 50,
    comments: [
      'Leo: That was Gary from platform two. He is there most days.',
      'Carmen: I missed my train because of him. No regrets.',
    ],
  },
  {
    by: 'Kofi',
    category: 6,
    ago: 312,
    content: 'The black queen is missing from the park set. She is about so high and rather important.',
    picture: 'flat: chess-pawn*4',
    likes: 11,
    comments: ['Jack: I can carve you one until she comes home.', 'Kofi: Found her. She was in my coat.'],
  },
  {
    by: 'Maya',
    category: 5,
    ago: 330,
    content:
      'Yoga in the park moves to nine o’clock. Same tree. Beginners stand at the back, so most of us stand at the back.',
    likes: 17,
    comments: ['Will: Is it all right to only do the lying-down part?', 'Maya: That is the hardest part.'],
  },
  {
    by: 'Stefan',
    category: 3,
    ago: 352,
    content:
      'A wobbly chair is nearly always one loose joint. Turn it over, find it, scrape off the old glue, put in new wood glue and tie a belt around the legs overnight. That’s all I do, and people think it’s magic.',
    picture: 'room: chair',
    likes: 48,
    comments: ['Ellie: Fixed my first chair. I’m sitting on it as I write this!', 'Jack: Listen to this man.'],
  },
  {
    by: 'Lina',
    category: 1,
    ago: 380,
    content:
      'What the market couldn’t sell on Sunday is now in thirty jam jars, on thirty bedside tables at the care home.',
    picture: 'table: bouquet bouquet',
    likes: 55,
    comments: ['Martha: My sister has one. She phoned me twice about it.', 'Tara: You can have my jars any time.'],
  },
  {
    by: 'Dominic',
    category: 2,
    ago: 405,
    content:
      'Has anybody else got a very quiet, very regular beeping in their hall? I have now taken out every battery I own.',
    likes: 20,
    comments: ['Joel: B flat?', 'Dominic: I suppose so?', 'Joel: It’s next door’s smoke alarm. I’ll tell them.'],
  },
  {
    by: 'Gemma',
    category: 1,
    ago: 440,
    content: 'Finished! Slowly, but I finished. In borrowed trainers, a borrowed wetsuit and on a borrowed bike.',
    picture: 'shelf: running-shoe',
    likes: 55,
    comments: ['Ingrid: The wetsuit is proud of you.', 'Freya: So is the bike!'],
  },
  {
    by: 'Nadia',
    category: 8,
    ago: 470,
    content:
      'A reminder for anybody who gives away cooked food: tell people what is in it, and when you made it. That’s all.',
    likes: 13,
    comments: [],
  },
  {
    by: 'Hannah',
    category: 2,
    ago: 500,
    content: 'I need two hundred egg boxes by the end of the month. Please don’t ask. (It’s a dragon.)',
    picture: 'flat: egg*6',
    likes: 38,
    comments: ['Grace: Twelve here. The hens send their regards.', 'Yusuf: The café has forty. Bring a bag!'],
  },
  {
    by: 'Tobias',
    category: 3,
    ago: 540,
    content: 'Label your freezer. That’s the whole tip. I have just had soup that was cake.',
    likes: 42,
    comments: ['Isaac: How was it?', 'Tobias: Sweet.'],
  },
  {
    by: 'Pete',
    category: 6,
    ago: 590,
    content:
      'Somebody has borrowed the very long ladder and I can’t remember who. It is four metres long, it can’t have gone far.',
    picture: 'garden: ladder',
    likes: 25,
    comments: ['Will: About that…'],
  },
  {
    by: 'Jasmine',
    category: 1,
    ago: 640,
    content:
      'She’s here! Everything in the nursery came from this street, and so did dinner every day this week. Thank you. ❤️',
    picture: 'shelf: teddy-bear baby-bottle',
    likes: 59,
    comments: [
      'Omar: Photos whenever you have slept.',
      'Martha: The cardigan is nearly done.',
      'Lucy: Welcome to the street, little one!',
    ],
  },
  {
    by: 'Wendy',
    category: 5,
    ago: 700,
    content:
      'Plant swap at the allotment hut, first Sunday of the month, ten till noon. No plants? Come anyway, you’ll leave with some.',
    picture: 'garden: seedling potted-plant',
    likes: 27,
    comments: [
      'Rosa: Eight chilli plants are ready to travel.',
      'Ellie: Is it all right if mine are a bit dead?',
      'Wendy: Those are our favourites.',
    ],
  },
]
