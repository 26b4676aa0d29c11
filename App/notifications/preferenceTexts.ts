/**
 * The English texts of the push and e-mail preferences, in a tree whose paths are the translation
 * keys. Components ask for a branch, such as components.notificationPreferences.push.listings, and
 * then for the keys below it, so a renamed key has to change there and in the listings table of
 * PushNotifications too. The caller fills in {{category}}: with the label Food, frequencyFor reads
 * "Notification frequency for Food". Of warning and notInBrowsers.description only one is shown at
 * a time, the first on phones and the second in browsers.
 */
export default {
  components: {
    notificationPreferences: {
      push: {
        primary: 'Push notifications',
        helpText:
          'Turn this off and nothing will reach your phone any more, not even when somebody sends you a message.',
        warning: 'Push notifications are off, so your phone stays silent, also when somebody sends you a message.',
        notInBrowsers: {
          title: 'Push notifications come to your phone',
          description: 'Browsers can’t get them. Open Tavo on your phone to choose which ones you want.',
        },
        messages: {title: 'New messages', description: 'Somebody has written to you.'},
        listings: {
          title: 'New listings',
          description: 'Your neighbours have added something near you.',
          food: 'Food',
          product: 'Non-food',
          selling: 'Buy',
          borrow: 'Borrow',
          wanted: 'Wanted',
          frequency: 'Notification frequency',
          frequencyFor: 'Notification frequency for {{category}}',
          frequencyOptions: {
            frequent: 'Frequent',
            hourly: 'Once hourly',
            twiceDaily: 'Twice daily',
            daily: 'Once daily',
          },
        },
        forum: {title: 'Community forum', comments: 'Comments on my posts', replies: 'Replies to my comments'},
        events: 'Updates on events',
      },
      email: {
        primary: 'Emails',
        messageReminder: 'Message reminders',
        description: 'We email you when a message is waiting for you.',
        delay: 'Email delay',
        helpText: 'Unless you choose no delay, we only write if you haven’t seen the message in the app first.',
        secondaryTitle: 'Marketing emails',
        marketingToggle: 'Impact and community updates',
      },
    },
  },
}
