/** Marks a listing whose content is a surprise. It comes with listings from the service; the app never sets it. */
export const LUCKY_DIP = 'public-lucky-dip'
