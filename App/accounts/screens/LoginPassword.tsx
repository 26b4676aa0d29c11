/*
 * Logs in with an e-mail address and a password. The button and the submit keys of both fields
 * call `login`, which runs inside the form's `submit` and first opens the session, then loads the
 * account. It makes no redirect of its own on success; the links lead to the login by e-mail and
 * to the forgotten password.
 */
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {redirectToForgotPassword, redirectToLoginFromLanding} from '@/navigation/redirects/accounts'
import {Button, variant} from '@/ui/Button'
import {Divider} from '@/ui/Divider'
import {FormField} from '@/ui/FormField'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {accessibilityRoles} from '@/ui/theme/names'
import {EmailInput} from '../components/EmailInput'
import {FailureText} from '../components/FailureText'
import {FormPage} from '../components/FormPage'
import {Password} from '../components/Password'
import {fetchAccountData, passwordLogin} from '../state/authentication'
import {useLoginForm} from '../state/useLoginForm'
import {LoginType} from '../state/validation'

const log = logger('app:scenes:login')

/**
 * Shares its form hook with the login screen, but does not take the stored address from it: that
 * screen is the one that copies the address back into its field.
 */
export function LoginPassword() {
  const t = useTexts('scenes.login')
  const dispatch = useDispatch()
  const {fields, loading, banner, type, typeEmail, submit} = useLoginForm()

  // Nothing to open afterwards: with a session the signed-in screens take the place of these.
  const login = () =>
    submit(async (address) => {
      // A rejection here leaves the callback, so the account is not requested without a login.
      // `submit` receives the failure.
      await dispatch(passwordLogin(address, fields.password.value))
      // Signed in all the same; the screens ask for the account again.
      await dispatch(fetchAccountData()).catch(() => log('Failed to load the account'))
    })

  return (
    <FormPage
      loading={loading}
      footer={
        <>
          <Button onPress={login}>{t('password.submit')}</Button>
          <Divider vertical />
          <Button variant={variant.TERTIARY} onPress={redirectToLoginFromLanding}>
            {t('password.magic')}
          </Button>
        </>
      }
    >
      <EmailInput
        label={t('email')}
        accessibilityLabel={`${t('email')} ${LoginType.PASSWORD} ${accessibilityRoles.TEXTBOX}`}
        value={fields.email.value ?? ''}
        errorText={fields.email.error ?? ''}
        onChangeText={typeEmail}
        onSubmitEditing={login}
      />
      <FormField label={t('password.label')}>
        <Password
          textContentType="password"
          accessibilityLabel={`${t('password.label')} ${accessibilityRoles.TEXTBOX}`}
          placeholder={t('password.placeholder')}
          value={fields.password.value ?? ''}
          errorText={fields.password.error ?? ''}
          onChangeText={(text) => type('password', text)}
          onSubmitEditing={login}
        />
      </FormField>
      <FailureText text={banner} />
      <Text size="small" weight="bold" underline hexColor={colors.core.primary} onPress={redirectToForgotPassword}>
        {t('password.forgotten')}
      </Text>
    </FormPage>
  )
}
