/*
 * Lists fixed pieces of advice under a header, each with a bullet and room for links in its text.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {MessageTip} from '@/ui/MessageTip'
import {Text} from '@/ui/Text'
import {TextWithLink} from '@/ui/TextWithLink'
import {metrics} from '@/ui/theme/metrics'

/**
 * Each entry is both a text key and the React key of its line, so entries must be unique and have
 * a text under tips.
 */
const TIPS = ['tip1', 'tip2', 'tip3', 'tip4'] as const

/** What makes an event go well. */
export function Tips() {
  const t = useTexts('components.eventCreate.tips')
  return (
    <MessageTip>
      <Text size="small" weight="medium">
        {t('header')}
      </Text>
      {TIPS.map((tip) => (
        <View key={tip} style={styles.tip}>
          <Text size="small">•</Text>
          <Text size="small" style={styles.words}>
            <TextWithLink size="small">{t(tip)}</TextWithLink>
          </Text>
        </View>
      ))}
    </MessageTip>
  )
}

/**
 * Taking the remaining width makes long tips wrap beside their bullet.
 */
const styles = StyleSheet.create({
  tip: {flexDirection: 'row', gap: metrics.halfSpacing, marginTop: metrics.quarterSpacing},
  words: {flex: 1},
})
