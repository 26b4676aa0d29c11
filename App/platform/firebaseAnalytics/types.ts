type Parameters = Record<string, unknown>

/** The app-analytics service. Builds without its configuration send nothing. */
export interface FirebaseAnalyticsClient {
  logEvent(name: string, parameters?: Parameters): Promise<void>
  logScreenView(parameters: {screen_name: string; screen_class: string}): Promise<void>
  logSearch(parameters: {search_term: string}): Promise<void>
  setUserId(userId: string): Promise<void>
}
