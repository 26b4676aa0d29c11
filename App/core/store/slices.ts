export interface AppSlice {
  isConnected: boolean
  inAppBrowserOpen: boolean
}

/** Being signed in means a non-empty `accessToken`, throughout the app. */
export interface AuthenticationSlice {
  accessToken: string
  createdAt?: number
  expiresIn?: number
  publicComputer?: boolean
  loginMethod?: string
  userId?: number
  email: string
  fail: string | null
  errorReason?: unknown
  /** Only in records stored by earlier builds. */
  refreshToken?: string
}
