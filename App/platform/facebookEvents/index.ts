/*
 * Sends app events and the tracking consent to the Facebook SDK, importing it only after the
 * application id has been checked.
 */
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import type {FacebookEvents} from './types'

const isSendable = (value: unknown): value is string | number => typeof value === 'string' || typeof value === 'number'

export const facebookEvents: FacebookEvents = {
  async logEvent(name, parameters = {}) {
    // The library ends the app when it is loaded in a build that has no application id.
    if (!EnvironmentConfig.FACEBOOK_APP_ID) return
    const {AppEventsLogger} = await import('react-native-fbsdk-next')
    // Other values are dropped, not converted: {price: 5, paid: true} sends only the price.
    const sendable = Object.entries(parameters).filter((entry): entry is [string, string | number] =>
      isSendable(entry[1]),
    )
    AppEventsLogger.logEvent(name, Object.fromEntries(sendable))
  },
  async allowAdvertiserTracking() {
    if (!EnvironmentConfig.FACEBOOK_APP_ID) return
    const {Settings} = await import('react-native-fbsdk-next')
    // The SDK is started here, before the consent is handed to it.
    Settings.initializeSDK()
    await Settings.setAdvertiserTrackingEnabled(true)
  },
}
