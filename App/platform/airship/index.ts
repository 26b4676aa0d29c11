/*
 * Passes the app's messaging calls on to the Airship SDK. Those that return a promise go through
 * one guard, which asks first whether the SDK is running and otherwise resolves to undefined.
 * Listeners are registered directly, without that question.
 */
import Airship, {EventType, Feature, type JsonObject} from '@ua/react-native-airship'
import type {AirshipClient} from './types'

// The service starts by itself from the configuration in the native projects; builds without one never fly.
const whenFlying = async <Result>(call: () => Promise<Result>) => ((await Airship.isFlying()) ? call() : undefined)

export const airship: AirshipClient = {
  enableFeatures: () =>
    whenFlying(() =>
      Airship.privacyManager.enableFeatures([
        Feature.Analytics,
        Feature.Push,
        Feature.InAppAutomation,
        Feature.MessageCenter,
        Feature.TagsAndAttributes,
      ]),
    ),
  identify: (userId) => whenFlying(() => Airship.contact.identify(userId)),
  reset: () => whenFlying(() => Airship.contact.reset()),
  // The cast only satisfies the type check. Nothing here turns the values into JSON, so callers
  // must pass plain data.
  addCustomEvent: (eventName, properties) =>
    whenFlying(() => Airship.analytics.addCustomEvent({eventName, properties: properties as JsonObject})),
  associateIdentifier: (key, identifier) => whenFlying(() => Airship.analytics.associateIdentifier(key, identifier)),
  // A null from the SDK becomes undefined too, so callers have one empty value to test for.
  getChannelId: async () => (await whenFlying(() => Airship.channel.getChannelId())) ?? undefined,
  enableNotifications: () => whenFlying(() => Airship.push.setUserNotificationsEnabled(true)),
  // Meant to be called once: the subscriptions are not handed back, and a second call would make
  // each event arrive twice.
  listen({onChannelCreated, onTokenReceived, onPushReceived, onNotificationResponse, onDeepLink}) {
    Airship.addListener(EventType.ChannelCreated, ({channelId}) => onChannelCreated(channelId))
    Airship.addListener(EventType.PushTokenReceived, () => onTokenReceived())
    Airship.addListener(EventType.PushReceived, ({pushPayload}) => onPushReceived(pushPayload))
    Airship.addListener(EventType.NotificationResponse, ({pushPayload}) => onNotificationResponse(pushPayload))
    Airship.addListener(EventType.DeepLink, ({deepLink}) => onDeepLink(deepLink))
  },
}
