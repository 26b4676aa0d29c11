/** Where failures of drawing are reported. Builds without its configuration report nothing. */
export interface CrashReporter {
  log(message: string): void
  recordError(error: Error): void
}
