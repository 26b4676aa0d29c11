import {hmac} from '@noble/hashes/hmac.js'
import {sha256} from '@noble/hashes/sha2.js'
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js'
import {EnvironmentConfig} from '../config/EnvironmentConfig'
import {logger} from '../log'
import {CONTENT_TYPE, MULTIPART_FORM_DATA} from './http'

const log = logger('app:core:api:signature')

export const SIGNATURE = 'X-Tavo-Signature'
export const SIGNATURE_VERSION = 'X-Tavo-Signature-Version'
/** Sent by logins and sign-ups: the app's version, and the system it runs on. */
export const APP = 'x-tavo-app'
export const PLATFORM = 'x-tavo-platform'

/** The web host takes this off a path before the service sees it. */
export const WEB_PREFIX = '/xhr'

/** In JavaScript, because browsers have no cryptography of their own on plain-http hosts. */
export const hmacSHA256 = (message: string, key: string) =>
  bytesToHex(hmac(sha256, utf8ToBytes(key), utf8ToBytes(message)))

function pathOf(url: string) {
  const [, path = ''] = /^(?:[^:/?#]+:)?(?:\/\/[^/?#]*)?([^?#]*)/.exec(url) ?? []
  return path.startsWith(WEB_PREFIX) ? path.slice(WEB_PREFIX.length) : path
}

/** The request to send: a copy with the signature by which the service knows the app, where one is due. */
export async function addSignatureHeader(request: Request): Promise<Request> {
  const {DIGEST_SIGNATURE_VERSION: version, DIGEST_SHARED_KEY: key} = EnvironmentConfig
  if (!version || !key) {
    log('No signature configuration')
    return request
  }
  if (request.headers.get(CONTENT_TYPE) === MULTIPART_FORM_DATA) return request

  const signed = request.clone()
  const body = await request.clone().text()
  signed.headers.set(SIGNATURE, hmacSHA256(`${request.method}:${pathOf(request.url)}:${body}`, key))
  signed.headers.set(SIGNATURE_VERSION, version)
  return signed
}
