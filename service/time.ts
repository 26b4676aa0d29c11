/** In milliseconds. */
export const HOUR = 3_600_000
export const DAY = 24 * HOUR

/**
 * Throws a RangeError when the time is NaN or beyond Date's range.
 */
export const iso = (time: number) => new Date(time).toISOString()
