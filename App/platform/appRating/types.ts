export interface AppRatingOptions {
  /** The app's number in the App Store, once it has one. */
  appleAppId?: string
  androidPackage?: string
  /** Asks without leaving the app, where the system can. */
  prefersInApp: boolean
  /** Where browsers send people, and phones without a store page. */
  fallbackUrl: string
}

/** Asks for a rating of the app itself. True when the system has taken the question over. */
export type AskForAppRating = (options: AppRatingOptions) => Promise<boolean>
