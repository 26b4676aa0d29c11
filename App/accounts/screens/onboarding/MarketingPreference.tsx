/*
 * Offers two answers about marketing e-mails and moves on to the success scene with either of
 * them. Both buttons share one handler factory and one tracking event, and differ in the value
 * saved and the preference reported. The redirect comes before the save, so the outcome of the
 * save can only matter after this step is left.
 */
import {View} from 'react-native'
import {preference} from '@/analytics/vocabulary'
import {useTexts} from '@/core/i18n/t'
import {updatePreferences} from '@/core/startup/lifecycleActions'
import {useDispatch} from '@/core/store/hooks'
import {OFF, ON} from '@/core/store/preferenceValues'
import {redirectToOnboardingSuccess} from '@/navigation/redirects/accounts'
import {alert} from '@/platform/alert'
import {MARKETING_NOTIFICATIONS} from '@/profiles/state/preferenceKeys'
import {Button, variant} from '@/ui/Button'
import {MARKETING_PREFERENCE} from '@/ui/illustrations'
import {Text} from '@/ui/Text'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {metrics} from '@/ui/theme/metrics'
import {Body, Header} from '../../components/onboardingText'
import {SafeScroll} from '../../components/SafeScroll'
import {StepPicture} from '../../components/StepPicture'

/** Asks whether the user wants marketing e-mails, and goes on while the answer is saved. */
export function MarketingPreference() {
  const t = useTexts('scenes.onboarding.marketingPrefernce')
  const dispatch = useDispatch()

  // Takes the value first and returns the press handler, so choose(ON) runs while rendering and
  // saves nothing until the button is pressed.
  const choose = (value: string) => () => {
    redirectToOnboardingSuccess()
    // By now the redirect has been called, so a failure is told in an alert and not in a text on
    // this screen. The choice is not tried again from here; the alert's text points to the
    // settings instead.
    dispatch(updatePreferences({[MARKETING_NOTIFICATIONS]: value})).catch(() => alert('', t('notSaved')))
  }
  // Spread into both buttons, so they report the same event and only eventParams tells the answers
  // apart.
  const press = {event: 'SET_MARKETING_PREFERENCE'} as const

  return (
    <SafeScroll
      centred
      footer={
        <>
          <Text size="small" color="grey" align="center" paragraph>
            {t('buttonHeader')}
          </Text>
          <Button {...press} eventParams={{preference: preference.OPT_IN}} onPress={choose(ON)}>
            {t('agree')}
          </Button>
          <Button
            {...press}
            eventParams={{preference: preference.OPT_OUT}}
            variant={variant.TERTIARY}
            style={{marginTop: metrics.halfSpacing}}
            onPress={choose(OFF)}
          >
            {t('defer')}
          </Button>
        </>
      }
    >
      <StepPicture source={MARKETING_PREFERENCE} width={69} height={68} />
      <View accessible>
        <Header align="center" size="xxlarge" weight="medium">
          {t('title')}
        </Header>
        <Body align="center">
          <TextWithEmphasis>{t('body')}</TextWithEmphasis>
        </Body>
        <Body align="center">
          <TextWithEmphasis>{t('subheader')}</TextWithEmphasis>
        </Body>
      </View>
    </SafeScroll>
  )
}
