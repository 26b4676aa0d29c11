import {readFileSync} from 'node:fs'

const done = async () => null

/** The same values that browsers get with their configuration. */
function remoteValues() {
  const {REMOTE_CONFIG} = JSON.parse(readFileSync('config/development.json', 'utf8'))
  const values = [...new URLSearchParams(REMOTE_CONFIG)].map(([key, value]) => [key, {value, source: 'remote'}])
  return {result: true, constants: {values: Object.fromEntries(values)}}
}

/** Firebase as a configured build has it. Its library lists what a module can do, so all that the app uses is here. */
export const firebase = () => ({
  NativeRNFBTurboConfig: {setDefaults: async () => remoteValues(), fetchAndActivate: async () => remoteValues()},
  NativeRNFBTurboMessaging: {
    getToken: async () => 'token',
    getAPNSToken: async () => 'token',
    getInitialNotification: done,
    signalBackgroundMessageHandlerSet: done,
  },
  NativeRNFBTurboAnalytics: {logEvent: done, setUserId: done},
  NativeRNFBTurboCrashlytics: {log: done, recordErrorPromise: done},
})

/** The events by which a push reaches the app: on arrival while it is open, or once the person has tapped it. */
export const PUSH_EVENTS = {
  arrived: 'rnfb_messaging_message_received',
  tapped: 'rnfb_messaging_notification_opened',
}
