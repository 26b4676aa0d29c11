/*
 * Greets somebody with the number of days since they joined, beside a picture chosen by that
 * number. The impact is handed in by the parent; until it has a joining date, the title counts a
 * single day and shows the seedling.
 */
import {StyleSheet, View} from 'react-native'
import {duration} from '@/core/format/time'
import {useTexts} from '@/core/i18n/t'
import type {UserImpactStats} from '@/profiles/state/users'
import {Image} from '@/ui/Image'
import type {Picture} from '@/ui/picture'
import {Text} from '@/ui/Text'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/** The first day counts. */
const MINIMUM_DAY_COUNT = 1

const ORCHARD: Picture = require('../../../Assets/CommunityImpact/daysOrchard.png')
/** What has grown in that many days. */
const PLANTS: [days: number, plant: Picture][] = [
  [7, require('../../../Assets/CommunityImpact/daysSeedling.png')],
  [90, require('../../../Assets/CommunityImpact/daysPlant.png')],
  [365, require('../../../Assets/CommunityImpact/daysTree.png')],
]

/** For how long somebody has been sharing, and what could have grown meanwhile. */
export function Title({impact}: {impact?: UserImpactStats}) {
  const t = useTexts('components.userImpact.title')
  const days = impact?.createdAt ? duration(impact.createdAt, Date.now(), 'day') : 0
  // Somebody who joined today is on day 1, not day 0.
  const count = days + MINIMUM_DAY_COUNT
  // Six days after joining the count is 7, still a seedling; a day later it is 8, and the plant
  // appears. From 366 on no row matches and the orchard is used. The 0 in the fallback only fills
  // the tuple and is never read.
  const [, plant] = PLANTS.find(([most]) => count <= most) ?? [0, ORCHARD]
  return (
    <View style={styles.row}>
      <Image source={plant} style={styles.plant} />
      <Text size="xlarge" weight="medium" style={styles.words}>
        <TextWithEmphasis size="xlarge" weight="medium" color={colors.core.secondary}>
          {t('pluralise', {count})}
        </TextWithEmphasis>
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.threeQuarterSpacing,
    marginBottom: metrics.oneAndAHalfSpacing,
  },
  plant: {width: 80, height: 78},
  words: {flex: 1},
})
