export default {
  components: {
    adsModal: {
      title: 'Watch advert to request item?',
      subtitle: 'Adverts help keep Tavo free to use.',
      watchAdButton: 'Watch ad',
      returnButton: 'Return to listing',
    },
    usageModel: {
      hardCapModal: {
        panel: {emoji: '🎉', limit: '{{ limit }}', title: 'Free Pickups', body: 'in the last 4 weeks'},
        header: 'You’ve picked up {{ limit }} free listings!',
        subheader: 'Thank you for helping to reduce waste in your local community 💚',
        body: 'So that listings are shared fairly in the local community every Tavo-er has a max quota of free pick-ups every 4 weeks.',
        footer: 'You cannot request anymore right now',
        button: 'How it works',
      },
    },
  },
}
