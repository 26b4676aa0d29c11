/** Texts by the segments of their keys. */
export type Texts = {[segment: string]: string | Texts}

/** One table out of several that share groups. */
export function mergeTexts(first: Texts, ...others: Texts[]): Texts {
  const result = {...first}
  for (const [segment, value] of others.flatMap(Object.entries<string | Texts>)) {
    const present = result[segment]
    result[segment] = typeof present === 'object' && typeof value === 'object' ? mergeTexts(present, value) : value
  }
  return result
}
