import type {ReactNode} from 'react'
import {View, type ViewStyle} from 'react-native'
import {isWeb} from '@/platform/checks'
import {metrics} from './theme/metrics'

interface CardProps {
  children?: ReactNode
  /** No padding; wins over `smallPadding`. */
  flush?: boolean
  smallPadding?: boolean
  smallShadow?: boolean
  sideMargin?: boolean
  /** Wins over `sideMargin`. */
  noSideMargins?: boolean
  /** Square lower corners, for a card that rises from the bottom edge. */
  toast?: boolean
}

const {spacing, threeQuarterSpacing, shadow, borderRadius, colors} = metrics

function sideMargins({sideMargin, noSideMargins}: CardProps) {
  if (noSideMargins) return 0
  return sideMargin ? spacing : shadow.spacing
}

function padding({flush, smallPadding}: CardProps) {
  if (flush) return 0
  return smallPadding ? threeQuarterSpacing : spacing
}

/** For what fills a card: in browsers cards have no shadow that would set them off from the page. */
export const cardOutline: ViewStyle | undefined = isWeb()
  ? {borderWidth: 1, borderColor: colors.lighterGrey, borderRadius: borderRadius.normal, overflow: 'hidden'}
  : undefined

/** A white box. Pictures inside follow its round corners. */
export function Card(props: CardProps) {
  const corners: ViewStyle = {
    borderRadius: borderRadius.normal,
    ...(props.toast && {borderBottomLeftRadius: 0, borderBottomRightRadius: 0}),
  }
  const outer: ViewStyle = {
    marginTop: spacing,
    marginBottom: shadow.spacing,
    marginHorizontal: sideMargins(props),
    padding: padding(props),
    backgroundColor: colors.white,
    ...(props.smallShadow ? shadow.small : shadow.default),
  }
  // Clipping would also cut the shadow off, so the content has a box of its own.
  return (
    <View style={[outer, corners]}>
      <View style={[{overflow: 'hidden'}, corners]}>{props.children}</View>
    </View>
  )
}
