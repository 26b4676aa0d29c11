/**
 * Holds the English texts of the guide: the steps, the tips, the video list and the part about
 * impact. Components find them by path, so a key is part of the contract and renaming one means
 * changing its reader too, while the wording can change freely. Some contents carry marks that
 * have to stay in pairs: asterisks around stressed words, and double bars around a link, with a
 * single bar between address and label. Line breaks inside a text separate its paragraphs and list
 * entries. The video fields are paths rather than words, so they are not for translating.
 */
export default {
  components: {
    guideSteps: {
      header: 'Five steps to your first share',
      decide: {
        title: 'Decide what you can spare',
        content:
          'Look into the fridge, the cupboard and that box in the hall. If you would still eat it or use it, somebody near you will too.\n\nFood should be within its use-by date. Opened shampoo, single plates and half a bag of flour are all welcome.',
      },
      add: {
        title: 'Add your listing',
        content: 'Take a photo, say in a few words what it is, and say when you are in. It takes about a minute.',
      },
      verified: {
        title: 'Get verified',
        content:
          'Confirm your phone number once, so that your neighbours know there is a real person behind the listing.',
      },
      choose: {
        title: 'Choose who gets it',
        content:
          'Your neighbours send you requests. You need not take the first one: look at their profiles and pick whoever suits you.\n\nThen agree on a time, and share your address only with that person.',
      },
      rate: {
        title: 'Rate each other',
        content: 'After the pick-up, leave a rating. It thanks your neighbour, and it helps the next person to decide.',
      },
    },
    guideTips: {
      header: 'Good to know',
      how: {
        title: 'How do I hand things over?',
        content:
          'However it suits you both:\n\n🚪 at the door\n🪴 in a safe spot outside, with a message that says where\n☕ over a cup of tea, if you feel like it',
      },
      where: {
        title: 'Where do I meet people?',
        content:
          'Most people share from home. If you would rather not, meet at a busy place nearby, such as a station or a café.',
      },
      will: {
        title: 'Will anybody want this?',
        content:
          'Very likely! One person’s *clutter* is another one’s find. If nobody writes, add another photo or list it again in the evening.',
      },
      share: {
        title: 'What can I share?',
        content:
          '**Food**\nFresh fruit and vegetables 🥕\nTins, jars and packets 🥫\nBread from the same day 🍞\n\n**Things**\nClothes and toys 🧸\nKitchenware 🍳\nBooks and plants 🪴',
      },
      trust: {
        title: 'Can I trust people here?',
        content:
          'Look at the stars, the badges and what others have given away. If something does not feel right, say no and report it from the conversation. You *never* have to explain yourself.',
      },
      little: {
        title: 'Is it worth it for so little?',
        content:
          'Yes. Three carrots make a soup, and the neighbour who fetches them may have the onion that you need next week.',
      },
      homeless: {
        title: 'Can I give food to people without a home?',
        content:
          'Gladly, in person. If you are worried about somebody who sleeps outside, ||https://england.shelter.org.uk/get_help|Shelter tells you|| who can help tonight.',
      },
    },
    videoList: {
      title: 'Watch and learn',
      how: {title: 'How Tavo works', video: '/video-1/'},
      getStarted: {title: 'Get started', video: '/video-2/'},
      share: {title: 'Share your first thing', video: '/video-3/'},
      pantryKeeper: {title: 'Meet a Pantry Keeper', video: '/video-4/'},
      saveWorld: {title: 'Save the planet', video: '/video-5/'},
    },
    guideImpact: {
      title: 'Small things add up',
      body: 'A shared meal also saves the water, the land and the work that went into it. See what you have saved so far.',
      button: 'See my impact',
    },
  },
}
