import type {Translate} from '@/core/i18n/t'
import {defaultNavigationOptions, navigationOptionsWithTitle as titled} from './headerOptions'
import {Stack} from './rootStack'
import {ROUTE_NAMES} from './routeNames'
import {SCENES} from './scenes'

/** Everything there is before log-in. Browsers have no bar above these screens, so their headers go back. */
export const AuthenticationGroup = (t: Translate) => (
  <Stack.Group screenOptions={{...defaultNavigationOptions, headerLeft: undefined, header: undefined}}>
    <Stack.Screen name={ROUTE_NAMES.LANDING} component={SCENES.Landing} options={{headerShown: false}} />
    <Stack.Screen
      name={ROUTE_NAMES.ONBOARDING_PLEDGE}
      component={SCENES.OnboardingPledge}
      options={{headerShown: false}}
    />
    <Stack.Screen name={ROUTE_NAMES.LOGIN} component={SCENES.Login} options={{title: t('scenes.login.title')}} />
    <Stack.Screen
      name={ROUTE_NAMES.LOGIN_PASSWORD}
      component={SCENES.LoginPassword}
      options={{title: t('scenes.login.title')}}
    />
    <Stack.Screen name={ROUTE_NAMES.SIGNUP} component={SCENES.Signup} options={{title: t('scenes.signup.title')}} />
    <Stack.Screen
      name={ROUTE_NAMES.FORGOT_PASSWORD}
      component={SCENES.ForgottenPassword}
      options={{title: t('scenes.forgottenPassword.title')}}
    />
    <Stack.Screen name={ROUTE_NAMES.CHECK_EMAIL} component={SCENES.CheckEmail} options={titled()} />
    <Stack.Screen name={ROUTE_NAMES.TOKEN_EXPIRED} component={SCENES.TokenExpired} options={titled()} />
  </Stack.Group>
)
