/*
 * Offers the two ways in on the landing screen: a button for signing up, and below it a small
 * login button next to its question. Where these lead is decided by the parent through the two
 * callbacks. The one navigation done here is the long press on login, which opens the engineering
 * zone where that is allowed.
 */
import {StackActions, useNavigation} from '@react-navigation/native'
import {StyleSheet, View} from 'react-native'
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

interface LandingFooterProps {
  redirectToSignup: () => void
  redirectToLogin: () => void
}

/**
 * Both conditions must hold: in STAGING on the web this is still false. The login button then gets
 * undefined as its long-press handler instead of a handler that does nothing.
 */
const hasEngineeringZone = () => {
  const {ENV} = EnvironmentConfig
  return !isWeb() && (ENV === STAGING || ENV === DEVELOPMENT)
}

export function LandingFooter({redirectToSignup, redirectToLogin}: LandingFooterProps) {
  const t = useTexts('components.landing')
  const navigation = useNavigation()
  // A push lays the zone on top of the current stack, so going back returns to the landing screen.
  const openEngineeringZone = () => navigation.dispatch(StackActions.push(ROUTE_NAMES.ENGINEERING_ZONE))
  return (
    <View style={styles.footer}>
      <Button variant={variant.PRIMARY_SPECIAL} event="PRESS_SIGNUP_BUTTON" onPress={redirectToSignup}>
        {t('signup')}
      </Button>
      <Divider vertical />
      <View style={styles.loginRow}>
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
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  footer: {width: '100%', maxWidth: 420, alignSelf: 'center', marginBottom: metrics.quarterSpacing},
  loginRow: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center'},
})
