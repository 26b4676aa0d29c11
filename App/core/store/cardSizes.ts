export const CARD_SIZES = {MINI: 'mini', MAP: 'map', ACTIVE_USER: 'activeUser'} as const

export type CardSize = (typeof CARD_SIZES)[keyof typeof CARD_SIZES]

/** Estimated row heights of long lists. */
export const SMALL_CARD_HEIGHT = 130
export const EVENT_CARD_HEIGHT = 200
