/*
 * Passes messages and errors to Crashlytics, but only once a Firebase app exists; otherwise both
 * calls do nothing, because getCrashlytics would throw without one.
 */
import {getApps} from '@react-native-firebase/app'
import {type Crashlytics, getCrashlytics, log, recordError} from '@react-native-firebase/crashlytics'
import type {CrashReporter} from './types'

function whenConfigured(call: (crashlytics: Crashlytics) => void) {
  if (getApps().length > 0) call(getCrashlytics())
}

export const crashReporter: CrashReporter = {
  log: (message) => whenConfigured((crashlytics) => log(crashlytics, message)),
  recordError: (error) => whenConfigured((crashlytics) => recordError(crashlytics, error)),
}
