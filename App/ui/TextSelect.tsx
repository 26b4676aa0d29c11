/*
 * Shows a label and the current choice in a pressable row, and pairs it with one of three pickers
 * depending on the platform. A press flips the open state and asks the iOS sheet to open. On the
 * web that state unfolds a picker under the row, while on Android the picker covers the row and
 * takes the touch itself. Whichever picker is used, a choice comes back through the same handler.
 * The choice is not stored here: the owner receives it and passes it back in as props.
 */
import {type ComponentRef, useRef, useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {isAndroid, isIOS, isWeb} from '@/platform/checks'
import {Picker, type PickerItem} from '@/platform/picker'
import {ringInside} from './focusRing'
import {Image} from './Image'
import {CHEVRON_RIGHT_LIGHT_GREY} from './images'
import {Layout} from './Layout'
import {ModalPicker, type ModalPickerHandle} from './ModalPicker'
import {Text} from './Text'
import {metrics} from './theme/metrics'

interface TextSelectProps<Value extends string | number> {
  label: string
  /** The text of the current choice. */
  selected?: string
  items: readonly PickerItem<Value>[]
  /**
   * Marks the current item in the picker. The row itself prints `selected` and does not look the
   * text up in `items`, so the owner has to change both together.
   */
  value: string | number
  changeValue: (value: Value) => void
  /** Without the rule above the row. */
  noBorder?: boolean
}

/** A row that shows a choice; pressing it opens the platform's picker. */
export function TextSelect<Value extends string | number>(props: TextSelectProps<Value>) {
  const {label, selected, items, value, changeValue, noBorder} = props
  const [visible, setVisible] = useState(false)
  // Stays null except on iOS, where the sheet is mounted, so `open` is skipped elsewhere.
  const sheet = useRef<ModalPickerHandle>(null)
  const row = useRef<ComponentRef<typeof View>>(null)

  const toggle = () => {
    setVisible(!visible)
    sheet.current?.open()
  }
  // Tells the owner first and then closes, which on the web unmounts the unfolded picker.
  const change = (chosen: Value) => {
    changeValue(chosen)
    setVisible(false)
    // The browser's picker goes away with the keyboard's focus on it.
    if (isWeb()) row.current?.focus()
  }
  // Shared by the Android and web pickers. The iOS sheet gets its props separately, with the
  // handler under another name, so a change here may be needed there too.
  const picker = {items, selectedValue: value, accessibilityLabel: label, onValueChange: change}
  return (
    <View>
      <Pressable
        {...ringInside}
        ref={row}
        accessibilityRole="button"
        aria-expanded={isWeb() ? visible : undefined}
        onPress={toggle}
        // The browser's list takes the end of the press.
        style={({pressed}) => [!noBorder && styles.border, pressed && !visible && styles.pressed]}
      >
        <Layout.MaxWidth style={styles.row}>
          <Text color="dark">{label}</Text>
          <View style={styles.selected}>
            <Text color="grey">{selected}</Text>
            <Image source={CHEVRON_RIGHT_LIGHT_GREY} style={styles.chevron} />
          </View>
        </Layout.MaxWidth>
      </Pressable>
      {isIOS() ? (
        <ModalPicker
          ref={sheet}
          accessibilityLabel={label}
          items={items}
          selectedValue={value}
          onValueChanged={change}
        />
      ) : null}
      {isAndroid() ? <Picker {...picker} style={styles.overRow} /> : null}
      {isWeb() && visible ? (
        <Layout.MaxWidth style={styles.underRow}>
          <Picker {...picker} look="unfolded" />
        </Layout.MaxWidth>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  pressed: {opacity: 0.2},
  border: {borderTopWidth: 1, borderTopColor: metrics.colors.lighterGrey},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: metrics.spacing,
    paddingLeft: metrics.spacing,
    paddingRight: metrics.halfSpacing,
  },
  selected: {flexDirection: 'row', alignItems: 'center'},
  chevron: {width: 24, height: 25, marginLeft: metrics.quarterSpacing},
  // Android opens its list only from its own picker, so that lies over the row, unseen.
  overRow: {position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, opacity: 0},
  underRow: {paddingHorizontal: metrics.spacing, paddingBottom: metrics.spacing},
})
