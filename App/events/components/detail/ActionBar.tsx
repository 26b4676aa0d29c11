/*
 * Lays out two items in a strip: a share button that hands its press to the parent, and a count
 * that is only read. The shared strip is imported as Strip because this component is itself called
 * ActionBar.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {ActionBar as Strip} from '@/ui/ActionBar'
import {Image} from '@/ui/Image'
import {PERSON, SHARE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

interface ActionBarProps {
  /**
   * Goes into the translated text as count. There is no check for zero, so an event without
   * interest still gets its line.
   */
  interestedCount: number
  onShare: () => void
}

/** Sharing an event, and how many are interested. */
export function ActionBar({interestedCount, onShare}: ActionBarProps) {
  const t = useTexts('scenes.eventDetail.actionBar')
  return (
    <Strip>
      <Pressable onPress={onShare} style={styles.action}>
        <Image source={SHARE} resizeMode="contain" style={styles.share} />
        <Text size="small" weight="medium" color="darkGrey">
          {t('share')}
        </Text>
      </Pressable>
      <View style={styles.action}>
        <Image source={PERSON} resizeMode="contain" style={styles.person} />
        <Text size="small" weight="medium" color="darkGrey">
          {t('interested', {count: interestedCount})}
        </Text>
      </View>
    </Strip>
  )
}

/**
 * The two icons differ in size, and centring keeps each level with its text.
 */
const styles = StyleSheet.create({
  action: {flexDirection: 'row', alignItems: 'center', gap: metrics.halfSpacing},
  share: {width: 24, height: 24},
  person: {width: 20, height: 20},
})
