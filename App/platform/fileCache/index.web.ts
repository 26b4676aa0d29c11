/*
 * Keeps nothing in browsers: download completes with undefined without fetching anything.
 */
import type {FileCache} from './types'

export const fileCache: FileCache = {
  download: async () => undefined,
  has: () => false,
  remove: () => undefined,
}
