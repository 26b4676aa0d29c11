import styled from 'styled-components/native'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToLanding, redirectToSignup} from '@/navigation/redirects/accounts'
import {Button, variant} from '@/ui/Button'
import {Divider} from '@/ui/Divider'
import {em} from '@/ui/em'
import {Image} from '@/ui/Image'
import {ONBOARDING_PLEDGE} from '@/ui/illustrations'
import {SafeArea} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {accept, reject} from '../state/pledge'

const Column = styled(Layout.MaxWidth)`
  padding: ${metrics.spacing}px;
`
const Banner = styled(Image)`
  width: 100%;
  height: auto;
  aspect-ratio: 390 / 190;
  margin-bottom: ${metrics.spacing}px;
  border-radius: ${metrics.borderRadius.large}px;
`

const RULES = ['communication', 'time', 'posts', 'inclusive']

/** The house rules, which everybody promises to keep before they sign up. */
export function OnboardingPledge() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const text = (name: string) => t(`scenes.onboarding.pledge.${name}`)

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
        <Column mobile>
          <Banner source={ONBOARDING_PLEDGE} />
          <Text size="xlarge" weight="medium" color="black" paragraph>
            {text('header')}
          </Text>
          <Text paragraph>{text('intro')}</Text>
          {RULES.map((rule) => (
            <Text key={rule} paragraph>
              {em(text(rule), Text, {weight: 'medium'})}
            </Text>
          ))}
          <Text paragraph>{text('outro')}</Text>
          <Button event="PRESS_COMMUNITY_PLEDGE_AGREE" onPress={agree}>
            {text('agree')}
          </Button>
          <Divider vertical />
          <Button variant={variant.SECONDARY} event="PRESS_COMMUNITY_PLEDGE_CANCEL" onPress={cancel}>
            {text('cancel')}
          </Button>
        </Column>
      </Layout.Scroll>
    </SafeArea>
  )
}
