import {StackActions, useNavigation} from '@react-navigation/native'
import styled from 'styled-components/native'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {DEVELOPMENT, STAGING} from '@/core/config/environments'
import {useTexts} from '@/core/i18n/t'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {isWeb} from '@/platform/checks'
import {Button, size, variant} from '@/ui/Button'
import {Divider} from '@/ui/Divider'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {MAX_FONT_SCALE} from './LandingHeader'

const Footer = styled.View`
  width: 100%;
  max-width: 420px;
  align-self: center;
  margin-bottom: ${metrics.quarterSpacing}px;
`
const LoginRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: center;
`

interface LandingFooterProps {
  redirectToSignup: () => void
  redirectToLogin: () => void
}

const hasEngineeringZone = () => {
  const {ENV} = EnvironmentConfig
  return !isWeb() && (ENV === STAGING || ENV === DEVELOPMENT)
}

export function LandingFooter({redirectToSignup, redirectToLogin}: LandingFooterProps) {
  const t = useTexts('components.landing')
  const navigation = useNavigation()
  const openEngineeringZone = () => navigation.dispatch(StackActions.push(ROUTE_NAMES.ENGINEERING_ZONE))
  return (
    <Footer>
      <Button variant={variant.PRIMARY_SPECIAL} event="PRESS_SIGNUP_BUTTON" onPress={redirectToSignup}>
        {t('signup')}
      </Button>
      <Divider vertical />
      <LoginRow>
        <Text color="white" numberOfLines={1} maxFontSizeMultiplier={MAX_FONT_SCALE}>
          {t('already')}
        </Text>
        <Divider />
        <Button
          variant={variant.PRIMARY_SPECIAL}
          size={size.SMALL}
          onPress={redirectToLogin}
          onLongPress={hasEngineeringZone() ? openEngineeringZone : undefined}
        >
          {t('login')}
        </Button>
      </LoginRow>
    </Footer>
  )
}
