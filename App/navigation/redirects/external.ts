import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {withoutSignInToken} from '../links'
import {openLink} from '../openLink'
import {log} from './redirect'

/** Unlike the other redirects, this one does nothing until its result is dispatched. */
export function redirectToExternalUrl(url: string, inApp = true): Thunk {
  const recorded = withoutSignInToken(url)
  log(`Opening external URL: ${recorded}`)
  return (dispatch) => {
    openLink(url, inApp, dispatch)
    dispatch({type: ACTION_TYPES.EXTERNAL_LINK, payload: {url: recorded}})
  }
}
