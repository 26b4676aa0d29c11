import type {Permissions} from './types'

/** Browsers ask by themselves, when a page uses the camera or the location. */
export const permissions: Permissions = {
  check: async () => 'unavailable',
  request: async () => 'unavailable',
  openSettings: async () => {},
}
