import type {PressableProps} from 'react-native'
import {isWeb} from '@/platform/checks'

/** In browsers the space bar presses only buttons by itself; tick boxes, radios and tabs expect it, too. */
export function pressOnSpace(onPress?: () => void): Pick<PressableProps, 'onKeyDown'> | undefined {
  if (!isWeb()) return undefined
  return {
    onKeyDown: (event) => {
      if (event.nativeEvent.key !== ' ' || event.target !== event.currentTarget) return
      event.preventDefault()
      onPress?.()
    },
  }
}
