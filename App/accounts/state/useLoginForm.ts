import {t} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {setEmail} from './authentication'
import {emptyField, useAccountForm} from './useAccountForm'
import {type Field, isValidEmail} from './validation'

/** A login form. The address typed outlives it, so that nobody has to type it twice. */
export function useLoginForm() {
  const dispatch = useDispatch()
  const storedEmail = useSelector(({authentication}) => authentication.email)
  const form = useAccountForm({email: {value: storedEmail, error: null} as Field, password: emptyField})

  return {
    ...form,
    storedEmail,
    typeEmail: (text: string) => {
      form.type('email', text)
      dispatch(setEmail(text))
    },
    /** Hands over the address without the blanks around it, once it looks like one. */
    submit: (send: (address: string) => Promise<unknown>) =>
      form.submit(async () => {
        const address = (form.fields.email.value ?? '').trim()
        if (isValidEmail(address)) return send(address)
        form.set('email', {value: address, error: t('global.error.email.invalid')})
      }),
  }
}
