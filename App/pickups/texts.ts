/**
 * Holds the English words for pickups as one nested object whose paths are the text keys. The
 * larger groups are constants that the default export puts in their places, so a key follows the
 * position there and not the name of the constant. Words in double braces, such as {{name}}, are
 * placeholders for values given with the key. Many keys are assembled at run time from the kind of
 * listing, so searching for a whole key can find nothing although the text is in use.
 */
const reasons = {
  modalHeader: "Please tell us why you're cancelling",
  buyerRequestedCancellation: 'Buyer decided not to purchase / asked to cancel',
  buyerUnresponsive: 'Buyer became unresponsive',
  buyerRequestedDelivery: 'Buyer broke rules (e.g. requested shipping)',
  suspectedScam: 'Suspected scam',
  sellingToOtherUser: 'Selling to another Tavo user instead',
  sellingOutsideTavo: 'Sold outside of Tavo',
  other: 'Other',
  submit: 'Confirm',
}

/**
 * headerText picks confirm, cancel or reject by the state of the handover, and kindOf picks the
 * entry below text. All three text groups therefore need free, borrow, wanted and sell: a rejected
 * handover of a wanted listing reads reject.text.wanted, "{{name}} isn't offering this". The
 * cancel button has its own set, in which free and wanted listings share default.
 */
const arrangePickup = {
  confirm: {
    text: {
      free: 'Is {{name}} going to pick this up?',
      borrow: 'Is {{name}} borrowing this?',
      wanted: 'Is {{name}} offering this?',
      sell: '{{name}} has sent you an offer',
    },
    accept: 'Accept',
    decline: 'Decline',
    no: 'No',
    yes: 'Yes',
    yesWithIcon: 'Yes 😄',
    submit: 'Confirm',
  },
  cancel: {
    text: {
      free: 'Confirmed, {{name}} is collecting this! 🎉',
      borrow: '{{name}} is borrowing this 🎉',
      wanted: '{{name}} is offering this 🎉',
      sell: 'Offer accepted 🎉',
    },
    cancel: {default: 'Cancel pick up', borrow: 'Cancel borrow', sell: 'Cancel pick up'},
    header: 'Choose one',
    confirm: 'Confirm',
  },
  reject: {
    text: {
      free: "{{name}} isn't picking this up",
      borrow: "{{name}} isn't borrowing this",
      wanted: "{{name}} isn't offering this",
      sell: "{{name}} isn't buying this",
    },
    change: 'Change',
    confirm: 'Confirm',
  },
  next: {
    text: '(What happens next?)',
    body:
      '**What happens next?**\nHave everything ready at the time and place you have agreed on.\n\n' +
      '**How do I unlist this?**\nPress the listing at the top of this conversation.\n\n' +
      '**Do I need to confirm the collection?**\nNo, there is nothing more to do here. Enjoy meeting your neighbour!',
  },
  newPrice: '{{name}} has changed the price, so nothing is confirmed yet. Please look at the new offer.',
  stopped: {
    accept: 'That didn’t work, so nothing is confirmed yet.',
    decline: 'That didn’t work, so {{name}} hasn’t had your answer yet.',
    cancel: 'That didn’t work, so nothing is cancelled yet.',
    changeListing: 'One thing is left: your listing hasn’t been changed yet.',
    settleOthers: 'One thing is left: your other requests haven’t been taken care of yet.',
    archive: 'One thing is left: this chat hasn’t been archived yet.',
    again: 'Try again',
    leave: 'Leave it',
  },
}

/**
 * The general entry is called default in some groups and free in others, and the functions in
 * panelTexts ask for exactly these names. Under cancel, keepListed and unlist use free, while
 * keepUnlisted and relist use default. Renaming one without its function leaves the key without a
 * text. A kind with no entry of its own gets the general one, so archiving after a sale shows the
 * same words as after a free pickup.
 */
const pickupModal = {
  archive: 'Archive this chat',
  confirm: {
    unlist: {
      default: 'Unlist this (no longer available to others)',
      wanted: 'Unlist this (you no longer need this)',
    },
    keepListed: {
      default: 'Keep this listed (available for others to request)',
      wanted: 'Keep this listed (visible for others to see)',
    },
    notify: {
      default: 'Send a message to other requesters, if there are any, letting them know this is no longer available',
      wanted: 'Send a message to others who offered to help, letting them know you no longer need this',
    },
    archive: {
      default: "Archive chats with other requesters who aren't picking this up",
      borrow: "Archive chats with other users who aren't borrowing this",
      wanted: 'Archive chats with others who offered to help',
    },
  },
  cancel: {
    keepListed: {
      free: 'Cancel pickup & keep listing available',
      borrow: 'Cancel borrow & keep listing available',
    },
    unlist: {
      free: 'Cancel pickup & unlist listing (make it unavailable to others)',
      borrow: 'Cancel borrow & unlist listing (make it unavailable to others)',
    },
    keepUnlisted: {default: 'Cancel this pick up', borrow: 'Cancel this borrow'},
    relist: {
      default: 'Cancel & relist listing (make available to others)',
      borrow: 'Cancel borrow & relist listing (make available to others)',
      wanted: 'Cancel & relist listing (make visible to others)',
    },
    reason: reasons,
    warning: 'Please select an option',
  },
}

/**
 * Ends up under components.messages, apart from the group of the same name under scenes.
 * timeNotSent suits a request that has arrived without its time, a case in which the
 * requestWithTime thunk rejects with TIME_NOT_SENT.
 */
const requestWithTime = {
  datetime: {
    label: 'Please specify a pickup time & date',
    placeholder: 'Please let {{name}} know a time you can collect',
    accessibilityLabel: 'Please specify a pickup time & date text field',
    error: 'Pickup time field cannot be blank',
  },
  dateTimeOverlay: {
    icon: 'Why a pickup time is required',
    header: 'Why is a pickup time required?',
    description:
      'It helps your neighbour decide whom to share with. People who say when they can come are also more likely to get a yes.',
    button: 'Got it!',
  },
  limitReached: 'character limit reached:',
  message: {
    label: 'Add a message to your request',
    placeholder: 'Send a friendly message to {{name}}',
    accessibilityLabel: 'Add a message to your request text field',
  },
  optional: 'Optional',
  required: 'Required',
  timeNotSent: 'Your message has been sent, but not your pickup time. Please send it again.',
}

/**
 * The names must match the ends of the keys in REASONS: unable_to_sell leads to unableToSell. The
 * export below adds the levels unlistReasons and reason above them.
 */
const unlistReasons = {
  soldOnTavo: 'Sold item to someone through Tavo',
  soldOutsideOfTavo: 'Sold item outside of Tavo',
  unableToSell: "Wasn't able to sell the item",
  decidedNotToSell: 'Decided not to sell item',
  other: 'Other',
}

/**
 * Moving a group here changes the keys of everything inside it, so the code that asks for them has
 * to change too. The header of pickupPreference begins with an apostrophe and only reads well
 * straight after a name. The borrow entry of collectionNotes is nothing but its placeholder, so
 * the notes appear there without words around them. With 5 points the banner reads "+5 karma
 * points".
 */
export default {
  components: {
    arrangePickup,
    banner: {pickupArranged: {title: '✅ Pick up arranged!', points: '+{{points}} karma points'}},
    messages: {
      articleHeaderCard: {
        status: {available: 'Listed', unavailable: 'Unlisted'},
        collectionNotes: {wanted: 'Wanted', borrow: '{{collectionNotes}}', free: '⏰ Pick up: {{collectionNotes}}'},
      },
      reportNoShow: {
        pickedUp: {
          made: "No show? These aren't tolerated. Cancel sale to report.",
          free: "No show? These aren't tolerated. Cancel pick up to report",
        },
        rejected: '⚠️ Report as a no-show',
        sent: 'Thank you for telling us. We’ll look into it.',
      },
      requestWithTime,
    },
    messageThread: {
      offerButton: {request: 'Request', makeNewOffer: 'Make a new offer'},
      offerStatus: {
        offerPending: 'Offer pending',
        offerDeclined: 'Offer declined',
        offerAccepted: 'Offer accepted',
      },
    },
    pickupInfo: {
      message: 'Many streets and buildings look alike. Please tell the other Tavo-er how to find you.',
      mapPreview: {title: 'Where’s your exact pick-up location?'},
      address: {label: 'Pick-up location', placeholder: 'Address'},
      notes: {label: 'Notes', placeholder: 'Direction (optional)'},
      submit: {justSend: 'Send', save: 'Save and send'},
      modal: {button: 'Use this location'},
    },
    pickupModal,
    pickupPreference: {header: "'s pick up time:"},
    requestHeaderCard: {personalListing: 'Personal Listing'},
  },
  scenes: {
    articleOffer: {
      price: 'Your offer',
      pickupTime: 'Sellers preferred pick up time:',
      collectionNotes: 'When can you collect the item',
      placeholder: 'Let {{name}} know when you can collect the item',
      accessibilityLabel: 'Collection times',
      button: 'Request',
    },
    requestWithTime: {
      defaultMessage: 'Hi {{name}}',
      submit: 'Send request',
      successToast:
        '✅ Your request has been sent!\nPlease wait for {{name}} to respond with a message confirming the collection',
    },
    settingsUserArticles: {unlistReasons: {reason: unlistReasons}},
  },
}
