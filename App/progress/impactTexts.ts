/** Whatever shows what people have shared brings them along. */
export default {
  components: {
    userImpact: {
      title: {
        pluralise_one: 'You’ve been a Tavo-er for **{{count}}** day!',
        pluralise_other: 'You’ve been a Tavo-er for **{{count}}** days!',
      },
      totalDays: '{{name}} joined',
      stats: {header: 'Your stats on Tavo'},
      totalActivity: {
        header: 'Total activity',
        offered: 'Listings offered',
        received: 'Listings received',
      },
      totalImpact: {
        header: 'Total Impact',
        label: 'Impact FAQ',
        share: {
          button: 'Share your impact now',
          title: 'Share your impact',
          message:
            'I’ve saved {{count}} litres of water by sharing my spare food on Tavo - why not join me to stop #foodwaste at https://tavo.example 💦🙌',
        },
      },
      impact: {
        interactions: 'People shared with',
        meals: 'Meals saved',
        water: 'Water saved (L)',
        money: 'Money saved',
        moneySaved: '£{{amount}}',
        info: 'Water and meals are for food sharing only',
      },
      lastFourWeeks: {
        header: 'Free activity',
        subheader: 'Last 4 weeks',
        received: 'Free listings received',
      },
    },
    sharedWith: {
      pluralise_one: 'Shared with **{{count}}** Tavo-er',
      pluralise_other: 'Shared with **{{count}}** Tavo-ers',
    },
  },
}
