import {useLayoutEffect} from 'react'
import {useWindowDimensions} from 'react-native'
import type {UseMessageField} from './types'

/** The keyboards on touch screens have no other way to break a line. */
const hasKeyboard = () => !window.matchMedia('(hover: none) and (pointer: coarse)').matches

/** Sends on Enter, while Shift and Enter break the line, and is as high as its words. */
export const useMessageField: UseMessageField = ({ref, text, placeholder, onSend}) => {
  const {width} = useWindowDimensions()
  useLayoutEffect(() => {
    // Browsers would go on writing before what is there already.
    const field = ref.current as unknown as HTMLTextAreaElement | null
    field?.setSelectionRange(field.value.length, field.value.length)
    // By keyboard the way here would lead past every message. The screen may still be sliding in.
    if (hasKeyboard()) field?.focus({preventScroll: true})
  }, [ref])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the words and the room for them give the field its height.
  useLayoutEffect(() => {
    const field = ref.current as unknown as HTMLTextAreaElement | null
    if (!field) return
    field.style.height = '0'
    field.style.height = `${field.scrollHeight}px`
  }, [ref, text, placeholder, width])
  return {
    placeholder,
    rows: 1,
    onKeyPress: (event) => {
      const {key, shiftKey, isComposing} = event.nativeEvent as unknown as KeyboardEvent
      if (key !== 'Enter' || shiftKey || isComposing || !hasKeyboard()) return
      event.preventDefault()
      onSend()
    },
  }
}
