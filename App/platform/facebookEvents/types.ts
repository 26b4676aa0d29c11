/** The advertising app-events logger. Builds without an application id log nothing. */
export interface FacebookEvents {
  logEvent(name: string, parameters?: Record<string, unknown>): Promise<void>
}
