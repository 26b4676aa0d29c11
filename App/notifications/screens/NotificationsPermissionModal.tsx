/*
 * Explains notifications and offers two ways on: asking for the permission or putting it off.
 * `usePermission` holds the logic and the component just connects it to the buttons. Both ways end
 * in `closeOrRedirect`, whatever the answer and even after a failure, so the user does not get
 * stuck here. Of the route parameters, `isOnboarding` picks the destination and `userDenied`
 * decides whether iOS users are sent to the settings.
 */
import {StatusBar, View} from 'react-native'
import {SafeScroll} from '@/accounts/components/SafeScroll'
import {StepPicture} from '@/accounts/components/StepPicture'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {updatePreferences} from '@/core/startup/lifecycleActions'
import {openPermissionSettings} from '@/core/startup/permissions'
import {useDispatch} from '@/core/store/hooks'
import {ON} from '@/core/store/preferenceValues'
import {redirectToOnboardingUsersNearMe} from '@/navigation/redirects/accounts'
import {redirectToBrowse} from '@/navigation/redirects/articles'
import {type RouteParams, useParams} from '@/navigation/routeParams'
import {isIOS} from '@/platform/checks'
import {NOTIFICATION_OS_ENABLED} from '@/profiles/state/preferenceKeys'
import {Button, variant} from '@/ui/Button'
import type {Picture} from '@/ui/picture'
import {Text} from '@/ui/Text'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {pushNotifications} from '../pushNotifications'

const log = logger('app:scenes:onboarding:notification')

const BELL: Picture = require('../../Assets/Onboarding/bell.png')

function usePermission({isOnboarding, userDenied}: RouteParams['NotificationsPermissionModal']) {
  const dispatch = useDispatch()

  // The two redirects are used differently: the onboarding one acts when called, the other returns
  // something that has to be dispatched.
  const closeOrRedirect = () => {
    if (isOnboarding) redirectToOnboardingUsersNearMe()
    else dispatch(redirectToBrowse())
  }

  async function ask() {
    // iOS asks only once; after that the settings are the one place to change it.
    if (isIOS() && userDenied) return openPermissionSettings()
    // After a refusal nothing is registered or saved. `requestPermissions` has already put the
    // answer into the store by then.
    if (!(await pushNotifications.requestPermissions())) return
    log('register push token')
    // Not awaited, so the user moves on while the tokens are fetched. That needs no `catch`,
    // because `register` handles its own failures.
    pushNotifications.register()
    // Not awaited either, but this one can reject. It needs its own `catch`, since the one around
    // `ask` sees only what `ask` waits for.
    dispatch(updatePreferences({[NOTIFICATION_OS_ENABLED]: ON})).catch(() => log('Permission not saved'))
  }

  // `catch` stands before `finally`, so a failed request is logged and the user is still led on.
  const requestPermission = useOneAtATime(() =>
    ask()
      .catch((failure) => log('Failed to request the permission', failure))
      .finally(closeOrRedirect),
  )

  // Leaves the stored permission and the preferences as they are; the system is not asked.
  const ignorePermission = () => {
    log('ignore notifications permission')
    closeOrRedirect()
  }
  return {requestPermission, ignorePermission}
}

/** Says what notifications are good for, before the system asks for the permission. */
export function NotificationsPermissionModal() {
  const t = useTexts('scenes.onboarding.notifications')
  const params = useParams('NotificationsPermissionModal')
  const {requestPermission, ignorePermission} = usePermission(params)
  const eventParams = {origin: params.origin}

  return (
    <SafeScroll
      centred
      footer={
        <>
          <Text size="small" color="grey" align="center" paragraph>
            {t('adjusted')}
          </Text>
          <Button event="PRESS_PROMPT_NOTIFICATIONS_PERMISSION" eventParams={eventParams} onPress={requestPermission}>
            {t('button')}
          </Button>
          <Button
            event="PRESS_DEFER_NOTIFICATIONS_PERMISSION"
            eventParams={eventParams}
            variant={variant.TERTIARY}
            style={{marginTop: metrics.halfSpacing}}
            onPress={ignorePermission}
          >
            {t('later')}
          </Button>
        </>
      }
    >
      <StatusBar hidden />
      <StepPicture source={BELL} width={69} height={69} />
      <View accessible>
        <Text size="xxlarge" weight="medium" align="center" paragraph>
          {t('header')}
        </Text>
        <Text align="center">
          <TextWithEmphasis>{t('body')}</TextWithEmphasis>
        </Text>
      </View>
    </SafeScroll>
  )
}
