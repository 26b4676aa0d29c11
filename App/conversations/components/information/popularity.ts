export const NOT_POPULAR = 0
export const SLIGHTLY_POPULAR = 1
export const POPULAR = 2
export const VERY_POPULAR = 3

/** How sought-after a listing is, by the number of conversations about it. */
export function getPopularity(conversations = 0) {
  if (conversations <= 0) return NOT_POPULAR
  if (conversations < 3) return SLIGHTLY_POPULAR
  return conversations < 6 ? POPULAR : VERY_POPULAR
}
