import {
  Children,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type RefObject,
  startTransition,
  useMemo,
  useState,
} from 'react'
import {LayoutAnimation, useWindowDimensions} from 'react-native'
import {isIOS} from '../checks'
import {type ClusterIndex, type ClusterPoint, createGrouping, drawnFor, isDrawn} from './clusters'
import {drawable} from './drawable'
import {MapView} from './index'
import type {MapRegion, MapViewProps, MarkerProps, MoveDetails} from './types'

const MAX_CLUSTER_ZOOM = 16

export interface Cluster {
  id: number
  /** Longitude first. */
  geometry: {coordinates: number[]}
  properties: {point_count: number}
}

interface ClusteredMapProps extends Omit<MapViewProps, 'initialRegion'> {
  initialRegion: MapRegion
  renderCluster: (cluster: Cluster & {onPress: () => void}) => ReactNode
  onClusterPress?: (cluster: Cluster) => void
  /** Receives the index that tells which markers a cluster holds. */
  superClusterRef?: RefObject<ClusterIndex | null>
  /** Lets markers fade when they join or leave a cluster. */
  animationEnabled?: boolean
}

type MarkerElement = ReactElement<MarkerProps & {id?: string | number; cluster?: boolean}>

const isMarker = (child: ReactNode): child is MarkerElement =>
  isValidElement<Partial<MarkerProps> & {cluster?: boolean}>(child) &&
  child.props.coordinate !== undefined &&
  child.props.cluster !== false

/** A map that draws markers that lie close together as one, and of all markers only those in sight. */
export function ClusteredMapView(props: ClusteredMapProps) {
  const {children, renderCluster, onClusterPress, superClusterRef, animationEnabled, onRegionChange, ...rest} = props
  const {initialRegion, maxZoomLevel = MAX_CLUSTER_ZOOM} = rest
  const {width} = useWindowDimensions()
  const [group] = useState(createGrouping)
  const [drawn, setDrawn] = useState(() => drawnFor(drawable(initialRegion), width))

  function follow(region: MapRegion, details: MoveDetails) {
    onRegionChange?.(region, details)
    if (isDrawn(drawn, region, width)) return
    if (animationEnabled && isIOS()) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    // New markers may take longer than a frame, and the map must not wait for them.
    startTransition(() => setDrawn(drawnFor(region, width)))
  }

  const {markers, others, index} = useMemo(() => {
    const all = Children.toArray(children)
    const markers = all.filter(isMarker)
    const points = markers.map(({props: {id, coordinate}}, position) => ({id, coordinate, position}))
    return {markers, others: all.filter((child) => !isMarker(child)), index: group(points, maxZoomLevel)}
  }, [children, group, maxZoomLevel])
  // Read while clusters are drawn, so an effect would set it too late.
  if (superClusterRef) superClusterRef.current = index

  const drawFeature = useMemo(() => {
    // What stays in sight keeps its element, and so is not drawn again.
    const known = new Map<number, ReactNode>()
    return (feature: ClusterPoint) => {
      const {geometry, properties} = feature
      if (!('cluster_id' in properties)) return markers[properties.position]
      const id = properties.cluster_id
      const cluster = {id, geometry, properties}
      if (!known.has(id)) known.set(id, renderCluster({...cluster, onPress: () => onClusterPress?.(cluster)}))
      return known.get(id)
    }
  }, [markers, renderCluster, onClusterPress])

  return (
    <MapView {...rest} onRegionChange={follow} animatesMarkers={animationEnabled}>
      {others}
      {index.getClusters(drawn.box, drawn.zoom).map(drawFeature)}
    </MapView>
  )
}
