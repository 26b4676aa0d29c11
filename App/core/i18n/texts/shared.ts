import global from './global'
import helpers from './helpers'
import navigation from './navigation'
import urls from './urls'

/** The texts that no single feature owns, and those of the app's shell. */
export default {
  global,
  urls,
  emails: {
    blockedSms: {subject: 'Blocked mobile verification code', body: 'Dear Team Tavo\n\n'},
    sendYourFeedback: {subject: 'Feedback'},
  },
  navigation,
  helpers,
  services: {pushNotifications: {testNotification: 'The test notification has arrived 🎉'}},
  userStatus: {newbie: 'Newbie'},
  sortOrder: {
    newest: 'Newest',
    closest: 'Closest',
    highestPrice: 'Highest price',
    lowestPrice: 'Lowest price',
    soonest: 'Date (soonest first)',
    mostPopular: 'Most popular',
  },
  notificationFrequency: {
    frequent: 'As they are added',
    onceHourly: 'Once an hour',
    twiceDaily: 'Twice a day',
    onceDaily: 'Once a day',
    disabled: 'Never',
  },
  components: {
    articleImage: {status: {live: 'Live'}},
    distance: {short: '{{distance}}{{unit}}', long: '{{distance}}{{unit}} away'},
    distanceDuration: {minutesAway: '{{count}}min walk'},
    forcedUpgrade: {
      header: 'Update required',
      body: 'A newer version of the app is available. Please update to get the most out of Tavo!',
      button: 'Update now',
    },
  },
  scenes: {
    settingsAccount: {
      dataTitle: 'Account data',
      dataDescription: 'If you encounter any problems using Tavo then we may ask you to provide this information.',
      version: 'Version: {{version}}',
    },
  },
}
