import type {PressableProps, ViewProps} from 'react-native'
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

const steps: Record<string, number> = {ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1}

/**
 * For a "radiogroup" or "tablist": in browsers the arrow keys choose the next or previous one of its radios or tabs.
 * The last leads on to the first.
 */
export const chooseByArrows: Pick<ViewProps, 'onKeyDown'> | undefined = isWeb()
  ? {
      onKeyDown: (event) => {
        const step = steps[event.nativeEvent.key]
        const group = event.currentTarget as unknown as HTMLElement
        const choices = [...group.querySelectorAll<HTMLElement>('[role=radio], [role=tab]')]
        const place = choices.indexOf(event.target as unknown as HTMLElement)
        if (!step || place < 0) return
        event.preventDefault()
        event.stopPropagation()
        const next = choices.at((place + step) % choices.length)
        next?.focus()
        next?.click()
      },
    }
  : undefined
