import type {Mixpanel} from 'mixpanel-react-native'
import type {MixpanelClient} from './types'

/** Every call waits for the service to have started, so none is lost and all keep their order. */
export function clientOf(start: () => Promise<Mixpanel | undefined>): MixpanelClient {
  const started = start()
  // Each call reports the failure to its caller; this keeps it from counting as unhandled before the first call.
  started.catch(() => {})
  return {
    identify: async (userId) => (await started)?.identify(userId),
    setPeopleProperty: async (name, value) => (await started)?.getPeople().set(name, value),
    registerSuperProperties: async (properties) => (await started)?.registerSuperProperties(properties),
    track: async (name, properties) => (await started)?.track(name, properties),
    getDistinctId: async () => (await started)?.getDistinctId(),
    getDeviceId: async () => (await started)?.getDeviceId(),
  }
}
