// Only what people meet before they are signed in: these texts are part of the first page.
const SITE = 'https://tavo.example'

/**
 * The nesting matters, because screens look texts up by dotted path, so renaming a key breaks its
 * readers. SITE is filled in when the module loads, whereas {{email}} stays in the string as a
 * placeholder until the text is shown. Some texts carry their own markup: ||address|label|| for a
 * link, ** around bold words and \n for a line break, so these signs must stay paired. The
 * accessibilityLabel of the terms repeats their sentence without the links, so the two change
 * together. The same goes for the 8 characters named in the password placeholder, which match the
 * refusal of a short password.
 */
export default {
  components: {
    landing: {
      worldCampaign: {header: {start: 'Share food and things', end: 'with the people next door'}},
      signup: 'Sign up',
      already: 'Already have an account?',
      login: 'Log in',
    },
    emailButton: {label: 'Open my e-mail app'},
    password: {show: 'Show password', hide: 'Hide password'},
  },
  scenes: {
    login: {
      title: 'Log in',
      email: 'E-mail address',
      facebook: 'Did you join with Facebook? Use the e-mail address of your Facebook account.',
      method: {magic: 'E-mail me a login link', password: 'Log in with a password'},
      password: {
        label: 'Password',
        placeholder: 'Your password',
        forgotten: 'Forgotten your password?',
        submit: 'Log in',
        magic: 'E-mail me a login link instead',
      },
    },
    checkEmail: {
      header: 'Check your e-mail',
      subheader: 'We just sent an email to\n{{email}}',
      body: 'Open the link in it on this device, and you’re in. It works once, and only for a short while.',
      resend: {title: 'Send it again', confirmation: "We've resent the email"},
    },
    signup: {
      title: 'Sign up',
      form: {
        firstname: {label: 'First name'},
        lastname: {label: 'Last name'},
        email: {label: 'E-mail address'},
        password: {label: 'Password', placeholder: 'At least 8 characters'},
        termsAndConditions: {
          text: `I agree to the ||${SITE}/terms-and-conditions|terms and conditions||, the ||${SITE}/privacy|privacy policy|| and the ||${SITE}/licence|licence agreement||.`,
          accessibilityLabel: 'I agree to the terms and conditions, the privacy policy and the licence agreement',
          error: "Oops, you'll need to agree to continue.",
        },
        submit: {password: 'Join Tavo', token: 'Join and e-mail me a login link'},
        method: {password: 'Choose a password instead', token: 'Join without a password'},
      },
      contactUs: 'Need a hand? **Contact us**',
    },
    tokenExpired: {
      header: 'This link no longer works',
      subheader:
        'Login links work once, and only for a short while. Tell us your e-mail address and we’ll send you a new one.',
      email: 'E-mail address',
      contact: 'Still stuck? **Contact us**',
      resend: 'Send me a new link',
    },
    forgottenPassword: {
      title: 'Forgotten password',
      heading: 'Let’s get you back in',
      instruction: 'Tell us your e-mail address and we’ll send you a link to choose a new password.',
      form: {email: {label: 'E-mail address'}, submit: 'Send me the link'},
      error: 'An error occurred with your request',
      success: {
        title: 'On its way',
        description: "Check your email inbox. We sent a password reset email to '{{email}}'.",
        bulletIntroduction: 'Nothing there after a few minutes?',
        bullet1: '• Have a look in your spam folder.',
        bullet2: '• Make sure it’s the address you signed up with.',
        close: 'Got it',
      },
    },
    onboarding: {
      pledge: {
        header: 'Our neighbourly promise',
        intro: 'Tavo works because neighbours look out for one another. Before you join, please promise to:',
        communication: '**Be kind**\nTreat everyone the way you’d like to be treated at your own front door.',
        time: '**Keep your word**\nTurn up when you said you would, and tell your neighbour in good time if you can’t.',
        posts: '**Be honest**\nShow things as they are, and only share food that you’d be happy to eat yourself.',
        inclusive:
          '**Welcome everybody**\nThere’s room here for every neighbour, whoever they are and whatever they need.',
        outro: 'That’s all. Thank you for making your street a friendlier place.',
        agree: 'I promise',
        cancel: 'Not now',
      },
    },
  },
}
