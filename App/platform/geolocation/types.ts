export interface Position {
  latitude: number
  longitude: number
}

export interface PositionOptions {
  /** In milliseconds. */
  timeout?: number
  /** How old, in milliseconds, a position may be that the device already knows. */
  maximumAge?: number
  enableHighAccuracy?: boolean
}

/** Rejects when the device does not know where it is in time. Ask for the permission first. */
export type GetCurrentPosition = (options?: PositionOptions) => Promise<Position>
