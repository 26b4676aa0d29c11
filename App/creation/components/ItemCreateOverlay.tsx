import {Pressable, StyleSheet, View} from 'react-native'
import {links} from '@/core/config/links'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readPreferences} from '@/core/store/preferences'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'
import {toggleItemCreate} from '../state/toggleItemCreate'

/** The menu from which people add something. It rises over whatever is shown. */
export function ItemCreateOverlay() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const isVisible = useSelector((state) => readPreferences(state, 'itemCreate', 'visible'))
  if (!isVisible) return null
  return (
    <TrayOverlay visible toggle={() => dispatch(toggleItemCreate())}>
      <View style={styles.message}>
        <Text align="center">{t('navigation.notAvailableYet.title')}</Text>
      </View>
      <Pressable
        style={styles.help}
        accessibilityRole="link"
        onPress={() => dispatch(redirectToExternalUrl(links.ARTICLE_CREATE_HELP))}
      >
        <Text align="center" weight="medium" color="darkGrey">
          {t('components.itemCreateOverlay.help.header')}
        </Text>
      </Pressable>
    </TrayOverlay>
  )
}

const styles = StyleSheet.create({
  message: {paddingVertical: metrics.doubleSpacing, paddingHorizontal: metrics.spacing},
  help: {padding: metrics.spacing, backgroundColor: metrics.colors.paleGrey},
})
