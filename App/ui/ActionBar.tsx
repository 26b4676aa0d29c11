import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {metrics} from './theme/metrics'

interface ActionBarProps {
  children?: ReactNode
  /** Spreads the actions, the first at the left end and the last at the right. */
  hasLeftContent?: boolean
}

/** A strip of actions. Those that do not fit beside each other go below. */
export const ActionBar = ({children, hasLeftContent = false}: ActionBarProps) => (
  <View style={[styles.strip, hasLeftContent && styles.spread]}>{children}</View>
)

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: metrics.oneAndAHalfSpacing,
    rowGap: metrics.threeQuarterSpacing,
    minHeight: 42,
    paddingVertical: metrics.halfSpacing,
    paddingHorizontal: metrics.spacing,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: metrics.colors.offWhite,
  },
  spread: {justifyContent: 'space-between'},
})
