/** Phones have no page that could be loaded again. */
export const keepOverReload = (_tell: () => string) => {}

export const takeKept = (): string | null => null
