import {Platform} from 'react-native'
import {version} from '@/core/config/version'
import {logger} from '@/core/log'
import {attempt} from './attempt'
import {airshipService} from './providers/airshipService'
import {googleAnalyticsService} from './providers/googleAnalyticsService'
import {MixPanel} from './providers/MixPanel'
import {AIRSHIP, type AnalyticsProvider, MIXPANEL} from './providers/providerKeys'
import type {EventProperties} from './recorder'

const log = logger('app:services:analytics')

const withSource = (properties?: EventProperties) => ({...properties, source: Platform.OS})

/** One event to messaging automation, app analytics and product analytics. */
export async function sendEvent(name: string, properties?: EventProperties) {
  const sent = withSource(properties)
  attempt(() => airshipService.sendEvent(name, sent))
  attempt(() => googleAnalyticsService.logEvent(name, sent))
  await attempt(() => MixPanel.trackWithProperties(name, sent))
}

export async function identify(userId: string) {
  log('identifying', userId)
  attempt(() => airshipService.identify(userId))
  const channelId = await attempt(() => airshipService.getDeviceId())
  attempt(() => googleAnalyticsService.setUserId(userId))
  await attempt(() => MixPanel.identify(userId))
  attempt(() => MixPanel.associateAirshipChannelId(userId, channelId))
  await attempt(() => MixPanel.registerSuperProperties({app_version: version}))
}

/** Product and app analytics keep the last user until the next one is identified. */
export async function reset() {
  log('reset')
  await attempt(() => airshipService.reset())
}

export function enableDataCollection() {
  attempt(() => airshipService.enableDataCollection())
}

export interface TrackedEvent {
  event?: string
  eventParams?: EventProperties
  analyticsProviders?: readonly AnalyticsProvider[]
}

/** The event of a pressed control, to the providers it names. */
export function trackWithParams({event, eventParams, analyticsProviders = [MIXPANEL]}: TrackedEvent) {
  if (!event) return
  const properties = withSource(eventParams)
  if (analyticsProviders.includes(MIXPANEL)) attempt(() => MixPanel.trackWithProperties(event, properties))
  if (analyticsProviders.includes(AIRSHIP)) attempt(() => airshipService.sendEvent(event, properties))
}
