export const enablePreviousNextButtons = () => {}

export const KeyboardToolbarHost = () => null
