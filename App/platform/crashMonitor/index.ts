import {addBreadcrumb, initialize, logMessage, setUserIdentifier} from '@embrace-io/react-native'
import type {CrashMonitorClient} from './types'

type Properties = Record<string, unknown>

/** The monitor only takes texts. */
const texts = (properties: Properties = {}) =>
  Object.fromEntries(
    Object.entries(properties).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : (JSON.stringify(value) ?? ''),
    ]),
  )

const moments = new Map<string, {startedAt: number; properties?: Properties}>()

export const crashMonitor: CrashMonitorClient = {
  async start() {
    await initialize()
  },
  async endAppStartup() {
    await addBreadcrumb('App startup ended')
  },
  async showScreen(name) {
    await addBreadcrumb(`Screen: ${name}`)
  },
  async setUserIdentifier(userId) {
    await setUserIdentifier(userId)
  },
  // The monitor takes no screenshots, so that wish is left out.
  async logMessage(message, severity, properties) {
    await logMessage(message, severity, texts(properties))
  },
  // It knows no moments either: the end of one is logged with its duration.
  async startMoment(name, properties) {
    moments.set(name, {startedAt: Date.now(), properties})
  },
  async endMoment(name, properties) {
    const moment = moments.get(name)
    if (!moment) return
    moments.delete(name)
    const duration = Date.now() - moment.startedAt
    await logMessage(name, 'info', texts({...moment.properties, ...properties, duration}), false)
  },
}
