/** Phones have no page that could be loaded again. */
export const keepOverReload = (_tell: () => object) => {}

// biome-ignore lint/suspicious/noExplicitAny: whatever was kept.
export const takeKept = (): any => ({})
