import type {ReactNode} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {metrics} from './theme/metrics'

interface ActionBarProps {
  children?: ReactNode
  /** Spreads the actions, the first at the left end and the last at the right. */
  hasLeftContent?: boolean
}

/** A strip of actions. Those that do not fit beside each other go below. */
export function ActionBar({children, hasLeftContent = false}: ActionBarProps) {
  // On phones the strip runs from edge to edge; elsewhere it stands in a column.
  const isInColumn = useWindowDimensions().width > metrics.widescreen.minWidth
  return <View style={[styles.strip, hasLeftContent && styles.spread, isInColumn && styles.rounded]}>{children}</View>
}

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
    backgroundColor: metrics.colors.offWhite,
  },
  rounded: {borderRadius: metrics.borderRadius.normal},
  spread: {justifyContent: 'space-between'},
})
