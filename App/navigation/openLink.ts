import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Dispatch, Thunk} from '@/core/store/types'
import {alert} from '@/platform/alert'
import * as inAppBrowser from '@/platform/inAppBrowser'
import {openUrl} from '@/platform/urlOpener'
import {inAppAddress, isLink, isWebLink, withoutSignInToken} from './links'

const log = logger('helpers:link')
const logState = logger('app:redux:modules:app:set-in-app-browser-state')

type BrowserState = typeof ACTION_TYPES.IN_APP_BROWSER_OPENED | typeof ACTION_TYPES.IN_APP_BROWSER_CLOSED

export const setInAppBrowserState =
  (type: BrowserState): Thunk<Promise<true>> =>
  async (dispatch) => {
    logState('Setting in app browser state', type)
    dispatch({type})
    return true
  }

const logFailure = (failure: unknown) => log('Failed opening link', withoutSignInToken(String(failure)))

async function openOutside(url: string) {
  try {
    await openUrl(url)
  } catch (failure) {
    logFailure(failure)
    alert(t('helpers.link.error'))
  }
}

let pagesOpened = 0

/** Marks the browser as open for as long as the page shows. A page opened since then keeps the mark. */
async function showPage(url: string, dispatch: Dispatch) {
  const page = ++pagesOpened
  await dispatch(setInAppBrowserState(ACTION_TYPES.IN_APP_BROWSER_OPENED))
  try {
    await inAppBrowser.open(url)
  } finally {
    if (page === pagesOpened) await dispatch(setInAppBrowserState(ACTION_TYPES.IN_APP_BROWSER_CLOSED))
  }
}

async function openInside(url: string, dispatch: Dispatch) {
  try {
    await showPage(inAppAddress(url), dispatch)
  } catch (failure) {
    logFailure(failure)
    // Most likely another page still shows.
    await inAppBrowser.close()
    await showPage(url, dispatch)
  }
}

/** Opens web pages inside the app where that is possible and wanted, everything else with the system. Never rejects. */
export async function openLink(url: string, inApp: boolean, dispatch: Dispatch) {
  if (!isLink(url)) return alert(t('helpers.link.notSupported'))
  if (!inApp || !isWebLink(url) || !(await inAppBrowser.isAvailable())) return openOutside(url)
  try {
    await openInside(url, dispatch)
  } catch (failure) {
    logFailure(failure)
    alert(t('helpers.link.error'))
  }
}
