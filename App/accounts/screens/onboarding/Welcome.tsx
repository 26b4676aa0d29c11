/*
 * Greets somebody by first name and leads on to the location step. The name is read from the
 * account in the store and handed to the text lookup, so the greeting follows the account when it
 * changes. Nothing is saved here; the button only redirects.
 */
import {StatusBar} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {redirectToOnboardingLocation} from '@/navigation/redirects/accounts'
import {getAccount} from '@/profiles/state/account'
import {Button} from '@/ui/Button'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {useLockedBackButton} from '@/ui/useLockedBackButton'
import {Neighbours} from '../../components/Neighbours'
import {Body, Header, Subheader} from '../../components/onboardingText'
import {SafeScroll} from '../../components/SafeScroll'
import {StepPicture} from '../../components/StepPicture'
import {WAVE} from '../../pictures'

/**
 * Gives undefined for an account without a name, so the screen renders before a name is known.
 * Returning the bare string also means that other changes to the account do not give the selector
 * a new result.
 */
const getFirstName = (state: RootState) => getAccount(state).name?.firstName

/** Greets new people, and says why the next step asks where they live. */
export function Welcome() {
  const name = useSelector(getFirstName)
  // Fills the placeholder in the header, so a first name of Ana gives 'Hi, Ana!'.
  const t = useTexts('scenes.onboarding.welcome', {name})
  useLockedBackButton()

  return (
    <SafeScroll centred footer={<Button onPress={() => redirectToOnboardingLocation()}>{t('button')}</Button>}>
      <StatusBar hidden />
      <StepPicture source={WAVE} width={69} height={68} />
      <Header align="center" size="xxlarge" weight="medium">
        {t('header')}
      </Header>
      <Subheader align="center" size="xlarge" weight="medium">
        {t('subheader')}
      </Subheader>
      <Body align="center" color="darkGrey">
        <TextWithEmphasis>{t('body')}</TextWithEmphasis>
      </Body>
      <Neighbours />
    </SafeScroll>
  )
}
