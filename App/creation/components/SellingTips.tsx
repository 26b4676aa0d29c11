/*
 * Renders a translated tip box with a header, the tips and a footer that may hold a link, for
 * kinds that `isSell` accepts. For other kinds it renders nothing, so a form can place it without
 * checking the kind first.
 */
import {StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {isSell, type Subcategory} from '@/listing/state/kinds'
import {Layout} from '@/ui/Layout'
import {MessageTip} from '@/ui/MessageTip'
import {Text} from '@/ui/Text'
import {TextWithLink} from '@/ui/TextWithLink'
import {metrics} from '@/ui/theme/metrics'

/** What makes things sell. */
export function SellingTips({kind}: {kind: Subcategory}) {
  const t = useTexts('components.articleCreate.sellingTips')
  // This return has to stay below the hook, because React needs the same hooks in the same order
  // when the kind changes between renders.
  if (!isSell(kind)) return null
  return (
    <Layout.MaxWidth style={styles.frame}>
      <MessageTip>
        <Text size="small" weight="medium" color="darkGrey" style={styles.header}>
          {t('header')}
        </Text>
        <Text size="small" color="darkGrey" style={styles.tips}>
          {t('tips')}
        </Text>
        <Text size="small" style={styles.footer}>
          <TextWithLink size="small">{t('footer')}</TextWithLink>
        </Text>
      </MessageTip>
    </Layout.MaxWidth>
  )
}

const styles = StyleSheet.create({
  frame: {paddingHorizontal: metrics.spacing},
  header: {marginBottom: metrics.quarterSpacing},
  tips: {marginLeft: metrics.quarterSpacing},
  footer: {marginTop: metrics.quarterSpacing},
})
