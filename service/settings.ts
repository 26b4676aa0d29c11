import {readFileSync} from 'node:fs'
import {resolve} from 'node:path'

interface Settings {
  CLIENT_ID: string
  CLIENT_SECRET: string
  DIGEST_SHARED_KEY: string
  DIGEST_SIGNATURE_VERSION: string
  PHOTO_LINK_SALT: string
}

const read = (name: string) => JSON.parse(readFileSync(resolve('config', name), 'utf8'))

/** The development build's own settings, so that both sides always agree. */
export const settings: Settings = {...read('shared.json'), ...read('development.json')}
