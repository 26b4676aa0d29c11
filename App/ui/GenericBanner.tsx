/*
 * Watches the banner record in the store and, while it is marked visible, mounts a band in a
 * modal. The modal's show event starts the slide in and the countdown; the end of the countdown,
 * or a press anywhere, starts the slide out, after which the record is cleared. Clearing it
 * unmounts the band, so the next banner begins with fresh text, position and timer.
 */
import {getDefaultHeaderHeight} from '@react-navigation/elements'
import {type ReactNode, useCallback, useEffect, useRef, useState} from 'react'
import {Animated, Pressable, StyleSheet, useWindowDimensions, type ViewStyle} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {BANNER_TYPES, type BannerState, readPreferences} from '@/core/store/preferences'
import type {RootState} from '@/core/store/types'
import {isWeb} from '@/platform/checks'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {
  type BannerParameters,
  bannerParameters,
  HIDE_DELAY,
  hideBanner,
  log,
  NO_DELAY,
  SHOW_DELAY,
  SLIDE_DISTANCE,
} from './banner'
import {Modal} from './Modal'
import {useWindowInsets} from './SafeArea'
import {Text} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'
import {TOP} from './theme/names'

/**
 * Also the time between the start of the slide out and the clearing of the record, so the two stay
 * in step.
 */
const SLIDE_MILLISECONDS = 300
/** iOS shows no second modal over some others, and then never says that the banner is on screen. */
const SHOW_TIMEOUT = 1000

const selectBanner = (state: RootState) => readPreferences(state, 'banner')

/**
 * The app-wide confirmation strip. Features raise it by storing a banner record.
 * `ratingFooter` stands under the thanks for a rating: the points it earned.
 */
export function GenericBanner({ratingFooter}: {ratingFooter?: ReactNode}) {
  const banner = useSelector(selectBanner)
  return banner?.visible ? <Band banner={banner} ratingFooter={ratingFooter} /> : null
}

/** Keeps the text it came with, whatever is stored while it is on screen. */
function Band({banner, ratingFooter}: {banner: BannerState; ratingFooter?: ReactNode}) {
  const {t} = useTranslator()
  const [{type}] = useState(banner)
  const [parameters] = useState(() => bannerParameters(banner))
  const {backgroundColour} = parameters
  const backgroundColor = backgroundColour ? metrics.colors[backgroundColour] : colors.core.primary
  const place = usePlace(parameters)
  const {translateY, show, hide} = useBannerSlide(parameters)
  return (
    <Modal visible passive onShow={show}>
      <Pressable
        accessible={false}
        tabIndex={isWeb() ? -1 : undefined}
        style={StyleSheet.absoluteFill}
        onPress={hide}
      />
      <Animated.View pointerEvents="none" style={[styles.band, place, {backgroundColor}, {transform: [{translateY}]}]}>
        <Text size="small" align="center" color="white">
          {parameters.title ? t(parameters.title, parameters.values) : ''}
        </Text>
        {type === BANNER_TYPES.RATING ? ratingFooter : null}
      </Animated.View>
    </Modal>
  )
}

function useBannerSlide({placement, delay}: BannerParameters) {
  const dispatch = useDispatch()
  // The offset is 0 at rest. A band at the top starts above its place, any other below it.
  const start = placement === TOP ? -SLIDE_DISTANCE : SLIDE_DISTANCE
  const wait = delay ? SHOW_DELAY : NO_DELAY
  const translateY = useRef(new Animated.Value(start)).current
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  // The native driver is used on phones only, as browsers have none. With reduced motion the band
  // jumps instead of sliding.
  const slide = useCallback(
    (toValue: number, after = NO_DELAY) =>
      Animated.timing(translateY, {
        toValue,
        delay: after,
        duration: prefersReducedMotion() ? 0 : SLIDE_MILLISECONDS,
        useNativeDriver: !isWeb(),
      }).start(),
    [translateY],
  )
  // There is one timer for all waits, and a new wait replaces the pending one. That is how the
  // show event drops the fallback and how a press drops the countdown.
  const later = useCallback((action: () => void, milliseconds: number) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(action, milliseconds)
  }, [])
  // The record has to outlast the slide, since clearing it takes the band off the screen at once.
  const hide = useCallback(() => {
    slide(start)
    later(() => dispatch(hideBanner()), SLIDE_MILLISECONDS)
  }, [slide, later, start, dispatch])

  // Arms the fallback, unless the show event came first and its shorter countdown is already
  // running. The cleanup stops a band that was cleared early from later clearing its successor's
  // record, and the reset to undefined lets a rerun of the effect arm the timer again.
  useEffect(() => {
    if (timer.current === undefined) later(hide, SHOW_TIMEOUT + HIDE_DELAY + wait)
    return () => {
      clearTimeout(timer.current)
      timer.current = undefined
    }
  }, [later, hide, wait])

  const show = () => {
    log('Starting the timer to hide the banner')
    // The wait delays the slide in and the countdown alike, so a delayed banner can be read as
    // long as any other.
    later(hide, HIDE_DELAY + wait)
    slide(0, wait)
  }
  return {translateY, show, hide}
}

/** Right under the header or above the tab bar, or else clear of the phone's own bars at the edge. */
function usePlace({placement, noHeader, noBottomTabs}: BannerParameters): ViewStyle {
  const {top, bottom} = useWindowInsets()
  const window = useWindowDimensions()
  if (placement === TOP) {
    // The larger padding wins: if spacing were 16 and its double 32, an inset of 10 would give 32
    // and one of 47 would give 63.
    if (noHeader) return {top: 0, paddingTop: Math.max(metrics.doubleSpacing, metrics.spacing + top)}
    // The default header height already includes the inset passed to it, so nothing is added here.
    return {top: isWeb() ? metrics.headerHeight : getDefaultHeaderHeight(window, false, top)}
  }
  // With no tab bar below, the band reaches the edge and its padding keeps the words clear of the
  // inset.
  if (isWeb() || noBottomTabs) return {bottom: 0, paddingBottom: metrics.spacing + bottom}
  return {bottom: metrics.bottomNavBar.height + bottom}
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 101,
    paddingVertical: metrics.spacing,
    paddingHorizontal: metrics.halfSpacing,
  },
})
