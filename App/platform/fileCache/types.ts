/** Files kept on the device for as long as the system has room for them. */
export interface FileCache {
  /** Completes with the file's address on the device, or with nothing where files cannot be kept. */
  download(url: string, extension: string): Promise<string | undefined>
  has(path: string): boolean
  remove(path: string): void
}
