import type {CrashReporter} from './types'

/** Browsers have no crash reporter; the failure still shows in their console. */
export const crashReporter: CrashReporter = {
  log() {},
  recordError() {},
}
