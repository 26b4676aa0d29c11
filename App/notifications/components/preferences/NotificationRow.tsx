import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import type {PickerItem} from '@/platform/picker'
import {MenuItem} from '@/ui/MenuItem'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

interface NotificationRowProps {
  /** The switch above the choice. */
  toggle: ReactNode
  pickerText: string
  items: readonly PickerItem<string>[]
  isEnabled: boolean
  selectedValue: string
  setSelectedValue: (value: string) => void
  accessibilityLabel?: string
  bottomBorder?: boolean
}

/** A switch, and below it a choice that counts while the switch is on. */
export function NotificationRow({toggle, pickerText, isEnabled, ...props}: NotificationRowProps) {
  const {t} = useTranslator()
  return (
    <View style={[styles.row, props.bottomBorder && styles.bottomBorder]}>
      {toggle}
      <View style={styles.choice}>
        {isEnabled ? (
          <MenuItem.Select
            label={pickerText}
            accessibilityLabel={props.accessibilityLabel}
            items={props.items}
            value={props.selectedValue}
            onChange={props.setSelectedValue}
            size="small"
            fullWidth
            inPreferences
          />
        ) : (
          <View style={styles.off}>
            <Text size="small">{pickerText}</Text>
            <Text size="small" color="grey">
              {t('global.options.onOff.off')}
            </Text>
          </View>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {paddingTop: metrics.quarterSpacing},
  bottomBorder: {borderBottomWidth: 1, borderBottomColor: metrics.colors.lighterGrey},
  // Begins where the label of the switch does.
  choice: {paddingLeft: metrics.doubleSpacing},
  // As high as the choice, so that nothing moves when a switch is used.
  off: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 46, gap: metrics.spacing},
})
