/*
 * Creates one Mixpanel client on first import and wraps its calls so that failures end in the log.
 * On import it also asks for the distinct id, which it hands to Airship to link the two
 * identities, and for the device id, which it keeps in MixPanel.deviceId.
 */
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {logger} from '@/core/log'
import {isAndroid, isIOS} from '@/platform/checks'
import {createMixpanelClient} from '@/platform/mixpanel'
import {attempt} from '../attempt'
import {type EventProperties, record} from '../recorder'
import {airshipService} from './airshipService'
import {MIXPANEL} from './providerKeys'

const log = logger('app:services:analytics:mixpanel')

const IOS_CHANNEL_ID_KEY = 'ios_urban_airship_channel_id'
const ANDROID_CHANNEL_ID_KEY = 'android_urban_airship_channel_id'
const AIRSHIP_NAMED_USER_KEY = 'airship_named_user'

log('Initialising mixpanel instance')
const client = createMixpanelClient(EnvironmentConfig.MIXPANEL_KEY)

/** Product analytics. */
export const MixPanel = {
  /** Empty until the service has told it. */
  deviceId: '',
  identify(userId: string) {
    log('identify', userId)
    return attempt(() => client.identify(userId))
  },
  // Each platform has its own key, so a person's iOS channel does not overwrite their Android one.
  // On other platforms nothing is set, not even the named user.
  async associateAirshipChannelId(userId: string, channelId?: string) {
    const key = isIOS() ? IOS_CHANNEL_ID_KEY : isAndroid() && ANDROID_CHANNEL_ID_KEY
    if (!key) return log('no platform determined')
    await attempt(() => client.setPeopleProperty(key, channelId))
    // Still runs when the call before it fails, since attempt resolves either way.
    await attempt(() => client.setPeopleProperty(AIRSHIP_NAMED_USER_KEY, userId))
  },
  registerSuperProperties: (properties: EventProperties) => attempt(() => client.registerSuperProperties(properties)),
  trackWithProperties(name: string, properties: EventProperties = {}) {
    record(MIXPANEL, name, properties)
    return attempt(() => client.track(name, properties))
  },
  getDistinctId: () => attempt(() => client.getDistinctId()),
  getDeviceId: () => attempt(() => client.getDeviceId()),
}

// Nobody waits for this lookup. attempt turns a failure into undefined, so no rejection escapes
// and Airship is simply not told.
MixPanel.getDistinctId().then((distinctId) => {
  if (distinctId) airshipService.associateMixpanelDistinctId(distinctId)
})
MixPanel.getDeviceId().then((deviceId) => {
  if (deviceId) MixPanel.deviceId = deviceId
  else log('Failed to get deviceId')
})
