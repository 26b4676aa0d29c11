/*
 * Signs people up in one of two ways, by password or by e-mailed link, from a single form.
 * `useSignup` joins the account form with the chosen way and supplies `join` and `switchWay`;
 * `Signup` draws the fields from it. Switching keeps what was typed and changes the password
 * field, the button texts and the action that `join` dispatches.
 */
import {useState} from 'react'
import {AnalyticsText} from '@/analytics/AnalyticsText'
import {origin} from '@/analytics/vocabulary'
import {links} from '@/core/config/links'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Button, variant} from '@/ui/Button'
import {Checkbox} from '@/ui/Checkbox'
import {Divider} from '@/ui/Divider'
import {FormField} from '@/ui/FormField'
import {FormInput} from '@/ui/FormInput'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {accessibilityRoles} from '@/ui/theme/names'
import {EmailInput} from '../components/EmailInput'
import {FailureText} from '../components/FailureText'
import {FormPage} from '../components/FormPage'
import {Password} from '../components/Password'
import {passwordSignup, tokenSignup} from '../state/signup'
import {emptyField, useAccountForm} from '../state/useAccountForm'
import {type Field, LoginType} from '../state/validation'

const log = logger('app:scenes:signup')

/**
 * The cast is needed for `agree`: its error would otherwise have the type null, and `join` could
 * not put a message there.
 */
const emptyForm = {
  firstName: emptyField,
  lastName: emptyField,
  email: emptyField,
  password: emptyField,
  agree: {value: false, error: null} as Field<boolean>,
}

/**
 * Keeps the logic apart from the layout and returns the whole account form along with what it
 * adds.
 */
function useSignup() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const form = useAccountForm(emptyForm)
  const [loginType, setLoginType] = useState<LoginType>(LoginType.PASSWORD)
  const byPassword = loginType === LoginType.PASSWORD

  const join = () =>
    form.submit(async () => {
      const {firstName, lastName, email, password, agree} = form.fields
      // Stops before anything is sent when the box is not ticked. The message goes to the checkbox
      // through its own field, not to the banner.
      if (!agree.value)
        return form.set('agree', {value: false, error: t('scenes.signup.form.termsAndConditions.error')})
      // Logs the way chosen and none of the personal details.
      log(`Attempting ${loginType} signup`)
      // Common to both ways. `termsAndConditions` can be a plain true, because the check above has
      // already returned otherwise.
      const details = {
        firstName: firstName.value,
        lastName: lastName.value,
        email: email.value,
        termsAndConditions: true,
      }
      // The type argument gives both actions one type to await. The password goes along only by
      // the first way; one typed before switching to the link stays in the form and is not sent.
      await dispatch<Promise<unknown>>(
        byPassword ? passwordSignup({...details, password: password.value}) : tokenSignup(details),
      )
    })

  // Can be pressed back and forth: the fields are not reset, so a name or address need not be
  // typed again.
  const switchWay = () => {
    setLoginType(byPassword ? LoginType.TOKEN : LoginType.PASSWORD)
    // What has failed is the other way.
    form.clearFailure()
  }

  return {...form, byPassword, join, switchWay}
}

/**
 * Reports the press with signup as its origin and opens the contact page outside these screens.
 */
function ContactUs() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  return (
    <AnalyticsText
      size="small"
      color="grey"
      align="center"
      event="PRESS_CONTACT_US"
      eventParams={{origin: origin.SIGN_UP}}
      onPress={() => dispatch(redirectToExternalUrl(links.CONTACT_US_URL))}
    >
      <TextWithEmphasis size="small" underline>
        {t('scenes.signup.contactUs')}
      </TextWithEmphasis>
    </AnalyticsText>
  )
}

/** Creates an account, with a password or with a login link by e-mail. */
export function Signup() {
  const t = useTexts('scenes.signup.form')
  const {fields, loading, banner, set, type, byPassword, join, switchWay} = useSignup()
  // Builds the props that the four text inputs share, to be spread into each. Null values and
  // errors become empty strings, and the submit key of any of them tries to sign up.
  const text = (name: 'firstName' | 'lastName' | 'email' | 'password') => ({
    value: fields[name].value ?? '',
    errorText: fields[name].error ?? '',
    onChangeText: (value: string) => type(name, value),
    onSubmitEditing: join,
  })

  // The two buttons name opposite ways. With a password chosen, the first reads `submit.password`
  // and the second `method.token`; after switching it is `submit.token` and `method.password`.
  // Changing the checkbox also sets its error to null, so the message goes as soon as the box is
  // touched.
  return (
    <FormPage loading={loading}>
      <FormInput {...text('firstName')} label={t('firstname.label')} textContentType="name" autoComplete="given-name" />
      <FormInput
        {...text('lastName')}
        label={t('lastname.label')}
        textContentType="familyName"
        autoComplete="family-name"
      />
      <EmailInput {...text('email')} label={t('email.label')} />
      {byPassword && (
        <FormField label={t('password.label')}>
          <Password
            {...text('password')}
            textContentType="newPassword"
            accessibilityLabel={`${t('password.label')} ${accessibilityRoles.TEXTBOX}`}
            placeholder={t('password.placeholder')}
          />
        </FormField>
      )}
      <Checkbox
        label={t('termsAndConditions.text')}
        accessibilityLabel={t('termsAndConditions.accessibilityLabel')}
        isSelected={fields.agree.value}
        error={fields.agree.error ?? ''}
        onPress={() => set('agree', {value: !fields.agree.value, error: null})}
      />
      <Divider vertical />
      <FailureText text={banner} align="center" />
      <Button disabled={loading} onPress={join}>
        {t(`submit.${byPassword ? 'password' : 'token'}`)}
      </Button>
      <Divider vertical />
      <Button variant={variant.TERTIARY} onPress={switchWay}>
        {t(`method.${byPassword ? 'token' : 'password'}`)}
      </Button>
      <Divider vertical />
      <ContactUs />
    </FormPage>
  )
}
