/*
 * Draws a coloured panel with a heading, a line of help, a short animation and a cross. Whether it
 * shows hangs on one stored preference: the selector reads it, the cross dispatches
 * closeArchiveHint, and the panel goes once the value reads false. It keeps no state of its own.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readPreferences} from '@/core/store/preferences'
import {Animation} from '@/platform/animation'
import {HELPER_CHARACTER} from '@/ui/animations'
import {Image} from '@/ui/Image'
import {ROUND_CLOSE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {closeArchiveHint} from '../state/closeArchiveHint'

/** Tells how to archive a conversation and where it is then, until the user has closed it. */
export function ArchiveMessageHint() {
  const t = useTexts('scenes.conversations.archive')
  const dispatch = useDispatch()
  // Only a stored false hides the panel. A preference that was never set reads as something other
  // than false, so newcomers see the hint.
  const isShown = useSelector((state) => readPreferences(state, 'ui', 'conversations', 'showArchiveHint') !== false)
  if (!isShown) return null
  return (
    <View style={styles.panel}>
      <View style={styles.content}>
        <Text size="small" weight="medium" color="white">
          {t('heading')}
        </Text>
        <Text size="xsmall" color="white">
          {t('body')}
        </Text>
      </View>
      <Animation autoPlay loop={false} source={HELPER_CHARACTER} style={styles.animation} />
      <Pressable accessibilityLabel={t('close')} onPress={() => dispatch(closeArchiveHint())} style={styles.close}>
        <Image source={ROUND_CLOSE} tintColor={metrics.colors.white} style={styles.closeIcon} />
      </Pressable>
    </View>
  )
}

const {spacing, halfSpacing, colors, borderRadius, shadow} = metrics

/**
 * The text takes two parts of the width and the animation one. The cross is taken out of that row
 * and lies over the top right corner.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    marginTop: spacing,
    marginHorizontal: shadow.spacing,
    borderRadius: borderRadius.normal,
    backgroundColor: colors.blue,
    ...shadow.default,
  },
  content: {flex: 2, justifyContent: 'center', padding: spacing, paddingRight: 0},
  animation: {flex: 1, alignSelf: 'flex-end', height: 85, aspectRatio: undefined},
  close: {position: 'absolute', top: 0, right: 0, padding: halfSpacing},
  closeIcon: {width: 18, height: 18},
})
