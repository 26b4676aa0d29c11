import type {CrashMonitorClient} from './types'

const nothing = async () => {}

/** The monitor watches the phone apps only. */
export const crashMonitor: CrashMonitorClient = {
  start: nothing,
  endAppStartup: nothing,
  showScreen: nothing,
  setUserIdentifier: nothing,
  logMessage: nothing,
  startMoment: nothing,
  endMoment: nothing,
}
