import {Pressable, StyleSheet, View} from 'react-native'
import {isWeb} from '@/platform/checks'
import type {CheckboxSpacing, LabelVerticalPosition} from './checkboxNames'
import {type CheckboxPosition, checkboxPosition, labelVerticalPosition, spacing} from './checkboxNames'
import {spokenLabel} from './FormInput'
import {Image} from './Image'
import {InputError} from './InputError'
import {TICK_WHITE} from './images'
import {pressOnSpace} from './keyboard'
import {Text} from './Text'
import {TextWithLink} from './TextWithLink'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'
import {accessibilityRoles} from './theme/names'

export {checkboxPosition, labelVerticalPosition, spacing}

/** A press this far outside still counts. */
export const HIT_SLOP = {top: 20, bottom: 20, left: 20, right: 20} as const

export interface CheckboxProps {
  /** May hold links: "||" address "|" label "||". */
  label: string
  accessibilityLabel?: string
  isSelected?: boolean
  onPress?: () => void
  checkboxPosition?: CheckboxPosition
  spacing?: CheckboxSpacing
  labelVerticalPosition?: LabelVerticalPosition
  error?: string
  testID?: string
}

/** A labelled tick box. Its owner keeps what is ticked. */
export function Checkbox({label, isSelected = false, onPress, error, testID, ...props}: CheckboxProps) {
  const row = [styles.row, props.checkboxPosition === checkboxPosition.RIGHT && styles.reversed]
  const control = {
    accessible: true,
    accessibilityLabel: props.accessibilityLabel,
    accessibilityRole: accessibilityRoles.CHECKBOX,
    'aria-checked': isSelected,
    onPress,
    testID,
  }
  const box = (
    <View style={[styles.box, isSelected && styles.ticked]}>
      <Image source={TICK_WHITE} style={styles.tick} />
    </View>
  )
  const words = (
    <View style={styles.label}>
      <Text>
        <TextWithLink>{label}</TextWithLink>
      </Text>
    </View>
  )
  return (
    <>
      {isWeb() ? (
        // Screen readers lose a link that lies in a tick box, so the box stands beside the words, which press it too.
        <View style={[row, styles.pressable]} onClick={() => onPress?.()}>
          <View style={styles.slop} />
          <Pressable
            {...control}
            accessibilityLabel={props.accessibilityLabel ?? spokenLabel(label)}
            {...pressOnSpace(onPress)}
            style={styles.corners}
          >
            {box}
          </Pressable>
          {words}
        </View>
      ) : (
        <Pressable {...control} hitSlop={HIT_SLOP} style={row}>
          {box}
          {words}
        </Pressable>
      )}
      {error ? (
        <View style={styles.error}>
          <InputError text={error} />
        </View>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: metrics.spacing},
  pressable: {cursor: 'pointer', userSelect: 'none'},
  corners: {borderRadius: metrics.checkbox.radius},
  reversed: {flexDirection: 'row-reverse', justifyContent: 'space-between'},
  box: {
    width: metrics.checkbox.height,
    height: metrics.checkbox.height,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: metrics.checkbox.radius,
    borderColor: colors.base.greyDark,
    backgroundColor: colors.base.white,
  },
  ticked: {borderColor: colors.core.primary, backgroundColor: colors.core.primary},
  tick: {width: 14, height: 10},
  // Raised, so that the first line stands level with the box.
  label: {flexShrink: 1, marginTop: -5},
  error: {marginLeft: 30, paddingLeft: metrics.quarterSpacing},
  // Browsers know no press margin. Above, it stays clear of what the previous row needs.
  slop: {position: 'absolute', top: -metrics.halfSpacing, bottom: -20, left: -20, right: -20},
})
