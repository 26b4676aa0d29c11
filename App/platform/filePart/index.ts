import type {LocalFile} from './types'

/** A file of the device as a form takes it. Phones read it while they send the form. */
export const toFilePart = async ({path, name, type}: LocalFile) => ({uri: path, name, type}) as unknown as Blob
