/** The listing duration that means "until midnight". */
export const MIDNIGHT_EXPIRY = -999

/** The longest listing duration: 28 days. */
export const MAXIMUM_EXPIRY_TIME_HOURS = 672

/** Where the map starts, and distances are measured from, while the account has no home. */
export const DEFAULT_POSITION = Object.freeze({latitude: 51.5753719, longitude: -0.1230554})
