import {logger} from '@/core/log'
import {airship} from '@/platform/airship'
import {type EventProperties, record} from '../recorder'
import {AIRSHIP} from './providerKeys'

const log = logger('app:services:analytics:airship')

/** Messaging automation. */
export const airshipService = {
  enableDataCollection() {
    log('enable data-collection')
    return airship.enableFeatures()
  },
  identify(userId: string) {
    log('identify', userId)
    return airship.identify(userId)
  },
  reset() {
    log('reset')
    return airship.reset()
  },
  sendEvent(name: string, properties: EventProperties = {}) {
    log('sendEvent', name, properties)
    record(AIRSHIP, name, properties)
    return airship.addCustomEvent(name, properties)
  },
  associateMixpanelDistinctId(distinctId: string) {
    log('associateMixpanelDistinctId:', distinctId)
    return airship.associateIdentifier('mixpanel_distinct_id', distinctId)
  },
  getDeviceId: () => airship.getChannelId(),
}
