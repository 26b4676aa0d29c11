import type {Dispatch, Thunk} from '@/core/store/types'
import {toggleItemCreate} from '@/creation/state/toggleItemCreate'
import {handleTokenLogin} from './handleTokenLogin'
import {LINK_PATHS} from './linkPaths'
import {navigationService} from './navigationService'

const SETTLING = 500

/** Gives the screens time to settle after a start or a return to the front. */
export const soon = (act: () => void) => setTimeout(() => navigationService.whenReady(act), SETTLING)

const toggleWhenSignedIn = (): Thunk => (dispatch, getState) => {
  if (getState().authentication.accessToken) dispatch(toggleItemCreate())
}

/** Does what a link asks for when it names no screen, and tells whether it was such a link. */
export function actOn(path: string, dispatch: Dispatch) {
  const [, token] = path.match(/^login\/(.+)/) ?? []
  if (token) soon(() => dispatch(handleTokenLogin(token)))
  const isNewListing = path === LINK_PATHS.NEW_ARTICLE
  if (isNewListing) dispatch(toggleWhenSignedIn())
  return !!token || isNewListing
}
