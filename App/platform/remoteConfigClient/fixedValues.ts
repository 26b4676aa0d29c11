import type {RemoteConfigClient, RemoteValue} from './types'

/** Answers from the values given and the defaults, for builds without the remote service. */
export function fixedValues(given: Record<string, RemoteValue> = {}): RemoteConfigClient {
  let active = given
  return {
    setDefaults: (defaults) => {
      active = {...defaults, ...given}
    },
    fetchAndActivate: async () => false,
    getAll: () => Object.fromEntries(Object.entries(active).map(([key, value]) => [key, String(value)])),
    getBoolean: (key) => String(active[key] ?? false) === 'true',
    getNumber: (key) => Number(active[key] ?? 0),
    getString: (key) => String(active[key] ?? ''),
  }
}
