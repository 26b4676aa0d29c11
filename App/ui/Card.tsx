import type {ReactNode} from 'react'
import {StyleSheet, View, type ViewStyle} from 'react-native'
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
  if (noSideMargins) return styles.noSides
  return sideMargin ? styles.wideSides : styles.sides
}

function padding({flush, smallPadding}: CardProps) {
  if (flush) return undefined
  return smallPadding ? styles.smallPadding : styles.padding
}

/** For what fills a card: in browsers cards have no shadow that would set them off from the page. */
export const cardOutline: ViewStyle | undefined = isWeb()
  ? {borderWidth: 1, borderColor: colors.lighterGrey, borderRadius: borderRadius.normal, overflow: 'hidden'}
  : undefined

/** A white box. Pictures inside follow its round corners. */
export function Card(props: CardProps) {
  const corners = [styles.corners, props.toast && styles.squareBelow]
  // Clipping would also cut the shadow off, so the content has a box of its own.
  return (
    <View style={[styles.box, props.smallShadow && styles.smallShadow, sideMargins(props), padding(props), corners]}>
      <View style={[styles.content, corners]}>{props.children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {marginTop: spacing, marginBottom: shadow.spacing, backgroundColor: colors.white, ...shadow.default},
  smallShadow: shadow.small,
  sides: {marginHorizontal: shadow.spacing},
  wideSides: {marginHorizontal: spacing},
  noSides: {marginHorizontal: 0},
  padding: {padding: spacing},
  smallPadding: {padding: threeQuarterSpacing},
  corners: {borderRadius: borderRadius.normal},
  squareBelow: {borderBottomLeftRadius: 0, borderBottomRightRadius: 0},
  content: {overflow: 'hidden'},
})
