/** Hands the address to the system. Rejects when nothing opened. */
export type OpenUrl = (url: string) => Promise<void>
