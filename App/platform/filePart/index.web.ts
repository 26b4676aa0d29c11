import type {LocalFile} from './types'

/** A file of the device as a form takes it. */
export async function toFilePart({path, name, type}: LocalFile): Promise<Blob> {
  const content = await (await fetch(path)).blob()
  return new File([content], name, {type})
}
