/*
 * Shows a picker in a panel at the bottom of a transparent modal, under a bar with a button. It
 * holds no state: visibility, items and the selected value come in, and picks and close requests
 * go out through two callbacks. The owner has to store a pick and pass it back as `selectedValue`,
 * since nothing here remembers it.
 */
import {StyleSheet, TouchableOpacity, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {PlatformModal} from '@/platform/modal'
import {Picker, type PickerItem} from '@/platform/picker'
import {Clearance} from './SafeArea'
import {Text} from './Text'
import {metrics} from './theme/metrics'

/**
 * `Value` ties the items to the callback, so a list of numbers reports numbers. `selectedValue` is
 * typed more loosely, and `ModalPicker` hands it over as a string.
 */
interface ModalPickerSheetProps<Value extends string | number> {
  visible: boolean
  items: readonly PickerItem<Value>[]
  selectedValue?: string | number
  onValueChanged: (value: Value) => void
  /**
   * Called by the button and by the modal's own close request; the sheet stays up until `visible`
   * turns false.
   */
  closeModal: () => void
  /** What is chosen. */
  accessibilityLabel?: string
}

/** A wheel of choices that slides up from the bottom. Each choice counts at once; the button only closes the sheet. */
export function ModalPickerSheet<Value extends string | number>(props: ModalPickerSheetProps<Value>) {
  const {visible, items, selectedValue, onValueChanged, closeModal} = props
  const {t} = useTranslator()
  // Names both the modal and the wheel, so a screen reader gives the same purpose for the two; a
  // general prompt stands in when the owner sends no label.
  const name = props.accessibilityLabel ?? t('components.menuItem.select.placeholder')
  // Both shown and read aloud, so the button's visible text and its spoken name cannot drift
  // apart.
  const done = t('components.modalpicker.done')
  return (
    <PlatformModal
      visible={visible}
      transparent
      animationType="slide"
      accessibilityLabel={name}
      onRequestClose={closeModal}
    >
      <View style={styles.screen}>
        <View style={styles.panel}>
          <View style={styles.bar}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={done}
              onPress={closeModal}
              style={styles.done}
            >
              <Text hexColor="#0076ff" style={styles.doneText}>
                {done}
              </Text>
            </TouchableOpacity>
          </View>
          <View style={styles.wheel}>
            <Picker
              look="list"
              accessibilityLabel={name}
              items={items}
              selectedValue={selectedValue}
              onValueChange={onValueChanged}
            />
          </View>
          <Clearance edge="bottom" />
        </View>
      </View>
    </PlatformModal>
  )
}

// The colours of the system's own keyboard and its bar.
const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'flex-end'},
  panel: {backgroundColor: '#d2d5db'},
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderTopWidth: 1,
    borderTopColor: '#e0e0e2',
    backgroundColor: '#f0f1f2',
  },
  done: {height: '100%', justifyContent: 'center', paddingHorizontal: metrics.spacing},
  doneText: {fontWeight: '500'},
  wheel: {paddingVertical: metrics.spacing},
})
