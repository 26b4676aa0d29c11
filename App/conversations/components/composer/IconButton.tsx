import {type ImageSourcePropType, StyleSheet} from 'react-native'
import {Image} from '@/ui/Image'
import {Pressable, type PressableProps} from '@/ui/Pressable'

interface IconButtonProps extends Pick<PressableProps, 'onPress' | 'disabled' | 'accessibilityState'> {
  icon: ImageSourcePropType
  accessibilityLabel: string
}

/** The buttons beside a message's field. */
export const IconButton = ({icon, ...props}: IconButtonProps) => (
  <Pressable {...props} style={styles.button}>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
  </Pressable>
)

const styles = StyleSheet.create({
  button: {alignItems: 'center', justifyContent: 'center', width: 40, height: 40},
  icon: {width: 24, height: 24},
})
