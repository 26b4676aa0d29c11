/*
 * Shows a value as a button and lets the user change it in the system's modal picker. Pressing the
 * button sets isOpen, which alone decides whether the picker shows. Confirming passes the chosen
 * date to onChange, while cancelling only closes. The value itself stays with the parent, so the
 * button's text changes when the parent passes new props.
 */
import {useState} from 'react'
import {Pressable, StyleSheet} from 'react-native'
import DateTimePickerModal from 'react-native-modal-datetime-picker'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {isIOS} from '../checks'
import {type DateTimeFieldProps, SHARE} from './types'

/** Opens the system's picker for a day or a time of day. */
export function DateTimeField({mode, value, onChange, minimum, text, accessibilityLabel}: DateTimeFieldProps) {
  const [isOpen, setOpen] = useState(false)
  // The picker never starts before the minimum: with a minimum of 10:00 and a value of 09:00 it
  // opens at 10:00, but the value stays 09:00 until the user confirms.
  const start = minimum && (!value || value < minimum) ? minimum : value
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{text}}
        onPress={() => setOpen(true)}
        style={[styles.field, {flex: SHARE[mode]}]}
      >
        <Text numberOfLines={1} color={value ? undefined : 'grey'}>
          {text}
        </Text>
      </Pressable>
      <DateTimePickerModal
        isVisible={isOpen}
        mode={mode}
        date={start}
        minimumDate={minimum}
        locale="en_GB"
        display={isIOS() && mode === 'date' ? 'inline' : undefined}
        accentColor={isIOS() ? colors.core.primary : undefined}
        buttonTextColorIOS={colors.core.primary}
        onConfirm={(chosen) => {
          setOpen(false)
          onChange(chosen)
        }}
        onCancel={() => setOpen(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  field: {
    height: metrics.button.mediumHeight,
    justifyContent: 'center',
    paddingHorizontal: metrics.threeQuarterSpacing,
    borderWidth: 1,
    borderColor: colors.base.greyLight,
    borderRadius: metrics.borderRadius.medium,
  },
})
