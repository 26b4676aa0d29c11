/** An app on a phone is either in front or away, which the app's state tells. */
export const watchWindowFocus = (_listener: () => void) => () => {}

/** Phones are told of news by push messages. */
export const watchForNews = (_look: () => void) => () => {}
