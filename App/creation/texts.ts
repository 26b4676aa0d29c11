/**
 * Holds the wording for adding and editing listings, from the picture picker to the form, its
 * overlays and its scenes. Each constant groups the texts of one part of the interface, and the
 * default export hangs them into one tree. Texts are looked up by their path in that tree, so
 * renaming or moving a key breaks whoever asks for the old path. Names in double braces are gaps
 * for values, and a pair of double bars encloses a link: the address, a single bar, then the
 * label.
 */
const imagePicker = {
  options: {
    blocked: {
      title: 'Permission denied',
      text: 'To be able to take pictures with your camera and choose images from your library.',
      reTry: 'Open settings',
      ok: 'No thanks',
    },
    method: {
      title: 'Select a Photo',
      photo: 'Take Photo...',
      library: 'Choose from Library...',
      cancel: 'Cancel',
    },
    cropper: {
      toolbarTitle: 'Edit Photo',
      choose: 'Choose',
      cancel: 'Cancel',
      zoom: 'Zoom',
      move: 'Photo. Drag it, or use the arrow keys, to choose what shows in the circle',
    },
  },
  unreadable: 'This picture cannot be read here. Please choose another one, or save it as a JPEG first.',
}

/**
 * Keyed by the kind of listing alone, without a step for food or product. The visible label and
 * the accessibility label are separate strings with the same words, so change both together.
 */
const collectionNotes = {
  label: {free: 'Pick-up times', borrow: 'Lending info', sell: 'Pick-up times'},
  placeholder: {
    free: 'e.g. Today from 4-6pm',
    wanted: 'e.g. Anytime this weekend',
    borrow: 'e.g. Loan period max 3 days. Collection only.',
    sell: "Say when you'll be in - e.g. Today 4-6pm",
  },
  accessibilityLabel: {free: 'Pick-up times', borrow: 'Lending info', sell: 'Pick-up times'},
  rules: {borrow: '👉 Optional: please make clear if you want to take a cash deposit for peace of mind'},
}

/**
 * The depth differs by kind. A free listing has one placeholder for food and one for product,
 * while a loan has a plain string, so the path is placeholder.free.food for the first but stops at
 * placeholder.borrow for the second. Turning a string into an object changes the path that callers
 * need.
 */
const titleAndDescription = {
  title: 'Title',
  description: 'Description',
  placeholder: {
    free: {
      food: 'e.g. 2 x tins of veg soup, BB Dec 2023',
      product: 'e.g. 2 x bottles of shampoo, almost full',
    },
    wanted: {product: "e.g. I'm looking for some plant pots / a drill I can borrow"},
    borrow: 'Condition, dimensions, etc',
    sell: {product: 'Tell us about your item e.g. make, material, condition, size and style'},
  },
  rules: {
    wanted: {product: "👉 You can only ask for 'things' not services (i.e. plumber, dog walker not allowed)"},
    borrow: '👉 Only lend low value, non-sentimental items. All lending is free',
  },
}

/**
 * The gap called count has two meanings. In limitExceeded it is how many photos may still be
 * added: with maxCount 10 and count 3 it says 10 in total, 3 left. In card it is the number of
 * photos there are, so place 2 and count 5 give "Photo 2 of 5".
 */
const photos = {
  photoLimit: 'Add up to {{maxCount}} images',
  error: 'You must add an image',
  photoUpload: {
    disabled: 'Max {{maxCount}} photos',
    limitExceeded: 'You are limited to {{maxCount}} photos in total, you have {{count}} left',
    error: 'Image upload failed, please try again',
  },
  card: 'Photo {{place}} of {{count}}',
  move: {left: 'Move to the left', right: 'Move to the right', keys: 'Arrow keys move it'},
  remove: 'Remove photo {{place}}',
  retry: 'Try again',
}

/**
 * Must stand above the constants that use it, because their template strings are put together
 * while the module loads. It has no slash at its end; each link brings its own.
 */
const HELP = 'https://help.tavo.example/articles'

/**
 * These groups are spread into components.articleCreate, so each key here becomes a direct child
 * there and must not share a name with its other children. Under registered, text is the sentence
 * with its link and label is the same sentence without one, so reword them as a pair. The delay in
 * makeLiveIn is filled in as minutes: 30 gives "In 30 minutes".
 */
const fields = {
  articleDuration: {label: 'List for ', fixed: 'All listings will be live for 28 days'},
  articleLocation: {header: 'Pick-up location'},
  collectionSlotChooser: {
    label: 'Collection slot',
    noticeText: 'If you selected the wrong slot',
    noticeLinkText: 'click here to change it',
    noCollectionSlotSelected: 'No Collection Slot Selected',
    tapHereToSelect: 'Tap here to select the collection slot for this listing.',
  },
  makeLiveIn: {label: 'Make live', now: 'Now', delay: 'In {{delay}} minutes'},
  numberOfItems: {
    label: 'How many are there?',
    placeholder: 'Another number',
    free: {info: 'Why do we ask?'},
    sell: {info: 'Why do we ask?'},
  },
  numberOfItemsOverlay: {
    header: 'One listing, several neighbours',
    body: 'If you have more than one, several neighbours can each pick some up. Your listing stays visible until everything has found a new home.',
  },
  price: {title: 'Price', subTitle: 'Buyers can still make you an offer', currency: 'Currency'},
  registered: {
    borrow: {
      text: `I understand that Tavo is not liable if what I lend is lost or damaged. ||${HELP}/lending|More info||`,
      label: 'I understand that Tavo is not liable if what I lend is lost or damaged',
      error: 'Please confirm this before you lend something',
    },
    made: {
      text: `I am registered as a food business with my local authority, or I do not need to be. ||${HELP}/adding-home-made-food|More info||`,
      label: 'I am registered as a food business with my local authority, or I do not need to be',
      error: 'Please confirm this before you sell food',
    },
  },
  restrictions: {
    title: 'Restrict borrowing to Tavo-ers (optional)',
    labels: {
      stars: 'with 4.0 ⭐ or above',
      numberUsers: 'who shared with 5+ Tavo-ers',
      distance: 'who live within 2km',
    },
  },
  section: {free: {food: 'Food', product: 'Non-food'}, made: {food: 'Food', product: 'Crafts'}},
  sellingTips: {
    header: 'Sell it faster',
    tips: '• Show it from every side, flaws included\n• Say how old it is, and what it measures\n• Choose a price at which you would buy it',
    footer: `||${HELP}/buying-and-selling|How selling works||`,
  },
  useBy: {
    body: 'Food with a use-by date must be picked up and eaten by that day. Food past its best-before date is fine if it still looks, smells and tastes good.',
  },
}

/**
 * One entry for each thing that can be added, with a header and a subheader. The help entry has a
 * header only, so code that goes through all entries must allow for that.
 */
const itemCreateOverlay = {
  free: {header: 'Free', subheader: 'Give away free food/non-food'},
  sell: {header: 'Sell', subheader: 'Sell non-food items'},
  borrow: {header: 'Lend', subheader: 'Lend your things to people locally'},
  wanted: {header: 'Wanted', subheader: 'Ask for something'},
  story: {header: 'Forum', subheader: 'Share relevant topics with the community'},
  event: {
    header: 'Event',
    subheader: 'Add an in-person or virtual event you are hosting or spreading the word about',
  },
  help: {header: '🧑‍🏫 Help! What can I add?'},
}

/**
 * The times are typed into the sentences and do not follow any setting, so they have to be changed
 * by hand when the rules for slots change. As worded, a slot with collection time 18:00 shows from
 * 08:00 that day until 18:00 the next day.
 */
const chooseCollection = {
  infoCard: {
    header: 'Collection',
    description: 'Select where you collected food from to start listing items against this slot',
  },
  rememberCollectionCheckboxLabel: 'Remember this collection slot for listings I add in the next 60 mins',
  confirmButtonLabel: 'Confirm',
  infoOverlay: {
    iconAccessibilityLabel: 'More info about collection slots',
    title: 'Collection Slots',
    description:
      'A slot shows up here from 10 hours before its collection time until 24 hours after it.\n\nTick the box before you add your first listing, and the next ones take the same slot.',
    gotItButton: 'Got it!',
  },
}

/**
 * The add and edit titles are not shaped alike: a request is found at add.wanted.product but at
 * edit.wanted, which is a plain string. A path made for one branch by swapping the first word does
 * not fit the other in that case.
 */
const articleCreate = {
  navigation: {
    add: {
      free: {food: 'Give away food', product: 'Give away things'},
      sell: {product: 'Sell something'},
      wanted: {product: 'Ask for something'},
      made: {food: 'Sell home-made food', product: 'Sell crafts'},
      borrow: 'Lend something',
    },
    edit: {
      free: {food: 'Edit free food', product: 'Edit free listing'},
      sell: {product: 'Edit sale'},
      wanted: 'Edit request',
      made: {food: 'Edit home-made food', product: 'Edit crafts'},
      borrow: 'Edit loan',
    },
  },
  button: {submit: 'Add listing', update: 'Save changes'},
  photoIncomplete: 'Waiting for image to finish uploading',
  userSuspended: 'Your account is suspended, so you cannot add anything at the moment.',
  makeArticleActiveModal: {
    title: 'Your neighbours cannot see this listing yet. Shall we show it to them?',
    yes: 'Yes, show it',
    no: 'Not now',
  },
  unfinished: {
    title: 'Carry on where you left off?',
    message: 'There is a listing that you have not finished.',
    carryOn: 'Carry on',
    startAfresh: 'Start afresh',
  },
  unsaved: {message: 'Leave without saving your changes?', stay: 'Keep editing', leave: 'Leave'},
}

/**
 * Spread into scenes, so each key here is the name of a scene. The entries oneOffLink and
 * retailersLink are bare addresses among the wording and must stay as they are when the texts are
 * translated.
 */
const collectionScenes = {
  foodListingType: {
    collection: {name: 'Collection', description: 'Give away food from your Pantry Keeper Collection'},
    personal: {name: 'Personal', description: 'Give away your own food'},
  },
  claimCollection: {
    header: 'Claim a collection near you',
    body: `Thank you for helping local food businesses to waste nothing!\n\n1. Look at the collections that are still open.\n2. Take the short online training to become a Pantry Keeper. ||https://tavo.example/volunteer|More about volunteering||\n3. Claim a slot. Please only take one that you can keep.\n\nThe button leads to the volunteer hub. It may ask you to log in: use the same details as in the app.`,
    button: 'See available collection slots',
  },
  businessInformation: {
    header: 'Got unsold or unserved food?',
    subheader:
      'Our volunteers are trained in food safety. They collect what you have left and share it with people who live nearby.',
    help: '🤓 What can we help you with?',
    oneOff: 'One-off collection',
    oneOffEg: 'For example food left over from an event, a cancelled order or a delivery too many',
    book: 'Book now',
    oneOffLink: 'https://tavo.example/businesses',
    regular: 'Regular collections',
    regularEg: 'For example bread, sandwiches or fruit that you have not sold by the end of the day',
    learn: 'Learn more',
    retailersLink: 'https://tavo.example/businesses',
  },
}

/**
 * Ends up inside scenes.articleCreate, next to the button texts of the form, and not among the
 * components.
 */
const analyseButton = {
  analyse: 'AI-ify ✨',
  loading: 'AI-ifying...',
  clear: 'Discard',
  error: 'Error with your request, try again!',
}

/**
 * The name articleCreate occurs twice with different content: the fields of the form are under
 * components, the titles, buttons and questions of the scene under scenes. The label for sending
 * the form is thus scenes.articleCreate.button.submit, and that of a photo
 * components.articleCreate.photos.card. Where groups are spread, a key written later replaces an
 * earlier one of the same name without any warning.
 */
export default {
  helpers: {imagePicker},
  components: {
    articleCreate: {
      ...fields,
      collectionNotes,
      photos,
      title: {placeholder: {sell: {product: 'What item are you selling - keep this brief'}}},
      titleAndDescription,
    },
    articleCreateLink: {title: 'Give something away now'},
    chooseCollection,
    itemCreateOverlay,
  },
  scenes: {
    ...collectionScenes,
    articleCreate: {...articleCreate, analyseButton},
    articleCreateDisclaimer: {
      title: 'Selling on Tavo',
      subtitle: 'Putting items up for sale is quick and easy. Here are the rules:',
      listItem1: 'Local collection only, so no shipping or postage',
      listItem2: 'Organise your preferred payment option with your buyer',
      listItem3: 'Genuine preowned items only. Tavo can’t be used to run a business, sorry!',
      button: 'I understand',
    },
    articleCreateLocation: {save: 'Set pick-up location'},
    articleCreateType: {
      title: {free: 'Choose a category'},
      free: {
        food: {title: 'Food', subtitle: 'Give away anything you would eat yourself'},
        product: {
          title: 'Non-food',
          subtitle: 'Give away toiletries, cosmetics, kitchen utensils, toys, clothes etc',
        },
      },
    },
  },
}
