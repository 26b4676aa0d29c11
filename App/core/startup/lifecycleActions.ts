/*
 * Holds the thunks behind the app's start, resume and sleep, its connection status and its
 * preferences. Those that call the service dispatch their action only after it has answered, so
 * the store does not run ahead of it. They differ in failure: `registerAppOpen` swallows it and
 * may open the upgrade screen, while the unread counts and preferences log it and reject, leaving
 * the answer to the caller.
 */
import {MixPanel} from '@/analytics/providers/MixPanel'
import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {callService} from '@/core/api/callService'
import {SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {type ApiError, CLIENT_ERROR} from '@/core/api/errors'
import {RESPONSE_HEADERS} from '@/core/api/pagination'
import {version} from '@/core/config/version'
import {currentLocale} from '@/core/i18n/locale'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {plain} from '@/core/store/records'
import type {Thunk} from '@/core/store/types'
import {redirectToForcedUpgradeModal} from '@/navigation/redirects/modals'
import {isAndroid, isWeb} from '@/platform/checks'
import {appVersion} from '@/platform/device'
import type {Account, UnreadCounters} from '@/profiles/state/account'

const log = logger('app:core:startup:lifecycle-actions')

const APPLICATION_OPEN = 'app-open'

export const appResume = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  // Both slices are read before the dispatch, so the payload shows them as they were before any
  // reducer answers APP_RESUME.
  const {account, preferences} = getState()
  dispatch({
    type: ACTION_TYPES.APP_RESUME,
    payload: {account: plain<Account>(account), preferences: plain<object>(preferences)},
  })
}

export const appSleep = (): Thunk<Promise<true>> => async (dispatch) => {
  dispatch({type: ACTION_TYPES.APP_SLEEP})
  return true
}

/**
 * `name` becomes the last part of the path: 'app-open' gives `/api/v2/user/events/app-open`. The
 * caller gets the parsed body, and failures pass through to it.
 */
const createUserEvent =
  (name: string, body: object, headers: Record<string, string>): Thunk<Promise<{count: number}>> =>
  async (dispatch, getState) => {
    const request = apiRequest('PUT', `/api/v2/user/events/${name}`, body, headers)
    const response = await authenticatedFetch(request, dispatch, getState())
    return response.json()
  }

/**
 * On the web the body stays empty. Elsewhere, whatever is not Android is reported as 'ios', and
 * the configured version fills in when the device gives none.
 */
const appOpenBody = () =>
  isWeb()
    ? {}
    : {
        locale: currentLocale,
        platform: isAndroid() ? 'android' : 'ios',
        application_version: appVersion() ?? version,
      }

/** The service may answer that this version of the app is too old. */
function openUpgradeScreenIfAsked(failure: Partial<ApiError>) {
  // `demand` is the service's error body for a client error, and falsy otherwise. A 422 with
  // `{error: 'app-upgrade-required', force: true}` passes the check below and hands on `force:
  // true`. A 500 leaves `demand` false, so the text searched is 'undefined' and nothing opens.
  const demand = failure.type === CLIENT_ERROR && failure.error
  if (!String(demand?.error).includes(SERVER_ERROR_MESSAGES.app.UPGRADE_REQUIRED)) return
  redirectToForcedUpgradeModal({force: demand.force})
}

/** Tells the service that the app has been opened, and by which installation. Never rejects. */
export const registerAppOpen =
  (installationId: string): Thunk<Promise<true | undefined>> =>
  async (dispatch) => {
    const clients = `mixpanel:${MixPanel.deviceId}, firebase:${installationId}`
    try {
      const {count} = await dispatch(
        createUserEvent(APPLICATION_OPEN, appOpenBody(), {[RESPONSE_HEADERS.CLIENT_IDENTIFIER]: clients}),
      )
      // The service's count is taken over as it is, not added up here: an answer of 12 leaves 12
      // in the account.
      dispatch({type: ACTION_TYPES.APP_OPEN_EVENT, payload: {count}})
      return true
    } catch (failure) {
      log('Failed to register the app open', failure)
      // The failure may be anything thrown in the block above, hence the `Partial`: fields it
      // lacks simply fail the check.
      openUpgradeScreenIfAsked(failure as Partial<ApiError>)
      return undefined
    }
  }

/** `adjustBy` is +1 or -1 when the app knows of a message that the service has not counted yet. */
export const fetchUnreadNotificationCount =
  (adjustBy?: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const unreadCounters = await dispatch(callService<UnreadCounters>('GET', '/api/v2/user/notifications'))
      // `adjustBy` travels beside the fetched counters instead of being added here, so the reducer
      // decides how to apply it.
      dispatch({type: ACTION_TYPES.ACCOUNT_UNREAD_NOTIFICATION_COUNT, payload: {unreadCounters, adjustBy}})
    } catch (failure) {
      log('Failed to fetch the unread counts', failure)
      // Rethrown because callers depend on it: the badge update on going to sleep must stop rather
      // than count with old numbers.
      throw failure
    }
  }

/** Saves the account preferences given, and leaves all others as they are. */
export const updatePreferences =
  (preferences: Record<string, string>): Thunk<Promise<true>> =>
  async (dispatch) => {
    try {
      await dispatch(callService('PUT', '/api/v1/users/preferences', preferences))
      // Sends only the preferences given, and only once the service has accepted them; a refused
      // change leaves the account untouched.
      dispatch({type: ACTION_TYPES.ACCOUNT_PREFERENCES_UPDATE, payload: preferences})
      return true
    } catch (failure) {
      log('Failed to update preferences', failure)
      throw failure
    }
  }

export const setConnectionStatus =
  (isConnected: boolean): Thunk<Promise<true>> =>
  async (dispatch) => {
    // Nothing is awaited before this, so the status is stored by the time the outer `dispatch`
    // returns. The connectivity watcher relies on that when it announces a recovery straight
    // afterwards.
    dispatch({type: ACTION_TYPES.APP_CONNECTION_STATUS, payload: isConnected})
    return true
  }

export const showArticleAdverts =
  (articleCategory: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({type: ACTION_TYPES.SHOW_ARTICLE_ADVERTS, payload: {articleCategory}})
  }
