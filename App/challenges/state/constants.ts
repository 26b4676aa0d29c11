/** How a card looks: in the row of similar ones, on the deck, in the lists, on its own page. */
export const cardTypes = {COMPACT: 'compact', LARGE: 'large', MINI: 'mini', DETAIL: 'detail'} as const
export type CardType = (typeof cardTypes)[keyof typeof cardTypes]

/** The two views of the tab. */
export const challengeSections = {STACK: 'stack', LISTS: 'lists'} as const
export type ChallengeSection = (typeof challengeSections)[keyof typeof challengeSections]

/** Which list opens, as a route says it. */
export const challengeListSections = {
  CHALLENGE_INCOMPLETE_LIST: 'challenge-incomplete-list',
  CHALLENGE_COMPLETED_LIST: 'challenge-completed-list',
} as const
export type ChallengeListSection = (typeof challengeListSections)[keyof typeof challengeListSections]

/** How somebody stands in a challenge. Neither list shows those that are merely started. */
export const challengeStatus = {INCOMPLETE: 'incomplete', STARTED: 'started', COMPLETED: 'completed'} as const
export type ChallengeStatus = (typeof challengeStatus)[keyof typeof challengeStatus]

export const MIN_SIMILAR_CHALLENGES = 2
/** What the lists say when the account names no limit. The service has the last word. */
export const DEFAULT_MAXIMUM_INCOMPLETE_CHALLENGES = 3
export const COMPLETED_AT_DESCENDING = 'completed_at_desc'
