/*
 * Lays out the helps of a challenge as a wrapping grid of pictures with titles, each cell reading
 * its record from the store by id.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {Image} from '@/ui/Image'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {type Challenge, readChallenges} from '../../state/challenge'
import {Section} from './Section'

function HelpItem({id}: {id: number}) {
  // A missing record leaves the cell in place without picture or title, so the others do not
  // shift.
  const help = useSelector((state) => readChallenges(state, 'helps', id))
  return (
    <View style={styles.cell}>
      <Image source={{uri: help?.image}} resizeMode="contain" style={styles.picture} />
      <Text size="small" align="center">
        {help?.title}
      </Text>
    </View>
  )
}

/** What comes in handy, three in a row. */
export function ChallengeHelps({challenge: {helps = []}}: {challenge: Challenge}) {
  const t = useTexts('components.challenges.helps')
  if (helps.length === 0) return null
  return (
    <Section title={t('header')}>
      <View style={styles.grid}>
        {helps.map((id) => (
          <HelpItem key={id} id={id} />
        ))}
      </View>
    </Section>
  )
}

/**
 * Three cells of a third fill the row exactly. A gap between columns would push the third onto the
 * next line, so the space comes from padding inside the cells and only rows have a gap.
 */
const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: metrics.spacing},
  cell: {
    width: `${100 / 3}%`,
    alignItems: 'center',
    gap: metrics.halfSpacing,
    paddingHorizontal: metrics.quarterSpacing,
  },
  picture: {width: 59, height: 63},
})
