/*
 * Downloads files into the cache directory and looks them up or deletes them by the returned
 * address.
 */
import {File, Paths} from 'expo-file-system'
import {randomId} from '@/platform/randomId'
import type {FileCache} from './types'

export const fileCache: FileCache = {
  download: async (url, extension) => {
    // A random name keeps two downloads of one address apart.
    const file = await File.downloadFileAsync(url, new File(Paths.cache, `${randomId()}.${extension}`))
    return file.uri
  },
  has: (path) => new File(path).exists,
  remove: (path) => new File(path).delete(),
}
