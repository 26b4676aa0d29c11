/** The listing duration that means "until midnight". */
export const MIDNIGHT_EXPIRY = -999

/** The longest listing duration: 28 days. */
export const MAXIMUM_EXPIRY_TIME_HOURS = 672

/** How long listings stay, in hours. */
export const DEFAULT_FOOD_EXPIRY = 120
export const DEFAULT_PRODUCT_EXPIRY = 672
export const DEFAULT_WANTED_FOOD_EXPIRY = 120
export const DEFAULT_WANTED_PRODUCT_EXPIRY = 672
export const MINIMUM_EXPIRY_TIME_HOURS = 1
/** Minutes until a new listing can be seen. */
export const DEFAULT_MAKE_LIVE_DELAY = 0
export const DEFAULT_NUMBER_OF_ITEMS = 0
