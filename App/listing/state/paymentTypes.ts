/** How a listing is paid for, in the service's words. */
export const paymentTypes = {
  NO_PAYMENT_TYPE: 'no_payment_type',
  DONATION_SUGGESTED: 'donation_suggested',
  DONATION_REQUIRED: 'donation_required',
  DONATION_MINIMUM: 'donation_minimum',
  PAYMENT_SUGGESTED: 'payment_suggested',
  PAYMENT_REQUIRED: 'payment_required',
  PAYMENT_MINIMUM: 'payment_minimum',
} as const

/** Marks a listing for sale. */
export const {PAYMENT_SUGGESTED} = paymentTypes
