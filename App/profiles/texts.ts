export default {
  components: {
    newbieDescriptionModal: {
      body: '{{firstName}} has just joined your neighbourhood on Tavo. Everyone was new once, so please give {{firstName}} a warm welcome.',
    },
    pantryKeeperLabel: {
      squadCaptain: 'Volunteer (Squad Captain)',
      squadCaptainShort: 'Squad captain',
      volunteer: 'Volunteer (Pantry Pal)',
      volunteerShort: 'Pantry pal',
    },
  },
}
