/*
 * Shows a translated note while the form's category counts as food, and nothing otherwise; it
 * reads the form but writes nothing to it.
 */
import {StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {isFood} from '@/listing/state/kinds'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {readForm} from '../../state/form'

/** Reminds people of the date on food. */
export function UseBy() {
  const {t} = useTranslator()
  // The selector yields a boolean, so going from one food category to another gives it no reason
  // to draw again.
  const isShown = useSelector((state) => isFood(readForm(state, 'category')))
  if (!isShown) return null
  return (
    <Layout.MaxWidth style={styles.field}>
      <Text size="small" color="darkGrey">
        {t('components.articleCreate.useBy.body')}
      </Text>
    </Layout.MaxWidth>
  )
}

const styles = StyleSheet.create({field: {paddingHorizontal: metrics.spacing, paddingBottom: metrics.spacing}})
