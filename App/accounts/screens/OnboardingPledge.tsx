/*
 * Shows the house rules and records whether the reader agrees to them. The texts come from one
 * translation group, with the rules drawn from a list of keys between the intro and the outro.
 * Either answer first navigates and then dispatches its result: agreeing leads to the signup,
 * cancelling back to the landing screen.
 */
import {StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToLanding, redirectToSignup} from '@/navigation/redirects/accounts'
import {Button, variant} from '@/ui/Button'
import {Divider} from '@/ui/Divider'
import {em} from '@/ui/em'
import {Image} from '@/ui/Image'
import {ONBOARDING_PLEDGE} from '@/ui/illustrations'
import {Layout} from '@/ui/Layout'
import {SafeArea} from '@/ui/SafeArea'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {accept, reject} from '../state/pledge'

/**
 * Serves as text keys under `scenes.onboarding.pledge`, as React keys and as the order on the
 * screen. A new rule needs a text of the same name, and a name may not occur twice. `as const`
 * keeps the literal names instead of widening them to string.
 */
const RULES = ['communication', 'time', 'posts', 'inclusive'] as const

/** The house rules, which everybody promises to keep before they sign up. */
export function OnboardingPledge() {
  const t = useTexts('scenes.onboarding.pledge')
  const dispatch = useDispatch()

  const agree = () => {
    redirectToSignup()
    dispatch(accept())
  }
  const cancel = () => {
    redirectToLanding()
    dispatch(reject())
  }

  return (
    <SafeArea>
      <Layout.Scroll>
        <Layout.MaxWidth mobile padded>
          <Image source={ONBOARDING_PLEDGE} style={styles.banner} />
          <Text size="xlarge" weight="medium" color="black" paragraph>
            {t('header')}
          </Text>
          <Text paragraph>{t('intro')}</Text>
          {RULES.map((rule) => (
            <Text key={rule} paragraph>
              {em(t(rule), Text, {weight: 'medium'})}
            </Text>
          ))}
          <Text paragraph>{t('outro')}</Text>
          <Button event="PRESS_COMMUNITY_PLEDGE_AGREE" onPress={agree}>
            {t('agree')}
          </Button>
          <Divider vertical />
          <Button variant={variant.SECONDARY} event="PRESS_COMMUNITY_PLEDGE_CANCEL" onPress={cancel}>
            {t('cancel')}
          </Button>
        </Layout.MaxWidth>
      </Layout.Scroll>
    </SafeArea>
  )
}

/**
 * The height follows from the width through the ratio: a banner 390 wide is 190 high, and one 312
 * wide is 152 high.
 */
const styles = StyleSheet.create({
  banner: {
    width: '100%',
    height: 'auto',
    aspectRatio: 390 / 190,
    marginBottom: metrics.spacing,
    borderRadius: metrics.borderRadius.large,
  },
})
