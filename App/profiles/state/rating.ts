import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'

export interface RatingSummary {
  /** The average, 0 to 10. */
  rating?: number | null
  /** What the signed-in user gave, 0 to 10. */
  by_user?: number | null
  number?: number
}

type Rated = {rating?: RatingSummary} | undefined

/** People give up to five stars; the service keeps ratings twice as fine. */
export const STAR_RATING_CONVERSION = 2
export const RATING_MAX_APP = 5

/** How people are asked to rate the app: inside it, else on its store page, else on our own site. */
export const options = {
  appleAppId: EnvironmentConfig.APPLE_APP_ID,
  androidPackage: EnvironmentConfig.ANDROID_APP_ID,
  prefersInApp: true,
  fallbackUrl: EnvironmentConfig.RATING_FALLBACK_URL,
} as const

const toStars = (rating?: number | null) => (typeof rating === 'number' ? rating / STAR_RATING_CONVERSION : rating)

/** A person's average, in stars. */
export const getRating = (record: Rated) => toStars(record?.rating?.rating)
/** The stars that the signed-in user gave a person. */
export const getRatingByUser = (record: Rated) => toStars(record?.rating?.by_user)
export const getUserRating = (stars: number) => stars * STAR_RATING_CONVERSION

export function formatRatingScore(stars?: number | null) {
  if (stars === undefined || stars === null) return undefined
  // 3.25 is exact in binary and rounds up; 3.15 and its like are not, and need the small push.
  return (Math.round((stars + Number.EPSILON) * 10) / 10).toFixed(1)
}
