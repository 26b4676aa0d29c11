/** The values of the account's `current_state`. */
export const USER_STATES = Object.freeze({
  ONBOARDING_COMPLETED: 'onboarding_completed',
  DELETED: 'deleted',
  /** The account has no real e-mail address yet. */
  PLACEHOLDER_EMAIL: 'placeholder_email',
  /** The account has no location yet. */
  POSTCODE_NEEDED: 'postcode_needed',
  /** The terms are still to be accepted. */
  TERMS_AND_CONDITIONS: 'terms_and_conditions',
} as const)

export type UserState = (typeof USER_STATES)[keyof typeof USER_STATES]
