export type Log = (message: string, ...details: unknown[]) => void

const isSilent = !__DEV__ || process.env.NODE_ENV === 'test'

/**
 * A named logger, such as `logger('app:helpers:map')`; silent in release builds.
 * Log ids and kinds only: never people, message texts, tokens or one-time links.
 */
export function logger(namespace: string): Log {
  if (isSilent) return () => undefined
  return (message, ...details) => console.debug(`${namespace} ${message}`, ...details)
}
