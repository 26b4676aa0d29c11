/*
 * Closes the onboarding with a confirmation and a look at the neighbours. Showing the scene is
 * tracked from an effect, and the button tracks the route taken before it leads into the app.
 */
import {useEffect} from 'react'
import {StatusBar} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {openKeptLink} from '@/navigation/keptLink'
import {redirectToBrowse} from '@/navigation/redirects/articles'
import {Button} from '@/ui/Button'
import {Neighbours} from '../../components/Neighbours'
import {Header, Subheader} from '../../components/onboardingText'
import {SafeScroll} from '../../components/SafeScroll'
import {StepPicture} from '../../components/StepPicture'
import {SUCCESS} from '../../pictures'
import {NEW_ONBOARDING, trackOnboardingRoute, trackOnboardingSuccessScene} from '../../state/onboarding'

/** The end of the road: from here on people see what their neighbours share. */
export function Success() {
  const t = useTexts('scenes.onboarding.success')
  const dispatch = useDispatch()
  // Tracking sits in an effect and not in the render, so drawing the scene again does not report
  // it again while dispatch stays the same function.
  useEffect(() => {
    dispatch(trackOnboardingSuccessScene())
  }, [dispatch])

  // The order matters: browsing is opened first and the kept link is dispatched after it, so the
  // link is handled on top of that move and not replaced by it.
  const redirectToFirstScene = () => {
    dispatch(trackOnboardingRoute(NEW_ONBOARDING))
    dispatch(redirectToBrowse())
    dispatch(openKeptLink())
  }
  return (
    <SafeScroll centred footer={<Button onPress={redirectToFirstScene}>{t('button')}</Button>}>
      <StatusBar hidden />
      <StepPicture source={SUCCESS} width={69} height={69} />
      <Header align="center" size="xxlarge" weight="medium">
        {t('header')}
      </Header>
      <Subheader align="center" size="xlarge" weight="medium">
        {t('subheader')}
      </Subheader>
      <Neighbours />
    </SafeScroll>
  )
}
