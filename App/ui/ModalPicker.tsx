/*
 * Joins a ref handle, a visibility flag and a local choice around the sheet. The owner calls
 * `open` and hears of picks through a callback, but need not pass them back for the sheet to show
 * them. A pick leaves the sheet open; closing is a separate step.
 */
import {type Ref, useImperativeHandle, useState} from 'react'
import type {PickerItem} from '@/platform/picker'
import {ModalPickerSheet} from './ModalPickerSheet'

export interface ModalPickerHandle {
  open: () => void
  close: () => void
}

interface ModalPickerProps<Value extends string | number> {
  ref?: Ref<ModalPickerHandle>
  items: readonly PickerItem<Value>[]
  selectedValue: string | number
  /** What is chosen. */
  accessibilityLabel?: string
  onValueChanged?: (value: Value) => void
}

/** A `ModalPickerSheet` that keeps its own choice, opened through its reference. */
export function ModalPicker<Value extends string | number>(props: ModalPickerProps<Value>) {
  const {ref, items, selectedValue, accessibilityLabel, onValueChanged} = props
  const [visible, setVisible] = useState(false)
  // `given` is the prop the choice was made under. With 1 given and 2 picked, `value` is 2 and
  // `given` stays 1, so the pick holds; when the prop becomes 3, the check below resets both to 3
  // during the render.
  const [choice, setChoice] = useState({value: selectedValue, given: selectedValue})
  if (choice.given !== selectedValue) setChoice({value: selectedValue, given: selectedValue})

  const close = () => setVisible(false)
  useImperativeHandle(ref, () => ({open: () => setVisible(true), close}))
  return (
    <ModalPickerSheet
      visible={visible}
      accessibilityLabel={accessibilityLabel}
      items={items}
      selectedValue={String(choice.value)}
      closeModal={close}
      onValueChanged={(value) => {
        // `given` must stay as it is: set to the picked value, it would differ from an unchanged
        // prop and the next render would undo the pick.
        setChoice({...choice, value})
        onValueChanged?.(value)
      }}
    />
  )
}
