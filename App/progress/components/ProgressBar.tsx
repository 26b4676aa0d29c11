import {useEffect, useRef} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {Image} from '@/ui/Image'
import {metrics} from '@/ui/theme/metrics'

const HEIGHT = 12
const FILL_MILLISECONDS = 700

interface ProgressBarProps {
  /** How much of the way is still ahead, from 0 to 1. */
  fractionRemaining: number
  /** The address of the picture that fills the bar. */
  progressImage?: string
  accessibilityLabel: string
}

/** The way from one level to the next. It fills up when it first shows, and whenever points have come in. */
export function ProgressBar({fractionRemaining, progressImage, accessibilityLabel}: ProgressBarProps) {
  const remaining = useRef(new Animated.Value(1)).current
  useEffect(() => {
    const duration = prefersReducedMotion() ? 0 : FILL_MILLISECONDS
    // The native driver does not know shares of a width.
    const filling = Animated.timing(remaining, {toValue: fractionRemaining, duration, useNativeDriver: false})
    filling.start()
    return () => filling.stop()
  }, [remaining, fractionRemaining])
  const now = Math.round(100 * (1 - fractionRemaining))
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel}
      accessibilityValue={{min: 0, max: 100, now}}
      style={styles.track}
    >
      <Animated.View
        style={[styles.layer, {left: remaining.interpolate({inputRange: [0, 1], outputRange: ['0%', '-100%']})}]}
      >
        <Image source={{uri: progressImage}} resizeMode="stretch" style={styles.fill} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  track: {
    width: '100%',
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: metrics.colors.white,
  },
  layer: {position: 'absolute', width: '100%', height: HEIGHT},
  fill: {width: '100%', height: HEIGHT},
})
