/**
 * Holds the English texts for the profile and account settings, as plain data that SettingsProfile
 * registers through addTexts. The nesting is the lookup path: useTexts takes a branch such as
 * 'components.profilePhoto', and the function it returns takes the rest, such as 'prompt' or
 * 'form.aboutYou.label'. Renaming a key therefore means changing each place that looks it up.
 * Names in double braces, such as {{entry}}, are filled in when the text is shown and must match
 * the values passed by the caller.
 */
export default {
  components: {
    deleteAccount: {
      title: 'Enter confirmation code',
      instructions: 'Enter the code **"{{confirmationCode}}"** to delete your account',
      label: 'Please enter code here:',
      wrongCode: 'Oh no! Please check code and try again!',
      submit: 'Delete Account',
      cancel: 'Cancel',
    },
    profilePhoto: {
      add: 'Add a profile photo',
      change: 'Change profile photo',
      facebook: 'Sync Facebook avatar',
      prompt: 'Tavo-ers with real profile photos are more likely to be successful with requesting and giving away',
    },
    verificationItem: {
      title: 'Verifications',
      sms: 'Mobile',
      facebook: 'Facebook',
      email: 'Email',
      WhatsApp: 'WhatsApp',
      verify: 'Verify',
      pending: 'Complete verification',
      verified: 'Verified',
    },
  },
  scenes: {
    settingsAccount: {
      logout: 'Logout',
      userId: 'User ID: {{id}}',
      resetOnboarding: 'Reset onboarding',
      cleanCache: 'Clear cached data',
      deleteAccount: 'Delete my account',
      form: {
        firstname: {label: 'First name'},
        lastname: {label: 'Last name'},
        email: {label: 'Email address'},
        distance: {label: 'Distance unit', kilometre: 'Kilometres', mile: 'Miles'},
        currency: {label: 'Currency'},
        submit: 'Save account',
      },
    },
    settingsProfile: {
      publicProfile: 'View public profile',
      form: {
        aboutYou: {label: 'About you'},
        likes: {label: 'Likes', placeholder: 'Rockets or butterflies'},
        dislikes: {label: 'Dislikes', placeholder: 'Hailstorms or ants'},
        remove: 'Remove {{entry}}',
        submit: 'Update your profile',
      },
    },
  },
}
