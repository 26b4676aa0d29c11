/**
 * Gathers the English texts around an open conversation: the field for writing, the tips for
 * either side, the message cards and the pickup details. Smaller constants are built first and
 * then put into the default export, which has the same split into components and scenes as the
 * inbox texts. Two kinds of gaps are filled at different times: ${...} is replaced once, when the
 * module loads, while {{name}} stays in the string for whoever shows it. Constants used inside a
 * template must therefore stand above it.
 */
const guidelines = 'https://help.tavo.example/articles/safe-sharing'
/**
 * Goes into three footers: the tips for buyers, the pickup tips and the tips for sellers. A new
 * address here reaches them all.
 */
const buyingAndSelling = 'https://help.tavo.example/articles/buying-and-selling'

/**
 * The quick replies come in pairs: a key such as stillAvailable holds the short label, and the
 * same key with Text at its end holds the message itself, so a new reply needs both. The limit of
 * 10 photos is written out in imageLimit and does not follow MAX_PHOTO_MESSAGE_UPLOADS, so the two
 * have to be changed together. The prefilled greeting ends in a comma and a space, which lets the
 * writer go straight on.
 */
const messageThread = {
  placeholder: 'Send {{name}} a message...',
  placeholderGroup: 'Send a message...',
  prefilledMessage: 'Hi {{name}}, ',
  send: 'Send',
  sending: 'Sending',
  textbox: 'textbox',
  tools: 'More ways to answer',
  unsent: {
    failed: 'Not sent',
    options: 'Message not sent',
    again: 'Send again',
    edit: 'Edit',
    discard: 'Delete',
    cancel: 'Cancel',
  },
  preconditionsError: {
    title: 'Sorry',
    body: "You do not yet meet the lender's criteria. Check your profile to see how to become eligible.",
    button: {profile: 'Check your profile', close: 'Close'},
  },
  articleNotActive: {title: 'This listing is no longer available', button: 'OK'},
  requestedOwnArticle: {title: "You can't request your own article", button: 'OK'},
  userSuspended: 'Sorry, you can’t complete this action right now as your account is suspended.',
  icons: {
    accessibilityLabel: {
      quickReply: 'Send a quick reply',
      imageUpload: 'Send a photo',
      sendPickupDetails: 'Share your location',
    },
  },
  imageUpload: {imageLimit: 'You are limited to 10 photos per upload.'},
  quickAdd: {
    stillAvailable: 'Still available',
    stillAvailableText:
      'Yes it is still available! Please let me know when you can come pick it up - if you scroll to the top of this message thread you will see the times that I am available. Thanks.',
    alreadyGone: 'Sorry, already gone',
    alreadyGoneText:
      "Hi there, \n\nI'm so sorry but I've just arranged for someone else to come pick it up 🙁 \n\nI'll mark it pickup arranged now.",
    nextInQueue: "You're next in line",
    nextInQueueText:
      "Hi there, \n\nI'm just arranging pick up with someone else, but if that falls through then you're second in line 😃",
    requestProfile: 'Request Tavo profile',
    requestProfileText:
      "PS Don't forget to complete your profile in 'My Tavo' because Tavo-ers love to know who they're sharing with! You can access 'My Tavo' by tapping on your profile image at the top left of the main app screens. Thanks!",
    pleaseRate: 'Please rate me',
    pleaseRateText:
      "One other thing... I'd really appreciate it if you could take a moment to quickly rate me? You can do this by tapping on my profile picture and then tapping the stars beneath my name. Thank you in advance!",
    checkListingDetails: 'Check listing details',
    checkListingDetailsText:
      'Thank you for your request. Please check my listing details for all the information you need.',
    useByDateItem: "'Use-by' date item",
    useByDateItemText:
      "This item has a 'Use By' date of midnight tonight, and so must be picked up before then. Thank you for your understanding.",
  },
}

/**
 * The kinds of listing do not share one shape: free has three numbered tips, borrow two and wanted
 * one, each with a safeSharing link, while sell has a single tips string with line breaks and a
 * footer. A link is written as two bars, the address, one bar, the label and two bars, so a bar
 * inside a label would blur where it ends.
 */
const requesterTips = {
  free: {
    header: '💡 Top tips',
    tip1: '∙ Say when you can pick it up',
    tip2: '∙ Be polite: a please and a thank you go a long way',
    tip3: '∙ Set off only once the pickup is confirmed and you have the address',
    safeSharing: `||${guidelines}|How to share safely||`,
  },
  borrow: {
    header: '💡 Top tips',
    tip1: '∙ Agree the days of pickup and return before you set off',
    tip2: '∙ When you collect it, compare its condition with the photos',
    safeSharing: `||${guidelines}|How to borrow safely||`,
  },
  wanted: {
    header: '💡 Top tips',
    tip1: '∙ Always share safely',
    safeSharing: `||${guidelines}|Our guidelines for safe sharing||`,
  },
  sell: {
    header: '💡 Quick tips for buying',
    tips: '∙ Arrange to pick it up locally\n∙ Pay when you collect it, once you are happy with it\n∙ No posting or shipping',
    footer: `||${buyingAndSelling}|How buying and selling works||`,
  },
}

/**
 * Ends three texts: the free and wanted bodies below and the sell tip. The borrow and made bodies
 * carry a wording of their own, which a change here does not touch. It follows a space in each
 * template, so it has to remain a whole sentence.
 */
const careful = 'Accounts of people who do not turn up without a word may be suspended.'

/**
 * Keyed by section, then by header or body, then by kind, and not each kind has an entry in each
 * section. For sell, canNotMake has nothing, and the advice about a missed pickup stands in
 * tips.body.sell instead; wanted has no thankYou. Looking up such a pair gives undefined, so
 * whoever reads these texts must expect gaps. The footer has a header and no body.
 */
const pickupTips = {
  points: '🎉 Yay, you earned {{points}} karma points!',
  canNotMake: {
    header: {
      free: '🙈 Can’t make the pickup?',
      wanted: '🙈 Can’t make the pickup?',
      borrow: '🙈 Change of plan?',
      made: '🙈 Change of plan?',
    },
    body: {
      free: `Let {{name}} know as soon as possible. ${careful}`,
      wanted: `Let {{name}} know as soon as possible. ${careful}`,
      borrow:
        'Let {{name}} know as soon as possible. Accounts of people who do not follow through on a borrow without a word may be suspended.',
      made: 'Let {{name}} know as soon as possible. Accounts of people who do not follow through on a transaction without a word may be suspended.',
    },
  },
  thankYou: {
    header: {free: '😍 Say thank you', borrow: '😍 Share a story', made: '😍 Share a story'},
    body: {
      free: 'A quick thank-you after you have collected it makes somebody’s day.',
      borrow: 'Tell {{name}} afterwards what it helped you with.',
      made: 'Tell {{name}} afterwards how much you enjoyed it.',
    },
  },
  tips: {
    header: {sell: '💡 Before you collect it'},
    body: {
      sell: `Pay when you collect it, once you are happy with it. If you can’t make the pickup, tell the seller at once. ${careful}`,
    },
  },
  footer: {header: {sell: `||${buyingAndSelling}|How buying and selling works||`}},
}

/** The texts of an open conversation. */
export default {
  components: {
    adderTips: {
      sell: {
        header: '💡 Quick tips for selling',
        tips: '∙ Arrange a local pickup, as posting is not allowed\n∙ Check that the buyer is really coming to collect it\n∙ Take the payment when they do',
        footer: `||${buyingAndSelling}|How buying and selling works||`,
      },
    },
    article: {popularity: 'Listing popularity'},
    conversations: {chatState: {composing: '{{name}} is typing'}},
    dateTimeMessageCard: {header: '{{name}} has said that they can collect:'},
    messageCard: {
      deleted: 'This message was deleted.',
      options: 'Message options',
      read: 'Read',
      unread: 'Unread',
      delete: {
        delete: 'Delete',
        title: 'Delete message?',
        body: 'This message will be deleted for everyone.',
        cancel: 'Cancel',
      },
    },
    messages: {
      borrowNoticeOverlay: {
        title: 'Borrowing with care',
        body: 'Take care of what you borrow as if it were your own. If it gets damaged or lost, please repair or replace it.',
        button: 'Got it!',
      },
      pickupTips,
    },
    messageThread,
    pickupInfo: {
      location: {address: '📍 {{address}}', note: '📝 {{note}}'},
      openInOverlay: {google: 'Open in Google Maps', apple: 'Open in Apple Maps', copy: 'Copy', cancel: 'Cancel'},
    },
    requesterTips,
    userResponseTime: {responseTime: 'Typically replies in {{responseTime}}'},
  },
  scenes: {
    messages: {
      loadMore: 'Show earlier messages',
      notFound: 'This conversation is not there any more.',
      unsentWords: 'You have written this, but it was not sent:',
      empty: 'Say hello!',
    },
  },
}
