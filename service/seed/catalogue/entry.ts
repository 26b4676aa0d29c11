/** Title, description, picture (see `drawScene`) and, for what costs something, the price in pence. */
export type Entry = readonly [title: string, description: string, picture: string, price?: number]
