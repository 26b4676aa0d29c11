/*
 * Draws a label on a coloured, rounded ground, with an optional icon before it and an optional
 * close button over its end. The button appears when a close handler is given, and the label then
 * keeps room for it. The pill does not remove itself: a press calls the handler, and the owner
 * stops rendering it.
 */
import type {ReactNode} from 'react'
import {type ImageSourcePropType, StyleSheet, TouchableOpacity, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {Image} from './Image'
import {CLOSE_PILL} from './images'
import {Text} from './Text'
import {metrics} from './theme/metrics'
import {
  accessibilityRoles,
  type FontColor,
  type FontWeight,
  fontColors,
  fontWeights,
  type TextSize,
  textSizes,
} from './theme/names'

interface PillProps {
  /**
   * The default keeps `toLowerCase` from meeting undefined when no label is given.
   */
  label?: string
  lowerCase?: boolean
  icon?: ImageSourcePropType
  /** Shows a button that closes the pill. */
  onClosePress?: () => void
  /** What that button is called, where there are several. */
  closeLabel?: string
  size?: TextSize
  weight?: FontWeight
  color?: FontColor
  background?: string
  rounded?: boolean
  noPadding?: boolean
  noMargin?: boolean
}

/** A small label to read, as of a level or a kind of news. */
export function Pill({label = '', lowerCase, icon, onClosePress, closeLabel, ...look}: PillProps) {
  // The props for looks are gathered in `look` and get their defaults here, so passing undefined
  // has the same effect as leaving a prop out.
  const {size = textSizes.SMALL, weight = fontWeights.FAMILY, color = fontColors.BLACK} = look
  const {background = metrics.colors.lightGrey} = look
  const {large, small} = metrics.borderRadius
  const shape = {backgroundColor: background, borderRadius: look.rounded ? large : small}
  return (
    <View style={[styles.pill, shape, !look.noPadding && styles.padding, !look.noMargin && styles.margin]}>
      {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : null}
      <Text
        size={size}
        weight={weight}
        color={color}
        style={[styles.label, {paddingRight: onClosePress ? CLOSE_ROOM : 0}]}
      >
        {lowerCase ? label.toLowerCase() : label}
      </Text>
      {onClosePress ? <CloseButton label={closeLabel} onPress={onClosePress} /> : null}
    </View>
  )
}

/**
 * The cross is just 14 wide, so `hitSlop` extends the area that takes presses by half a spacing on
 * all sides.
 */
function CloseButton({label, onPress}: {label?: string; onPress: () => void}) {
  const {t} = useTranslator()
  return (
    <TouchableOpacity
      accessibilityRole={accessibilityRoles.BUTTON}
      accessibilityLabel={label ?? t('components.modal.close.accessibilityLabel')}
      hitSlop={metrics.halfSpacing}
      onPress={onPress}
      style={styles.close}
    >
      <Image source={CLOSE_PILL} style={styles.closeIcon} />
    </TouchableOpacity>
  )
}

/** Holds a single pill under the text of a banner. */
export const PillContainer = ({children}: {children?: ReactNode}) => <View style={styles.container}>{children}</View>

/**
 * The close button is laid over the pill and takes no width in the row, so the label has to leave
 * this room. With the pill's padding on, the cross ends where the label's box ends; it is 14 wide,
 * so 22 leaves 8 between text and cross. Standing below its use is fine, as it is read at render
 * time.
 */
const CLOSE_ROOM = 22

/**
 * `flexShrink` and `minWidth: 0` let a long label give way within the pill's full-width limit;
 * browsers would otherwise not shrink it below its content's minimum width. `close` sets no top,
 * so the row's `alignItems` centres it vertically.
 */
const styles = StyleSheet.create({
  pill: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', maxWidth: '100%'},
  label: {flexShrink: 1, minWidth: 0},
  padding: {paddingVertical: metrics.quarterSpacing, paddingHorizontal: metrics.halfSpacing},
  margin: {marginVertical: metrics.quarterSpacing, marginRight: metrics.halfSpacing},
  icon: {width: 24, height: 24, marginRight: metrics.halfSpacing},
  close: {position: 'absolute', right: metrics.halfSpacing},
  closeIcon: {width: 14, height: 14},
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: metrics.halfSpacing,
  },
})
