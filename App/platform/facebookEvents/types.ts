/** The advertising app-events logger. Builds without an application id log nothing. */
export interface FacebookEvents {
  logEvent(name: string, parameters?: Record<string, unknown>): Promise<void>
  /** Says that the user lets advertisers follow them. Only for iOS, where the system asks. */
  allowAdvertiserTracking(): Promise<void>
}
