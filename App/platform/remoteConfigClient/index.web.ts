import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {fixedValues} from './fixedValues'

/** The web app is deployed anew for each change, so its values come with its configuration. */
export const remoteConfigClient = fixedValues(Object.fromEntries(new URLSearchParams(EnvironmentConfig.REMOTE_CONFIG)))
