/*
 * Passes crash and performance calls on to the monitor in production releases and does nothing
 * elsewhere. The gate and the handling of failures both sit in watched, whose callers get no
 * promise and so cannot wait for a call or learn that it failed.
 */
import {isProductionRelease} from '@/platform/checks'
import {crashMonitor as client} from '@/platform/crashMonitor'
import type {Severity} from '@/platform/crashMonitor/types'
import {attempt} from '../attempt'
import type {EventProperties} from '../recorder'

/** Only the builds that the public has are watched. */
const watched = (call: () => Promise<void>) => {
  // The release is checked on each call, not once on import. attempt catches errors itself, so
  // leaving it unawaited causes no unhandled rejection.
  if (isProductionRelease() === true) attempt(call)
}

/** Crashes and performance. */
export const crashMonitor = {
  ERROR: 'error',
  INFO: 'info',
  WARNING: 'warning',
  initialize: () => watched(() => client.start()),
  endAppStartup: () => watched(() => client.endAppStartup()),
  /** So that a report tells where people were. */
  showScreen: (name: string) => watched(() => client.showScreen(name)),
  setUserIdentifier: (userId: string | number) => watched(() => client.setUserIdentifier(String(userId))),
  logMessage: (message: string, severity: Severity, properties?: EventProperties, takeScreenshot?: boolean) =>
    watched(() => client.logMessage(message, severity, properties, takeScreenshot)),
  startMoment: (name: string, properties?: EventProperties) => watched(() => client.startMoment(name, properties)),
  endMoment: (name: string, properties?: EventProperties) => watched(() => client.endMoment(name, properties)),
} as const
