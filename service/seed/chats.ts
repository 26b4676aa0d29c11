/**
 * Ana's conversations. Lines that begin with ">" are hers, "<" the other person's, "*" the service's own. A 📷 stands
 * before what a photo shows, a 🕐 before a proposed time, a 📍 before the address and the note of a pickup location.
 */
export interface Chat {
  /** The listing it is about: someone's, found by its title, or one of Ana's own by number. */
  about: string | number
  /**
   * Without it the conversation gets 'pickup_none'. 'offer_pending' does more than set the state:
   * conversationOf then also draws an id for the pending offer, which is null in the other cases.
   */
  pickup?: 'pickup_created' | 'offer_pending' | 'offer_declined'
  /**
   * How the conversation stands on Ana's side; without it, 'active'. The other person's side is
   * 'active' whatever is written here. 'unread' also takes her out of the readers of the last
   * message, while the earlier ones count as read.
   */
  state?: 'unread' | 'archived'
  /** Hours since the last message. */
  ago: number
  /**
   * Oldest first. The first two characters are cut off as the mark and its space, so a line needs
   * both, and one that starts with neither '>' nor '*' is taken for the other person's. The last
   * line is sent at the time that ago gives, the ones before it at steps of seven minutes: with an
   * ago of 3 and two lines, the first is 3 hours and 7 minutes old.
   */
  lines: string[]
  /** What the service offers below the last message. */
  buttons?: (otherId: number) => Button[]
}

/**
 * These are pushed onto the actions of the last message, in the order given, so a chat needs at
 * least one line for them to hang on.
 */
interface Button {
  label: string
  type: 'app_navigate' | 'app_action'
  action: string
  /**
   * Left out where the action carries no number. It is not the count on the label: the button for
   * five stars has the value 10.
   */
  value?: number
}

/**
 * Unlike a Chat it says neither who speaks nor when. groupOf hands the lines out among the
 * members, and seedConversations sets the time of the last one. The lines therefore carry no
 * marks: a '>' or a 📷 would stay in the text as written.
 */
export interface Group {
  title: string
  description: string
  /**
   * The one of the repair café also stands at the end of a button's action in the 'Moving boxes'
   * chat, so change the two together.
   */
  inviteUid: string
  lines: string[]
}

/**
 * A title has to match, to the letter, a listing that is not Ana's; a number counts her own
 * listings from 0, leaving out those whose section begins with 'wanted'. If nothing is found, the
 * chat is dropped without an error. Titles used here are also kept out of the older chats, so that
 * none comes up in both.
 */
export const chats: Chat[] = [
  {
    about: 'Six eggs from our garden hens',
    pickup: 'pickup_created',
    state: 'unread',
    ago: 0.2,
    lines: [
      '> Hello! Are any of the eggs left? I could come round after six.',
      '< Hi Ana! Six left, Doris was generous today. After six is perfect.',
      '< 📷 basket: egg*6',
      '> Lovely. I’ll bring back the egg box from last time.',
      '* Pickup arranged for today',
      '< 📍 14 Weston Park | Green door, the bell is on the left',
      '< You are a star. It’s the green door, mind the scooter 🛴',
    ],
  },
  {
    about: 0,
    state: 'unread',
    ago: 1.5,
    lines: [
      '< Hi! Is this still available? I live just round the corner.',
      '< 🕐 Tomorrow at about 10',
      '> It is! Ten works, I’ll be in all morning.',
      '< Perfect. Is it heavy, or will a bike do?',
    ],
  },
  {
    about: 'City bike, 7 gears',
    pickup: 'offer_pending',
    state: 'unread',
    ago: 3,
    lines: [
      '> Hi, love the bike! Would you take £70 for it?',
      '< Let me think about it over a cup of tea. Do you want to try it first?',
    ],
  },
  {
    about: 'Big pot of lentil soup',
    ago: 20,
    lines: [
      '> Is there still a portion of soup going? 🍲',
      '< There is! Bring a tub if you have one.',
      '> On my way in ten minutes.',
      '< That was quick! Enjoy it.',
      '> It was wonderful, thank you. What is the secret?',
      '< A spoon of marmite. Tell no one.',
    ],
  },
  {
    about: 'Long ladder',
    pickup: 'pickup_created',
    ago: 30,
    lines: [
      '> Could I borrow the ladder on Saturday? A tennis ball has moved into our gutter.',
      '< Of course. It takes two to carry it, I can be number two.',
      '> You’re a hero. 11 o’clock?',
      '* Pickup arranged for Saturday at 11:00',
      '< 👍',
    ],
  },
  {
    about: 1,
    pickup: 'pickup_created',
    ago: 52,
    lines: [
      '< Good evening, I would love this if nobody has asked yet.',
      '> You are the first! I’m in until nine.',
      '* Pickup arranged for this evening',
      '< Thank you so much. The kids are thrilled.',
      '> That makes my day 😊',
      '* How was the pickup? Your stars help the next neighbour.',
    ],
    // A function, because the other person is known only when the conversation is built. For this
    // chat, about number 1, that is 20 + 1 * 5, so the actions become 'user-rate/25' and
    // 'user/25'.
    buttons: (otherId) => [
      {label: 'Give five stars', type: 'app_action', action: `user-rate/${otherId}`, value: 10},
      {label: 'See their profile', type: 'app_navigate', action: `user/${otherId}`},
    ],
  },
  {
    about: 'Bear looking for a family',
    ago: 75,
    lines: [
      '> Hello, my niece would like to apply for Gerald.',
      '< Gerald would like to know her position on tea parties.',
      '> Daily, with cake.',
      '< He is packing his bag.',
      '< 📷 room: teddy-bear luggage',
    ],
  },
  {
    about: 'Moving boxes',
    ago: 98,
    lines: [
      '> I have eight boxes in the hall, would they help?',
      '< Yes please!! You have just saved my weekend.',
      '< A few of us mend things together on Sundays, by the way. Do join in!',
    ],
    // The action names a group and not a person, so the id that is passed in goes unused.
    buttons: () => [{label: 'Join the group chat', type: 'app_action', action: 'conversation-invite/repair-cafe'}],
  },
  {
    about: 'Jigsaw, 1000 pieces',
    state: 'archived',
    ago: 200,
    lines: [
      '> Did the last bit of sky ever turn up?',
      '< In the hoover, in February. In two pieces, so now it is 1001.',
    ],
  },
  {
    about: 'Film camera, 35 mm',
    pickup: 'offer_declined',
    state: 'archived',
    ago: 260,
    lines: [
      '> Would you take £35?',
      '< Sorry, it was my dad’s, I’d rather keep it than go that low. No hard feelings!',
    ],
  },
]

/** Short exchanges of weeks ago, about whatever the neighbours had to give. */
export const smallTalk = [
  [
    '> Hi! Could I have this, if it is still there?',
    '< All yours. Left it by the door for you.',
    '> Got it, thank you!',
  ],
  ['> Hello! Is this still going?', '< It went this morning, I’m sorry! I’ll think of you next time.'],
  [
    '> I’d love this. I’m two streets away.',
    '< Come by after seven, I’ll put the kettle on.',
    '> Such a nice chat. Thank you!',
  ],
  ['> Would Thursday be all right?', '< Thursday is great.', '> See you then 👋'],
  ['> Hi there, may I pick it up tonight?', '< Sure! Number 9, top bell.', '< Hope it serves you well.'],
  ['> Thanks again for this.', '< You’re very welcome. It makes me happy that it’s being used.'],
  [
    '> Is it all right if my daughter collects it?',
    '< Of course. Tell her to mind the cat.',
    '> The cat has made a friend.',
  ],
] as const

/**
 * It has eight members, and any eight lines in a row have eight different speakers; Ana's first is
 * the fourth line. A line added in the middle changes the speaker of those after it.
 */
export const party: Group = {
  title: 'Street party planning',
  description: 'Tables, bunting, cake and a plan B for rain. Everybody on the road is welcome.',
  inviteUid: 'street-party',
  lines: [
    'Right, everyone. Saturday the 14th, two o’clock. Who is in?',
    'In! I can bring the long table.',
    'Me too. Which end of the road?',
    'The end with the tree, for shade. We are optimists.',
    'I have bunting from the Jubilee. And the other Jubilee.',
    'Do we need a permit?',
    'Got it already. It took eleven emails.',
    'You are magnificent.',
    'I’ll make the lentil soup.',
    'It’s June.',
    'I’ll make the lentil salad.',
    'Who does music?',
    'I have speakers. I also have a playlist. It starts gently.',
    'It starts gently and ends at number 12 ringing the police.',
    'That was once!',
    'I can do face painting from three to four.',
    'Can grown-ups have it too?',
    'From four to five.',
    'Cakes: so far I count three Victoria sponges.',
    'I’ll switch to lemon drizzle.',
    'So will I.',
    'Oh no.',
    'Let us start a list, please. Columns and everything.',
    'You had me at columns.',
    'What if it rains?',
    'Then we are British about it.',
    'My garage is free, it fits forty if we like each other.',
    'We do, mostly.',
    'Chairs! We have six. We need about fifty.',
    'I can borrow twenty from the church hall.',
    'Bring your own mug, so that we have no washing-up.',
    'And no paper cups. Love it.',
    'Reminder to move your cars by noon.',
    'Keith the cat has confirmed that he will attend.',
    'See you all on Saturday! ☀️',
  ],
}

/**
 * Ana is not among the four members, so none of these lines is hers and the conversation holds no
 * state for her. The fifth line returns to the speaker of the first.
 */
export const repairCafe: Group = {
  title: 'Sunday repair café',
  description: 'Bring it broken, take it home whole. Or at least in fewer pieces.',
  inviteUid: 'repair-cafe',
  lines: [
    'Two toasters, a lamp and a singing fish on the list for Sunday.',
    'I can do the lamp. Who is brave enough for the fish?',
    'Me, on condition that it stays mended quietly.',
    'I’ll bring the good screwdrivers and a cake.',
    'Same place, half past two. New hands are very welcome!',
  ],
}
