/*
 * Wraps the Airship client so that each call runs inside attempt: a failure is logged and the
 * caller gets undefined instead of a rejection.
 */
import {logger} from '@/core/log'
import {airship} from '@/platform/airship'
import {attempt} from '../attempt'
import {type EventProperties, record} from '../recorder'
import {AIRSHIP} from './providerKeys'

const log = logger('app:services:analytics:airship')

/** Messaging automation. */
export const airshipService = {
  enableDataCollection() {
    log('enable data-collection')
    return attempt(() => airship.enableFeatures())
  },
  identify(userId: string) {
    log('identify', userId)
    return attempt(() => airship.identify(userId))
  },
  reset() {
    log('reset')
    return attempt(() => airship.reset())
  },
  sendEvent(name: string, properties: EventProperties = {}) {
    log('sendEvent', name, properties)
    // Recorded before the call, so an event that the service refuses is on record too.
    record(AIRSHIP, name, properties)
    return attempt(() => airship.addCustomEvent(name, properties))
  },
  associateMixpanelDistinctId(distinctId: string) {
    log('associateMixpanelDistinctId:', distinctId)
    return attempt(() => airship.associateIdentifier('mixpanel_distinct_id', distinctId))
  },
  // The push channel's id stands for the device. It is undefined if the lookup fails, and identify
  // in the facade passes it on as it is.
  getDeviceId: () => attempt(() => airship.getChannelId()),
}
