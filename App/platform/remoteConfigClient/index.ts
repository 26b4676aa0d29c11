/*
 * Chooses once, as the module loads, between Firebase Remote Config and fixed values, so callers
 * never need to know which one answers.
 */
import {getApps} from '@react-native-firebase/app'
import {
  fetchAndActivate,
  getAll,
  getBoolean,
  getNumber,
  getRemoteConfig,
  getString,
} from '@react-native-firebase/remote-config'
import {fixedValues} from './fixedValues'
import type {RemoteConfigClient} from './types'

/**
 * Each method looks the service up when called, so building this object touches no Firebase app.
 */
const remote: RemoteConfigClient = {
  setDefaults: (defaults) => {
    getRemoteConfig().defaultConfig = defaults
  },
  fetchAndActivate: () => fetchAndActivate(getRemoteConfig()),
  // Firebase wraps each value; asString() turns a true into "true", as fixedValues does.
  getAll: () =>
    Object.fromEntries(Object.entries(getAll(getRemoteConfig())).map(([key, value]) => [key, value.asString()])),
  getBoolean: (key) => getBoolean(getRemoteConfig(), key),
  getNumber: (key) => getNumber(getRemoteConfig(), key),
  getString: (key) => getString(getRemoteConfig(), key),
}

/** Screens ask while they draw, so a build without the service must get an answer too. */
export const remoteConfigClient = getApps().length > 0 ? remote : fixedValues()
