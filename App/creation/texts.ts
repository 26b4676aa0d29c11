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

export default {
  helpers: {imagePicker},
  components: {itemCreateOverlay: {help: {header: '🧑‍🏫 Help! What can I add?'}}},
}
