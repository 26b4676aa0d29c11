/**
 * Describes a device file by its path, name and MIME type.
 */
export interface LocalFile {
  path: string
  name: string
  type: string
}
