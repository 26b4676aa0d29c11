/**
 * Keeps the phone's calls usable in browsers, where they do nothing; a pause still returns a
 * function to end it.
 */
export const enablePreviousNextButtons = () => {}

export const pausePreviousNextButtons = () => () => {}

export const KeyboardToolbarHost = () => null
