import type {MapRegion} from './types'

/** A span of zero asks for the closest look; phones crash on it. */
const CLOSEST_SPAN = 0.001
/** Towards the poles a flat map grows without end. */
const STEEPEST_LATITUDE = 85

const within = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value))

/** The region as maps can draw it. */
export const drawable = (region: MapRegion): MapRegion => ({
  ...region,
  latitudeDelta: within(region.latitudeDelta || 0, CLOSEST_SPAN, 2 * STEEPEST_LATITUDE),
  longitudeDelta: within(region.longitudeDelta || 0, CLOSEST_SPAN, 360),
})
