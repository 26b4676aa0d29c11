import {Platform} from 'react-native'
import {APPLICATION_JSON, CONTENT_TYPE, HTTP_METHODS, send} from '@/core/api/http'
import {APP, addSignatureHeader, PLATFORM} from '@/core/api/signature'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {appVersion, isEmulator, osVersion} from '@/platform/device'

/** Requests of people who are not signed in: they carry no token and go to the service directly. */
const accountRequest = (path: string, body: object, headers?: Record<string, string>) =>
  new Request(EnvironmentConfig.API_URL + path, {
    method: HTTP_METHODS.POST,
    headers: {[CONTENT_TYPE]: APPLICATION_JSON, ...headers},
    body: JSON.stringify(body),
  })

export const post = (path: string, body: object) => send(accountRequest(path, body))

export const postSigned = async (path: string, body: object, headers?: Record<string, string>) =>
  send(await addSignatureHeader(accountRequest(path, body, headers)))

/** Device numbers lie below this, those of emulators above. */
export const IS_EMULATOR_OFFSET = 500

const platformNumber = () => Math.floor(Math.random() * IS_EMULATOR_OFFSET) + (isEmulator() ? IS_EMULATOR_OFFSET : 0)

/** By these the service tells which app, on which system, a session was opened with. */
export const deviceHeaders = () => ({
  [APP]: appVersion() ?? '',
  [PLATFORM]: [Platform.OS, osVersion(), platformNumber()].join('|'),
})

/** The app's own credentials, where the build has some. */
export const clientCredentials = () => {
  const {CLIENT_ID, CLIENT_SECRET} = EnvironmentConfig
  return CLIENT_ID ? {client_id: CLIENT_ID, client_secret: CLIENT_SECRET} : {}
}
