import type {ComponentRef, RefObject} from 'react'
import type {TextInput, TextInputProps} from 'react-native'

interface MessageField {
  ref: RefObject<ComponentRef<typeof TextInput> | null>
  text: string
  /** Shows while there is no text. */
  placeholder: string
  onSend: () => void
}

/** What makes a field of several lines one for messages. */
export type UseMessageField = (field: MessageField) => Pick<TextInputProps, 'onKeyPress' | 'placeholder' | 'rows'>
