import type {Coordinate, MapRegion} from './types'

/** The side of a tile in layout points; the whole world is one tile at zoom 0. */
export const TILE_SIZE = 256
export const MAX_ZOOM = 19

/** A span of zero asks for the closest look; phones crash on it. */
const CLOSEST_SPAN = 0.001
const STEEPEST_LATITUDE = 85

export interface Size {
  width: number
  height: number
}

/** A place on the flat map: the world reaches from 0 to 1 in both directions. */
export interface WorldPoint {
  x: number
  y: number
}

/** What a map looks at. */
export interface View extends WorldPoint {
  zoom: number
}

const within = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value))

export function toWorld({latitude, longitude}: Coordinate): WorldPoint {
  const sine = Math.sin((within(latitude, -STEEPEST_LATITUDE, STEEPEST_LATITUDE) * Math.PI) / 180)
  return {x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)}
}

export const toCoordinate = ({x, y}: WorldPoint): Coordinate => ({
  latitude: (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI,
  longitude: (x - 0.5) * 360,
})

/** The width of the whole world in layout points. */
export const worldSize = (zoom: number) => TILE_SIZE * 2 ** zoom

export const clampZoom = (zoom: number, {width, height}: Size, maxZoom = MAX_ZOOM) =>
  // No grey beyond the poles, and never the same continent twice.
  within(zoom, Math.max(0, Math.log2(Math.max(width, height) / TILE_SIZE)), maxZoom)

/** Brings a view back onto the world. */
export function clampView({x, y, zoom}: View, size: Size, maxZoom?: number): View {
  const allowed = clampZoom(zoom, size, maxZoom)
  const halfHeight = size.height / 2 / worldSize(allowed)
  return {x: x - Math.floor(x), y: within(y, halfHeight, 1 - halfHeight), zoom: allowed}
}

/** The closest view that still shows the whole region. */
export function viewOfRegion(region: MapRegion, size: Size, maxZoom?: number): View {
  const {latitude, latitudeDelta, longitudeDelta} = drawable(region)
  const top = toWorld({latitude: latitude + latitudeDelta / 2, longitude: 0}).y
  const bottom = toWorld({latitude: latitude - latitudeDelta / 2, longitude: 0}).y
  const pointsPerWorld = Math.min(size.width / (longitudeDelta / 360), size.height / (bottom - top))
  return clampView({...toWorld(region), zoom: Math.log2(pointsPerWorld / TILE_SIZE)}, size, maxZoom)
}

export function regionOfView({x, y, zoom}: View, {width, height}: Size): MapRegion {
  const world = worldSize(zoom)
  const {latitude: north} = toCoordinate({x, y: y - height / 2 / world})
  const {latitude: south} = toCoordinate({x, y: y + height / 2 / world})
  return {...toCoordinate({x, y}), latitudeDelta: north - south, longitudeDelta: (width / world) * 360}
}

/** The region as maps can draw it. */
export const drawable = (region: MapRegion): MapRegion => ({
  ...region,
  latitudeDelta: within(region.latitudeDelta || 0, CLOSEST_SPAN, 2 * STEEPEST_LATITUDE),
  longitudeDelta: within(region.longitudeDelta || 0, CLOSEST_SPAN, 360),
})

/** The view after it has been dragged by so many layout points. */
export const moved = ({x, y, zoom}: View, across: number, down: number): View => ({
  x: x - across / worldSize(zoom),
  y: y - down / worldSize(zoom),
  zoom,
})

/** Zooms so that what lies at `at`, measured from the middle of the map, stays there. */
export function zoomed(view: View, levels: number, at: WorldPoint = {x: 0, y: 0}): View {
  const pulled = moved(view, -at.x, -at.y)
  return moved({...pulled, zoom: view.zoom + levels}, at.x, at.y)
}

/** A view on the straight way between two others. A zoom around a point keeps that point still all the way. */
export function between(from: View, to: View, share: number): View {
  const levels = to.zoom - from.zoom
  const progress = Math.abs(levels) < 1e-6 ? share : (1 - 2 ** (-levels * share)) / (1 - 2 ** -levels)
  // The short way round the world.
  const across = to.x - from.x - Math.round(to.x - from.x)
  return {x: from.x + across * progress, y: from.y + (to.y - from.y) * progress, zoom: from.zoom + levels * share}
}
