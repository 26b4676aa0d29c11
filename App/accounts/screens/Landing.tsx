import {useEffect} from 'react'
import {trackPageChange} from '@/analytics/trackPageChange'
import {type Translate, useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToLoginFromLanding, redirectToOnboardingPledge} from '@/navigation/redirects/accounts'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {LANDING_BACKGROUND} from '@/ui/illustrations'
import {useLightStatusBar} from '@/ui/useLightStatusBar'
import {TopContent} from '../components/TopContent'

/** The campaign of the day: change what the landing screen looks like and says here. */
export const getComponent = (t: Translate) => ({
  Component: TopContent,
  content: {
    headerFirstLine: t('components.landing.worldCampaign.header.start'),
    headerSecondLine: t('components.landing.worldCampaign.header.end'),
    backgroundImage: LANDING_BACKGROUND,
  },
})

/** The first screen of everybody who is not signed in. */
export function Landing() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  useLightStatusBar()
  useEffect(() => {
    dispatch(trackPageChange({routeName: ROUTE_NAMES.LANDING}))
  }, [dispatch])

  const {Component, content} = getComponent(t)
  return (
    <Component
      {...content}
      redirectToSignup={redirectToOnboardingPledge}
      redirectToLogin={redirectToLoginFromLanding}
    />
  )
}
