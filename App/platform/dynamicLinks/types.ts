export interface DynamicLink {
  url: string
  /** What the campaign that made the link says about itself. */
  campaign?: Record<string, unknown>
}

/** Links of campaigns, which lead through a shortener and survive the installation of the app. */
export interface DynamicLinks {
  /** The link that launched the app, if one did. */
  getInitialLink(): Promise<DynamicLink | null>
  /** Calls the listener for each link that arrives while the app runs; returns the way to stop. */
  onLink(listener: (link: DynamicLink) => void): () => void
}
