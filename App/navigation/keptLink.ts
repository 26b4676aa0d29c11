import {getActionFromState} from '@react-navigation/native'
import {USER_STATES} from '@/core/startup/userStates'
import {storage} from '@/core/storage/storage'
import type {Thunk} from '@/core/store/types'
import {readAccount} from '@/profiles/state/account'
import {addressConfig, addressOf, screensAt, type Visitor} from './addresses'
import {navigationService} from './navigationService'

const KEY = 'link.kept'
/** Whoever takes longer to sign in has other things in mind by then. */
const AN_HOUR = 60 * 60 * 1000

/** Who opens an address. */
export const whoVisits: Thunk<Visitor> = (_, getState) => ({
  isSignedIn: !!getState().authentication.accessToken,
  hasSettledIn: readAccount(getState(), 'current_state') === USER_STATES.ONBOARDING_COMPLETED,
})

/**
 * Keeps the page that a link leads to while nobody is signed in. An e-mailed login link opens in another tab, so it is
 * stored; only the ids in the address are.
 */
export const keepLink =
  (address: string): Thunk =>
  (dispatch) => {
    if (dispatch(whoVisits).isSignedIn) return
    const page = addressOf(screensAt(address, {isSignedIn: true, hasSettledIn: true}))
    if (page !== '/') storage.set(KEY, JSON.stringify({page, until: Date.now() + AN_HOUR}))
  }

function openAboveHome(page: string, who: Visitor) {
  for (const route of screensAt(page, who).routes) {
    const action = getActionFromState({routes: [route]}, addressConfig)
    if (action) navigationService.dispatch(action)
  }
}

/** Opens the page that was kept, once its visitor has signed in and owes no step any more. */
export const openKeptLink = (): Thunk => (dispatch) => {
  const kept = storage.getString(KEY)
  const who = dispatch(whoVisits)
  if (!kept || !who.hasSettledIn) return
  storage.set(KEY, '')
  const {page, until} = JSON.parse(kept) as {page: string; until: number}
  // Home first takes its own place in the browser's history, or Back would lead to the pages of before log-in.
  if (until > Date.now()) setTimeout(() => openAboveHome(page, who))
}
