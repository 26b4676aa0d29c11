/*
 * Draws the map in browsers: a frame element holds a WebMap, whose code is loaded on demand, and
 * React children are rendered into its viewport through a portal. The map arrives in state, and
 * the effects that depend on it then apply the scroll setting, the region and a journey asked for
 * earlier. Markers find the map through context and hand it their element and coordinate.
 */
import {
  type ComponentRef,
  createContext,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import {createPortal} from 'react-dom'
import {Image, Pressable, StyleSheet, View, type ViewStyle} from 'react-native'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {logger} from '@/core/log'
import {keepTrying} from '@/core/startup/keepTrying'
import {colors} from '@/ui/theme/colors'
import {useDevicePosition} from './devicePosition'
import type {MapRegion, MapViewProps, MarkerProps, MoveDetails} from './types'
import type {WebMap} from './webMap'

export {noteDevicePosition} from './devicePosition'

const log = logger('app:platform:map')

const ANIMATION = 500
/**
 * Shown when the caller gives neither region nor initialRegion.
 */
const WHOLE_WORLD: MapRegion = {latitude: 0, longitude: 0, latitudeDelta: 170, longitudeDelta: 360}
/** A pin points with the middle of its lower edge. */
const PIN = {x: 0.5, y: 1}

/** In browsers, views are elements. */
type ViewElement = ComponentRef<typeof View>
const elementOf = (view: ViewElement | null) => view as unknown as HTMLElement

const WebMapContext = createContext<WebMap | undefined>(undefined)

/** The map in the element, once its code is there. */
function useWebMap(frame: {current: ViewElement | null}, props: MapViewProps) {
  // Holds the props of the latest render, so that the map's listeners, made once, still call the
  // current handlers.
  const latest = useRef(props)
  useLayoutEffect(() => {
    latest.current = props
  })
  // Kept in state so that the promise stays the same across renders; a new one would make the
  // effect below end the map and build another.
  const [code] = useState(() => keepTrying(() => import('./webMap')))
  const [map, setMap] = useState<WebMap>()
  useEffect(() => {
    let created: WebMap | undefined
    // Turned off at unmount, so that code arriving later does not build a map in a frame that is
    // gone.
    let isWanted = true
    const start = ({createWebMap}: Awaited<typeof code>) => {
      if (!isWanted) return
      const {region, initialRegion = WHOLE_WORLD, maxZoomLevel} = latest.current
      const tell =
        (listener: 'onRegionChange' | 'onRegionChangeComplete') => (shown: MapRegion, details: MoveDetails) =>
          latest.current[listener]?.(shown, details)
      created = createWebMap(elementOf(frame.current), {
        tiles: EnvironmentConfig.MAP_TILES_URL,
        region: region ?? initialRegion,
        maxZoom: maxZoomLevel,
        onMove: tell('onRegionChange'),
        onRest: tell('onRegionChangeComplete'),
        fadesMarkers: () => latest.current.animatesMarkers === true,
      })
      setMap(created)
      latest.current.onMapReady?.()
    }
    // Also catches what createWebMap or onMapReady throws, so onFail covers more than a failed
    // download.
    code.then(start).catch((failure: unknown) => {
      log('The map cannot start', failure)
      latest.current.onFail?.()
    })
    return () => {
      isWanted = false
      created?.end()
    }
  }, [frame, code])
  return map
}

/** Fills its parent. It has the names and habits of the phones' map. */
export function MapView(props: MapViewProps) {
  const {ref, children, style, testID, accessibilityLabel, region, scrollEnabled = true, showsUserLocation} = props
  const frame = useRef<ViewElement>(null)
  const map = useWebMap(frame, props)
  // Where the app has sent the map before it was there.
  const awaited = useRef<MapRegion>(undefined)

  // Depends on map too, because a setting made before the map was there has to be applied once it
  // is.
  useLayoutEffect(() => map?.setStill(!scrollEnabled), [map, scrollEnabled])

  const {latitude, longitude, latitudeDelta, longitudeDelta} = region ?? {}
  // biome-ignore lint/correctness/useExhaustiveDependencies: callers build a new region at each render; its values count.
  useEffect(() => {
    if (region) map?.show(region)
  }, [map, latitude, longitude, latitudeDelta, longitudeDelta])

  // Stands after the effect that shows region: effects run in order, so when the map arrives, the
  // awaited journey starts from that region and is not overridden by it.
  useEffect(() => {
    if (awaited.current) map?.animateTo(awaited.current, ANIMATION)
  }, [map])

  // Until the map is there, a later target replaces an earlier one.
  useImperativeHandle(ref, () => ({
    animateToRegion(target, milliseconds = ANIMATION) {
      if (map) map.animateTo(target, milliseconds)
      else awaited.current = target
    },
  }))

  // Children wait for the map, as the viewport they are rendered into belongs to it. Through the
  // portal they keep their React context.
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
      {map &&
        createPortal(
          <WebMapContext value={map}>
            {showsUserLocation && <DevicePosition />}
            {children}
          </WebMapContext>,
          map.viewport,
        )}
    </View>
  )
}

function DevicePosition() {
  // Undefined until noteDevicePosition has been called, and again drawn anew whenever it is.
  const position = useDevicePosition()
  if (!position) return null
  return (
    <Marker coordinate={position} anchor={{x: 0.5, y: 0.5}}>
      <View style={styles.device} />
    </Marker>
  )
}

/**
 * Two elements share the work: the outer holder is what the map gets to place, and the inner one
 * is shifted by the anchor, so neither transform overwrites the other.
 */
export function Marker({ref, children, coordinate, anchor = PIN, image, onPress, zIndex, ...props}: MarkerProps) {
  const {style, accessibilityLabel, testID} = props
  const map = useContext(WebMapContext)
  const holder = useRef<ViewElement>(null)
  const {latitude, longitude} = coordinate
  // Takes the two numbers, so a new but equal coordinate object does not attach the marker again.
  // What attach returns becomes the effect's cleanup.
  useLayoutEffect(() => map?.attach(elementOf(holder.current), {latitude, longitude}), [map, latitude, longitude])
  // Browsers show every change at once.
  useImperativeHandle(ref, () => ({redraw: () => undefined}))

  // Percentages refer to the element's own size: the default pin moves by -50% across and -100%
  // down, which puts its lower middle on the place.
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

/**
 * touchAction decides who gets a finger's movement: none leaves it to the gesture code, while
 * pan-x pan-y lets the page scroll over a still map. Markers without onPress let presses through
 * to what lies beneath.
 */
const styles = StyleSheet.create({
  frame: {overflow: 'hidden', backgroundColor: '#f5f2ed', userSelect: 'none', outlineOffset: -3},
  pannable: {touchAction: 'none', cursor: 'grab'} as unknown as ViewStyle,
  still: {touchAction: 'pan-x pan-y'} as unknown as ViewStyle,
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
