/*
 * Turns navigation changes into page reports, screen names for the crash monitor and account
 * checks.
 */
import type {NavigationState} from '@react-navigation/native'
import {crashMonitor} from '@/analytics/providers/crashMonitor'
import {trackPageChange} from '@/analytics/trackPageChange'
import {logger} from '@/core/log'
import {prefixedAsyncStore} from '@/core/storage/prefixedAsyncStore'
import type {Dispatch} from '@/core/store/types'
import {navigationService} from '@/navigation/navigationService'
import {checkUserState} from './checkUserState'

const log = logger('app:core:navigation')

export const persistenceKey = 'NavigationStateDEV'

/**
 * It catches its own failure because the caller does not wait for it.
 */
async function save(state: NavigationState) {
  try {
    await prefixedAsyncStore.set(persistenceKey, JSON.stringify(state))
  } catch (failure) {
    log('Failed to save the navigation state', failure)
  }
}

/** Answers the first screen and every change of the navigation: another screen is reported, and each change checks the account's state. */
export function followNavigation(dispatch: Dispatch) {
  let lastName = ''
  return (state?: NavigationState) => {
    if (state) save(state)
    const name = navigationService.getCurrentRoute()?.name
    if (!name) return
    // New parameters on the same screen change the state but not the name, so they are saved and
    // checked without a second report.
    if (name !== lastName) {
      dispatch(trackPageChange(state))
      crashMonitor.showScreen(name)
    }
    // Set before the account check, whose redirect can cause another change; setting it afterwards
    // could overwrite the newer name.
    lastName = name
    dispatch(checkUserState(name))
  }
}
