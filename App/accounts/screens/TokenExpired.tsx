/*
 * Lets people whose login link no longer works ask for a new one. They type their address again,
 * since the form starts empty instead of reading the stored one. `resend` requests the link and
 * then opens the check-email screen.
 */
import {links} from '@/core/config/links'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToCheckEmail} from '@/navigation/redirects/accounts'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Button} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {EmailInput} from '../components/EmailInput'
import {FailureText} from '../components/FailureText'
import {FormPage} from '../components/FormPage'
import {generateAuthenticationToken} from '../state/authentication'
import {emptyField, useAccountForm} from '../state/useAccountForm'

/** Where a login link leads that no longer works. */
export function TokenExpired() {
  const t = useTexts('scenes.tokenExpired')
  const dispatch = useDispatch()
  const {fields, loading, banner, type, submit} = useAccountForm({email: emptyField})

  const resend = () =>
    submit(async () => {
      // A rejection ends the callback here, so the next screen does not announce a link that was
      // not sent.
      await dispatch(generateAuthenticationToken(fields.email.value ?? ''))
      redirectToCheckEmail()
    })

  // The banner gives way when the e-mail field has an error of its own, so one failure is not told
  // twice. Both the footer button and the submit key call `resend`.
  return (
    <FormPage
      footer={
        <Button disabled={loading} onPress={resend}>
          {t('resend')}
        </Button>
      }
    >
      <Text size="large" weight="medium" paragraph>
        {t('header')}
      </Text>
      <Text paragraph>{t('subheader')}</Text>
      <EmailInput
        label={t('email')}
        value={fields.email.value ?? ''}
        errorText={fields.email.error ?? ''}
        onChangeText={(text) => type('email', text)}
        onSubmitEditing={resend}
      />
      <FailureText text={fields.email.error ? null : banner} />
      <Text size="small" color="grey" onPress={() => dispatch(redirectToExternalUrl(links.CONTACT_US_URL))}>
        <TextWithEmphasis size="small">{t('contact')}</TextWithEmphasis>
      </Text>
    </FormPage>
  )
}
