/*
 * Lays out the head of a card: media at the left, and beside it a column with the action above the
 * age. It reads no store and keeps no state, so callers hand in finished nodes and texts.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Tag, type TagIcon} from '@/ui/Tag'
import {Text} from '@/ui/Text'
import {Time} from '@/ui/Time'
import {metrics} from '@/ui/theme/metrics'

export const DOT = ' · '

/**
 * The parts of action are joined by single blanks: key "Ann", text "wrote in" and tax "News" read
 * "Ann wrote in News". Without tax its blank is dropped too.
 */
interface StoryHeaderProps {
  /** Stands at the left. */
  media: ReactNode
  /** Who did what, and where. */
  action: {key: ReactNode; text: string; tax?: ReactNode}
  tag: {icon: TagIcon; time: string}
  /**
   * Leaving this out has the same effect as isNewbie false: neither the dot nor the label is
   * drawn.
   */
  newbieLabelData?: {isNewbie: boolean; newbieLabel: ReactNode}
}

/** Who has written something, and how long ago. */
export const StoryHeader = ({media, action, tag, newbieLabelData}: StoryHeaderProps) => (
  <View style={styles.row}>
    <View style={styles.media}>{media}</View>
    <View style={styles.column}>
      <Text color="darkGrey" style={styles.action}>
        {action.key} {action.text}
        {action.tax && ' '}
        {action.tax}
      </Text>
      <View style={styles.info}>
        <Tag flush icon={tag.icon}>
          <Time>{tag.time}</Time>
        </Tag>
        {newbieLabelData?.isNewbie && (
          <>
            <Text size="xsmall" color="grey">
              {DOT}
            </Text>
            {newbieLabelData.newbieLabel}
          </>
        )}
      </View>
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: metrics.threeQuarterSpacing},
  media: {zIndex: 1},
  column: {flex: 1},
  // What stands in the corner of a card must not cover it.
  action: {marginRight: metrics.icon.width},
  info: {flexDirection: 'row', alignItems: 'center'},
})
