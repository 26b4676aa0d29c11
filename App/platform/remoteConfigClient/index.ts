import {
  fetchAndActivate,
  getAll,
  getBoolean,
  getNumber,
  getRemoteConfig,
  getString,
} from '@react-native-firebase/remote-config'
import type {RemoteConfigClient} from './types'

export const remoteConfigClient: RemoteConfigClient = {
  setDefaults: (defaults) => {
    getRemoteConfig().defaultConfig = defaults
  },
  fetchAndActivate: () => fetchAndActivate(getRemoteConfig()),
  getAll: () =>
    Object.fromEntries(Object.entries(getAll(getRemoteConfig())).map(([key, value]) => [key, value.asString()])),
  getBoolean: (key) => getBoolean(getRemoteConfig(), key),
  getNumber: (key) => getNumber(getRemoteConfig(), key),
  getString: (key) => getString(getRemoteConfig(), key),
}
