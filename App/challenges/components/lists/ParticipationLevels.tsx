/*
 * Counts the user's goals in one state by level and shows the counts in a card. Mounting sends the
 * request, the store takes the answer, and the selector brings it back here, so the card appears
 * once there is something to show.
 */
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Card, cardOutline} from '@/ui/Card'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {type ListedStatus, readChallenges} from '../../state/challenge'
import {fetchParticipationLevels} from '../../state/fetchParticipationLevels'

const log = logger('app:components:challenges:participation-levels')

/** How many of the user's goals were easy, and how many hard. */
export function ParticipationLevels({state: status}: {state: ListedStatus}) {
  const dispatch = useDispatch()
  const levels = useSelector((state) => readChallenges(state, 'levels')?.[status])
  useEffect(() => {
    dispatch(fetchParticipationLevels(status)).catch(() => log(`Failed to count the levels of ${status} goals`))
  }, [dispatch, status])
  // Nothing is drawn while the counts are missing or empty. A failed request is just logged, so
  // the goals below it stay usable.
  if (!levels?.length) return null
  return (
    <Card flush>
      <View style={styles.grid}>
        {levels.map(({id, title, count}) => (
          <View key={id} style={styles.cell}>
            <Text size="small" color="darkGrey">
              {title}
            </Text>
            <Text size="medium" weight="medium">
              {String(count)}
            </Text>
          </View>
        ))}
      </View>
    </Card>
  )
}

/**
 * A third of the width each puts three levels in a row; a fourth wraps onto the next.
 */
const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingVertical: metrics.spacing, ...cardOutline},
  cell: {width: `${100 / 3}%`, alignItems: 'center'},
})
