/**
 * Holds the English wording of the advert components, grouped by the part that shows it. The
 * double braces mark values to be filled in, and their names must stay as they are: with a limit
 * of 200 the header reads as 200 free listings. The four weeks are written out in both the panel
 * and the body, so a change of that period means changing both by hand. The space at the end of
 * 'Next ' is part of the text. The video screen's test finds its button by the words 'Watch ad'.
 */
export default {
  components: {
    adsModal: {
      title: 'Watch advert to request item?',
      subtitle: 'Adverts help keep Tavo free to use.',
      watchAdButton: 'Watch ad',
      returnButton: 'Return to listing',
    },
    articleAdverts: {
      hide: 'Hide this',
      profilePhoto: {
        title: 'Add a profile photo!',
        body: 'Tavo-ers with a profile picture are more likely to be successful with requesting and giving away!',
        button: 'Add a profile photo',
      },
    },
    ambassadorAdvert: {
      title: '📢 Spread the word!',
      content: 'Wish there were more items near you? Help spread the word about Tavo!',
      button: 'Find out more',
    },
    badgeAdvert: {label: 'Badge', header: 'Unlock your "{{ title }}" badge now'},
    wantedAdvert: {
      header: "What's Wanted?",
      body: 'Looking for something? Why not ask your neighbours if they can give or lend it to you.',
      more: 'Find out more →',
    },
    borrowAdvert: {
      header: 'What’s Borrow?',
      body: 'Why buy when you can borrow instead? Here neighbours can lend & borrow everyday household items for free.',
      more: 'Find out more →',
    },
    pantryKeeperAdvert: {
      label: 'Volunteer with Tavo',
      body: 'Help rescue unsold food and share it with your Tavo community',
      andMore: 'and more...',
      next: 'Next ',
      type: {adhoc: 'One-off', temporary: 'Temporary', ongoing: 'Ongoing'},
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
