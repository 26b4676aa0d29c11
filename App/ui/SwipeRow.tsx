import type {ReactNode, Ref} from 'react'
import {type ImageSourcePropType, StyleSheet} from 'react-native'
import Swipeable, {type SwipeableMethods} from 'react-native-gesture-handler/ReanimatedSwipeable'
import {Image} from './Image'
import {Pressable} from './Pressable'
import {Text} from './Text'
import {metrics} from './theme/metrics'

interface SwipeRowProps {
  ref?: Ref<SwipeableMethods>
  label: string
  icon: ImageSourcePropType
  /** Of the button. */
  color: string
  onPress: () => void
  /** A card. */
  children: ReactNode
}

/** Swiping a card to the left uncovers a button. For phones: browsers show such a button at all times. */
export function SwipeRow({ref, label, icon, color, onPress, children}: SwipeRowProps) {
  const button = () => (
    <Pressable
      triggerOpacity={false}
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.button, {backgroundColor: color}]}
    >
      <Image source={icon} style={styles.icon} />
      <Text size="small" weight="medium" color="white">
        {label}
      </Text>
    </Pressable>
  )
  return (
    <Swipeable ref={ref} overshootRight={false} renderRightActions={button}>
      {children}
    </Swipeable>
  )
}

const styles = StyleSheet.create({
  // As high as a card, and as far from the one above.
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.quarterSpacing,
    width: 105,
    marginTop: metrics.spacing,
    marginRight: metrics.shadow.spacing,
    marginBottom: metrics.shadow.spacing,
    borderRadius: metrics.borderRadius.normal,
  },
  icon: {width: 24, height: 24},
})
