import type {ComponentProps, ElementType} from 'react'
import {type TrackedEvent, trackWithParams} from './facade'

export type TrackedProps<Control extends ElementType> = Omit<ComponentProps<Control>, 'onPress' | keyof TrackedEvent> &
  TrackedEvent & {onPress?: () => void}

/** A pressable control that first sends its `event`, if it has one, and then calls `onPress`. */
export function withAnalytics<Control extends ElementType>(Control: Control) {
  const Pressed: ElementType = Control
  return function Tracked({event, eventParams, analyticsProviders, onPress, ...props}: TrackedProps<Control>) {
    const press = () => {
      trackWithParams({event, eventParams, analyticsProviders})
      onPress?.()
    }
    return <Pressed {...props} onPress={press} />
  }
}
