import {Dimensions} from 'react-native'
import type {Coordinate} from '@/platform/map/types'

interface Size {
  width: number
  height: number
}

/** Twice the distance would put the farther point right on the edge; this leaves room for its marker. */
const ROOM_AROUND = 8 / 3

/** The size of a region that is so many degrees high, in the window or in a box of the given size. */
export function getDelta(latitudeDelta: number, {width, height}: Size = Dimensions.get('window')) {
  return {latitudeDelta, longitudeDelta: (latitudeDelta * width) / height}
}

/** The size of a region that shows a point as well as the region's centre. */
export const getDeltaToShowAll = (centre: Coordinate, point: Coordinate) => ({
  latitudeDelta: Math.abs(centre.latitude - point.latitude) * ROOM_AROUND,
  longitudeDelta: Math.abs(centre.longitude - point.longitude) * ROOM_AROUND,
})

const KILOMETRES_PER_DEGREE = 111
const RADIANS_PER_DEGREE = Math.PI / 180

/** The size of a region that shows everything within a distance of its centre. */
export const getDeltaToReach = (latitude: number, kilometres: number) => {
  const latitudeDelta = (ROOM_AROUND * kilometres) / KILOMETRES_PER_DEGREE
  return {latitudeDelta, longitudeDelta: latitudeDelta / Math.cos(latitude * RADIANS_PER_DEGREE)}
}

const CLOSEST_ZOOM = 20

/** The zoom level at which two points are both in sight. */
export function convertDeltaToZoom(one: Coordinate, other: Coordinate) {
  const span = Math.abs(one.longitude - other.longitude)
  return span === 0 ? CLOSEST_ZOOM : Math.round(Math.log2(360 / span)) - 2
}

/** In degrees: a few metres, within which phones report the region that a map was given. */
const CLOSE_BY = 1e-4

export const isCloseBy = (one: Coordinate, other: Coordinate) =>
  Math.abs(one.latitude - other.latitude) < CLOSE_BY && Math.abs(one.longitude - other.longitude) < CLOSE_BY

type Degrees = number | null | undefined

const isSet = (value: Degrees) => value !== undefined && value !== null

/** Where the user last looked, or else home. */
export const mapLocation = <Home extends Degrees>(
  homeLatitude: Home,
  homeLongitude: Home,
  mapLatitude?: Degrees,
  mapLongitude?: Degrees,
) =>
  isSet(mapLatitude) && isSet(mapLongitude)
    ? {latitude: mapLatitude as number, longitude: mapLongitude as number}
    : {latitude: homeLatitude, longitude: homeLongitude}
