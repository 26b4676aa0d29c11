/*
 * Draws a pressable radio picture, on or off, with optional text after it. The state comes wholly
 * from `selected`, so a press changes nothing here until the owner passes a new value. Assistive
 * technology gets the same state through `aria-checked`.
 */
import type {ReactNode} from 'react'
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {Image} from './Image'
import {RADIO_OFF, RADIO_ON} from './images'
import {pressOnSpace} from './keyboard'
import {Text} from './Text'
import {metrics} from './theme/metrics'
import {accessibilityRoles} from './theme/names'

interface RadioProps {
  selected?: boolean
  /**
   * Also goes through `pressOnSpace`, whose props are spread later and so win over earlier ones of
   * the same name.
   */
  onPress?: () => void
  /**
   * Ends up inside a Text, so it should be text rather than layout.
   */
  children?: ReactNode
  accessible?: boolean
  accessibilityLabel?: string
  /** No room after the picture. */
  noMargin?: boolean
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** The small radio at the end of a list's row. */
export function Radio({selected = false, onPress, children, noMargin, style, ...props}: RadioProps) {
  return (
    <Pressable
      accessibilityRole={accessibilityRoles.RADIO}
      aria-checked={selected}
      {...props}
      onPress={onPress}
      {...pressOnSpace(onPress)}
      style={[styles.row, style]}
    >
      <Image source={selected ? RADIO_ON : RADIO_OFF} style={[styles.picture, !noMargin && styles.margin]} />
      {children ? <Text>{children}</Text> : null}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', borderRadius: metrics.borderRadius.small},
  picture: {width: 20, height: 20},
  margin: {marginRight: metrics.halfSpacing},
})
