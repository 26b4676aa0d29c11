/**
 * Holds the app's English wording as one nested table, grouped by the component that shows it.
 * Double braces mark a gap that whoever reads the text has to fill, under exactly the name inside
 * them: with number 2 and count 5, the gallery's label becomes “Picture 2 of 5, open full screen”.
 * Nothing here fills the gaps, so renaming one means changing the code that supplies its value
 * too. The entries of `successModal` differ in shape: `storyCreate` and `verificationSms` have a
 * title but no body, and `conversationInvite` brings a button text of its own beside the shared
 * `doneButton`.
 */
export default {
  components: {
    actionSheet: {cancel: 'Cancel'},
    articleCreateSuccess: {create: 'Add another listing', copy: 'Copy listing'},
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
    errorBoundary: {
      title: 'Something went wrong',
      message: 'This part of the page could not be shown. Everything else still works.',
    },
    imageGallery: {open: 'Picture {{number}} of {{count}}, open full screen'},
    imageViewer: {accessibilityLabel: 'Pictures'},
    menuItem: {new: 'New', select: {placeholder: 'Please select an option'}},
    modal: {close: {accessibilityLabel: 'Close'}},
    modalpicker: {done: 'Done'},
    newFeatures: {
      header: 'Introducing Wanted',
      body: 'Looking for something? Why not ask your neighbours if they can give or lend it to you.',
      button: 'Go to “Wanted”',
    },
    pager: {previous: 'Previous', next: 'Next'},
    refresh: {label: 'Refresh', running: 'Refreshing'},
    successModal: {
      articleCreate: {
        title: '“{{title}}” is live!',
        body: 'Neighbours nearby can see it from now on. Tell your friends, or share something else.',
      },
      conversationInvite: {
        title: 'You’ve joined the group chat!',
        body: 'Say hello and see what your neighbours are talking about.',
        button: 'Go to group chat',
      },
      doneButton: 'Done',
      eventCreate: {
        title: 'Congrats on sharing your event!',
        body: 'The more the merrier: invite your friends and neighbours along.',
      },
      report: {title: 'Thank you', body: 'Thank you for reporting this. \nWe will review ASAP.'},
      storyCreate: {title: 'Thank you for contributing to the Tavo Community!'},
      verificationSms: {title: 'Your phone number is verified!'},
    },
    webAlert: {close: 'OK'},
  },
}
