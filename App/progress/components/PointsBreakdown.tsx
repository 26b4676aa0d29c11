/*
 * Renders the earning rules as sections, each with a title, one row per action and an optional
 * description. Groups and the rules inside them are both sorted by their priority before drawing.
 * Names come in several languages and pass through getTranslation, while the word for points comes
 * from the app's own texts.
 */
import {Fragment} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {COIN_SMALL} from '@/ui/images'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {getTranslation, type PointsCalculatorGroup} from '../state/levels'

/**
 * Lower priorities come first, so 3, 1, 2 becomes 1, 2, 3. The copy is needed because sort works
 * in place and would otherwise reorder the array that the caller passed in.
 */
const inOrder = <Item extends {priority: number}>(items: readonly Item[]) =>
  [...items].sort((a, b) => a.priority - b.priority)

/** How many points each action earns, group by group. */
export function PointsBreakdown({groups}: {groups: Readonly<Record<string, PointsCalculatorGroup>>}) {
  const {t} = useTranslator()
  // The record's keys are dropped, and only priority decides the order. Rule titles serve as keys
  // below and so must be unique within their group. An empty record draws nothing.
  return inOrder(Object.values(groups)).map((group) => (
    <View key={group.id} style={styles.section}>
      <Text size="medium" weight="bold">
        {getTranslation(group.names)}
      </Text>
      <View style={styles.line} />
      {inOrder(group.calculators).map((rule) => (
        <Fragment key={rule.title}>
          <View style={styles.row}>
            <Text style={styles.shrinking}>{getTranslation(rule.names)}</Text>
            <View style={styles.points}>
              <Image source={COIN_SMALL} resizeMode="contain" style={styles.coin} />
              <Text color="grey">{`+${rule.points} ${t('components.levels.pointsModal.points')}`}</Text>
            </View>
          </View>
          <View style={styles.line} />
        </Fragment>
      ))}
      {group.description && (
        <Text color="grey" first>
          {getTranslation(group.description.names)}
        </Text>
      )}
    </View>
  ))
}

/**
 * The name may shrink and wrap, which leaves room for the coin and the points on a narrow screen.
 */
const styles = StyleSheet.create({
  section: {marginTop: metrics.spacing},
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: metrics.spacing,
    paddingVertical: metrics.halfSpacing,
  },
  line: {height: 1, backgroundColor: metrics.colors.lighterGrey},
  points: {flexDirection: 'row', alignItems: 'center', gap: metrics.quarterSpacing},
  coin: {width: 18, height: 18},
  shrinking: {flexShrink: 1},
})
