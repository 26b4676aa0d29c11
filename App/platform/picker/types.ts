import type {StyleProp, ViewStyle} from 'react-native'

/** One option of every picker. */
export interface PickerItem<Value extends string | number = string | number> {
  label: string
  value: Value
}

export interface PickerProps<Value extends string | number = string | number> {
  items: readonly PickerItem<Value>[]
  /** The option whose value reads the same is marked, be it a number or a text. */
  selectedValue?: string | number
  onValueChange: (value: Value) => void
  accessibilityLabel?: string
  /** Browsers only: names the text that tells what is wrong with the choice. */
  errorId?: string
  testID?: string
  /** Phones only. */
  style?: StyleProp<ViewStyle>
  /**
   * Browsers only: `list` shows the options at once, as a wheel does; `inline` has no frame;
   * `unfolded` opens as soon as it is shown.
   */
  look?: 'list' | 'inline' | 'unfolded'
}
