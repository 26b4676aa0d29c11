/*
 * Draws two horizontal bars, given and received, with a legend and the number of people shared
 * with below them. The caller supplies the amounts and their sum. `ActivityChart` turns each
 * amount into a share of that sum, and `Bar` turns the share into a width. Only `SharedWith` looks
 * up data of its own, for which the user id is passed through.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {formatNumber} from '@/listing/format'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {SharedWith} from './SharedWith'

const {primary, primaryDark, secondary} = colors.core

interface BarProps {
  value: number
  /** Of everything, from 0 to 1. */
  share: number
  color: string
  /** With nothing to show at all, both bars are empty tracks. */
  isEmpty: boolean
}

/**
 * The share is used as `flexGrow`. As the only growing child with a factor of at most 1, the fill
 * takes that fraction of the room left beside the figure: 0.75 fills three quarters of it. The
 * figure follows the fill, so it moves along with the end of the bar. A share of 0 draws no fill,
 * and the figure stands at the left edge.
 */
function Bar({value, share, color, isEmpty}: BarProps) {
  return (
    <View style={[styles.bar, isEmpty && styles.track]}>
      {share > 0 && <View style={[styles.fill, {flexGrow: share, backgroundColor: color}]} />}
      <Text size="small" weight="bold" style={styles.value}>
        {formatNumber(value)}
      </Text>
    </View>
  )
}

const Legend = ({color, children}: {color: string; children: string}) => (
  <View style={styles.legend}>
    <View style={[styles.bullet, {backgroundColor: color}]} />
    <Text size="small" color="darkGrey" style={styles.label}>
      {children}
    </Text>
  </View>
)

/**
 * `totalValue` has to be the sum of `offered` and `received`, and neither may be negative.
 * Otherwise the shares leave the range from 0 to 1 that `Bar` expects.
 */
interface ActivityChartProps {
  totalValue: number
  offered: number
  received: number
  userId?: number
}

/** What somebody has given beside what they have received. */
export function ActivityChart({totalValue, offered, received, userId}: ActivityChartProps) {
  const t = useTexts('components.userImpact.totalActivity')
  const isEmpty = totalValue === 0
  // The check avoids 0 / 0, which would hand `NaN` to the layout. With 3 given and 1 received, the
  // shares are 0.75 and 0.25.
  const share = (value: number) => (isEmpty ? 0 : value / totalValue)
  return (
    <View style={styles.chart}>
      <View style={styles.bars}>
        <Bar value={offered} share={share(offered)} color={secondary} isEmpty={isEmpty} />
        <Bar value={received} share={share(received)} color={primaryDark} isEmpty={isEmpty} />
      </View>
      <Legend color={secondary}>{t('offered')}</Legend>
      <Legend color={primary}>{t('received')}</Legend>
      <SharedWith userId={userId} />
    </View>
  )
}

const {halfSpacing, quarterSpacing, borderRadius} = metrics

const styles = StyleSheet.create({
  chart: {flex: 2},
  bars: {marginBottom: halfSpacing, borderLeftWidth: 1, borderLeftColor: metrics.colors.lightGrey},
  bar: {flexDirection: 'row', alignItems: 'center', height: 27, marginVertical: quarterSpacing},
  track: {backgroundColor: metrics.colors.offWhite},
  fill: {
    height: '100%',
    borderTopRightRadius: borderRadius.small,
    borderBottomRightRadius: borderRadius.small,
  },
  value: {marginLeft: halfSpacing},
  legend: {flexDirection: 'row', alignItems: 'center', gap: halfSpacing, marginTop: quarterSpacing},
  bullet: {width: 6, height: 6, borderRadius: 3},
  label: {flexShrink: 1},
})
