/** Marks a listing whose content is a surprise. It comes with listings from the service; the app never sets it. */
export const LUCKY_DIP = 'public-lucky-dip'

/** Who may borrow, as the lister wishes. */
export const BORROW_LIMIT_OVER_4_STARS = 'public-borrow-rating-gte-8'
export const BORROW_LIMIT_OVER_5_SHARES = 'public-borrow-interactions-gte-5'
export const BORROW_LIMIT_2_KM = 'public-borrow-distance-lte-2000'
