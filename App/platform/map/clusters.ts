import Supercluster, {type ClusterFeature, type PointFeature} from 'supercluster'
import type {Coordinate, MapRegion} from './types'

/** The side of a tile in layout points; the whole world is one tile at zoom 0. */
const TILE_SIZE = 256
/** Markers closer than this, in layout points, become one cluster. */
const RADIUS = 56

/** A marker as the index sees it: `position` tells which of the map's children it is. */
interface Member {
  id?: string | number
  position: number
}

export interface MarkerPoint extends Member {
  coordinate: Coordinate
}

export type Leaf = PointFeature<Member>
export type ClusterPoint = ClusterFeature<Member> | Leaf

export interface ClusterIndex {
  /** The markers in a cluster. */
  getLeaves: (clusterId: number, limit?: number) => Leaf[]
}

/** The part of the map whose markers are drawn, and the zoom level at which they are grouped. */
export interface Drawn {
  /** West, south, east, north. */
  box: [number, number, number, number]
  zoom: number
}

export function groupMarkers(points: readonly MarkerPoint[], maxZoom: number) {
  const index = new Supercluster<Member, Member>({radius: RADIUS, extent: TILE_SIZE, maxZoom})
  return index.load(
    points.map(({coordinate: {latitude, longitude}, id, position}) => ({
      type: 'Feature',
      geometry: {type: 'Point', coordinates: [longitude, latitude]},
      properties: {id, position},
    })),
  )
}

const zoomOf = ({longitudeDelta}: MapRegion, width: number) =>
  Math.round(Math.log2(((360 / longitudeDelta) * width) / TILE_SIZE))

/** In maps: half of one, and a quarter more on every side, so that small moves need nothing new. */
const REACH = 0.75

export function drawnFor(region: MapRegion, width: number): Drawn {
  const {latitude, longitude} = region
  const across = region.longitudeDelta * REACH
  const down = region.latitudeDelta * REACH
  return {
    box: [longitude - across, Math.max(-90, latitude - down), longitude + across, Math.min(90, latitude + down)],
    zoom: zoomOf(region, width),
  }
}

/** Whether everything in the region is drawn already. */
export function isDrawn({box: [west, south, east, north], zoom}: Drawn, region: MapRegion, width: number) {
  const {latitude, longitude, latitudeDelta, longitudeDelta} = region
  return (
    zoom === zoomOf(region, width) &&
    longitude - longitudeDelta / 2 >= west &&
    longitude + longitudeDelta / 2 <= east &&
    Math.max(-90, latitude - latitudeDelta / 2) >= south &&
    Math.min(90, latitude + latitudeDelta / 2) <= north
  )
}

const isSame = (one: MarkerPoint, other?: MarkerPoint) =>
  one.id === other?.id &&
  one.position === other?.position &&
  one.coordinate.latitude === other.coordinate.latitude &&
  one.coordinate.longitude === other.coordinate.longitude

/** Groups anew only when a marker has come, gone or moved, however often its map is drawn. */
export function createGrouping() {
  let known: readonly MarkerPoint[] = []
  let knownZoom = 0
  let index = groupMarkers([], 0)
  return (points: readonly MarkerPoint[], maxZoom: number) => {
    const isKnown =
      maxZoom === knownZoom && points.length === known.length && points.every((point, at) => isSame(point, known[at]))
    if (!isKnown) {
      index = groupMarkers(points, maxZoom)
      known = points
      knownZoom = maxZoom
    }
    return index
  }
}
