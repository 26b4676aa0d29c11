/*
 * Adds the payload types of session and app-wide actions to the Payloads interface by declaration
 * merging, with no effect at run time. The import makes this a module, which `declare module`
 * needs in order to extend the existing interface.
 */
import type {AuthenticationSlice} from './slices'

/**
 * Picked from the slice, so that a changed field type there reaches the actions as well.
 */
type Tokens = Pick<AuthenticationSlice, 'accessToken' | 'createdAt' | 'expiresIn'>

declare module './types' {
  interface Payloads {
    LOGIN_SUCCESS: Tokens & Pick<AuthenticationSlice, 'publicComputer' | 'loginMethod'>
    LOGIN_FAIL: {email?: string; loginMethod: string; errorReason: unknown}
    SIGNUP_SUCCESS: Tokens &
      Pick<AuthenticationSlice, 'publicComputer' | 'userId'> & {user: {id: number; current_state?: string}}
    REFRESH_TOKEN_SUCCESS: Tokens
    EMAIL_REQUEST_TOKEN: {email: string}
    EMAIL_REQUEST_TOKEN_FAILED: string
    EMAIL_SET: {email: string}

    APP_CONNECTION_STATUS: boolean
    APP_DYNAMIC_LINK_OPEN: Readonly<Record<string, unknown>>
    APP_OPEN_EVENT: {count: number}
    APP_RESUME: {account: {id?: number}; preferences: object}
    DRAWER_STATE_CHANGE: 'open' | 'closed'
    EXTERNAL_LINK: {url: string}
    HIDE_ARTICLE_ADVERTS: {articleCategory: string}
    SHOW_ARTICLE_ADVERTS: {articleCategory: string}
    NEW_FEATURE_HIDE: string
    NOTIFICATIONS_SET_PERMISSION: boolean
  }
}
