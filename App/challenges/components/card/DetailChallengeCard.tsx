/*
 * Lays out the top of a challenge's page: pills, name as a header, points, full description and
 * the number of participants. Unlike the other cards it cannot be pressed, and its texts are not
 * cut to a number of lines.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {getStatus} from '../../state/challenge'
import {challengeStatus} from '../../state/constants'
import {type CardProps, Kinds, Participants, Points} from './parts'

/** Begins the challenge's own page. */
export function DetailChallengeCard({challenge}: CardProps) {
  const t = useTexts('components.challenges.card')
  // The comparison sits inside the selector, so the card follows a yes or no and not each change
  // of the store.
  const isDone = useSelector((state) => getStatus(state, challenge.id) === challengeStatus.COMPLETED)
  const {meta, participants} = challenge
  // The same points are put into either sentence; only the wording depends on isDone. Participants
  // draws nothing for a count that is missing or zero.
  return (
    <View style={styles.block}>
      <Kinds challenge={challenge} />
      <Text accessibilityRole="header" size="xxlarge" weight="bold" style={styles.title}>
        {meta?.name}
      </Text>
      <Points bare label={t(isDone ? 'earned' : 'notEarned', {points: meta?.points})} />
      <Text style={styles.description}>{meta?.description}</Text>
      <Participants count={participants?.total} />
    </View>
  )
}

const styles = StyleSheet.create({
  block: {
    paddingBottom: metrics.oneAndAHalfSpacing,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
  },
  title: {marginTop: metrics.quarterSpacing, marginBottom: metrics.spacing},
  description: {marginTop: metrics.halfSpacing, marginBottom: metrics.doubleSpacing},
})
