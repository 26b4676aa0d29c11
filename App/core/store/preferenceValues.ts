/** The two values of every on/off preference, in the account and towards the service. */
export const ON = '1'
export const OFF = '0'
