/**
 * Declares the calls for messages, screens, users and timed moments that both the phone and the
 * browser client offer.
 */
export type Severity = 'error' | 'info' | 'warning'

type Properties = Record<string, unknown>

/** The crash and performance monitor. */
export interface CrashMonitorClient {
  start(): Promise<void>
  endAppStartup(): Promise<void>
  showScreen(name: string): Promise<void>
  setUserIdentifier(userId: string): Promise<void>
  logMessage(message: string, severity: Severity, properties?: Properties, takeScreenshot?: boolean): Promise<void>
  startMoment(name: string, properties?: Properties): Promise<void>
  /**
   * The name pairs it with startMoment; on phones an end without a start logs nothing.
   */
  endMoment(name: string, properties?: Properties): Promise<void>
}
