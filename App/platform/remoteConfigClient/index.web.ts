import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import type {RemoteConfigClient, RemoteValue} from './types'

let defaults: Record<string, RemoteValue> = {}

const configured = Object.fromEntries(new URLSearchParams(EnvironmentConfig.REMOTE_CONFIG))
const active = (): Record<string, RemoteValue> => ({...defaults, ...configured})

/** The web app is deployed anew for each change, so its values come with its configuration. */
export const remoteConfigClient: RemoteConfigClient = {
  setDefaults: (values) => {
    defaults = values
  },
  fetchAndActivate: async () => false,
  getAll: () => Object.fromEntries(Object.entries(active()).map(([key, value]) => [key, String(value)])),
  getBoolean: (key) => String(active()[key] ?? false) === 'true',
  getNumber: (key) => Number(active()[key] ?? 0),
  getString: (key) => String(active()[key] ?? ''),
}
