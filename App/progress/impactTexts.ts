/** Whatever shows what people have shared brings them along. */
export default {
  components: {
    userImpact: {
      totalDays: '{{name}} joined',
      stats: {header: 'Your stats on Tavo'},
      totalActivity: {
        header: 'Total activity',
        offered: 'Listings offered',
        received: 'Listings received',
      },
    },
    sharedWith: {
      pluralise_one: 'Shared with **{{count}}** Tavo-er',
      pluralise_other: 'Shared with **{{count}}** Tavo-ers',
    },
  },
}
