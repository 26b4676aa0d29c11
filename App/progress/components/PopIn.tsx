import {type ReactNode, useEffect, useRef} from 'react'
import {Animated, Easing, type StyleProp, type ViewStyle} from 'react-native'
import {isWeb} from '@/platform/checks'
import {prefersReducedMotion} from '@/platform/reducedMotion'

const POP_MILLISECONDS = 450

interface PopInProps {
  /** Lets things come one after the other. */
  delay?: number
  /** From where it turns into its place, such as "-30deg". */
  turn?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Brings in what is celebrated with a small bounce. It simply stands there for those who want less movement. */
export function PopIn({delay = 0, turn = '0deg', style, children}: PopInProps) {
  const progress = useRef(new Animated.Value(prefersReducedMotion() ? 1 : 0)).current
  useEffect(() => {
    if (prefersReducedMotion()) return
    const easing = Easing.out(Easing.back(1.8))
    const pop = Animated.timing(progress, {
      toValue: 1,
      delay,
      duration: POP_MILLISECONDS,
      easing,
      useNativeDriver: !isWeb(),
    })
    pop.start()
    return () => pop.stop()
  }, [progress, delay])
  const scale = progress.interpolate({inputRange: [0, 1], outputRange: [0.5, 1]})
  const rotate = progress.interpolate({inputRange: [0, 1], outputRange: [turn, '0deg']})
  const opacity = progress.interpolate({inputRange: [0, 0.4], outputRange: [0, 1], extrapolate: 'clamp'})
  return <Animated.View style={[style, {opacity, transform: [{scale}, {rotate}]}]}>{children}</Animated.View>
}
