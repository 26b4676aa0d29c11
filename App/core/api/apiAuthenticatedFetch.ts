import {apiAttemptToRefreshToken} from './refreshToken'
import {sendWithToken} from './sendWithToken'

/** `authenticatedFetch` for the query cache, which has neither the store's dispatcher nor its state. */
export const apiAuthenticatedFetch = (request: Request) => sendWithToken(request, {refresh: apiAttemptToRefreshToken})
