import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Dispatch, Thunk} from '@/core/store/types'
import type {DynamicLink} from '@/platform/dynamicLinks/types'
import {withoutSignInToken} from './links'

const log = logger('app:services:navigation:linksconfigutils')
const logOpening = logger('app:redux:modules:account:register-dynamic-link-open')

/** How a campaign's link reached the app: it launched it, or the app was running already. */
export const DYNAMIC_LINK_OPEN_TYPE = {FIRST: 'first', REOPEN: 'reopen'} as const

type OpenType = (typeof DYNAMIC_LINK_OPEN_TYPE)[keyof typeof DYNAMIC_LINK_OPEN_TYPE]

export const registerDynamicLinkOpen = (payload: Record<string, unknown>): Thunk<Promise<void>> => {
  logOpening('Registering dynamic link open...')
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.APP_DYNAMIC_LINK_OPEN, payload})
  }
}

/** Nothing that signs somebody in may reach analytics, not even inside another link. */
const withoutTokens = <Value>(value: Value) =>
  typeof value === 'string' ? withoutSignInToken(value).replace(/\blogin(\/|%2F)[^?&#]*/gi, 'login') : value

function queryOf(url: string) {
  const query = new URL(url).searchParams
  return [...new Set(query.keys())]
    .filter((key) => key.toLowerCase() !== 'lmtfi')
    .map((key) => {
      const values = query.getAll(key).map(withoutTokens)
      return [key, values.length > 1 ? values : values[0]]
    })
}

/** Records where a campaign's link came from, for analytics and sign-up. */
export function trackDynamicLink(type: OpenType, {url, campaign = {}}: DynamicLink, dispatch: Dispatch) {
  try {
    const campaignFields = Object.entries(campaign).map(([key, value]) => [key, withoutTokens(value)])
    const record = Object.fromEntries([...campaignFields, ...queryOf(url)])
    log(`Dynamic link opened from ${type}`)
    dispatch(registerDynamicLinkOpen({...record, url: withoutTokens(url), type}))
  } catch {
    log('Failed handling dynamic link')
  }
}
