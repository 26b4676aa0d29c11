/*
 * Shows a strip that slides up over its screen and then leaves that screen again. Focus drives it:
 * gaining focus starts the slide and a timer, and the timer or a press runs the same `close`,
 * which slides the strip out and only then goes back.
 */
import {useIsFocused, useNavigation} from '@react-navigation/native'
import {type ReactNode, useCallback, useEffect, useRef} from 'react'
import {Animated, Pressable, StyleSheet} from 'react-native'
import {isWeb} from '@/platform/checks'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {SLIDE_DISTANCE} from './banner'
import {Clearance} from './SafeArea'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'

/**
 * Counted from the start of the slide in: of 2000 ms the strip stands still for about 1700.
 */
export const CLOSE_TIMEOUT = 2000
const SLIDE_MILLISECONDS = 300

/** Slides in whenever its screen is in front, and closes that once: by a press, or by itself after a while. */
function useBanner() {
  const navigation = useNavigation()
  const isOpen = useIsFocused()
  const isClosing = useRef(false)
  const translateY = useRef(new Animated.Value(SLIDE_DISTANCE)).current
  const slide = useCallback(
    (toValue: number, then?: () => void) => {
      // A duration of 0 still runs `then`, so closing also works with reduced motion.
      const duration = prefersReducedMotion() ? 0 : SLIDE_MILLISECONDS
      Animated.timing(translateY, {toValue, duration, useNativeDriver: !isWeb()}).start(then)
    },
    [translateY],
  )
  const close = useCallback(() => {
    // A press does not stop the timer, so `close` can run twice. The second run ends here, and the
    // app goes back one screen, not two.
    if (isClosing.current) return
    isClosing.current = true
    // Focus is asked for again after the slide, as another screen may have come to the front
    // meanwhile.
    slide(SLIDE_DISTANCE, () => navigation.isFocused() && navigation.goBack())
  }, [slide, navigation])

  useEffect(() => {
    if (!isOpen) return
    isClosing.current = false
    slide(0)
    const timer = setTimeout(close, CLOSE_TIMEOUT)
    return () => clearTimeout(timer)
  }, [isOpen, slide, close])
  return {translateY, close}
}

/** A whole transparent screen with a strip at its bottom that confirms something and soon goes away. */
export function RouteBanner({children}: {children: ReactNode}) {
  const {translateY, close} = useBanner()
  return (
    <Pressable accessibilityRole="button" onPress={close} style={styles.backdrop}>
      <Animated.View accessibilityLiveRegion="polite" style={[styles.banner, {transform: [{translateY}]}]}>
        {children}
        <Clearance edge="bottom" />
      </Animated.View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  backdrop: {flex: 1, justifyContent: 'flex-end', overflow: 'hidden'},
  banner: {
    padding: metrics.spacing,
    paddingBottom: metrics.oneAndAHalfSpacing,
    backgroundColor: colors.core.primary,
  },
})
