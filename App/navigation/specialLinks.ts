import {keepTrying} from '@/core/startup/keepTrying'
import type {Dispatch, Thunk} from '@/core/store/types'
import {toggleItemCreate} from '@/creation/state/toggleItemCreate'
import {LINK_PATHS} from './linkPaths'
import {navigationService} from './navigationService'

const SETTLING = 500

/** Gives the screens time to settle after a start or a return to the front. */
export const soon = (act: () => void) => setTimeout(() => navigationService.whenReady(act), SETTLING)

const toggleWhenSignedIn = (): Thunk => (dispatch, getState) => {
  if (getState().authentication.accessToken) dispatch(toggleItemCreate())
}

/** Few people arrive this way, so the others do not load it. */
async function logIn(token: string, dispatch: Dispatch) {
  const {handleTokenLogin} = await keepTrying(() => import('./handleTokenLogin'))
  dispatch(handleTokenLogin(token))
}

/** Does what a link asks for when it names no screen, and tells whether it was such a link. */
export function actOn(path: string, dispatch: Dispatch) {
  const [, token] = path.match(/^login\/(.+)/) ?? []
  if (token) soon(() => logIn(token, dispatch))
  const isNewListing = path === LINK_PATHS.NEW_ARTICLE
  if (isNewListing) dispatch(toggleWhenSignedIn())
  return !!token || isNewListing
}
