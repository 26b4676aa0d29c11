/** A seeded source of numbers: the neighbourhood must look the same at every start. */
export interface Random {
  (): number
  int: (from: number, to: number) => number
  pick: <T>(from: readonly T[]) => T
  chance: (share: number) => boolean
}

export function seededRandom(seed: number): Random {
  let state = seed >>> 0
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }
  // Every helper draws one number from the same state, so an added or reordered call shifts all
  // the results after it.
  return Object.assign(next, {
    // Both ends can come up: for 1 to 6, a draw of 0.99 gives 1 + floor(5.94) = 6.
    int: (from: number, to: number) => from + Math.floor(next() * (to - from + 1)),
    pick: <T>(from: readonly T[]) => from[Math.floor(next() * from.length)] as T,
    chance: (share: number) => next() < share,
  })
}
