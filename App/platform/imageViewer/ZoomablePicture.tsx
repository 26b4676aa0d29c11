import {useState} from 'react'
import {StyleSheet, useWindowDimensions} from 'react-native'
import {
  GestureDetector,
  GestureHandlerRootView,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
} from 'react-native-gesture-handler'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import type {ZoomablePictureProps} from './types'

const MAX_SCALE = 4
/** How far down a picture is pulled before letting go of it closes the viewer. */
const DISMISS_DISTANCE = 120

/** Zooms with two fingers and moves with one while it is large; at its own size, pulling it down closes the viewer. */
export function ZoomablePicture({uri, accessibilityLabel, onZoom, onDismiss}: ZoomablePictureProps) {
  const window = useWindowDimensions()
  const [zoomed, setZoomed] = useState(false)
  const scale = useSharedValue(1)
  const x = useSharedValue(0)
  const y = useSharedValue(0)

  const zoom = (large: boolean) => {
    setZoomed(large)
    onZoom(large)
  }
  const settle = () => {
    'worklet'
    const room = (length: number) => ((scale.value - 1) * length) / 2
    const within = (value: number, limit: number) => Math.min(Math.max(value, -limit), limit)
    x.value = withTiming(within(x.value, room(window.width)))
    y.value = withTiming(within(y.value, room(window.height)))
  }

  const pinch = usePinchGesture({
    onUpdate: (event) => {
      scale.value = Math.min(Math.max(scale.value * event.scaleChange, 1), MAX_SCALE)
    },
    onDeactivate: () => {
      settle()
      scheduleOnRN(zoom, scale.value > 1)
    },
  })
  const pan = usePanGesture({
    maxPointers: 1,
    // At its own size only a pull downwards is ours; sideways the finger turns the page.
    activeOffsetX: zoomed ? [-5, 5] : undefined,
    activeOffsetY: zoomed ? [-5, 5] : 15,
    failOffsetX: zoomed ? undefined : [-15, 15],
    onUpdate: (event) => {
      if (scale.value > 1) x.value += event.changeX
      y.value += event.changeY
    },
    onDeactivate: () => {
      if (scale.value === 1 && y.value > DISMISS_DISTANCE) scheduleOnRN(onDismiss)
      else settle()
    },
  })
  const moved = useAnimatedStyle(() => ({
    transform: [{translateX: x.value}, {translateY: y.value}, {scale: scale.value}],
  }))

  return (
    // The modal lies outside the root view of the app, where gestures would otherwise be heard.
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <GestureDetector gesture={useSimultaneousGestures(pinch, pan)}>
        <Animated.Image
          accessible
          accessibilityRole="image"
          accessibilityLabel={accessibilityLabel}
          source={{uri}}
          resizeMode="contain"
          style={[StyleSheet.absoluteFill, moved]}
        />
      </GestureDetector>
    </GestureHandlerRootView>
  )
}
