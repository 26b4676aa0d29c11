/*
 * Shows the upgrade notice over a whole screen, with a button that leads to the page where the
 * newer app is found. The route's `force` parameter decides whether a close button appears, while
 * the hardware back button stays locked either way. The content scrolls and the picture shrinks
 * with the window, so that the upgrade button can be reached on a low screen.
 */
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {links} from '@/core/config/links'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {navigationService} from '@/navigation/navigationService'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {useParams} from '@/navigation/routeParams'
import {Button} from '@/ui/Button'
import {CloseButton} from '@/ui/CloseButton'
import {CLOSE} from '@/ui/frameImages'
import {Image} from '@/ui/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {CENTER} from '@/ui/theme/names'
import {useLockedBackButton} from '@/ui/useLockedBackButton'

export const UPGRADE_IMAGE = require('../../Assets/upgrade-now.png')

/** Answers the service's demand for a newer app. When it is forced the screen offers no way around it. */
export function ForcedUpgrade() {
  // The group's path is given here once, so the keys below are short: `header` stands for
  // "components.forcedUpgrade.header".
  const t = useTexts('components.forcedUpgrade')
  const dispatch = useDispatch()
  const {force} = useParams('ForcedUpgradeModal')
  const {height} = useWindowDimensions()

  // Runs whatever `force` says: even a notice that can be closed is left through its close button,
  // not through the back button.
  useLockedBackButton()

  // Comparing with false makes a missing `force` count as forced. The picture takes a quarter of
  // the window up to 170: a height of 360 gives 90, and 800 gives 170 instead of 200.
  return (
    <View style={styles.container}>
      {force === false && <CloseButton type={CLOSE} size={18} onPress={navigationService.back} />}
      <ScrollView contentContainerStyle={styles.scroll}>
        <View style={styles.content}>
          <Image
            source={UPGRADE_IMAGE}
            resizeMode="contain"
            style={[styles.image, {height: Math.min(170, height / 4)}]}
          />
          <Text size="large" weight="medium" align={CENTER} hexColor={colors.core.primary} style={styles.header}>
            {t('header')}
          </Text>
          <Text align={CENTER} hexColor={colors.base.black} style={styles.body}>
            {t('body')}
          </Text>
          <Button onPress={() => dispatch(redirectToExternalUrl(links.UPGRADE_LINK))}>{t('button')}</Button>
        </View>
      </ScrollView>
    </View>
  )
}

/**
 * `flexGrow` lets the scrolled content fill the screen, so a short notice is centred and a taller
 * one can still scroll.
 */
const styles = StyleSheet.create({
  container: {flex: 1},
  // On its side, a phone is lower than the notice.
  scroll: {flexGrow: 1, justifyContent: 'center', padding: metrics.oneAndAHalfSpacing},
  content: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingVertical: metrics.doubleSpacing,
    paddingHorizontal: metrics.oneAndAHalfSpacing,
    borderRadius: metrics.borderRadius.xsmall,
    backgroundColor: metrics.colors.white,
  },
  image: {maxWidth: '80%', alignSelf: 'center', marginBottom: metrics.spacing},
  header: {marginVertical: metrics.halfSpacing},
  body: {marginBottom: metrics.doubleSpacing},
})
