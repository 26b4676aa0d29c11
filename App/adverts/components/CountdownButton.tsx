/*
 * Draws a ring that empties while the seconds run down, and then offers a close button in place of
 * the number. The hook measures the time left, from which the ring, the number and the end are all
 * derived. One second after zero the parent is told through onCountdownComplete. The parent then
 * has to set countdownComplete, because the button never switches to the close icon by itself.
 */
import {useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import Svg, {Circle} from 'react-native-svg'
import {useTexts} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {CLOSE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** In seconds. */
export const DEFAULT_DURATION = 30
/**
 * Sets how often the ring is redrawn, not how exact the countdown is: the time is taken from the
 * clock, so a late tick loses nothing.
 */
const TICK_MILLISECONDS = 100
const PAUSE_AFTER_ZERO = 1000
const GAP = 2

/** The milliseconds that are left. A duration that changes on the way counts from the start. */
function useCountdown(duration: number, isPaused: boolean) {
  const [elapsed, setElapsed] = useState(0)
  // The last tick mostly overshoots, for example 30,040 ms elapsed of 30,000, so the rest is held
  // at 0. Exactly 0 is what stops the timer and marks the end.
  const left = Math.max(duration * 1000 - elapsed, 0)
  const isRunning = !isPaused && left > 0
  // Depends on isRunning alone, so the interval survives the render that each tick causes and ends
  // on a pause or at zero.
  useEffect(() => {
    if (!isRunning) return
    // Taken afresh on each start, so the length of a pause is never counted as elapsed time.
    let last = Date.now()
    const timer = setInterval(() => {
      const now = Date.now()
      const passed = now - last
      last = now
      // Adds to the state as it is at that moment. The callback outlives many renders, and a value
      // captured from the first would stay at its old count.
      setElapsed((before) => before + passed)
    }, TICK_MILLISECONDS)
    return () => clearInterval(timer)
  }, [isRunning])
  return left
}

interface CountdownButtonProps {
  /** The circle's width and height. */
  size?: number
  borderWidth?: number
  fontSize?: number
  /** In seconds. */
  duration?: number
  countdownPaused: boolean
  countdownComplete: boolean
  /** A moment after zero has shown. */
  onCountdownComplete: () => void
  onRequestClose: () => void
}

/** Counts down to the moment from which it closes what it stands on. */
export function CountdownButton({size = 30, borderWidth = 5, fontSize = 20, ...props}: CountdownButtonProps) {
  const {duration = DEFAULT_DURATION, countdownPaused, countdownComplete, onCountdownComplete, onRequestClose} = props
  const t = useTexts('components.modal.close')
  const left = useCountdown(duration, countdownPaused)
  // Holds the newest callback, so that a parent passing a new function on each render neither
  // restarts the pause after zero nor has an outdated one called.
  const complete = useRef(onCountdownComplete)
  complete.current = onCountdownComplete
  const isOver = left === 0
  // Runs when zero is reached. The timer is cleared if the button unmounts within that second, so
  // a screen that has gone is not called back.
  useEffect(() => {
    if (!isOver) return
    const timer = setTimeout(() => complete.current(), PAUSE_AFTER_ZERO)
    return () => clearTimeout(timer)
  }, [isOver])

  // A stroke is centred on its line, so half of the border lies outside the radius. With size 30
  // and border 5 the radius is 12.5, and the ring just fits its box.
  const radius = (size - borderWidth) / 2
  // The dash is as long as the whole ring and is shifted by the share that has elapsed. With the
  // default sizes the length is about 78.5, so at 15 of 30 seconds the offset is about 39.3 and
  // half the ring is black.
  const length = 2 * Math.PI * radius
  const circle = {cx: size / 2, cy: size / 2, r: radius, strokeWidth: borderWidth, fill: 'none'}
  const iconSize = fontSize + borderWidth
  return (
    <View style={[styles.frame, {borderRadius: size}]}>
      <Svg width={size} height={size} style={styles.circle}>
        <Circle {...circle} stroke={metrics.colors.white} />
        <Circle
          {...circle}
          stroke={metrics.colors.black}
          strokeDasharray={length}
          strokeDashoffset={length * (1 - left / (duration * 1000))}
        />
      </Svg>
      <View style={styles.content}>
        {countdownComplete ? (
          <Pressable accessibilityLabel={t('accessibilityLabel')} hitSlop={GAP * 8} onPress={onRequestClose}>
            <Image source={CLOSE} resizeMode="contain" style={{width: iconSize, height: iconSize}} />
          </Pressable>
        ) : (
          <Text style={{fontSize, lineHeight: fontSize * 1.2}} color="white">
            {Math.ceil(left / 1000)}
          </Text>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {padding: GAP, backgroundColor: metrics.colors.backdrop.light},
  // The countdown starts at the top.
  circle: {transform: [{rotate: '-90deg'}]},
  content: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
})
