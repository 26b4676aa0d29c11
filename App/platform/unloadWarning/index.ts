/** Phones have no page that could be reloaded. */
export const warnBeforeUnload = () => () => {}
