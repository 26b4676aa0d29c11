/**
 * Gives fixed answers in browsers, without asking them for anything.
 */
export const appVersion = (): string | undefined => undefined

export const osVersion = () => ''

export const isEmulator = () => false
