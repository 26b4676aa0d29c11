/*
 * Takes an e-mail address, asks for a password reset and opens a modal when that has worked.
 * `submit` drives the attempt, while `failureOf` turns its outcome into a text key, or undefined
 * for success. Error and modal are both set from that one result, so they cannot contradict each
 * other after an attempt.
 */
import {useState} from 'react'
import {type TextKey, useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Button} from '@/ui/Button'
import {FormInput} from '@/ui/FormInput'
import {Text} from '@/ui/Text'
import {ForgottenPasswordSuccessModal} from '../components/ForgottenPasswordSuccessModal'
import {FormPage} from '../components/FormPage'
import {resetPassword} from '../state/resetPassword'
import {isValidEmail} from '../state/validation'

const log = logger('app:scenes:forgotten-password')

/** Asks for an e-mail with which to choose a new password. */
export function ForgottenPassword() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  // Compares with false on purpose: a connection state that is not known yet does not count as
  // offline.
  const isOffline = useSelector(({app}) => app.isConnected === false)
  const [email, setEmail] = useState('')
  // Holds the key and not the text, which is translated at render.
  const [error, setError] = useState<TextKey>()
  const [success, setSuccess] = useState(false)
  const [sending, setSending] = useState(false)

  // Does not reject when the request fails, so `submit` needs no catch. The checks that need no
  // network come first.
  const failureOf = async (address: string): Promise<TextKey | undefined> => {
    if (isOffline) return 'global.error.offline'
    if (!isValidEmail(address)) return 'global.error.email.invalid'
    try {
      await dispatch(resetPassword(address))
      return undefined
    } catch (failure) {
      log('Failed password reset', failure)
      return 'scenes.forgottenPassword.error'
    }
  }

  const submit = async () => {
    // The keyboard's submit key gets here too, and the disabled button does not stop that.
    if (sending) return
    const address = email.trim()
    setEmail(address)
    setSending(true)
    const failure = await failureOf(address)
    setSending(false)
    setError(failure)
    setSuccess(!failure)
  }

  // Typing withdraws the last error, which was about the previous text.
  const type = (text: string) => {
    setEmail(text)
    setError(undefined)
  }

  return (
    <FormPage
      loading={sending}
      footer={
        <Button disabled={sending} onPress={submit}>
          {t('scenes.forgottenPassword.form.submit')}
        </Button>
      }
    >
      <Text size="large" weight="medium" paragraph>
        {t('scenes.forgottenPassword.heading')}
      </Text>
      <Text paragraph>{t('scenes.forgottenPassword.instruction')}</Text>
      <FormInput
        label={t('scenes.forgottenPassword.form.email.label')}
        textContentType="emailAddress"
        autoComplete="email"
        value={email}
        errorText={error && t(error)}
        onChangeText={type}
        onSubmitEditing={submit}
      />
      <ForgottenPasswordSuccessModal visible={success} email={email} toggleModal={() => setSuccess(!success)} />
    </FormPage>
  )
}
