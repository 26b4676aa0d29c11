/*
 * Draws an optional icon and a text side by side, on one line that does not grow with the system's
 * font size. The optional looks are laid over the basic row style, and later ones win.
 */
import type {ReactNode} from 'react'
import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {isWeb} from '@/platform/checks'
import {Image} from './Image'
import {CALENDAR, CLOCK, ID_ICON, LOCATION, LOCATION_PINK, LOCATION_WHITE, TAG, WANTED} from './images'
import {Text} from './Text'
import {type ColorName, metrics, namedColor} from './theme/metrics'
import type {FontColor, FontWeight} from './theme/names'

/**
 * `satisfies` checks the pictures but keeps the exact keys, so a new entry here is a new `TagIcon`
 * as well.
 */
const icons = {
  locationGrey: LOCATION,
  locationPink: LOCATION_PINK,
  locationWhite: LOCATION_WHITE,
  tag: TAG,
  clock: CLOCK,
  calendar: CALENDAR,
  wanted: WANTED,
  id: ID_ICON,
} satisfies Record<string, ImageSourcePropType>

export type TagIcon = keyof typeof icons

interface TagProps {
  children?: ReactNode
  icon?: TagIcon
  color?: FontColor
  /** Wins over `color`. */
  hexColor?: string
  weight?: FontWeight
  uppercase?: boolean
  underline?: boolean
  /** Without the space that keeps tags apart which stand side by side. */
  flush?: boolean
  /**
   * The name of a colour, looked up by `namedColor`, whereas `hexColor` is passed on as a value.
   */
  backgroundColor?: ColorName
  /**
   * Adds padding along with the corners, so a background reaches beyond the text.
   */
  rounded?: boolean
  /**
   * Draws the whole tag at an opacity of 0.7, its icon and background included.
   */
  opaque?: boolean
}

/** A small label on one line, such as a distance or a time. */
export function Tag({children, icon, color = 'grey', weight = 'family', ...props}: TagProps) {
  const picture = icon && icons[icon]
  return (
    <View
      style={[
        styles.row,
        props.flush && styles.flush,
        props.rounded && styles.rounded,
        props.opaque && styles.opaque,
        props.backgroundColor && {backgroundColor: namedColor(props.backgroundColor)},
      ]}
    >
      {picture && <Image source={picture} resizeMode="contain" style={styles.icon} />}
      <Text
        size="xsmall"
        color={color}
        hexColor={props.hexColor}
        weight={weight}
        uppercase={props.uppercase}
        underline={props.underline}
        numberOfLines={1}
        maxFontSizeMultiplier={1}
        style={styles.text}
      >
        {children}
      </Text>
    </View>
  )
}

/**
 * `flush` has to follow `row` in the style list to undo its right margin. The text may shrink, so
 * a long one is cut short instead of pushing past the row.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', marginRight: metrics.halfSpacing},
  flush: {marginRight: 0},
  rounded: {
    paddingVertical: metrics.eighthSpacing,
    paddingHorizontal: metrics.quarterSpacing,
    borderRadius: metrics.borderRadius.normal,
  },
  opaque: {opacity: 0.7},
  icon: {marginRight: metrics.eighthSpacing, ...(isWeb() && {width: 12, height: 12})},
  text: {letterSpacing: metrics.letterSpacing.small, flexShrink: 1},
})
