/*
 * Draws maps and markers with react-native-maps, behind the same props and handles as the
 * browser's version. Regions pass through drawable on their way in, both as props and in
 * animateToRegion, and press handlers are called without the native event.
 */
import {useImperativeHandle, useRef} from 'react'
import {StyleSheet} from 'react-native'
import NativeMap, {type MapMarker, Marker as NativeMarker, PROVIDER_GOOGLE} from 'react-native-maps'
import {drawable} from './drawable'
import {mapStyle} from './mapStyle'
import type {Coordinate, MapViewProps, MarkerProps} from './types'

/** The system's own map knows where the device is. */
export const noteDevicePosition = (_position: Coordinate) => undefined

/** Fills its parent. */
export function MapView({ref, style, initialRegion, region, customMapStyle = [], onPress, ...props}: MapViewProps) {
  // The caller's ref gets a handle with one method instead of the native map, which is looked up
  // at each call and may be absent.
  const map = useRef<NativeMap>(null)
  useImperativeHandle(ref, () => ({
    animateToRegion: (target, milliseconds) => map.current?.animateToRegion(drawable(target), milliseconds),
  }))
  return (
    <NativeMap
      {...props}
      ref={map}
      provider={PROVIDER_GOOGLE}
      style={[StyleSheet.absoluteFill, style]}
      initialRegion={initialRegion && drawable(initialRegion)}
      region={region && drawable(region)}
      customMapStyle={[...mapStyle, ...customMapStyle]}
      onPress={onPress && (() => onPress())}
    />
  )
}

/**
 * Without onPress the native marker gets undefined and no empty handler.
 */
export function Marker({ref, onPress, image, ...props}: MarkerProps) {
  const marker = useRef<MapMarker>(null)
  useImperativeHandle(ref, () => ({redraw: () => marker.current?.redraw()}))
  return (
    <NativeMarker {...props} ref={marker} image={image as number | undefined} onPress={onPress && (() => onPress())} />
  )
}
