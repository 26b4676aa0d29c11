import {useEffect, useRef} from 'react'
import {Animated, Easing, StyleSheet, View} from 'react-native'
import {isWeb} from '@/platform/checks'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {Image} from '@/ui/Image'
import type {Picture} from '@/ui/picture'
import {colors} from '@/ui/theme/colors'

export const RISE_HEIGHT = 64
const RISE_MILLISECONDS = 1100
/** Even a single meal can be seen; before it, in pale, what there will be. */
const LEAST = 0.5

/** How high an amount stands, from 0 to 1. The first ones lift it most, so that nobody waits long to see something. */
export const levelOf = (amount: number, full: number) =>
  amount > 0 ? Math.min(1, Math.log1p(amount) / Math.log1p(full)) : 0

/** Draws an amount along the lower edge of its box: it comes up when the box shows, and whenever there is more. */
export function Rise({picture, level}: {picture: Picture; level: number}) {
  const sunk = useRef(new Animated.Value(RISE_HEIGHT)).current
  useEffect(() => {
    const height = RISE_HEIGHT * (1 - Math.max(LEAST, level))
    if (prefersReducedMotion()) return sunk.setValue(height)
    const rising = Animated.timing(sunk, {
      toValue: height,
      duration: RISE_MILLISECONDS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: !isWeb(),
    })
    rising.start()
    return () => rising.stop()
  }, [sunk, level])
  return (
    <View aria-hidden style={styles.window}>
      <Animated.View style={{transform: [{translateY: sunk}]}}>
        <Image
          source={picture}
          resizeMode="cover"
          tintColor={level > 0 ? undefined : colors.tonal.darkLilac}
          style={styles.picture}
        />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: {alignSelf: 'stretch', height: RISE_HEIGHT, overflow: 'hidden'},
  picture: {width: '100%', height: RISE_HEIGHT},
})
