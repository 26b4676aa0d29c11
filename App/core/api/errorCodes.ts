/** The app's own error codes, by form. Validation and failed actions give them; each form has a text for each. */
export const ERROR_CODES = {
  GENERIC: 'GENERIC_ERROR',
  NOT_FOUND: 'NOT_FOUND',
  NOT_ALLOWED: 'NOT_ALLOWED',
  OFFLINE: 'OFFLINE',
  email: {BLANK: 'EMAIL_BLANK', INVALID_ADDRESS: 'INVALID_ADDRESS', TAKEN: 'EMAIL_TAKEN'},
  firstName: {BLANK: 'FIRST_NAME_BLANK'},
  lastName: {BLANK: 'LAST_NAME_BLANK'},
  location: {INVALID: 'INVALID', NOT_SUPPORTED: 'NOT_SUPPORTED'},
  password: {BLANK: 'PASSWORD_BLANK', INVALID: 'PASSWORD_INVALID'},
  message: {
    BLANK: 'MESSAGE_BLANK',
    PRECONDITIONS: 'UNMET_PRECONDITIONS',
    CLIENT: 'GENERIC_FORM_ERROR',
    SERVER: 'GENERIC_SERVER_ERROR',
  },
  article: {
    NOT_ACTIVE: 'ARTICLE_NOT_ACTIVE',
    REQUESTED_OWN_ARTICLE: 'REQUESTED_OWN_ARTICLE',
    title: {BLANK: 'TITLE_BLANK'},
    description: {BLANK: 'DESCRIPTION_BLANK'},
    price: {BLANK: 'PRICE_BLANK', INVALID: 'PRICE_INVALID', BELOW_MINIMUM: 'BELOW_MINIMUM'},
    pickupLocation: {BLANK: 'PICKUP_LOCATION_BLANK'},
    pickupTimes: {BLANK: 'PICKUP_TIMES_BLANK'},
    photo: {MISSING: 'PHOTO_MISSING', NOT_SENT: 'PHOTO_NOT_SENT'},
    collectionSlot: {BLANK: 'COLLECTION_SLOT_BLANK'},
    items: {MINIMUM: 'MINIMUM_ARTICLE_ITEMS', MAXIMUM: 'MAXIMUM_ARTICLE_ITEMS'},
    registered: {BLANK: 'NOT_REGISTERED'},
  },
  story: {
    content: {BLANK: 'CONTENT_BLANK', TOO_SHORT: 'CONTENT_LENGTH'},
    url: {INVALID: 'URL_INVALID'},
    category: {BLANK: 'CATEGORY_BLANK', INVALID: 'INVALID'},
    local: {BLANK: 'LOCAL_BLANK'},
    comment: {TOO_LONG: 'TOO_LONG'},
  },
  user: {
    SUSPENDED: 'USER_SUSPENDED',
    NOT_VERIFIED: 'USER_NOT_VERIFIED',
    BLOCKED: 'USER_BLOCKED',
    verification: {
      TOO_SOON: 'VERIFICATION_CODE_RESEND_REQUEST_TOO_SOON',
      INVALID_RECIPIENT: 'VERIFICATION_TELEPHONE_NUMBER_NOT_VALID',
      SMS_SENDING_FAILED: 'VERIFICATION_CODE_SENDING_FAILED',
      INVALID_CODE: 'VERIFICATION_CODE_CONFIRM_INVALID',
      BLANK_CODE: 'VERIFICATION_CODE_CONFIRM_BLANK',
      NUMBER_ALREADY_USED: 'NUMBER_ALREADY_USED',
    },
  },
  challenge: {TOO_MANY_INCOMPLETE_CHALLENGES: 'TOO_MANY_INCOMPLETE_CHALLENGES'},
} as const

/**
 * What to look for in the service's error replies, case-sensitively.
 * Those that end in a blank are followed by a number.
 */
export const SERVER_ERROR_MESSAGES = {
  GENERIC: 'Unknown error',
  app: {UPGRADE_REQUIRED: 'app-upgrade-required'},
  article: {
    INACTIVE: 'Article not active',
    REQUESTED_OWN_ARTICLE: 'Can not request own article',
    NO_SELLING: 'Selling is not live',
    price: {BELOW_MINIMUM: 'Below minimum payment of '},
    items: {MINIMUM: 'must be greater than or equal to ', MAXIMUM: 'must be less than or equal to '},
  },
  challenge: {
    TOO_MANY_INCOMPLETE_CHALLENGES: 'too many incomplete',
    INCOMPLETE_CHALLENGE_LIMIT: 'maximum-incomplete-challenges-',
  },
  email: {
    BLANK: "Email can't be blank",
    INVALID: 'Invalid email address provided',
    NOT_FOUND: 'Email not found',
    NOT_VALID: 'Email is not a valid email',
    BAD: 'Email is invalid',
    TAKEN: 'Email has already been taken',
  },
  firstName: {BLANK: "First name can't be blank"},
  lastName: {BLANK: "Last name can't be blank"},
  message: {BLANK: "can't be blank"},
  password: {BLANK: "Password can't be blank", TOO_SHORT: 'Password is too short (minimum is 8 characters)'},
  title: {BLANK: "can't be blank"},
  user: {
    SUSPENDED: 'user is suspended',
    NOT_VERIFIED: 'not verified',
    BLOCKED: 'is blocked',
    verification: {
      TOO_SOON: 'too many requests',
      INVALID_RECIPIENT: 'invalid recipient',
      SMS_SENDING_FAILED: 'sms sending failed',
      INVALID_CODE: 'is invalid',
      BLANK_CODE: "can't be blank",
      NUMBER_ALREADY_USED: 'has already been taken',
    },
  },
  offer: {NOT_VERIFIED: 'User not verified'},
  login: {
    INVALID_CREDENTIALS: 'invalid credentials',
    UNKNOWN: 'server error',
    APPLICATION_DOES_NOT_EXIST: 'application name does not exist',
    INVALID_EMAIL: 'invalid email',
    TOKEN_NOT_FOUND: 'token not found',
    EXPIRED_TOKEN: 'expired token',
  },
  signup: {DOMAIN_NOT_FOUND: 'Email target host(s) not found', EMAIL_SMTP_ERROR: 'Email smtp error'},
  story: {
    category: {INVALID: 'User not subscribed', NOT_ALLOWED: 'Not allowed to post'},
    content: {BLANK: "can't be blank"},
    comment: {TOO_LONG: 'is too long (maximum is 1024 characters)'},
  },
  link: {INVALID_URL: 'Invalid URL'},
} as const
