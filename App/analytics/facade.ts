/*
 * Fans events and the user's identity out to Airship, Google Analytics and Mixpanel. Events given
 * to sendEvent go to all three, while trackWithParams chooses between Mixpanel and Airship by key.
 * The provider methods catch their own failures, so one failing service does not stop the rest.
 */
import {Platform} from 'react-native'
import {version} from '@/core/config/version'
import {logger} from '@/core/log'
import {appVersion} from '@/platform/device'
import {airshipService} from './providers/airshipService'
import {googleAnalyticsService} from './providers/googleAnalyticsService'
import {MixPanel} from './providers/MixPanel'
import {AIRSHIP, type AnalyticsProvider, MIXPANEL} from './providers/providerKeys'
import type {EventProperties} from './recorder'

const log = logger('app:services:analytics')

const source = Platform.OS

/**
 * source is spread last and so replaces one from the caller; without properties the result holds
 * source alone.
 */
export const withSource = (properties?: EventProperties) => ({...properties, source})

/** One event to messaging automation, app analytics and product analytics. */
export async function sendEvent(name: string, properties?: EventProperties) {
  // Only Mixpanel is waited for, so the returned promise says nothing about the other two.
  const sent = withSource(properties)
  airshipService.sendEvent(name, sent)
  googleAnalyticsService.logEvent(name, sent)
  await MixPanel.trackWithProperties(name, sent)
}

export async function identify(userId: string) {
  log('identifying', userId)
  airshipService.identify(userId)
  const channelId = await airshipService.getDeviceId()
  googleAnalyticsService.setUserId(userId)
  // Mixpanel has to know the user before the people properties are set, or they could land on the
  // previous one.
  await MixPanel.identify(userId)
  MixPanel.associateAirshipChannelId(userId, channelId)
  await MixPanel.registerSuperProperties({app_version: appVersion() ?? version})
}

/** Product and app analytics keep the last user until the next one is identified. */
export async function reset() {
  log('reset')
  await airshipService.reset()
}

export function enableDataCollection() {
  airshipService.enableDataCollection()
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
  if (analyticsProviders.includes(MIXPANEL)) MixPanel.trackWithProperties(event, properties)
  if (analyticsProviders.includes(AIRSHIP)) airshipService.sendEvent(event, properties)
}
