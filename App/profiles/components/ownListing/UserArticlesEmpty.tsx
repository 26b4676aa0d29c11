/*
 * Centres a title, a description and a button in a column. Pressing the button dispatches
 * toggleItemCreate, so what follows is governed by the store and not by this component. It does
 * not look at the listings itself: whoever renders it has to decide that there are none.
 */
import {StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {toggleItemCreate} from '@/creation/state/toggleItemCreate'
import {Button} from '@/ui/Button'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** Invites somebody without listings to add one. */
export function UserArticlesEmpty() {
  const t = useTexts('components.userArticlesEmpty')
  const dispatch = useDispatch()
  return (
    <Layout.MaxWidth padded centerContent style={styles.column}>
      <Text accessibilityRole="header" size="xlarge" weight="medium" align="center">
        {t('title')}
      </Text>
      <Text align="center" paragraph>
        {t('description')}
      </Text>
      <Button alignSelf="center" onPress={() => dispatch(toggleItemCreate())}>
        {t('button')}
      </Button>
    </Layout.MaxWidth>
  )
}

const styles = StyleSheet.create({column: {gap: metrics.spacing, paddingVertical: metrics.quadrupleSpacing}})
