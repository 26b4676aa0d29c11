/*
 * Draws a square icon button for the composer, passing presses and accessibility props straight
 * on.
 */
import {type ImageSourcePropType, StyleSheet} from 'react-native'
import {Image} from '@/ui/Image'
import {Pressable, type PressableProps} from '@/ui/Pressable'

interface IconButtonProps extends Pick<PressableProps, 'onPress' | 'disabled' | 'accessibilityState'> {
  icon: ImageSourcePropType
  accessibilityLabel: string
  /**
   * Only dims the button. To stop presses as well, the caller has to set disabled.
   */
  isBusy?: boolean
}

/** The buttons beside a message's field. */
export const IconButton = ({icon, isBusy, ...props}: IconButtonProps) => (
  <Pressable {...props} style={[styles.button, isBusy && styles.busy]}>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
  </Pressable>
)

const styles = StyleSheet.create({
  button: {alignItems: 'center', justifyContent: 'center', width: 40, height: 40},
  busy: {opacity: 0.4},
  icon: {width: 24, height: 24},
})
