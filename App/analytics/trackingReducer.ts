/*
 * Reduces the tracking slice and sends analytics events as a side effect of doing so. For each
 * action trackingReducer first runs the reducer table, then looks the action type up in a map of
 * senders and calls the one it finds with the user id from the new state. The map starts with the
 * account events and grows through addActionEvents. Page changes take another path: their handler
 * logs a screen view and hands over to NavigationTracking.
 */
import {fromJS, Map as ImmutableMap} from 'immutable'
import {FLUSH, PERSIST, PURGE, REHYDRATE} from 'redux-persist'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer, keep} from '@/core/store/createReducer'
import type {Action, Slice} from '@/core/store/types'
import {accountEvents} from './actionEvents/accounts'
import type {Rows} from './actionEvents/row'
import {attempt} from './attempt'
import {identify, reset, sendEvent} from './facade'
import {crashMonitor} from './providers/crashMonitor'
import {facebookEventsLogger} from './providers/facebookEventsLogger'
import {googleAnalyticsService} from './providers/googleAnalyticsService'
import {NavigationTracking} from './screenTrackers/NavigationTracking'
import {NAVIGATION_ACTION_TYPES} from './vocabulary'

const log = logger('app:redux:modules:tracking')

/**
 * Logging out returns this same object, so what is added here is also what a log-out resets.
 */
export const initialState: Slice = ImmutableMap({userId: null, dynamicLinkAttributes: ImmutableMap()})

export const signupMethod = {EMAIL: 'email'} as const

/**
 * There is one sender for each action type, shared by the whole module.
 */
const rows = new Map(Object.entries(accountEvents))

/** Adds the events of actions that only signed-in people cause; they load with the screens that do. */
export function addActionEvents(more: Rows) {
  // A later sender for the same type replaces the earlier one, so adding the same rows twice does
  // not send events twice.
  for (const [type, send] of Object.entries(more)) rows.set(type, send)
}

/**
 * Without an id the event is still logged, but no identity is set and the same state object comes
 * back. With one, the user is made known first; identify is not awaited, because a reducer has to
 * return at once.
 */
function identified(state: Slice, id: number | undefined, event: string) {
  if (id !== undefined) {
    crashMonitor.setUserIdentifier(id)
    identify(String(id))
  }
  googleAnalyticsService.logEvent(event)
  return id === undefined ? state : state.set('userId', id)
}

/**
 * Reports how many top-level keys the payload has, with a missing payload counting as 0. The state
 * is returned untouched, so these actions never change the slice.
 */
export function persistLogger(state: Slice, {type, payload, err}: Action) {
  sendEvent(type, {dataKeysSize: Object.keys(payload ?? {}).length, error: err})
  return state
}

const reduceTracking = createReducer<Slice>(initialState, {
  [ACTION_TYPES.ACCOUNT_LOGIN]: (state, {payload}) => identified(state, payload?.id, 'app_login'),
  [ACTION_TYPES.ACCOUNT_UPDATE]: (state, {payload}) => identified(state, payload?.id, 'account_edited'),
  // Here the id sits one level deeper, under account, than in the two actions above.
  [ACTION_TYPES.APP_RESUME]: (state, {payload}) => identified(state, payload?.account?.id, 'app_open'),
  [ACTION_TYPES.SIGNUP_SUCCESS]: (state, {payload}) => {
    const id = String(payload?.userId)
    facebookEventsLogger.logEvent('fb_mobile_complete_registration', {
      fb_content_id: id,
      fb_registration_method: signupMethod.EMAIL,
    })
    googleAnalyticsService.setUserId(id)
    googleAnalyticsService.logEvent('SIGNUP_SUCCESS')
    return state.set('userId', payload?.userId ?? null)
  },
  [ACTION_TYPES.CLEAN_CACHED_DATA]: keep,
  // The event is sent before the reset, and the returned initial state forgets both the user and
  // the last campaign link.
  [ACTION_TYPES.LOGOUT]: () => {
    log('Deregistering tracking')
    sendEvent('LOGOUT')
    reset()
    return initialState
  },
  [ACTION_TYPES.APP_DYNAMIC_LINK_OPEN]: (state, {payload}) => {
    sendEvent('APP_DYNAMIC_LINK_OPEN', payload)
    // The attributes are replaced, not merged, so nothing of an earlier link is mixed with this
    // one.
    return state.set('dynamicLinkAttributes', fromJS(payload ?? {}))
  },
  [NAVIGATION_ACTION_TYPES.NAVIGATE]: (state, action) => {
    // The route name is undefined when navigation has no current route, and then nothing is
    // reported.
    if (action.routeName) {
      googleAnalyticsService.logScreenView(action.routeName)
      // A tracker that throws loses its event, but the reducer still returns its state.
      attempt(() => new NavigationTracking(action, action.allState).track())
    }
    return state
  },
  [FLUSH]: persistLogger,
  [REHYDRATE]: persistLogger,
  [PURGE]: persistLogger,
  [PERSIST]: persistLogger,
})

/** Keeps who is signed in and the last campaign link, and turns the app's actions into events. */
export function trackingReducer(state: Slice | undefined, action: Action) {
  const tracking = reduceTracking(state, action)
  const send = rows.get(action.type)
  // This reads the reduced slice, not the old one: on ACCOUNT_LOGIN the sender already gets the
  // new id, and on LOGOUT it gets null.
  const userId = tracking.get('userId') as number | null
  // An event that cannot be put together is lost; the action is reduced all the same.
  if (send) attempt(() => send(action, {userId, distinct_id: String(userId)}))
  return tracking
}
