import {type ComponentRef, useContext, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react'
import {Image, Pressable, StyleSheet, View, type ViewStyle} from 'react-native'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {colors} from '@/ui/theme/colors'
import {useDevicePosition} from './devicePosition'
import {listenToGestures} from './gestures'
import {regionOfView, toWorld, viewOfRegion} from './mercator'
import {createTiles} from './tiles'
import type {MapRegion, MapViewProps, MarkerProps} from './types'
import {createWebMap, WebMapContext} from './webMap'

export {noteDevicePosition} from './devicePosition'

const ANIMATION = 500
const WHOLE_WORLD: MapRegion = {latitude: 0, longitude: 0, latitudeDelta: 170, longitudeDelta: 360}
/** A pin points with the middle of its lower edge. */
const PIN = {x: 0.5, y: 1}

/** In browsers, views are elements. */
type ViewElement = ComponentRef<typeof View>
const elementOf = (view: ViewElement | null) => view as unknown as HTMLElement

/** Fills its parent. It has the names and habits of the phones' map. */
export function MapView(props: MapViewProps) {
  const {ref, children, style, testID, accessibilityLabel, region, scrollEnabled = true, showsUserLocation} = props
  const latest = useRef(props)
  const frame = useRef<ViewElement>(null)
  const ground = useRef<ViewElement>(null)
  const [map] = useState(() => {
    const tell = (listener: 'onRegionChange' | 'onRegionChangeComplete') => () => {
      const {view, size, isGesture} = created.camera
      latest.current[listener]?.(regionOfView(view, size), {isGesture})
    }
    const created = createWebMap({
      onMove: tell('onRegionChange'),
      onRest: tell('onRegionChangeComplete'),
      fadesMarkers: () => latest.current.animatesMarkers === true,
    })
    return created
  })
  const {camera} = map

  useLayoutEffect(() => {
    latest.current = props
  })

  useLayoutEffect(() => {
    const element = elementOf(frame.current)
    const tiles = createTiles(elementOf(ground.current), EnvironmentConfig.MAP_TILES_URL)
    map.setGround(tiles)
    const measure = () => {
      const size = {width: element.clientWidth, height: element.clientHeight}
      if (!size.width || !size.height) return
      const {region: shown, initialRegion = WHOLE_WORLD, maxZoomLevel} = latest.current
      const view = camera.size.width ? camera.view : viewOfRegion(shown ?? initialRegion, size, maxZoomLevel)
      map.reset(size, view, maxZoomLevel)
    }
    measure()
    const observer = new ResizeObserver(measure)
    observer.observe(element)
    const endGestures = listenToGestures(element, camera, {canPan: () => latest.current.scrollEnabled !== false})
    return () => {
      observer.disconnect()
      endGestures()
      camera.stop()
      map.setGround()
      tiles.remove()
    }
  }, [map, camera])

  const {latitude, longitude, latitudeDelta, longitudeDelta} = region ?? {}
  // biome-ignore lint/correctness/useExhaustiveDependencies: callers build a new region at each render; its values count.
  useEffect(() => {
    const {size} = camera
    if (region && size.width) map.reset(size, viewOfRegion(region, size, latest.current.maxZoomLevel))
  }, [map, camera, latitude, longitude, latitudeDelta, longitudeDelta])

  useImperativeHandle(ref, () => ({
    animateToRegion(target, milliseconds = ANIMATION) {
      if (camera.size.width)
        camera.animateTo(viewOfRegion(target, camera.size, latest.current.maxZoomLevel), milliseconds)
    },
  }))

  return (
    <View
      ref={frame}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      role={scrollEnabled ? 'application' : 'img'}
      tabIndex={scrollEnabled ? 0 : undefined}
      style={[StyleSheet.absoluteFill, styles.frame, scrollEnabled ? styles.pannable : styles.still, style]}
      {...{onClick: () => props.onPress?.()}}
    >
      <View ref={ground} aria-hidden style={styles.layer} />
      <WebMapContext value={map}>
        {showsUserLocation && <DevicePosition />}
        {children}
      </WebMapContext>
    </View>
  )
}

function DevicePosition() {
  const position = useDevicePosition()
  if (!position) return null
  return (
    <Marker coordinate={position} anchor={{x: 0.5, y: 0.5}}>
      <View style={styles.device} />
    </Marker>
  )
}

export function Marker({ref, children, coordinate, anchor = PIN, image, onPress, zIndex, ...props}: MarkerProps) {
  const {style, accessibilityLabel, testID} = props
  const map = useContext(WebMapContext)
  const holder = useRef<ViewElement>(null)
  const {latitude, longitude} = coordinate
  useLayoutEffect(
    () => map?.attach(elementOf(holder.current), toWorld({latitude, longitude})),
    [map, latitude, longitude],
  )
  // Browsers show every change at once.
  useImperativeHandle(ref, () => ({redraw: () => undefined}))

  const standing: ViewStyle = {transform: [{translateX: `${-anchor.x * 100}%`}, {translateY: `${-anchor.y * 100}%`}]}
  const content = image ? <Image source={image} /> : children
  return (
    <View ref={holder} style={[styles.marker, {zIndex}]}>
      {onPress ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          testID={testID}
          onPress={onPress}
          style={[standing, style]}
        >
          {content}
        </Pressable>
      ) : (
        <View testID={testID} style={[styles.idle, standing, style]}>
          {content}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden', backgroundColor: '#f5f2ed', userSelect: 'none', outlineOffset: -3},
  pannable: {touchAction: 'none', cursor: 'grab'} as unknown as ViewStyle,
  still: {touchAction: 'pan-x pan-y'} as unknown as ViewStyle,
  layer: {position: 'absolute', top: 0, left: 0, pointerEvents: 'none'},
  // As wide as its content, wherever on the map it stands.
  marker: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 'max-content',
    willChange: 'transform',
  } as unknown as ViewStyle,
  idle: {pointerEvents: 'none'},
  device: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: colors.base.white,
    backgroundColor: '#2f7de1',
    boxShadow: '0 0 0 10px rgba(47, 125, 225, 0.18), 0 1px 4px rgba(0, 0, 0, 0.35)',
  },
})
