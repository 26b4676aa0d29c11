export interface Coordinate {
  latitude: number | string
  longitude: number | string
}

/** The values of the account's preference "distance". */
export const PREFERENCE = Object.freeze({KM: 'km', MILE: 'mi'} as const)

export type DistancePreference = (typeof PREFERENCE)[keyof typeof PREFERENCE]

export const KILOMETRE = 'KILOMETRE'
export const METRE = 'METRE'
export const MILE = 'MILE'
export const FEET = 'FEET'

export interface Distance {
  /** The number to show, with a full stop whatever the language. */
  distance: string
  unit: typeof KILOMETRE | typeof METRE | typeof MILE | typeof FEET
}

export const FEET_IN_MILE = 5280
export const METRES_IN_KILOMETRE = 1000
/** Feet are shown in steps of this many. */
export const ROUNDING_NUMBER = 5
/** How far a person walks in a minute. */
export const METRES_PER_MINUTE = 100

const EARTH_RADIUS = {km: 6371, mi: 3960, metre: 6371000}

export const toRadians = (degrees: number) => (degrees * Math.PI) / 180

/** The distance along the earth's surface; not a number when a coordinate is missing. */
export function getHaversineDistance(origin: Coordinate, target: Coordinate, unit: keyof typeof EARTH_RADIUS = 'km') {
  const radians = (value: number | string) => toRadians(Number.parseFloat(String(value)))
  const [latitude1, latitude2] = [radians(origin.latitude), radians(target.latitude)]
  const latitudeHalf = Math.sin((latitude2 - latitude1) / 2)
  const longitudeHalf = Math.sin((radians(target.longitude) - radians(origin.longitude)) / 2)
  const a = latitudeHalf ** 2 + longitudeHalf ** 2 * Math.cos(latitude1) * Math.cos(latitude2)
  return EARTH_RADIUS[unit] * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a))
}

/** The distance as people of that preference read it, in the smaller unit when they are near. */
export function getDistance(
  origin: Coordinate,
  target: Coordinate,
  unit: DistancePreference = PREFERENCE.KM,
): Distance {
  const distance = getHaversineDistance(origin, target, unit)
  if (unit === PREFERENCE.KM) {
    return distance < 1
      ? {distance: String(Math.round(distance * METRES_IN_KILOMETRE)), unit: METRE}
      : {distance: distance.toFixed(1), unit: KILOMETRE}
  }
  return distance < 0.1
    ? {distance: String(Math.ceil((distance * FEET_IN_MILE) / ROUNDING_NUMBER) * ROUNDING_NUMBER), unit: FEET}
    : {distance: distance.toFixed(1), unit: MILE}
}

export const getDistanceInMetres = (origin: Coordinate, target: Coordinate) =>
  String(Math.round(getHaversineDistance(origin, target) * METRES_IN_KILOMETRE))

export const getWalkingMinutes = (origin: Coordinate, target: Coordinate) =>
  Math.round(Number(getDistanceInMetres(origin, target)) / METRES_PER_MINUTE)
