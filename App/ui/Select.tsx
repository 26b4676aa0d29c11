/*
 * Shows the current option in a row and lets the platform's picker change it: inside the row in
 * browsers, in a sheet on iOS, and through an invisible picker over the row on Android. Each of
 * them reports to the same `change`, which updates the row at once and then tells the owner.
 */
import {useId, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {isAndroid, isIOS, isWeb} from '@/platform/checks'
import {Picker, type PickerItem} from '@/platform/picker'
import {InputError} from './InputError'
import {ModalPicker, type ModalPickerHandle} from './ModalPicker'
import {Choice, rowEnds, type SelectLook, SelectRow} from './SelectRow'

/** The value that means nothing is chosen. */
export const PLACEHOLDER_OPTION = -1

export interface SelectProps<Value extends string | number> extends SelectLook {
  items: readonly PickerItem<Value>[]
  value?: Value
  onChange?: (value: Value) => void
  /** An option that chooses nothing stands before the others. */
  addPlaceholderOption?: boolean
  errorText?: string
}

/** The user's choice, until the owner passes another value. */
function useChoice<Value>(given: Value) {
  // The choice is kept with the value given when it was made. Given 1, a choice of 2 is stored as
  // 2 with 1 and stays while 1 is passed; once 3 is passed, 3 replaces it. Setting state while
  // rendering makes React start over before it shows the outdated choice.
  const [choice, setChoice] = useState({value: given, given})
  if (choice.given !== given) setChoice({value: given, given})
  return [choice.value, (value: Value) => setChoice({value, given})] as const
}

/** A menu row that chooses one of several options with the platform's picker. */
export function Select<Value extends string | number>(props: SelectProps<Value>) {
  const {items, value, onChange, addPlaceholderOption, errorText, ...look} = props
  const {t} = useTranslator()
  const errorId = useId()
  // Filled on iOS alone, where the sheet is rendered. Elsewhere it stays null and a press on the
  // row opens nothing.
  const sheet = useRef<ModalPickerHandle>(null)
  const [current, choose] = useChoice(value)

  const placeholder = {label: t('components.menuItem.select.placeholder'), value: PLACEHOLDER_OPTION as Value}
  const options = addPlaceholderOption ? [placeholder, ...items] : items
  // Undefined when no option has the current value, which leaves the label empty even if there is
  // a placeholder option.
  const selected = options.find((option) => option.value === current)
  const change = (chosen: Value) => {
    // The conversion also catches the text '-1', so neither form can serve as a real option's
    // value.
    if (Number(chosen) === PLACEHOLDER_OPTION) return
    choose(chosen)
    onChange?.(chosen)
  }
  const picker = {
    items: options,
    selectedValue: selected?.value,
    accessibilityLabel: look.accessibilityLabel ?? look.label ?? placeholder.label,
    errorId: errorText ? errorId : undefined,
    onValueChange: change,
  }
  return (
    <View>
      <SelectRow {...look} onPress={() => sheet.current?.open()}>
        {isWeb() ? <Picker {...picker} look="inline" /> : <Choice {...look} label={selected?.label ?? ''} />}
      </SelectRow>
      {errorText ? (
        <View style={rowEnds(look)}>
          <InputError id={errorId} text={errorText} />
        </View>
      ) : null}
      {isIOS() ? (
        <ModalPicker
          ref={sheet}
          accessibilityLabel={picker.accessibilityLabel}
          items={options}
          selectedValue={selected?.value ?? ''}
          onValueChanged={change}
        />
      ) : null}
      {isAndroid() ? <Picker {...picker} style={styles.cover} /> : null}
    </View>
  )
}

// Android opens its list only from its own picker, so that lies over everything, unseen.
const styles = StyleSheet.create({cover: {position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, opacity: 0}})
