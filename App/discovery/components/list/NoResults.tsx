/*
 * Shows one centred line in the list's header once the near list has loaded empty; the listings
 * further away then open without a press.
 */
import {StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** Nothing is near; what is further away follows. */
export function NoResults() {
  const {t} = useTranslator()
  return (
    <Layout.MaxWidth>
      <Text size="xlarge" weight="medium" align="center" color="grey" style={styles.header}>
        {t('components.noResults.body')}
      </Text>
    </Layout.MaxWidth>
  )
}

const styles = StyleSheet.create({header: {marginTop: metrics.halfSpacing}})
