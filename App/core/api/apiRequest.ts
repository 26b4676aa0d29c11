import {EnvironmentConfig} from '../config/EnvironmentConfig'
import {CONTENT_TYPE, type HTTP_METHODS, MULTIPART_FORM_DATA} from './http'

const FORM_HEADERS = {[CONTENT_TYPE]: MULTIPART_FORM_DATA}

/** A request to the service, to be sent with one of the authenticated fetches. The body goes as a form or as JSON. */
export const apiRequest = (
  method: keyof typeof HTTP_METHODS,
  path: string,
  body?: unknown,
  headers?: Record<string, string>,
) =>
  new Request(EnvironmentConfig.API_URL + path, {
    method,
    ...(body instanceof FormData
      ? {headers: {...FORM_HEADERS, ...headers}, body}
      : {headers, body: body === undefined ? undefined : JSON.stringify(body)}),
  })
