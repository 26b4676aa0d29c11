import type {Thunk} from '../store/types'
import {apiRequest} from './apiRequest'
import {authenticatedFetch} from './authenticatedFetch'
import type {HTTP_METHODS} from './http'

/**
 * Asks the service as the signed-in user, and gives what it answers; nothing when the answer is empty.
 * Rejects with an `ApiError`. When the reply's headers count too, use `authenticatedFetch`.
 */
export const callService =
  <Reply>(method: keyof typeof HTTP_METHODS, path: string, body?: unknown): Thunk<Promise<Reply>> =>
  async (dispatch, getState) => {
    const response = await authenticatedFetch(apiRequest(method, path, body), dispatch, getState())
    const text = await response.text()
    return text.trim() ? JSON.parse(text) : undefined
  }
