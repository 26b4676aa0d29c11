import {isProductionRelease} from '@/platform/checks'

export type EventProperties = Record<string, unknown>

export interface RecordedEvent {
  provider: string
  name: string
  properties?: EventProperties
}

const KEPT = 1000
const recorded: RecordedEvent[] = []

/**
 * Keeps what is handed to the providers where developers and tests can look it up, in browsers as
 * `window.__tavoEvents`. Builds for the public keep nothing.
 */
export function record(provider: string, name: string, properties?: EventProperties) {
  if (isProductionRelease()) return
  recorded.push({provider, name, properties})
  if (recorded.length > KEPT) recorded.shift()
  Object.assign(globalThis, {__tavoEvents: recorded})
}

export const recordedEvents = (): readonly RecordedEvent[] => recorded

export function clearRecordedEvents() {
  recorded.length = 0
}
