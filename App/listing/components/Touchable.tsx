import type {ReactNode} from 'react'
import {Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {isWeb} from '@/platform/checks'
import {metrics} from '@/ui/theme/metrics'

interface TouchableProps extends Pick<PressableProps, 'accessibilityActions' | 'onAccessibilityAction'> {
  onPress: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

// In browsers a button may hold no other buttons, but a link may. One without an address leaves the keyboard to us.
const browserProps = (onPress: () => void) =>
  ({
    accessibilityRole: 'link',
    onKeyDown: ({nativeEvent, target, currentTarget}) => {
      if (nativeEvent.key === 'Enter' && target === currentTarget) onPress()
    },
  }) satisfies Partial<React.ComponentProps<typeof Pressable>>

/** The press area of a card that holds buttons of its own. */
export const Touchable = ({onPress, style, ...props}: TouchableProps) => (
  <Pressable
    accessibilityRole="button"
    {...(isWeb() && browserProps(onPress))}
    onPress={onPress}
    style={[styles.frame, style]}
    {...props}
  />
)

// The frame of focus stays off the neighbouring cards.
const styles = StyleSheet.create({
  frame: {outlineOffset: -metrics.quarterSpacing, borderRadius: metrics.borderRadius.normal},
})
