/** What only people need who write something, or read a post in full. The screens that do bring it along. */
export default {
  components: {
    comment: {edit: {cancel: 'Cancel', update: 'Update', field: 'Your comment'}},
    composeStory: {placeholder: 'Share relevant topics with the community'},
    storyCategories: {header: 'Category'},
    storyCommentCreate: {
      placeholder: 'Leave your comment here...',
      label: 'Post',
      error: {
        userSuspended: 'Sorry, you can’t complete this action right now as your account is suspended.',
        title: 'Long comment',
        description: 'Your comment is too long. Please shorten it and try again.',
      },
    },
    storyComments: {
      loadMore: 'View more comments',
      noComments: 'No comments yet',
      editComment: 'Edit comment',
      reportComment: 'Report comment',
    },
    storyCreateBanner: {remove: 'Remove photo'},
    storyImagePicker: {button: 'Upload or take a photo'},
    storyLink: {label: 'Add Link', placeholder: 'https://tavo.example/stories'},
    storyVisibility: {label: 'Who do you want to see this?', local: 'Share locally', global: 'Share globally'},
  },
  scenes: {
    storyCreate: {
      submit: 'Submit',
      text: 'Something not working, a question about Tavo, or an idea how to make it better? Please write to us at ||{{link}}|hello@tavo.example||, so that the right people read it.',
      userSuspended: 'Sorry, you can’t complete this action right now as your account is suspended.',
      unsaved: {
        message: 'Leave without posting? What you have written will be gone.',
        stay: 'Keep writing',
        leave: 'Leave',
      },
    },
    storyCreateCharter: {
      header: 'When in the forum please:',
      subheader: 'Please check all boxes to continue',
      do: '👍 Do',
      doNot: "👎 Don't",
      doList: {contributions: 'Keep your contributions friendly, positive & on-topic'},
      dontList: {
        request: 'Request food/household items/money',
        shareItems: 'Share your surplus food or other household items here',
        sharePersonalInformation: 'Share personally identifiable information e.g. email address, phone number',
      },
      button: 'I accept',
    },
    storyDetail: {action: 'posted in'},
  },
}
