/**
 * Holds the English wording for listings, which code looks up by dotted path:
 * `getNextDoorSharedContent` appends `free` or `sell` to
 * `components.shareItemModal.nextdoor.sharedTextContent`, so a renamed key must change there too.
 * Names in double braces are filled from the values given to `t` and have to match them exactly:
 * `{{price}}` takes the result of `getPrice`. The endings `_one` and `_other` are plural forms
 * chosen by `count`, so 1 gives "1 like" and 3 gives "3 likes". Double asterisks mark emphasis.
 * Between double bars stand a link's address, which `$t(...)` takes from another text, and then
 * its words.
 */
export default {
  components: {
    activeUserCard: {recentlyAdded: 'Recently listed: **{{title}}**'},
    articleCard: {justAdded: 'Just added', wanted: 'Wanted'},
    articleHeaderImage: {
      articleUnavailable: 'No longer available',
      justAdded: 'Just added',
      justGone: 'Just gone',
      noPhoto: 'No photo of this one',
      wanted: 'Wanted',
    },
    articleImage: {
      status: {
        expired: 'Expired',
        gone: 'Gone',
        inactive: 'Unlisted',
        makeLive: {anyMoment: 'Live any moment'},
        offer: {accept: 'Offer accepted', declined: 'Offer declined', pending: 'Offer pending'},
        pickupArranged: {borrow: 'Lending arranged', free: 'Pickup arranged', made: {bought: 'Bought', sold: 'Sold'}},
      },
    },
    articleShare: {title: 'Share this listing', message: 'Have a look at this on Tavo: {{link}}'},
    articleTypeModal: {
      withCollection: {
        description:
          'Volunteers who collect unsold food from shops and cafés, and list it here so that it gets eaten instead of thrown away.',
      },
      withoutCollection: {description: 'People around you who share what they no longer need.'},
    },
    arrangePickup: {
      lendingCriteria: {
        header: 'Who can borrow from {{name}}',
        subheader: '{{name}} lends this to neighbours who have',
        stars: 'a rating of 4 stars or more',
        shares: 'shared 5 things or more',
        distance: 'a home within 2 km',
        checkProfile: 'Check your profile',
      },
    },
    expiringSoonBanner: {
      expiringSoon: {
        title: 'Ends soon',
        description: 'This listing closes within a day. Ask now if you would like it.',
      },
      rescueMe: {title: 'Rescue me', description: 'Less than two hours left! Can you collect it soon?'},
    },
    expiringSoonLabel: {expiringSoon: 'Ends soon', rescueMe: 'Rescue me'},
    like: {accessibilityLabel: 'Like', verb: {pluralise_one: '{{count}} like', pluralise_other: '{{count}} likes'}},
    luckyDipBanner: {title: 'Lucky dip', description: 'A surprise bag: find out what is inside when you collect it.'},
    luckyDipLabel: {label: 'Lucky dip'},
    requestArticle: {
      buy: 'Ask to buy this',
      foundIn: 'Found in {{time}}',
      goneIn: 'Gone in {{time}}',
      offer: 'Offer yours',
      offerButtons: {request: 'Make an offer', sendMessage: 'Send a message', viewMessages: 'View messages'},
      requestBorrow: 'Ask to borrow this',
      requestOffered: 'Request this',
      viewMessages: 'View messages',
    },
    share: {callToAction: 'Share listing'},
    shareItemModal: {
      header: 'Spread the word',
      title: 'Share it with friends',
      body: 'The more people know about it, the better.',
      button: 'Share the link',
      nextdoor: {
        title: 'Tell the neighbourhood',
        body: 'Post it on Nextdoor for the people who live around you.',
        button: 'Share on Nextdoor',
        sharedTextContent: {
          free: 'Free to a good home: {{title}}\n\n{{description}}\n\nPickup: {{collectionNotes}}',
          sell: 'For sale: {{title}}, {{price}}\n\n{{description}}',
          wanted: 'Does anybody have this? {{title}}\n\n{{description}}',
          borrow: 'To borrow: {{title}}\n\n{{description}}\n\nPickup: {{collectionNotes}}',
          default: 'Made by a neighbour, and looking for somebody to enjoy it.',
        },
      },
    },
  },
  scenes: {
    articleDetail: {
      added: 'Added',
      allergen: 'About allergens and food safety',
      businessInformation: {prefix: 'Collected from'},
      buyingTips: {
        header: 'Before you buy',
        tips: 'Meet in a public place if you can, look at the thing first, and only pay once you have it in your hands.',
        footer: 'More in our ||$t(urls.buyingSafely)|guide to buying||.',
      },
      description: 'Description',
      gone: {
        title: 'This listing is no longer here',
        body: 'It has probably found a new home. There is always something new nearby.',
        button: 'See what is near you',
      },
      goneIn: 'Gone in {{time}}',
      foundIn: 'Found in {{time}}',
      info: {
        borrow:
          'Borrowing is free. Bring it back on time and as you found it. ||$t(urls.adverts.articles.borrow)|How borrowing works||',
        free: 'Everything here is **free**. Please do not offer money, and only ask for what you will use yourself.',
        made: {
          food: 'Made in a home kitchen. Ask about the ingredients if you have allergies. ||$t(urls.articleCreate.made.food)|About home-made food||',
          product: 'Made by hand by a neighbour. ||$t(urls.articleCreate.made.product)|About handmade things||',
        },
        wanted: 'Do you have one that you no longer need? Your neighbour would be glad of it.',
      },
      noDelivery: 'Tavo **does not deliver**. You agree the pickup with each other.',
      notificationOutdated: 'This listing is no longer available',
      pickupHeading: 'Pickup location',
      pickupTimes: {borrow: 'When to borrow it', free: 'Pickup times', made: 'When to collect it'},
      report: 'Report this listing',
      offering: 'is giving away',
      gaveAway: 'gave away',
      selling: 'is selling',
      sold: 'sold',
      requesting: 'is looking for',
      requested: 'was looking for',
      lending: 'is lending',
      lent: 'lent',
    },
  },
}
