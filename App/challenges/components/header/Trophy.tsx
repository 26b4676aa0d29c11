/*
 * Draws the button that switches between the offer and the user's lists, and shakes it as a
 * reminder. The number of goals to do comes from the store and is refreshed once on mounting. A
 * shake starts when the screen gains focus or that number grows, unless the lists are open,
 * nothing is to do or reduced motion is preferred.
 */
import type {NavigationProp, ParamListBase} from '@react-navigation/native'
import {useCallback, useEffect, useRef} from 'react'
import {Animated, Easing} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {isWeb} from '@/platform/checks'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {HeaderButton} from '@/ui/HeaderButton'
import {VICTORY, VICTORY_PURPLE} from '@/ui/images'
import {getOwnChallenges} from '../../state/challenge'
import {challengeStatus} from '../../state/constants'
import {refreshParticipation} from '../../state/participation'
import {useSection} from './useSection'

const log = logger('app:components:header-title:challenges:header-right')

const TIMES = 3
/**
 * The middle step covers twice the distance in twice the time, so the speed stays even. One round
 * takes 600 ms, three take 1.8 seconds, and each ends at 0, where the next begins.
 */
const STEPS = [
  {toValue: 1, duration: 150},
  {toValue: -1, duration: 300},
  {toValue: 0, duration: 150},
]

const step = (turn: Animated.Value, {toValue, duration}: (typeof STEPS)[number]) =>
  Animated.timing(turn, {toValue, duration, easing: Easing.linear, useNativeDriver: !isWeb()})

type Screen = NavigationProp<ParamListBase>

/** Shakes while the user has goals to do and is looking at others. */
function useShake(isLists: boolean, navigation: Screen) {
  const dispatch = useDispatch()
  const count = useSelector((state) => getOwnChallenges(state, challengeStatus.INCOMPLETE).order.length)
  const turn = useRef(new Animated.Value(0)).current
  // The ref lets shake read current values while staying the same function. Otherwise each change
  // of count or section would register the focus listener anew and run the effect on count again.
  const latest = useRef({count, isLists})
  latest.current = {count, isLists}
  const shake = useCallback(() => {
    if (latest.current.isLists || latest.current.count === 0 || prefersReducedMotion()) return
    const once = Animated.sequence(STEPS.map((one) => step(turn, one)))
    Animated.loop(once, {iterations: TIMES}).start()
  }, [turn])

  // addListener returns its own unsubscribe function, which React calls as the cleanup.
  useEffect(() => navigation.addListener('focus', shake), [navigation, shake])
  useEffect(() => {
    dispatch(refreshParticipation(challengeStatus.INCOMPLETE)).catch(() => log('Failed to load the goals to do'))
  }, [dispatch])
  // Starting from 0, a first count of 3 shakes the trophy; going down to 2 does not, and rising to
  // 3 again does.
  const before = useRef(0)
  useEffect(() => {
    if (count > before.current) shake()
    before.current = count
  }, [count, shake])
  return turn.interpolate({inputRange: [-1, 1], outputRange: ['-10deg', '10deg']})
}

/** Leads to the user's own goals, and back to those on offer. */
export function Trophy({navigation}: {navigation: Screen}) {
  const t = useTexts('scenes.challenges')
  const {isLists, change} = useSection()
  const rotate = useShake(isLists, navigation)
  return (
    <Animated.View style={{transform: [{rotate}]}}>
      <HeaderButton
        icon={isLists ? VICTORY_PURPLE : VICTORY}
        accessible
        accessibilityLabel={t(isLists ? 'toStack' : 'toLists')}
        onPress={change}
      />
    </Animated.View>
  )
}
