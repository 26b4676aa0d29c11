/**
 * Names the states of a listing, both as single constants and as a lookup object from which the
 * type is derived.
 */
export const ACTIVE = 'active'
export const INACTIVE = 'inactive'
export const DELETED = 'deleted'
export const EXPIRED = 'expired'
export const PENDING = 'pending'
export const PICKUP_ARRANGED = 'pickup_arranged'
export const UNKNOWN = 'unknown'

/**
 * Without `as const` the values would widen to `string`, and `ArticleStatus` with them, so that a
 * misspelt status would compile.
 */
export const ARTICLE_STATUS = {ACTIVE, INACTIVE, DELETED, EXPIRED, PENDING, PICKUP_ARRANGED, UNKNOWN} as const

export type ArticleStatus = (typeof ARTICLE_STATUS)[keyof typeof ARTICLE_STATUS]
