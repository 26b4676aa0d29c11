import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {navigationService} from '@/navigation/navigationService'
import {Animation} from '@/platform/animation'
import {COIN} from '@/ui/animations'
import {Button} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {CENTER} from '@/ui/theme/names'
import {getChallenge} from '../state/challenge'
import {completeChallenge} from '../state/completeChallenge'
import {fetchParticipationLevels} from '../state/fetchParticipationLevels'

const log = logger('app:components:challenges:claim-success')

/** Celebrates a challenge the user has done. Its button claims the points. */
export function ClaimSuccess({id}: {id: number}) {
  const t = useTexts('components.challenges.claimSuccess')
  const dispatch = useDispatch()
  const points = useSelector((state) => getChallenge(state, id)?.meta?.points ?? 0)
  const [isClaiming, setIsClaiming] = useState(false)

  const claim = async () => {
    setIsClaiming(true)
    try {
      await dispatch(completeChallenge(id))
    } catch (failure) {
      log(`Failed to complete challenge ${id}`)
      setIsClaiming(false)
      tellFailure(failure)
      return
    }
    // The challenge is claimed by now; stale counts must not invite the user to claim it again.
    await dispatch(fetchParticipationLevels('completed')).catch(() => log('Failed to count the completed challenges'))
    navigationService.back()
  }

  return (
    <SafeAreaView style={styles.screen}>
      <Text size="xxxlarge" weight="bold" color="red" align={CENTER} uppercase style={styles.title}>
        {t('title')}
      </Text>
      <View style={styles.circle}>
        <Animation source={COIN} autoPlay style={styles.coin} />
        <Text size="xlarge" weight="bold" color="coinGold">
          {t('points', {points})}
        </Text>
      </View>
      <View style={styles.button}>
        <Button alignSelf="stretch" disabled={isClaiming} onPress={claim}>
          {t('button')}
        </Button>
      </View>
    </SafeAreaView>
  )
}

const CIRCLE = 268

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: metrics.colors.palePink,
  },
  title: {marginTop: metrics.tripleSpacing, lineHeight: 56},
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    marginTop: -metrics.quadrupleSpacing,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    backgroundColor: metrics.colors.white,
  },
  coin: {width: 206, height: 187},
  button: {width: '100%', maxWidth: metrics.widescreen.minWidth, padding: metrics.spacing},
})
