import {Picker as NativePicker} from '@react-native-picker/picker'
import type {PickerProps} from './types'

export type {PickerItem, PickerProps} from './types'

/** The platform's picker: a wheel on iOS, a row that opens a list on Android. */
export function Picker<Value extends string | number>(props: PickerProps<Value>) {
  const {items, selectedValue, onValueChange, look: _look, errorId: _errorId, ...rest} = props
  const selected = String(selectedValue)
  const report = (_text: string, index: number) => {
    const item = items[index]
    // Android also reports the current option, when the picker appears.
    if (item && String(item.value) !== selected) onValueChange(item.value)
  }
  return (
    <NativePicker {...rest} selectedValue={selected} onValueChange={report}>
      {items.map(({label, value}) => (
        <NativePicker.Item key={value} label={label} value={String(value)} />
      ))}
    </NativePicker>
  )
}
