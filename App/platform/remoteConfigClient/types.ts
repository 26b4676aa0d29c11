export type RemoteValue = string | number | boolean

/** Values that can be changed while the app is in people's hands. An unknown key reads as false, 0 or "". */
export interface RemoteConfigClient {
  setDefaults(defaults: Record<string, RemoteValue>): void
  /** True when the values fetched differ from those before. */
  fetchAndActivate(): Promise<boolean>
  /** Every active value, as text. */
  getAll(): Record<string, string>
  getBoolean(key: string): boolean
  getNumber(key: string): number
  getString(key: string): string
}
