/*
 * Asks for an e-mail address, saves it on the account and decides where the user goes next.
 * `useEmailStep` combines the form with two ways out: `save` stores the address and then redirects
 * according to the account's state, and `logIn` ends the session and opens the login screen. The
 * component draws the form and locks the back button while it is shown.
 */
import {useStore} from 'react-redux'
import {logout} from '@/core/api/logout'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {USER_STATES} from '@/core/startup/userStates'
import {useDispatch} from '@/core/store/hooks'
import type {Dispatch, RootState} from '@/core/store/types'
import {navigationService} from '@/navigation/navigationService'
import {redirectToResetUserOnboarding} from '@/navigation/redirects/accounts'
import {redirectToBrowse} from '@/navigation/redirects/articles'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {useParams} from '@/navigation/routeParams'
import {readAccount} from '@/profiles/state/account'
import {Button} from '@/ui/Button'
import {em} from '@/ui/em'
import {images} from '@/ui/images'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useLockedBackButton} from '@/ui/useLockedBackButton'
import {EmailInput} from '../components/EmailInput'
import {FailureText} from '../components/FailureText'
import {Body, Header} from '../components/onboardingText'
import {SafeScroll} from '../components/SafeScroll'
import {StepPicture} from '../components/StepPicture'
import {setEmailAddress} from '../state/onboarding'
import {emptyField, useAccountForm} from '../state/useAccountForm'

const log = logger('app:scenes:user-set-email')

/** Someone with another account signs in to that one instead. */
function changeAccount(dispatch: Dispatch) {
  // Not awaited, so the login screen does not wait for the server. The catch keeps a failed
  // request from becoming an unhandled rejection.
  dispatch(logout()).catch(() => log('Failed to revoke the session'))
  navigationService.navigateOnceThere(ROUTE_NAMES.LOGIN)
}

function useEmailStep() {
  const dispatch = useDispatch()
  // Takes `getState` instead of a selector because `save` needs the account as it is after its
  // request. A selected value would be the one from the render in which `save` was created.
  const {getState} = useStore<RootState>()
  // Counts as false when the route was opened without the parameter.
  const {redirectFromSignup = false} = useParams('UserSetEmail')
  const form = useAccountForm({email: emptyField})

  const save = () =>
    form.submit(async () => {
      // Must finish before the account is read below; a rejection skips both redirects and leaves
      // the user on this screen.
      await dispatch(setEmailAddress(form.fields.email.value ?? ''))
      const isComplete = readAccount(getState(), 'current_state') === USER_STATES.ONBOARDING_COMPLETED
      // Both conditions must hold to go to the articles. Someone from signup whose onboarding is
      // unfinished goes to the onboarding, and so does someone with a completed one who came from
      // elsewhere.
      if (redirectFromSignup && isComplete) dispatch(redirectToBrowse())
      else redirectToResetUserOnboarding()
    })
  // Wraps `changeAccount` so that the press event is not passed to it as an argument.
  return {...form, save, logIn: () => changeAccount(dispatch)}
}

/** Asks people whose account has no real e-mail address for one. */
export function UserSetEmail() {
  const t = useTexts('scenes.userSetEmail')
  const {fields, loading, banner, type, save, logIn} = useEmailStep()
  const {value, error} = fields.email
  useLockedBackButton()

  // An error at the field takes precedence over the banner, which is then given null. The spinner
  // is added below the field while loading and the form stays in view.
  return (
    <SafeScroll
      footer={
        <>
          <FailureText align="center" text={error ? null : banner} />
          <Button onPress={save}>{t('button')}</Button>
          <Text align="center" color="darkGrey" onPress={logIn} style={{marginVertical: metrics.spacing}}>
            {em(t('logIn'), Text, {color: 'pink', weight: 'medium'})}
          </Text>
        </>
      }
    >
      <StepPicture first source={images.ENVELOPE_TEAL} width={114} height={85} />
      <Header align="center" size="xxlarge" weight="medium">
        {t('header')}
      </Header>
      <Body align="center" size="medium">
        {t('description')}
      </Body>
      <EmailInput
        value={value ?? ''}
        errorText={error ?? ''}
        onChangeText={(address) => type('email', address)}
        onSubmitEditing={save}
        placeholder={t('placeholder')}
        accessibilityLabel={t('placeholder')}
      />
      {loading && <LoadingSpinner size="large" />}
    </SafeScroll>
  )
}
