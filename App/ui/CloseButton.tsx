/*
 * Draws a pressable picture, a cross unless the caller names another, and pins it to the top right
 * of whatever encloses it. It keeps no state, and a press goes straight to the caller.
 */
import {type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {isIOS} from '@/platform/checks'
import {Image} from './Image'
import {CLOSE_BLACK} from './images'
import {Pressable} from './Pressable'
import {metrics} from './theme/metrics'

interface CloseButtonProps {
  type?: ImageSourcePropType
  onPress?: () => void
  /** Another place than the usual one. */
  style?: StyleProp<ViewStyle>
  /**
   * Side of the picture, not of the press area: with the hit slop of 12 all round, the usual 24
   * answers presses over 48 by 48.
   */
  size?: number
}

/** The cross in the top right corner of a full-screen modal. */
export function CloseButton({type = CLOSE_BLACK, onPress, style, size = 24}: CloseButtonProps) {
  const {t} = useTranslator()
  return (
    <Pressable
      accessibilityLabel={t('components.modal.close.accessibilityLabel')}
      hitSlop={12}
      onPress={onPress}
      style={[styles.corner, style]}
    >
      <Image source={type} resizeMode="contain" style={{width: size, height: size}} />
    </Pressable>
  )
}

/**
 * The caller's style comes after this one in the array, so it can override either offset alone.
 */
const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 46 + (isIOS() ? metrics.spacing : 0),
    right: metrics.halfSpacing + (isIOS() ? metrics.spacing : 22),
    zIndex: 1,
  },
})
