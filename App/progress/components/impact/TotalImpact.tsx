/*
 * Shows a heading with a link to the questions and answers, the grid of what has been saved, and a
 * button to share it. The impact comes from the parent and is passed on to `ImpactGrid`; here only
 * its water is used, for the message. Sharing runs from the button through the platform's dialog
 * to the store, which hears of the start in any case and of the end only if something was shared.
 * On the web there is no button, so `shareImpact` isn't reached there.
 */
import {StyleSheet, View} from 'react-native'
import {links} from '@/core/config/links'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {isWeb} from '@/platform/checks'
import {share} from '@/platform/share'
import type {UserImpactStats} from '@/profiles/state/users'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {INFORMATION} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {socialImpactShare, userImpactShareStarted} from '../../state/shareImpact'
import {ImpactGrid} from './ImpactGrid'

const log = logger('app:components:user-impact:total-impact')

/** All that somebody's sharing has saved, which they can be proud of. */
export function TotalImpact({impact}: {impact?: UserImpactStats}) {
  const t = useTexts('components.userImpact.totalImpact')
  const dispatch = useDispatch()
  const shareImpact = async () => {
    dispatch(userImpactShareStarted())
    const title = t('share.title')
    // Water is rounded as in the grid, so 12.6 litres are told as 13 in both. Without an impact
    // the message says 0.
    const message = t('share.message', {count: Math.round(impact?.total?.impact?.water ?? 0)})
    try {
      // Any result other than "shared", such as a closed dialog, ends here without a second
      // action. Awaiting the dispatch matters: a rejection from it then lands in the same `catch`
      // as one from the dialog.
      if ((await share({title, message}, {dialogTitle: title})) === 'shared') await dispatch(socialImpactShare())
    } catch (failure) {
      // A failure is only logged. The person sees no message and can press the button again.
      log('Nothing could be shared', failure)
    }
  }
  return (
    <View>
      <View style={styles.header}>
        <Text accessibilityRole="header" size="medium" weight="medium">
          {t('header')}
        </Text>
        <Pressable
          accessibilityLabel={t('label')}
          testID="totalImpactFAQ"
          hitSlop={metrics.halfSpacing}
          onPress={() => dispatch(redirectToExternalUrl(links.IMPACT_FAQ))}
        >
          <Image source={INFORMATION} style={styles.information} />
        </Pressable>
      </View>
      <ImpactGrid impact={impact} />
      {!isWeb() && (
        <Button variant="secondary" onPress={shareImpact}>
          {t('share.button')}
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: metrics.halfSpacing, marginBottom: metrics.halfSpacing},
  information: {width: 22, height: 22},
})
