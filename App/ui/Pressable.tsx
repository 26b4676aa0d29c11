import type {ComponentProps} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {AnalyticsPressable} from '@/analytics/AnalyticsPressable'
import {accessibilityRoles} from './theme/names'
import {PRESSED_OPACITY, useOpacity} from './theme/useOpacity'

export type PressableProps = Omit<ComponentProps<typeof AnalyticsPressable>, 'style'> & {
  style?: StyleProp<ViewStyle>
  /** Whether the area dims while it is pressed. */
  triggerOpacity?: boolean
}

/** A pressable area that dims while it is pressed and sends its analytics event, if it has one. */
export function Pressable({triggerOpacity = true, style, ...props}: PressableProps) {
  const {opacityPressed, handleOpacityPressedIn, handleOpacityPressedOut} = useOpacity()
  return (
    <AnalyticsPressable
      accessible
      accessibilityRole={accessibilityRoles.BUTTON}
      onPressIn={triggerOpacity ? handleOpacityPressedIn : undefined}
      onPressOut={triggerOpacity ? handleOpacityPressedOut : undefined}
      {...props}
      style={[{opacity: opacityPressed ? PRESSED_OPACITY : 1}, style]}
    />
  )
}
