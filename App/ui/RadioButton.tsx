/*
 * Draws an option as a radio picture beside its label, followed by its children. It shows the
 * state it is told and reports presses. Inside a `RadioGroup` it also receives a `tabIndex`, which
 * reaches the Pressable through the remaining props.
 */
import type {ReactNode} from 'react'
import {Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Image} from './Image'
import {RADIO_DISABLED, RADIO_OFF, RADIO_ON} from './images'
import {pressOnSpace} from './keyboard'
import {type RadioAlignment, alignment as sides} from './radioNames'
import {Text} from './Text'
import {metrics} from './theme/metrics'
import {accessibilityRoles} from './theme/names'
import {theme} from './theme/theme'

/**
 * Imported under another name because the component has a local `alignment` of its own.
 */
export {sides as alignment}

type RadioButtonProps = Omit<PressableProps, 'children' | 'disabled' | 'onPress'> & {
  /**
   * `RadioGroup` recognises a button by this prop, so one without it gets no `tabIndex` there. It
   * is the spoken name when there are no children; otherwise the name is left to the content.
   */
  label?: string
  isSelected?: boolean
  /** Only looks disabled: a press still counts. */
  disabled?: boolean
  /** The side on which the picture stands. */
  alignment?: RadioAlignment
  onPress?: () => void
  children?: ReactNode
}

const picture = (isSelected: boolean, disabled: boolean) => {
  // Checked first, so a disabled option looks the same whether selected or not; `aria-checked`
  // still tells the difference.
  if (disabled) return RADIO_DISABLED
  return isSelected ? RADIO_ON : RADIO_OFF
}

/** One option of a form. Its owner keeps which one is selected. */
export function RadioButton({label, isSelected = false, disabled = false, children, ...props}: RadioButtonProps) {
  // `rest` is spread after the defaults, so a caller's role or label replaces them, while its
  // style is merged with the rounded corners. `disabled` was taken out before and never reaches
  // the Pressable, which would otherwise ignore presses.
  const {alignment = sides.LEFT, onPress, ...rest} = props
  const isRight = alignment === sides.RIGHT
  return (
    <Pressable
      accessibilityRole={accessibilityRoles.RADIO}
      accessibilityLabel={children ? undefined : label}
      aria-checked={isSelected}
      onPress={onPress}
      {...pressOnSpace(onPress)}
      {...rest}
      style={[styles.corners, rest.style as StyleProp<ViewStyle>]}
    >
      <View style={[styles.row, isRight && styles.reversed]}>
        <Image source={picture(isSelected, disabled)} style={styles.picture} />
        {label ? (
          <Text hexColor={theme.radioButtonLabelColor} style={[styles.label, isRight ? styles.before : styles.after]}>
            {label}
          </Text>
        ) : null}
        {children}
      </View>
    </Pressable>
  )
}

/**
 * Reversing the row puts the picture at the right, so the gap has to change sides too: `before`
 * sets a margin to the right of the label, `after` one to its left.
 */
const styles = StyleSheet.create({
  corners: {borderRadius: metrics.borderRadius.small},
  row: {flexDirection: 'row', alignItems: 'center'},
  reversed: {flexDirection: 'row-reverse', justifyContent: 'space-between'},
  picture: {width: 20, height: 20},
  label: {flex: 1},
  after: {marginLeft: metrics.halfSpacing},
  before: {marginRight: metrics.spacing},
})
