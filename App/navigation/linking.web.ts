import type {LinkingOptions, ParamListBase} from '@react-navigation/native'
import type {Dispatch} from '@/core/store/types'
import {addressConfig, addressOf, screensAt} from './addresses'
import {isOnboardingStep} from './frontRoute'
import {keepLink, whoVisits} from './keptLink'
import {LINK_PATHS} from './linkPaths'
import {navigationService} from './navigationService'
import {redirectToBrowse} from './redirects/articles'
import {actOn} from './specialLinks'

const isAtStep = () => isOnboardingStep(navigationService.getCurrentRoute()?.name)

/** The browser's buttons also lead from the app back into the steps before it, which have no way out. */
function passFinishedSteps(dispatch: Dispatch) {
  window.addEventListener('popstate', () => {
    if (isAtStep()) return
    setTimeout(() => {
      if (isAtStep() && dispatch(whoVisits).hasSettledIn) redirectToBrowse()
    })
  })
}

/** Lets the address bar follow the screens, and opens the page of an address. */
export function linking(dispatch: Dispatch): LinkingOptions<ParamListBase> {
  passFinishedSteps(dispatch)
  // No page has a part that an address could name, and the navigation would carry this one from page to page.
  const {pathname, search, hash} = window.location
  if (hash) window.history.replaceState(window.history.state, '', pathname + search)
  dispatch(keepLink(pathname))
  return {
    prefixes: [],
    config: addressConfig,
    getStateFromPath(address) {
      const path = address.replace(/^\//, '')
      if (!actOn(path, dispatch)) return screensAt(address, dispatch(whoVisits))
      // What has been acted on must not happen again. The first screen takes a login token out of the address bar: until
      // then, loading the page anew must find it there.
      if (path === LINK_PATHS.NEW_ARTICLE) window.history.replaceState(window.history.state, '', '/')
      return undefined
    },
    getPathFromState: addressOf,
  }
}
