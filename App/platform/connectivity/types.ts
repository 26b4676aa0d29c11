export interface Connectivity {
  /** The kind of connection, such as "wifi" or "none". */
  type: string
  isConnected: boolean
}

/** Reports the state now, then every change. Gives back the function that ends the reports. */
export type WatchConnectivity = (listener: (state: Connectivity) => void) => () => void
