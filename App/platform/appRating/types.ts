export interface AppRatingOptions {
  appleAppId?: string
  androidPackage?: string
  /** Asks without leaving the app, where the system can. */
  prefersInApp: boolean
  /** Where browsers send people. */
  fallbackUrl: string
}

/** Asks for a rating of the app itself. True when the system has taken the question over. */
export type AskForAppRating = (options: AppRatingOptions) => Promise<boolean>
