export const UNLIST = 'unlist-article'
export const KEEP = 'keep-article'
/** What becomes of the listing when a pickup is arranged. */
export const choices = {UNLIST, KEEP} as const

export const CANCEL_KEEP_LISTED = 'cancel-keep-listed'
export const CANCEL_UNLIST = 'cancel-unlist'
export const CANCEL_KEEP_UNLISTED = 'cancel-keep-unlisted'
export const CANCEL_RELIST = 'cancel-relist'
/** What becomes of the listing when a pickup is cancelled. */
export const cancelChoices = {CANCEL_KEEP_LISTED, CANCEL_UNLIST, CANCEL_KEEP_UNLISTED, CANCEL_RELIST} as const
export type CancelChoice = (typeof cancelChoices)[keyof typeof cancelChoices]

export const CHOICE = 'confirm-article-choice'
export const EXTRA_OPTIONS = 'extra-confirm-options'
export const confirmSteps = {CHOICE, EXTRA_OPTIONS} as const

export const NOTIFY = 'notify'
export const ARCHIVE = 'archive'
export const extraOptions = {NOTIFY, ARCHIVE} as const
