import {DEFAULT_POSITION} from '@/core/config/defaultPosition'

/** Where the app looks when it knows no better place. */
export const {latitude: LATITUDE, longitude: LONGITUDE} = DEFAULT_POSITION

export const CLIENT_DEFAULTS = {
  map: {
    LATITUDE,
    LONGITUDE,
    initialRegion: {latitude: LATITUDE, longitude: LONGITUDE, latitudeDelta: 0, longitudeDelta: 0},
  },
} as const
