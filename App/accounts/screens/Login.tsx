/*
 * Requests a login link for the typed address and moves on to the check-email screen, or leads to
 * the password screen instead. The form hook supplies the fields, the loading flag and the banner,
 * and its `submit` hands the address to the callback. The stored address is copied into the field
 * whenever it changes.
 */
import {useEffect} from 'react'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToCheckEmail, redirectToLoginPassword} from '@/navigation/redirects/accounts'
import {Button, variant} from '@/ui/Button'
import {Divider} from '@/ui/Divider'
import {Text} from '@/ui/Text'
import {accessibilityRoles} from '@/ui/theme/names'
import {EmailInput} from '../components/EmailInput'
import {FailureText} from '../components/FailureText'
import {FormPage} from '../components/FormPage'
import {generateAuthenticationToken} from '../state/authentication'
import {useLoginForm} from '../state/useLoginForm'
import {LoginType} from '../state/validation'

/** Logs in by an e-mailed link. */
export function Login() {
  const t = useTexts('scenes.login')
  const dispatch = useDispatch()
  const {fields, loading, banner, storedEmail, type, typeEmail, submit} = useLoginForm()

  // The password screen, which lies above this one, may have changed the address.
  useEffect(() => type('email', storedEmail), [type, storedEmail])

  // Shared by the button and the keyboard's submit key, so both take the same path through
  // `submit`.
  const requestLink = () =>
    submit(async (address) => {
      // The redirect has to wait for this: if the request is rejected, the callback ends here and
      // the user stays on the form.
      await dispatch(generateAuthenticationToken(address))
      redirectToCheckEmail()
    })

  // The accessibility label includes the login type, because the password screen has an e-mail
  // field with the same visible label and can lie on top of this one.
  return (
    <FormPage loading={loading}>
      <EmailInput
        label={t('email')}
        accessibilityLabel={`${t('email')} ${LoginType.TOKEN} ${accessibilityRoles.TEXTBOX}`}
        smallMarginBottom
        value={fields.email.value ?? ''}
        errorText={fields.email.error ?? ''}
        onChangeText={typeEmail}
        onSubmitEditing={requestLink}
      />
      <Text size="small" color="grey" paragraph>
        {t('facebook')}
      </Text>
      <FailureText text={banner} align="center" />
      <Button onPress={requestLink}>{t('method.magic')}</Button>
      <Divider vertical />
      <Button variant={variant.TERTIARY} onPress={redirectToLoginPassword}>
        {t('method.password')}
      </Button>
    </FormPage>
  )
}
