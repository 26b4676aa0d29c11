/** The titles that the navigators give to screens, and what else stands around the screens. */
export default {
  navigation: {
    back: 'go back',
    loading: 'Loading',
    notAvailableYet: {title: 'This page is not available yet', back: 'Go back'},
  },
  helpers: {share: {copied: 'Copied. Paste it wherever you want to share it'}},
  components: {
    inviteFriend: {
      header: 'Invite your friends',
      message: 'Join me on Tavo and share what you have with your neighbours! #ShareWithTavo https://tavo.example',
    },
  },
  scenes: {},
}
