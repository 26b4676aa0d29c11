/*
 * Draws a red mark with a short text beside something that failed to go out. It holds no state and
 * knows nothing of what failed: the caller's onPress brings up the choices.
 */
import {StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'

/** Says that something has not been sent. A press shows what can be done about it. */
export function NotSent({onPress}: {onPress: () => void}) {
  // The hint for screen readers says that a press leads to options, in addition to the visible
  // text that tells of the failure.
  const t = useTexts('components.messageThread.unsent')
  return (
    <Pressable accessibilityHint={t('options')} onPress={onPress} style={styles.mark}>
      <Image source={images.EXCLAMATION_CIRCLE_RED} resizeMode="contain" style={styles.icon} />
      <Text size="xsmall" weight="medium" hexColor={colors.system.errorBackground}>
        {t('failed')}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({mark: {alignItems: 'flex-end'}, icon: {width: 20, height: 20}})
