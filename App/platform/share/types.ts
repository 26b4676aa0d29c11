export interface Shared {
  title?: string
  message: string
  /** Android and browsers show it after the message, iOS as an item of its own. */
  url?: string
}

export type ShareOutcome = 'shared' | 'dismissed'

/** Rejects when nothing could be offered. */
export type Share = (content: Shared, options?: {dialogTitle?: string}) => Promise<ShareOutcome>
