import {StyleSheet, View} from 'react-native'
import {links} from '@/core/config/links'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {navigationService} from '@/navigation/navigationService'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {useParams} from '@/navigation/routeParams'
import {Button} from '@/ui/Button'
import {CloseButton} from '@/ui/CloseButton'
import {Image} from '@/ui/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {CENTER} from '@/ui/theme/names'
import {useLockedBackButton} from '@/ui/useLockedBackButton'

export const UPGRADE_IMAGE = require('../../Assets/upgrade-now.png')

/** Answers the service's demand for a newer app. When it is forced the screen offers no way around it. */
export function ForcedUpgrade() {
  const t = useTexts('components.forcedUpgrade')
  const dispatch = useDispatch()
  const {force} = useParams('ForcedUpgradeModal')

  useLockedBackButton()

  return (
    <View style={styles.container}>
      {force === false && <CloseButton onPress={navigationService.back} />}
      <View style={styles.content}>
        <Image source={UPGRADE_IMAGE} resizeMode="contain" style={styles.image} />
        <Text size="large" weight="medium" align={CENTER} hexColor={colors.core.primary} style={styles.header}>
          {t('header')}
        </Text>
        <Text align={CENTER} hexColor={colors.base.black} style={styles.body}>
          {t('body')}
        </Text>
        <Button onPress={() => dispatch(redirectToExternalUrl(links.UPGRADE_LINK))}>{t('button')}</Button>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  container: {flex: 1, justifyContent: 'center', padding: metrics.oneAndAHalfSpacing},
  content: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingVertical: metrics.doubleSpacing,
    paddingHorizontal: metrics.oneAndAHalfSpacing,
    borderRadius: metrics.borderRadius.xsmall,
    backgroundColor: metrics.colors.white,
  },
  image: {maxWidth: '80%', height: 170, alignSelf: 'center', marginBottom: metrics.spacing},
  header: {marginVertical: metrics.halfSpacing},
  body: {marginBottom: metrics.doubleSpacing},
})
