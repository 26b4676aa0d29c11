/*
 * Ties the app's life to the store. `startLifecycle` answers a launch with a stored session, then
 * watches the app state, the connection and the store itself, turning what each reports into
 * thunks. Work that needs a session goes through `forSignedIn`, which waits for the separately
 * loaded part before choosing from it. Log-ins are not announced by anyone: they are found by
 * comparing the store's state before and after each change, with the last state held in `before`.
 */
import {enableDataCollection} from '@/analytics/facade'
import {setPermissionCheck} from '@/core/api/logout'
import {announceRecovery, loadPatiently} from '@/core/api/recovery'
import {initialiseRemoteConfig} from '@/core/config/remoteConfig'
import {logger} from '@/core/log'
import type {Dispatch, GetState, RootState, Thunk} from '@/core/store/types'
import {navigationService} from '@/navigation/navigationService'
import {pushNotifications} from '@/notifications/pushNotifications'
import {APP_STATES, watchAppState} from '@/platform/appState'
import {isIOS} from '@/platform/checks'
import {watchConnectivity} from '@/platform/connectivity'
import {getInstallationId} from '@/platform/installationId'
import {enablePreviousNextButtons} from '@/platform/keyboardToolbar'
import {cancelAllNotifications} from '@/platform/localNotifications'
import {readAccount} from '@/profiles/state/account'
import {checkNotificationPermission} from './checkNotificationPermission'
import {checkUserState} from './checkUserState'
import {
  appResume,
  appSleep,
  fetchUnreadNotificationCount,
  registerAppOpen,
  setConnectionStatus,
  showArticleAdverts,
} from './lifecycleActions'
import {loadSignedInPart} from './loadSignedInPart'
import {USER_STATES} from './userStates'

const log = logger('app:services:initialisation-provider')

/**
 * An empty token counts as signed out, which is how the authentication slice starts and what a
 * log-out returns it to.
 */
const isLoggedIn = ({authentication}: RootState) => Boolean(authentication.accessToken)
const accountState = (state: RootState) => readAccount(state, 'current_state')
const unread = (state: RootState, kind: 'activities' | 'conversations') =>
  readAccount(state, 'unreadCounters', kind, 'unread') ?? 0

/** None of these stops the loop, and none holds up the others. */
const quietly = (what: string, request: Promise<unknown>) =>
  request.catch((failure) => log(`Failed to ${what}`, failure))

const registerOpen = (): Thunk<Promise<void>> => async (dispatch) => {
  // A failure to get the id is caught here, so the open is still reported, only without an id.
  const id = await getInstallationId().catch((failure) => {
    log('Failed to get the installation id', failure)
    return ''
  })
  await dispatch(registerAppOpen(id))
}

/**
 * Derived from the loader's result, so choosing a member the part does not export fails to
 * compile, while the part's code still comes through `import()` alone.
 */
type Part = Awaited<ReturnType<typeof loadSignedInPart>>

/** Does what only signed-in people need; its code came with their session. */
const forSignedIn =
  (choose: (part: Part) => () => Thunk): Thunk<Promise<void>> =>
  async (dispatch) =>
    dispatch(choose(await loadSignedInPart())())

const loadInitialData = () => forSignedIn((part) => part.loadInitialData)

const clearNotifications = () => quietly('clear the notifications', cancelAllNotifications())

/**
 * Serves a launch that finds a session already stored. Without one it does nothing, and
 * `handleChange` starts the same two loads once somebody logs in.
 */
const handleFirstRun = (): Thunk => (dispatch, getState) => {
  if (!isLoggedIn(getState())) return
  dispatch(registerOpen())
  dispatch(loadInitialData())
  clearNotifications()
  // With no delay given, this runs after the current synchronous work, so the rest of
  // `startLifecycle` has set up its watchers before APP_RESUME is dispatched.
  setTimeout(() => dispatch(appResume()))
}

const handleAppResume = (): Thunk => (dispatch, getState) => {
  if (!isLoggedIn(getState())) return
  dispatch(appResume())
  // The fetch rethrows its failures, so it is handed over as a function that can be called for a
  // request, rather than as a promise nobody answers.
  loadPatiently(() => dispatch(fetchUnreadNotificationCount()))
  dispatch(registerOpen())
  dispatch(forSignedIn((part) => part.loadSceneData))
  dispatch(checkNotificationPermission(false))
  clearNotifications()
}

const handleAppSleep = (): Thunk => (dispatch, getState) => {
  dispatch(appSleep())
  const updateBadge = async () => {
    await dispatch(fetchUnreadNotificationCount())
    // Read from the store only after the fetch has ended, so that the new counters are used. With
    // 3 unread activities and 2 unread conversations the badge becomes 5; a missing counter adds
    // 0. If the fetch fails, this line is not reached and the badge stays as it was.
    const count = unread(getState(), 'activities') + unread(getState(), 'conversations')
    log('Setting the badge to', count)
    await pushNotifications.setBadgeCount(count)
  }
  // Not awaited: the advert category below is set without waiting for the service.
  quietly('update the badge', updateBadge())
  dispatch(showArticleAdverts('free'))
}

/** Answers a log-in, and an account whose state arrives or changes. */
const handleChange =
  (before: RootState, after: RootState): Thunk =>
  (dispatch) => {
    // Only the step from no token to a token is a log-in. A renewed token, 'a1' to 'a2', leaves
    // both sides logged in and loads nothing again.
    if (!isLoggedIn(before) && isLoggedIn(after)) {
      dispatch(registerOpen())
      dispatch(loadInitialData())
    }
    const state = accountState(after)
    // Most store changes do not touch the account's state and end here, as does a state that has
    // not arrived yet.
    if (!state || state === accountState(before)) return
    const route = navigationService.getCurrentRoute()
    if (route) dispatch(checkUserState(route.name))
    // Going from no state to 'onboarding_completed' loads the first listings and checks the
    // permission. Going from 'postcode_needed' to 'onboarding_completed' stops here, after the
    // route check above, because a state was known before.
    if (accountState(before) || state !== USER_STATES.ONBOARDING_COMPLETED) return
    dispatch(forSignedIn((part) => part.loadFirstListings))
    dispatch(checkNotificationPermission())
  }

interface Store {
  dispatch: Dispatch
  getState: GetState
  subscribe: (listener: () => void) => () => void
}

/** Runs what belongs to the app's start, then follows its life. Gives back the function that ends it. */
export function startLifecycle({dispatch, getState, subscribe}: Store): () => void {
  // Other states that the platform may report are passed over; only coming to the front and going
  // to the background count.
  const stopAppState = watchAppState((state) => {
    if (state === APP_STATES.ACTIVE) dispatch(handleAppResume())
    if (state === APP_STATES.BACKGROUND) dispatch(handleAppSleep())
  })
  dispatch(handleFirstRun())
  if (isIOS()) enablePreviousNextButtons()
  const stopConnectivity = watchConnectivity(({type, isConnected}) => {
    log('Connection:', type)
    // Must be worked out before the new status is stored, or the old one would be lost. Stored
    // false and reported true means the connection is back; true after true does not.
    const isBack = isConnected && !getState().app.isConnected
    dispatch(setConnectionStatus(isConnected))
    // Comes after the status is stored, so whoever answers the recovery finds the app marked as
    // connected.
    if (isBack) announceRecovery()
  })
  // A session or account state present by now is part of the first snapshot, so it is not taken
  // for a fresh log-in or arrival.
  let before = getState()
  const stopChanges = subscribe(() => {
    // `before` moves on ahead of the dispatch, since handling a change may change the store and
    // call this listener again. That inner call must compare with the newest state, or the same
    // log-in would be answered twice.
    const last = before
    before = getState()
    dispatch(handleChange(last, before))
  })

  setPermissionCheck(() => quietly('check the notification permission', pushNotifications.checkPermissions()))
  enableDataCollection()
  initialiseRemoteConfig()
  dispatch(checkNotificationPermission())

  // Ends the three subscriptions. Requests already under way are not cancelled.
  return () => {
    stopAppState()
    stopConnectivity()
    stopChanges()
  }
}
