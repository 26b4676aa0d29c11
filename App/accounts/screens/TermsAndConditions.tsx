/*
 * Shows the terms with links to read them and sends the user's agreement. The account form is used
 * here without fields, for its loading flag, its banner and its `submit`. Agreeing waits for the
 * request and then leaves the screen; the links and the contact line open external addresses and
 * leave this screen's state alone.
 */
import {links} from '@/core/config/links'
import {withLinks} from '@/core/i18n/linkText'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Button} from '@/ui/Button'
import {Divider} from '@/ui/Divider'
import {images} from '@/ui/images'
import type {TextProps} from '@/ui/Text'
import {theme} from '@/ui/theme/theme'
import {FailureText} from '../components/FailureText'
import {Body, Header} from '../components/onboardingText'
import {SafeScroll} from '../components/SafeScroll'
import {StepPicture} from '../components/StepPicture'
import {useLeave} from '../components/useLeave'
import {agreeToTermsAndConditions} from '../state/onboarding'
import {useAccountForm} from '../state/useAccountForm'

/**
 * Applies to the links within the terms; the text around them gets its size separately, through
 * `textProps`.
 */
const linkStyle: TextProps = {uppercase: true, size: 'small', weight: 'medium', hexColor: theme.linkColor}

/** Asks people to accept the terms before they go on using the app. */
export function TermsAndConditions() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const leave = useLeave()
  const {loading, banner, submit} = useAccountForm({})
  // Used twice, for the links inside the translated terms and for the contact line in the footer.
  const open = (url: string) => dispatch(redirectToExternalUrl(url))

  const agree = () =>
    submit(async () => {
      // Awaited so that a rejection skips `leave()`: whoever has not been recorded as agreeing
      // stays here and can press again.
      await dispatch(agreeToTermsAndConditions())
      // Whatever else the account lacks is asked for there.
      leave()
    })

  return (
    <SafeScroll
      footer={
        <>
          <FailureText align="center" text={banner} />
          <Button disabled={loading} onPress={agree}>
            {t('scenes.termsAndConditions.button')}
          </Button>
          <Divider vertical />
          <Body noPadding align="center" onPress={() => open(links.CONTACT_URL)}>
            {t('scenes.termsAndConditions.contact')}
          </Body>
        </>
      }
    >
      <StepPicture first source={images.PAPER_TEAL} width={116} height={115} />
      <Header align="center" size="xxlarge" weight="medium">
        {t('scenes.termsAndConditions.header')}
      </Header>
      <Body align="center" size="medium">
        {withLinks(t('scenes.signup.terms'), {open, linkStyle, textProps: {size: 'medium'}})}
      </Body>
    </SafeScroll>
  )
}
