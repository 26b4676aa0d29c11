import {addTexts} from '@/core/i18n/i18n'

/** Whatever shows what people have shared brings them along. */
const impactTexts = {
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

addTexts(impactTexts)

export default impactTexts
