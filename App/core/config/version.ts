import settings from './environment.json'

/** The package's version, for when the device reports none. */
export const version: string = settings.VERSION
