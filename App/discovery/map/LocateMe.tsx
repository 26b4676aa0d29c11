/*
 * Draws a white pill with an icon and a label that asks for the user's own location and leaves the
 * locating to its owner.
 */
import {StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {LOCATE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {theme} from '@/ui/theme/theme'
import {FLOATING_SHADOW} from './constants'

/**
 * Holds no state of its own: each press calls `onLocate`, so waiting, failures and repeated
 * presses are for the owner to handle.
 */
export function LocateMe({onLocate}: {onLocate: () => void}) {
  const {t} = useTranslator()
  return (
    <Pressable onPress={onLocate} style={styles.row}>
      <Image source={LOCATE} style={styles.icon} />
      <Text weight="bold" hexColor={theme.emphasisedColor}>
        {t('components.locateMe.label')}
      </Text>
    </Pressable>
  )
}

/**
 * `alignSelf` keeps the pill as wide as its content instead of stretching across a column.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    paddingVertical: metrics.halfSpacing,
    paddingHorizontal: metrics.spacing,
    borderRadius: metrics.borderRadius.xxlarge,
    backgroundColor: metrics.colors.white,
    boxShadow: FLOATING_SHADOW,
  },
  icon: {width: 24, height: 24, marginRight: 10},
})
