/** How a person logs in or signs up: with a password, or with the token of an e-mailed link. */
export const LOGIN_TYPES = {PASSWORD: 'password', TOKEN: 'JWT'} as const

export type LoginType = (typeof LOGIN_TYPES)[keyof typeof LOGIN_TYPES]
