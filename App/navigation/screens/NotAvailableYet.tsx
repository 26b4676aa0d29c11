/*
 * Shows a centred notice, with a button that leads back if there is anywhere to go. Opened as the
 * very first screen, it shows the text alone.
 */
import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native'
import {useTexts} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'

/** Stands in for every screen whose feature is still to come. */
export function NotAvailableYet() {
  const t = useTexts('navigation.notAvailableYet')
  // Typed loosely, since the screen may stand under many route names.
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  return (
    <Layout.Center padded color="white">
      <Text size="medium" weight="medium" align="center" paragraph>
        {t('title')}
      </Text>
      {navigation.canGoBack() && (
        <Button alignSelf="center" size="small" onPress={navigation.goBack}>
          {t('back')}
        </Button>
      )}
    </Layout.Center>
  )
}
