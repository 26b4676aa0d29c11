import {EnvironmentConfig} from '../config/EnvironmentConfig'
import type {HTTP_METHODS} from './http'

/** A request to the service, to be sent with one of the authenticated fetches. The body goes as JSON. */
export const apiRequest = (
  method: keyof typeof HTTP_METHODS,
  path: string,
  body?: unknown,
  headers?: Record<string, string>,
) =>
  new Request(EnvironmentConfig.API_URL + path, {
    method,
    headers,
    body: body === undefined ? undefined : JSON.stringify(body),
  })
