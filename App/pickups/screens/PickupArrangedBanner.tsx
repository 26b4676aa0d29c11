import {useIsFocused, useNavigation} from '@react-navigation/native'
import {useCallback, useEffect, useRef} from 'react'
import {Animated, Pressable, StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useParams} from '@/navigation/routeParams'
import {isWeb} from '@/platform/checks'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {SLIDE_DISTANCE} from '@/ui/banner'
import {Pill, PillContainer} from '@/ui/Pill'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {calculatePoints} from '../state/points'

export const CLOSE_TIMEOUT = 2000
const SLIDE_MILLISECONDS = 300

/** Slides in whenever the banner is in front, and closes it once: by a press, or by itself after a while. */
function useBanner() {
  const navigation = useNavigation()
  const isOpen = useIsFocused()
  const isClosing = useRef(false)
  const translateY = useRef(new Animated.Value(SLIDE_DISTANCE)).current
  const slide = useCallback(
    (toValue: number, then?: () => void) => {
      const duration = prefersReducedMotion() ? 0 : SLIDE_MILLISECONDS
      Animated.timing(translateY, {toValue, duration, useNativeDriver: !isWeb()}).start(then)
    },
    [translateY],
  )
  const close = useCallback(() => {
    if (isClosing.current) return
    isClosing.current = true
    slide(SLIDE_DISTANCE, () => navigation.goBack())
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

/** Tells the owner of a listing that the pickup is arranged, and what it earns them. */
export function PickupArrangedBanner() {
  const t = useTexts('components.banner.pickupArranged')
  const {points, subcategory} = useParams('PickupArrangedBanner')
  const {translateY, close} = useBanner()
  return (
    <Pressable accessibilityRole="button" onPress={close} style={styles.backdrop}>
      <Animated.View accessibilityLiveRegion="polite" style={[styles.banner, {transform: [{translateY}]}]}>
        <Text size="small" align="center" color="white">
          {t('title')}
        </Text>
        <PillContainer>
          <Pill
            rounded
            noMargin
            size="normal"
            weight="bold"
            background={metrics.colors.coinGold}
            label={t('points', {points: calculatePoints(points, subcategory)})}
          />
        </PillContainer>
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
