export default {
  components: {
    actionSheet: {cancel: 'Cancel'},
    banner: {
      accountUpdate: {title: 'Success! All updated 👍'},
      articleInactive: {title: 'Your item has been unlisted.'},
      articlesMapNoResults: {title: '🙁 No results in this area'},
      articleUpdate: {title: 'Your item has been updated! 👍'},
      offline: {title: 'No data connection'},
      profile: {title: 'Your profile has been updated! 👍'},
      rating: {title: '🎉 You gave a {{rating}} ⭐ rating'},
      story: {commentCopied: 'Copied'},
      verificationSms: {title: 'A new code has been sent to {{phone}}'},
    },
    menuItem: {new: 'New', select: {placeholder: 'Please select an option'}},
    modal: {close: {accessibilityLabel: 'Close'}},
    modalpicker: {done: 'Done'},
    newFeatures: {
      header: 'Introducing Wanted',
      body: 'Looking for something? Why not ask your neighbours if they can give or lend it to you.',
      button: 'Go to “Wanted”',
    },
    webAlert: {close: 'OK'},
  },
}
