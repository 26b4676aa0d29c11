import {type ImageSourcePropType, StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {isIOS} from '@/platform/checks'
import {Image} from './Image'
import {CLOSE_BLACK} from './images'
import {Pressable} from './Pressable'
import {metrics} from './theme/metrics'

interface CloseButtonProps {
  type?: ImageSourcePropType
  onPress?: () => void
}

/** The cross in the top right corner of a full-screen modal. */
export function CloseButton({type = CLOSE_BLACK, onPress}: CloseButtonProps) {
  const {t} = useTranslator()
  return (
    <Pressable
      accessibilityLabel={t('components.modal.close.accessibilityLabel')}
      hitSlop={12}
      onPress={onPress}
      style={styles.corner}
    >
      <Image source={type} resizeMode="contain" style={styles.icon} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 46 + (isIOS() ? metrics.spacing : 0),
    right: metrics.halfSpacing + (isIOS() ? metrics.spacing : 22),
    zIndex: 1,
  },
  icon: {width: 24, height: 24},
})
