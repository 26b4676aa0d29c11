/** The heading that opens the listings further away. Like every row it is a number; listings are their own ids. */
export const FURTHER_ARTICLES = -1
export const BANNER_ADVERT = -2

const DEFAULT_SPACING = 5
const FIRST_BANNER = 2

function withBanners(rows: readonly number[], remoteSpacing: number) {
  if (rows.length <= FIRST_BANNER) return [...rows, BANNER_ADVERT]
  // Closer together, banners would push each other down for ever.
  const spacing = remoteSpacing > 1 ? Math.floor(remoteSpacing) : DEFAULT_SPACING
  const result = [...rows]
  for (let index = FIRST_BANNER; index < result.length; index += spacing) result.splice(index, 0, BANNER_ADVERT)
  return result
}

interface BrowseRows {
  near?: readonly number[]
  /** Only given while they show. */
  further?: readonly number[]
  /** Rows from one banner to the next; without it there are none. */
  bannerSpacing?: number
}

export function browseRows({near = [], further, bannerSpacing}: BrowseRows): readonly number[] {
  const isNear = new Set(near)
  // The heading comes with the first of them. Until then their spinner, or what went wrong, stands in its place.
  const rows = further?.length ? [...near, FURTHER_ARTICLES, ...further.filter((id) => !isNear.has(id))] : near
  return bannerSpacing === undefined ? rows : withBanners(rows, bannerSpacing)
}
