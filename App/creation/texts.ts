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
  },
  unreadable: 'This picture cannot be read here. Please choose another one, or save it as a JPEG first.',
}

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

const analyseButton = {
  analyse: 'AI-ify ✨',
  loading: 'AI-ifying...',
  clear: 'Discard',
  error: 'Error with your request, try again!',
}

export default {
  helpers: {imagePicker},
  components: {
    articleCreate: {
      collectionNotes,
      photos,
      title: {placeholder: {sell: {product: 'What item are you selling - keep this brief'}}},
      titleAndDescription,
    },
    itemCreateOverlay: {help: {header: '🧑‍🏫 Help! What can I add?'}},
  },
  scenes: {articleCreate: {analyseButton}},
}
