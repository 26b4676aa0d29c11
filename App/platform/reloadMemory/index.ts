/** Phones have no page that could be reloaded. */
export const keepOverReload = (_tell: () => string) => () => {}

export const takeKept = (): string | null => null
