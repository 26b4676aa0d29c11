/*
 * Shows the praise for a finished challenge and claims its points when the button is pressed. The
 * claim runs in a fixed order: complete the challenge, start a refresh of the participation
 * counts, close the modal, then celebrate with the points from before and after. Only the first
 * step is awaited, and only its failure keeps the modal open. The same content has a second layout
 * for low screens, set by extra styles.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {keepTrying} from '@/core/startup/keepTrying'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {closeSuccessModal} from '@/navigation/screens/closeSuccessModal'
import {Animation} from '@/platform/animation'
import {getAccountPoints, useAccountPoints} from '@/progress/state/levels'
import {COIN} from '@/ui/animations'
import {Button} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {CENTER} from '@/ui/theme/names'
import {useIsLow} from '@/ui/useIsLow'
import {getChallenge} from '../state/challenge'
import {completeChallenge} from '../state/completeChallenge'
import {fetchParticipationLevels} from '../state/fetchParticipationLevels'

const log = logger('app:components:challenges:claim-success')

/** The new points may have brought a level, or a badge. */
const celebrateSince =
  (pointsBefore?: number): Thunk =>
  (dispatch, getState) =>
    keepTrying(() => import('@/progress/state/celebrate')).then(({celebrate}) =>
      dispatch(celebrate(pointsBefore, getAccountPoints(getState()))),
    )

/** Celebrates a challenge the user has done. Its button claims the points. */
export function ClaimSuccess({id}: {id: number}) {
  const t = useTexts('components.challenges.claimSuccess')
  const dispatch = useDispatch()
  // A challenge that is not in the store shows as 0 points.
  const points = useSelector((state) => getChallenge(state, id)?.meta?.points ?? 0)
  const isLow = useIsLow()
  // Stays true after a successful claim, because the modal closes and the button must not be
  // usable again.
  const [isClaiming, setIsClaiming] = useState(false)

  // The claim keeps the value of the render in which the button was pressed, so it is still the
  // old total after the await. The celebration reads the new total from the store: 60 before and
  // 80 after would be passed on as that pair.
  const pointsBefore = useAccountPoints()

  const claim = async () => {
    // This comes before the request starts, so that the button is disabled while the claim is on
    // its way.
    setIsClaiming(true)
    try {
      await dispatch(completeChallenge(id))
    } catch (failure) {
      log(`Failed to complete challenge ${id}`)
      // After a failure the button works again and the modal stays open for another try. The
      // return then keeps the closing and the celebration from running.
      setIsClaiming(false)
      tellFailure(failure)
      return
    }
    // The challenge is claimed by now; stale counts must not invite the user to claim it again.
    dispatch(fetchParticipationLevels('completed')).catch(() => log('Failed to count the completed challenges'))
    // The modal closes without waiting for the counts, whose failure is only logged.
    closeSuccessModal()
    // This goes through the store and not through the component's state, so it can finish after
    // the modal has gone.
    dispatch(celebrateSince(pointsBefore))
  }

  return (
    <SafeAreaView style={styles.screen}>
      <View style={[styles.praise, isLow && styles.beside]}>
        <Text
          accessibilityRole="header"
          size="xxxlarge"
          weight="bold"
          color="errorRed"
          align={CENTER}
          uppercase
          style={[styles.title, isLow && styles.noMargin]}
        >
          {t('title')}
        </Text>
        <View style={[styles.circle, isLow && styles.lowCircle]}>
          <Animation source={COIN} autoPlay style={isLow ? styles.lowCoin : styles.coin} />
          <Text size="xlarge" weight="bold" color="darkGolden">
            {t('points', {points})}
          </Text>
        </View>
      </View>
      <View style={styles.button}>
        <Button alignSelf="stretch" disabled={isClaiming} onPress={claim}>
          {t('button')}
        </Button>
      </View>
    </SafeAreaView>
  )
}

/**
 * The radius is half of this, which makes the square a circle. The low variant changes only width
 * and height and keeps the radius of 134, which is more than half of its 210, so it stays round.
 */
const CIRCLE = 268
const LOW_CIRCLE = 210

/**
 * The low variants come later in the style arrays and override just the properties they name, so
 * everything else is inherited from the regular style.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: metrics.colors.palePink,
  },
  praise: {flex: 1, alignItems: 'center', justifyContent: 'space-around'},
  beside: {flexDirection: 'row', gap: metrics.quadrupleSpacing},
  title: {marginTop: metrics.tripleSpacing, lineHeight: 56},
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    backgroundColor: metrics.colors.white,
  },
  lowCircle: {width: LOW_CIRCLE, height: LOW_CIRCLE},
  coin: {width: 206, height: 187},
  lowCoin: {width: 147, height: 134},
  noMargin: {marginTop: 0},
  button: {width: '100%', maxWidth: metrics.widescreen.minWidth, padding: metrics.spacing},
})
