/*
 * Draws a pressable round surface that holds a label, a red dot and an icon, each only when its
 * prop is given. Visibility is settled first, so a hidden button leaves no element behind. The
 * look comes from the shared sheet, where `align` picks the margin of one side.
 */
import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {isWeb} from '@/platform/checks'
import {Image} from './Image'
import {Pressable} from './Pressable'
import {Text} from './Text'
import {metrics} from './theme/metrics'
import {type FontColor, type FontWeight, LEFT, RIGHT} from './theme/names'

interface HeaderButtonProps {
  onPress?: () => void
  icon?: ImageSourcePropType
  label?: string
  color?: FontColor
  /** Wins over `color`. */
  hexColor?: string
  weight?: FontWeight
  dot?: boolean
  visible?: boolean
  accessible?: boolean
  accessibilityLabel?: string
  /** The side on which the button keeps its distance. */
  align?: typeof LEFT | typeof RIGHT
}

/** A round white button of a navigation header. */
export function HeaderButton({visible = true, color = 'black', weight = 'family', ...props}: HeaderButtonProps) {
  // The default of true stands in only for undefined. Null, false or another value that is not
  // exactly true hides the button, so a caller whose flag may be null gets no button.
  if (visible !== true) return null
  return (
    <Pressable
      onPress={props.onPress}
      accessible={props.accessible}
      accessibilityLabel={props.accessibilityLabel}
      hitSlop={metrics.quarterSpacing}
      style={[styles.surface, props.align && styles[props.align]]}
    >
      {props.label ? (
        <Text size="medium" color={color} hexColor={props.hexColor} weight={weight}>
          {props.label}
        </Text>
      ) : null}
      {props.dot && <View testID="dot" style={styles.dot} />}
      {props.icon ? <Image source={props.icon} resizeMode="contain" style={isWeb() && styles.icon} /> : null}
    </Pressable>
  )
}

/**
 * The two computed keys are the very values `align` can take, which is what lets the button look
 * its margin up by that prop. The dot is positioned absolutely and so moves neither label nor
 * icon.
 */
const styles = StyleSheet.create({
  surface: {
    justifyContent: 'center',
    alignItems: 'center',
    padding: metrics.halfSpacing,
    backgroundColor: metrics.colors.white,
    borderRadius: 100,
  },
  [LEFT]: {marginLeft: metrics.halfSpacing},
  [RIGHT]: {marginRight: metrics.halfSpacing},
  dot: {
    position: 'absolute',
    top: 7,
    right: 10,
    zIndex: 1,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: metrics.colors.red,
  },
  icon: {width: 24, height: 24},
})
