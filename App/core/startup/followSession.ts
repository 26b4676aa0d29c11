import type {Persistor} from 'redux-persist'
import type {GetState} from '@/core/store/types'
import {announcePerson, followPerson} from '@/platform/browserTabs'
import {getAccountId} from '@/profiles/state/account'

interface Store {
  getState: GetState
  subscribe: (listener: () => void) => () => void
}

/**
 * Stores a sign-in or sign-out at once, so that an app closed right after it remembers, and keeps all browser tabs
 * with the same person. Gives back the function that ends it.
 */
export function followSession({getState, subscribe}: Store, persistor: Pick<Persistor, 'flush'>) {
  const read = () => {
    const state = getState()
    return {isSignedIn: Boolean(state.authentication.accessToken), person: getAccountId(state)}
  }
  let known = read()
  const stopFollowing = followPerson()
  const stopWatching = subscribe(() => {
    const before = known
    known = read()
    const hasNewPerson = known.person !== before.person
    if (!hasNewPerson && known.isSignedIn === before.isSignedIn) return
    const stored = persistor.flush()
    if (hasNewPerson) stored.then(announcePerson)
  })
  return () => {
    stopFollowing()
    stopWatching()
  }
}
