/*
 * Turns a drag to the right, or a press by keyboard or screen reader, into one confirmation. The
 * control measures its own width, from which useThumb gets the distance the thumb may travel. The
 * drag handlers, the nudge and the confirmation share one animated position and one flag, and once
 * that flag is set they do nothing more to the thumb.
 */
import {useRef, useState} from 'react'
import {Animated, StyleSheet, View, type ViewProps} from 'react-native'
import {isWeb} from '@/platform/checks'
import {Draggable} from '@/platform/draggable'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {Image} from '@/ui/Image'
import {SWIPE_BUTTON_OVAL} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/** The share of the way that the thumb has to go. */
const FAR_ENOUGH = 0.7
/**
 * How far a mere press moves the thumb before it slides back.
 */
const NUDGE = 28
const MILLISECONDS = 200

interface SwipeButtonProps {
  title: string
  /** What to do, for those who cannot see it. */
  hint?: string
  /** Called once. */
  onSwipeSuccess?: () => void
  onSwipeStart?: () => void
  onSwipeFail?: () => void
}

/** Moves the thumb. It stays at the end when it has got there. */
function useThumb(travel: number, {onSwipeSuccess, onSwipeStart, onSwipeFail}: SwipeButtonProps) {
  // These outlive renders without causing any: a drag moves the thumb directly, and the handlers
  // read the latest values even if they were made in an earlier render.
  const x = useRef(new Animated.Value(0)).current
  const reached = useRef(0)
  // Never set back, so a button that is to be used again has to be mounted anew.
  const isDone = useRef(false)

  // The native driver can animate transforms, and x feeds nothing else. With reduced motion the
  // duration is 0, yet the end position and the callback remain.
  const slide = (toValue: number, duration = MILLISECONDS) =>
    Animated.timing(x, {toValue, duration: prefersReducedMotion() ? 0 : duration, useNativeDriver: !isWeb()})
  const confirm = () => {
    if (isDone.current) return
    // Set before the slide, so a second press or drag during the animation cannot confirm again.
    isDone.current = true
    // Success is told when the thumb has arrived; a slide that was interrupted tells nothing.
    slide(travel).start(({finished}) => finished && onSwipeSuccess?.())
  }
  const start = () => {
    reached.current = 0
    if (!isDone.current) onSwipeStart?.()
  }
  const move = (distance: number) => {
    if (isDone.current) return
    // Keeps the thumb on its rail. With a travel of 232, a distance of 250 counts as 232 and one
    // of -10 as 0.
    reached.current = Math.min(Math.max(distance, 0), travel)
    x.setValue(reached.current)
  }
  const letGo = () => {
    if (isDone.current) return
    // Where the thumb was last decides, not the farthest point: with a travel of 232 the limit is
    // 162.4, so 170 confirms and 150 slides back.
    if (reached.current >= travel * FAR_ENOUGH) return confirm()
    slide(0).start()
    onSwipeFail?.()
  }
  /** Shows whoever only presses which way it goes. */
  const nudge = () => {
    if (!isDone.current) Animated.sequence([slide(NUDGE), slide(0)]).start()
  }
  return {x, confirm, nudge, drag: {onStart: start, onMove: move, onEnd: letGo}}
}

/** Confirms what must not happen by mistake: its thumb is dragged to the right. Keyboards and screen readers press it. */
export function SwipeButton(props: SwipeButtonProps) {
  const {title, hint} = props
  const [width, setWidth] = useState(0)
  // A width of 300 leaves 300 - 56 - 12 = 232 to travel. Before the first layout the width is 0,
  // and the lower bound keeps the travel from being negative.
  const {x, confirm, nudge, drag} = useThumb(Math.max(width - THUMB.width - 2 * GAP, 0), props)
  const spoken: ViewProps = {accessibilityRole: 'button', accessibilityLabel: title, accessibilityHint: hint}
  const forReaders: ViewProps = {
    ...spoken,
    accessible: true,
    accessibilityActions: [{name: 'activate'}],
    onAccessibilityAction: confirm,
  }
  // The fill is as wide as the control but begins far to the left. At a width of 300 its right
  // edge is at 68, just past the thumb, and the full travel of 232 brings it to 300.
  return (
    <View
      {...(!isWeb() && forReaders)}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      style={styles.control}
    >
      <Draggable atOnce {...drag}>
        <Pressable
          triggerOpacity={false}
          accessible={false}
          aria-hidden
          tabIndex={-1}
          onPress={nudge}
          style={styles.rail}
        >
          <Animated.View
            style={[styles.fill, {width, left: THUMB.width + 2 * GAP - width, transform: [{translateX: x}]}]}
          />
          <Text weight="medium" hexColor={colors.core.primary} align="center" style={styles.title}>
            {title}
          </Text>
          <Animated.View style={[styles.thumb, {transform: [{translateX: x}]}]}>
            <Image source={SWIPE_BUTTON_OVAL} style={THUMB} />
          </Animated.View>
        </Pressable>
      </Draggable>
      {isWeb() && <Pressable {...spoken} onPress={confirm} style={styles.button} />}
    </View>
  )
}

const THUMB = {width: 56, height: 44}
const GAP = 6
const HEIGHT = THUMB.height + 2 * GAP

const styles = StyleSheet.create({
  control: {width: '100%', borderRadius: HEIGHT},
  rail: {
    width: '100%',
    height: HEIGHT,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: HEIGHT,
    backgroundColor: metrics.colors.white,
  },
  fill: {position: 'absolute', top: 0, bottom: 0, borderRadius: HEIGHT, backgroundColor: metrics.colors.lighterPink},
  title: {paddingLeft: THUMB.width + GAP, paddingRight: metrics.spacing},
  thumb: {position: 'absolute', left: GAP, top: GAP},
  // Lets the pointer through to the thumb.
  button: {position: 'absolute', inset: 0, borderRadius: HEIGHT, pointerEvents: 'none'},
})
