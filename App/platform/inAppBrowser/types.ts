/** "cancel": the user closed the page. "dismiss": the app did. */
export type PageEnd = 'cancel' | 'dismiss'

export interface InAppBrowser {
  isAvailable: () => Promise<boolean>
  /** Resolves when the page no longer shows. Rejects when it could not be shown. */
  open: (url: string) => Promise<PageEnd>
  /** Does nothing when no page shows. */
  close: () => Promise<void>
}
