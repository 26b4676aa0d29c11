/** Where the map starts, and distances are measured from, while the account has no home. */
export const DEFAULT_POSITION = Object.freeze({latitude: 51.5753719, longitude: -0.1230554})
