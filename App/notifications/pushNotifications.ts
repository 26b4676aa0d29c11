/*
 * Connects the messaging service and airship with the store. Permission answers are written to the
 * store before the caller gets them, and tokens go there through `addDeviceToken`. Registration
 * runs in a fixed order: fetch the tokens, enable airship, store the tokens, then listen for
 * renewed ones. Failures of registration and renewal end in the log, while those of the permission
 * calls reach the caller.
 */
import {AppState} from 'react-native'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import type {Thunk} from '@/core/store/types'
import {airship} from '@/platform/airship'
import {APP_STATES} from '@/platform/appState'
import {pushMessaging} from '@/platform/pushMessaging'
import {NOTIFICATION_CATEGORIES, NOTIFICATION_CHANNELS} from './channels'
import {addDeviceToken} from './deviceTokens'

const log = logger('app:services:push-notifications')

export const setNotificationPermission =
  (hasPermission: boolean): Thunk<Promise<true>> =>
  async (dispatch) => {
    dispatch({type: ACTION_TYPES.NOTIFICATIONS_SET_PERMISSION, payload: hasPermission})
    return true
  }

async function checkPermissions() {
  const permission = await pushMessaging.getPermission()
  await store.dispatch(setNotificationPermission(permission.hasPermission))
  log('Check push notification permission', permission)
  return permission
}

async function requestPermissions() {
  const {hasPermission} = await pushMessaging.requestPermission()
  await store.dispatch(setNotificationPermission(hasPermission))
  log('Request push notification permission', hasPermission)
  return hasPermission
}

/**
 * Shared by the whole module and not set back, so that registering again adds no second listener.
 */
let isFollowingTokens = false

/** The messaging service may give the device a new name at any time. */
function followTokens() {
  if (isFollowingTokens) return
  isFollowingTokens = true
  pushMessaging.onTokenRefresh(async (FCMToken) => {
    log('Refreshing notification token')
    try {
      // The event brings only the FCM token, so both are fetched again; if `token` is missing, the
      // FCM token stands in for it.
      const {token} = await pushMessaging.getTokens()
      await store.dispatch(addDeviceToken(token ?? FCMToken, FCMToken))
    } catch (failure) {
      log('Failed refreshing notification token', failure)
    }
  })
}

/** Lets the service send pushes to this device. Completes with the device's token, or with nothing; never rejects. */
async function register() {
  log('Registering notifications')
  try {
    const {token, FCMToken} = await pushMessaging.getTokens()
    // One missing token is enough to stop: airship stays untouched, nothing is stored and no
    // listener starts, so a later call can begin afresh.
    if (!token || !FCMToken) return undefined
    await airship.enableNotifications()
    await store.dispatch(addDeviceToken(token, FCMToken))
    followTokens()
    return token
  } catch (failure) {
    log('Failed registering notifications', failure)
    return undefined
  }
}

async function setNotificationChannelsAndCategories() {
  await pushMessaging.createChannels(NOTIFICATION_CHANNELS)
  await pushMessaging.createCategories(NOTIFICATION_CATEGORIES)
}

/** The push service: permission, registration and what the system shows. */
export const pushNotifications = {
  checkPermissions,
  requestPermissions,
  getTokens: pushMessaging.getTokens,
  register,
  setNotificationChannelsAndCategories,
  /** Only iOS has a number on the app's icon. */
  setBadgeCount: pushMessaging.setBadgeCount,
  // These three are functions because `currentState` changes while the app runs and has to be read
  // at each call.
  appIsInactive: () => AppState.currentState === APP_STATES.INACTIVE,
  appInForeground: () => AppState.currentState === APP_STATES.ACTIVE,
  appInBackground: () => AppState.currentState === APP_STATES.BACKGROUND,
}
