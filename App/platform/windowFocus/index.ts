/** An app on a phone is either in front or away, which the app's state tells. */
export const watchWindowFocus = (_listener: () => void) => () => {}
