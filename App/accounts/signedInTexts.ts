// What people meet once they are signed in: the steps that complete an account, and the check of a phone number.
const SITE = 'https://tavo.example'

/**
 * Texts for checking a phone number, placed under components in the export below. Double braces
 * mark values that the caller must supply: value in the two confirm texts, email in the one about
 * a number already in use. The keys sms and WhatsApp stand for the channel in both request and
 * confirm, but generic changes its meaning: under request it is the subtitle for no particular
 * channel, under confirm it is a failure message. The six digits and the five minutes are only
 * words here, so they must be kept in step with whatever sets those limits.
 */
const verificationModal = {
  request: {
    title: 'Verify your phone number',
    generic: {subtitle: 'Neighbours trust a verified neighbour. We’ll send you a code: just choose how.'},
    sms: {subtitle: 'Neighbours trust a verified neighbour. We’ll send you a code by SMS or voice call.'},
    WhatsApp: {subtitle: 'Neighbours trust a verified neighbour. We’ll send you a code by WhatsApp.'},
    getCode: 'Get a code by SMS',
    getWhatsAppCode: 'Get a code by WhatsApp',
    WhatsAppTerms: 'With WhatsApp, your number is shared with WhatsApp to deliver the code.',
  },
  confirm: {
    title: 'Enter your code',
    sms: 'Enter the 6-digit code we provided to {{value}}, via SMS or voice call (please check voicemail if it does not arrive soon).',
    WhatsApp: 'Enter the 6-digit code we provided to {{value}} via WhatsApp.',
    code: 'Code',
    resend: 'Send me another code',
    submit: 'Verify',
    invalid: 'Incorrect or expired code',
    blank: "Code can't be blank",
    generic: 'Oops, something went wrong 😬, please contact us',
  },
  sendingFailed: {
    title: 'That didn’t work',
    description: 'We were unable to generate your code, please try again.',
  },
  resend: {
    tooSoon: {
      title: 'One moment, please',
      description: 'You can request another code in 5 minutes, it can take a few minutes for codes to arrive.',
    },
  },
  numberAlreadyUsed: {
    title: 'This number has an account already',
    description:
      'It belongs to another Tavo account. Please log in with the e-mail address of that account, or write to {{email}} and we’ll help.',
  },
  blocked: {
    title: 'This number is blocked',
    description:
      'Your mobile number has been disabled for violating our terms. Contact us if you think we made a mistake.',
    ok: 'OK',
    contact: 'Contact us',
  },
}

/**
 * The nesting is the path by which a screen finds its words:
 * useTexts('scenes.onboarding.location') and then t('header') reads 'Where’s home?'. Renaming a
 * key, marketingPrefernce included, therefore needs the same change in the screen that uses it.
 * Pairs of asterisks mark emphasis, so such texts belong in TextWithEmphasis. Double square
 * brackets hold the words of a link followed by its address, into which SITE is put when the
 * module loads. The 2kms in usersNearMe.info repeat the range that UsersNearMe sets before its
 * search, so the two change together.
 */
export default {
  components: {
    verificationModal,
    verificationPending: {
      title: 'Nearly verified',
      body: 'We sent you a code by SMS. Enter it to let your neighbours know you’re you.',
    },
    telephoneInput: {
      mobileNumber: 'Mobile number',
      invalidMobileNumber: 'Enter a valid mobile number',
      country: 'Country',
      search: 'Search for a country',
      noCountry: 'No country of that name',
      confirm: 'Done',
      cancel: 'Cancel',
    },
  },
  scenes: {
    signup: {
      terms: `Please have a look at our [[terms and conditions ${SITE}/terms-and-conditions]], [[privacy policy ${SITE}/privacy]] and [[licence agreement ${SITE}/licence]]. They keep Tavo safe and fair for everybody.`,
    },
    termsAndConditions: {
      header: 'One thing before you start',
      button: 'I agree',
      contact: 'Any questions? Contact us',
    },
    userSetEmail: {
      header: 'Where can we reach you?',
      description: 'We’ll write when a neighbour answers you, and help you back in if you ever get locked out.',
      placeholder: 'Your e-mail address',
      button: 'Save',
      logIn: 'Already have an account? **Log in**',
    },
    onboarding: {
      welcome: {
        header: 'Hi, {{name}}!',
        subheader: 'Welcome to the neighbourhood',
        body: 'Good things are closer than you think. Tell us **roughly where you live**, and we’ll show you what’s being shared around the corner.',
        button: 'Find my neighbourhood',
      },
      location: {
        header: 'Where’s home?',
        body: 'Move the map until the pin is on your street. Neighbours only ever see roughly where you are.',
      },
      notifications: {
        header: 'Don’t miss out',
        body: 'Be the first to hear about **new messages** and **new listings** near you.',
        adjusted: 'Notifications can be adjusted or turned off later',
        button: 'Turn on notifications',
        later: 'Maybe later',
      },
      usersNearMe: {
        header: 'Meet your neighbours',
        loading: 'Knocking on doors…',
        info: 'Showing the nearest 50 (within 2kms)',
        subheader: 'Neighbours sharing near you',
        notLoaded: 'Nobody answered the door just now. You’ll meet your neighbours in the app.',
        button: 'Lovely, let’s go',
      },
      marketingPrefernce: {
        title: 'Good news, now and then?',
        body: 'We’d love to send you **stories from your neighbourhood** and tips for sharing more.',
        subheader: 'A couple of e-mails a month, and **never your address to anyone else**.',
        buttonHeader: 'You can change your mind at any time in your settings',
        agree: 'Yes, please',
        defer: 'No, thanks',
        notSaved: 'Sorry, we couldn’t save your choice about e-mails. You can set it at any time in your settings.',
      },
      success: {
        header: 'You’re all set',
        subheader: 'Let’s see what your neighbours are sharing today',
        button: 'Start exploring',
      },
    },
  },
}
