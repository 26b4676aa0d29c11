import type {Coordinate} from './model.ts'

export const CENTRE: Coordinate = {latitude: 51.5753719, longitude: -0.1230554}

export const KM_PER_DEGREE = 111.195

/** Kilometres between two points. Within a city the earth is flat enough, and a search asks this 10,000 times. */
export function distanceKm(a: Coordinate, b: Coordinate) {
  const north = b.latitude - a.latitude
  const east = (b.longitude - a.longitude) * Math.cos((a.latitude * Math.PI) / 180)
  return Math.sqrt(north * north + east * east) * KM_PER_DEGREE
}
