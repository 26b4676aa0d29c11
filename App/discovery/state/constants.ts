/** Where the app looks when it knows no better place. */
export const CLIENT_DEFAULTS = {map: {LATITUDE: 51.5753719, LONGITUDE: -0.1230554}} as const
