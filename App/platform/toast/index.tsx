import {type ComponentType, useEffect, useRef, useSyncExternalStore} from 'react'
import {Animated, Pressable, StyleSheet} from 'react-native'
import {isWeb} from '../checks'
import {prefersReducedMotion} from '../reducedMotion'
import {TopLayer} from './TopLayer'

export interface ToastRequest<Type extends string = string> {
  type: Type
  text1: string
  /** How long it stays, in milliseconds. */
  duration?: number
  /** Comes down from the top, as the system's own notifications do. */
  isAtTop?: boolean
}

export interface ToastBoxProps {
  text: string
  isAtTop?: boolean
}

export interface ToastHostProps {
  /** What draws each type of toast. A request of any other type shows nothing. */
  types: Readonly<Record<string, ComponentType<ToastBoxProps>>>
  bottomOffset?: number
}

const STAYS = 4000
const MOVES = 250

/** The toast on screen. A new object for each request, so that the same text shown twice counts as two toasts. */
let current: ToastRequest | undefined
let timer: ReturnType<typeof setTimeout> | undefined
const listeners = new Set<() => void>()

function change(next: ToastRequest | undefined) {
  clearTimeout(timer)
  current = next
  for (const listener of listeners) listener()
}

export function showToast(request: ToastRequest) {
  change({...request})
  timer = setTimeout(hideToast, request.duration ?? STAYS)
}

export const hideToast = () => change(undefined)

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

const getCurrent = () => current

/** Draws whatever toast is asked for, over everything else. Mount it once, after the main tree. */
export function ToastHost({types, bottomOffset = 0}: ToastHostProps) {
  const toast = useSyncExternalStore(subscribe, getCurrent, getCurrent)
  const Box = toast && types[toast.type]
  const shown = useRef(new Animated.Value(0)).current

  // biome-ignore lint/correctness/useExhaustiveDependencies: each toast comes in anew, also over an earlier one.
  useEffect(() => {
    shown.setValue(0)
    const duration = prefersReducedMotion() ? 0 : MOVES
    Animated.timing(shown, {toValue: 1, duration, useNativeDriver: !isWeb()}).start()
  }, [toast, shown])

  if (!toast || !Box) return null
  const translateY = shown.interpolate({inputRange: [0, 1], outputRange: [toast.isAtTop ? -60 : 60, 0]})
  const place = toast.isAtTop ? {top: 0} : {bottom: bottomOffset}
  return (
    <TopLayer>
      <Animated.View
        accessibilityLiveRegion="polite"
        style={[styles.host, place, {opacity: shown, transform: [{translateY}]}]}
      >
        <Pressable accessibilityRole="alert" onPress={hideToast}>
          <Box text={toast.text1} isAtTop={toast.isAtTop} />
        </Pressable>
      </Animated.View>
    </TopLayer>
  )
}

const styles = StyleSheet.create({host: {position: 'absolute', left: 0, right: 0, zIndex: 1000}})
