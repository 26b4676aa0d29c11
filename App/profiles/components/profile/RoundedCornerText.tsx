/*
 * Draws a text in a padded box with rounded corners and, if a direction is given, a triangle
 * outside the box on that side. The triangle is positioned against the outer View and coloured
 * like the background. Its table says for each side where it sits, how wide its borders are and
 * which border is painted, on top of a shared style that makes all borders clear.
 */
import type {ReactNode} from 'react'
import {StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {Text} from '@/ui/Text'
import {type ColorName, metrics, namedColor} from '@/ui/theme/metrics'
import type {FontColor, Placement} from '@/ui/theme/names'

/**
 * The base of the triangle, and below it how far it sticks out. Two clear borders of LENGTH / 2 =
 * 8 make up the base of 16. The left and right arrows are pulled up by HEIGHT, also 8, which
 * centres them because it is half of that base; the two numbers have to change together.
 */
const LENGTH = 16
const HEIGHT = 8

type Side = Extract<Placement, 'top' | 'left' | 'right' | 'bottom'>

/** A triangle is a box without a size, of whose borders three are clear. */
const arrows: Record<Side, {style: ViewStyle; drawn: 'borderTopColor' | `border${'Bottom' | 'Left' | 'Right'}Color`}> =
  {
    top: {
      drawn: 'borderBottomColor',
      style: {bottom: '100%', right: '50%', borderTopWidth: 0, borderBottomWidth: HEIGHT},
    },
    bottom: {drawn: 'borderTopColor', style: {top: '100%', right: '50%', borderBottomWidth: 0, borderTopWidth: HEIGHT}},
    left: {
      drawn: 'borderRightColor',
      style: {right: '100%', top: '50%', marginTop: -HEIGHT, borderLeftWidth: 0, borderRightWidth: HEIGHT},
    },
    right: {
      drawn: 'borderLeftColor',
      style: {left: '100%', top: '50%', marginTop: -HEIGHT, borderRightWidth: 0, borderLeftWidth: HEIGHT},
    },
  }

interface RoundedCornerTextProps {
  children?: ReactNode
  color?: FontColor
  backgroundColor?: ColorName
  /** Where an arrow sticks out. */
  direction?: Side
  textalign?: TextStyle['textAlign']
  small?: boolean
  /** A border in place of the background. */
  outline?: boolean
}

/** A text in a box of its own, which may point at what it is about. */
export function RoundedCornerText({backgroundColor = 'lighterGrey', direction, ...props}: RoundedCornerTextProps) {
  const {children, color = 'grey', textalign = 'left', small, outline} = props
  // Resolved once, so that the box and its arrow get the same colour.
  const background = namedColor(backgroundColor)
  // Undefined without a direction, and then no triangle is drawn. Where it is, the order of its
  // styles counts: the painted border comes last, as the shared style would otherwise leave it
  // clear.
  const arrow = direction && arrows[direction]
  return (
    <View>
      {arrow && (
        <View accessibilityRole="image" aria-hidden style={[styles.arrow, arrow.style, {[arrow.drawn]: background}]} />
      )}
      <View style={[styles.box, outline ? styles.outline : {backgroundColor: background}]}>
        <Text size={small ? 'small' : 'normal'} color={color} align={textalign}>
          {children}
        </Text>
      </View>
    </View>
  )
}

const {colors, borderRadius, halfSpacing} = metrics

const styles = StyleSheet.create({
  box: {padding: halfSpacing, borderRadius: borderRadius.small, overflow: 'hidden'},
  outline: {borderWidth: 1, borderColor: colors.pink},
  arrow: {position: 'absolute', width: 0, height: 0, borderWidth: LENGTH / 2, borderColor: colors.transparent},
})
