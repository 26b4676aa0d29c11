import {randomUUID} from 'expo-crypto'
import {File, Paths} from 'expo-file-system'
import type {FileCache} from './types'

export const fileCache: FileCache = {
  download: async (url, extension) => {
    const file = await File.downloadFileAsync(url, new File(Paths.cache, `${randomUUID()}.${extension}`))
    return file.uri
  },
  has: (path) => new File(path).exists,
  remove: (path) => new File(path).delete(),
}
