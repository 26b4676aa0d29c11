/**
 * Holds the English words for the reporting menus and for the two screens where users write about
 * a report. Wordings that occur in several places are constants at the top, the larger groups are
 * built from them, and the default export joins everything into one tree. Code finds a text by its
 * path in that tree, as triggerOptions does with 'reporting.cancel', so renaming a key means
 * changing its callers too.
 */
const other = 'Other'
/**
 * Stands in the `offensive` groups of both story and comment, so a new wording changes both.
 */
const abusive = 'Abusive / offensive listing'
const joke = 'Test / joke listing'
/**
 * Shared by the block menus of user and message. The link sign is part of the text itself.
 */
const howBlocking = 'How Tavo blocks users 🔗'

/**
 * The message texts spread this object whole, but the sell texts pick its entries by name. A key
 * added here therefore turns up under message at once, and under sell only when it is written
 * there as well.
 */
const forbidden = {
  violentGraphicSexualBanned: 'Violent, graphic, sexual, or banned',
  communicateOutside: 'Asking to communicate outside Tavo',
}

/**
 * The name repeats in the paths, because this object goes into the tree as `article` and has an
 * `article` of its own: the title is at 'reporting.article.article.title', but the food choice at
 * 'reporting.article.section.food'. `section` likewise exists on both levels, once as a label and
 * once as a group.
 */
const article = {
  article: {
    title: 'Why are you reporting this?',
    section: 'Wrong category',
    scam: 'Seems like a scam',
    money: 'Selling / requesting donation',
    foodSafety: 'Food Safety',
    offensive: 'Offensive',
    prescription: 'Prescription meds',
    discount: 'Discount / coupon',
    pets: 'Pets',
    other,
    made: {
      notMade: {food: 'Not homemade', product: 'Not handmade'},
      advert: 'Services / advertising',
      prohibitedItem: 'Prohibited item',
      offensive: 'Offensive',
    },
    borrow: {
      selling: 'Selling / renting / charitable donation',
      inappropriate: 'Inappropriate / offensive',
      services: 'Services / advertising',
      pets: 'Lending pets',
    },
    wanted: {
      advert: 'Requesting a service',
      money: 'Requesting money',
      begging: 'Asking for food / help',
      inappropriate: 'Inappropriate / Offensive',
      rules: 'Against the rules / illegal',
      other,
    },
    sell: {
      forbiddenBehaviour: {
        reason: 'Forbidden behaviour',
        moneyUpfront: 'Asking to send money upfront',
        communicateOutside: forbidden.communicateOutside,
        scam: 'Scam',
      },
      forbiddenItem: {
        reason: 'Forbidden item',
        petMedicineService: 'Pet, medicine, or service',
        violentGraphicSexualBanned: forbidden.violentGraphicSexualBanned,
        brandNew: 'Not second hand (items can be unused)',
        food: 'Food (must be free)',
      },
      other,
    },
  },
  section: {product: 'This is non-food', food: 'This is food'},
  safety: {
    expiry: 'Expiry date not pictured',
    storage: 'Unhygienic food display or storage',
    useBy: 'Past use-by',
    bestBefore: 'Past best before 🔗',
  },
}

/**
 * `noShow` and `unresponsive` are labels inside `forbidden` and also groups beside it, so their
 * paths differ by that one step. Own keys follow the spread, and one with the same name would win
 * over the shared wording.
 */
const message = {
  message: {title: 'Why are you reporting this message?'},
  block: {how: howBlocking, block: 'Block'},
  forbidden: {
    ...forbidden,
    reason: 'Forbidden',
    noShow: 'No show',
    unresponsive: 'Unresponsive',
    moneyUpfront: 'Offering/requesting shipping',
    scam: 'Seems like a scam',
    rude: 'Rude',
    other,
  },
  noShow: {title: 'Please rate this user', how: 'How ratings work 🔗', rate: 'Rate user'},
  unresponsive: {how: 'How Tavo alerts unresponsive users 🔗', block: 'Block'},
}

export default {
  reporting: {
    cancel: 'Cancel',
    article,
    user: {
      user: {title: 'Why are you reporting this profile?', block: 'Block', report: 'Report'},
      block: {how: howBlocking, block: 'Block'},
      report: {report: 'Reporting users', url: 'https://help.tavo.example/articles/reporting-someone'},
    },
    story: {
      story: {
        title: 'Why are you reporting this post?',
        localise: 'Show to local users only',
        selling: 'Advertising / selling',
        exchanging: 'Offering / requesting item',
        offensive: 'Inappropriate / offensive',
        helpWanted: 'Asking for money',
        other,
      },
      offensive: {test: joke, report: abusive},
    },
    comment: {
      comment: {
        title: 'Why are you reporting this comment?',
        safety: 'Sharing personal data',
        offensive: 'Inappropriate / offensive',
        other,
      },
      offensive: {test: joke, inappropriate: abusive},
    },
    message,
  },
  scenes: {
    reportAddComment: {
      message: 'Thank you for reporting this! Would you like to give us more information?',
      placeholder: 'Please give us more details',
      submitButton: 'Submit',
      skipButton: 'Skip',
    },
    reportWithComment: {message: 'Tell us why you are reporting this.', backButton: 'Back'},
  },
}
