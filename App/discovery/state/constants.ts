/** Where the app looks when it knows no better place. */
export const LATITUDE = 51.5753719
export const LONGITUDE = -0.1230554

export const CLIENT_DEFAULTS = {
  map: {
    LATITUDE,
    LONGITUDE,
    initialRegion: {latitude: LATITUDE, longitude: LONGITUDE, latitudeDelta: 0, longitudeDelta: 0},
  },
} as const
