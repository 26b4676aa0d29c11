/*
 * Puts the navigators, the app's lifecycle and the overlays inside one navigation container. The
 * container reports its first screen and each later change to a single listener, which does the
 * tracking and the account checks. Overlays load as separate code, behind their own boundary, so
 * neither their loading nor their failure takes the screens away.
 */
import {NavigationContainer} from '@react-navigation/native'
import {lazy, Suspense, useEffect, useState} from 'react'
import {StatusBar} from 'react-native'
import {crashMonitor} from '@/analytics/providers/crashMonitor'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {linking} from '@/navigation/linking'
import {navigationService} from '@/navigation/navigationService'
import {ScreenBoundary} from '@/navigation/ScreenLayout'
import {SwitchNavigator} from '@/navigation/SwitchNavigator'
import {GenericBanner} from '@/ui/GenericBanner'
import {App} from './App'
import {followNavigation} from './followNavigation'
import {InitialisationProvider} from './InitialisationProvider'
import {keepTrying} from './keepTrying'

const SignedInOverlays = lazy(() => keepTrying(() => import('./SignedInOverlays')))
/**
 * `lazy` expects a default export, so the named component is handed over as one.
 */
const RatingPointsPill = lazy(() =>
  keepTrying(() => import('@/progress/components/RatingPointsPill')).then(({RatingPointsPill}) => ({
    default: RatingPointsPill,
  })),
)

/** An overlay that fails to draw is left out. */
const Nothing = () => null

const documentTitle = {formatter: (options?: {title?: string}) => (options?.title ? `${options.title} · Tavo` : 'Tavo')}

/** Every screen, and what can lie above it. */
export function Main() {
  const dispatch = useDispatch()
  // Reducing the token to a boolean means that a renewed token does not draw the whole tree again.
  const isSignedIn = useSelector(({authentication}) => Boolean(authentication.accessToken))
  const [links] = useState(() => linking(dispatch))
  // Made once through the state initialiser, because the listener remembers the last screen's
  // name; a new one on each render would report the same screen again.
  const [onStateChange] = useState(() => followNavigation(dispatch))

  useEffect(() => {
    crashMonitor.initialize()
    crashMonitor.endAppStartup()
  }, [])

  // `onReady` calls the listener without a state, so the first screen is reported but not saved.
  // The overlays come after the navigator in order to lie above it.
  return (
    <NavigationContainer
      ref={navigationService.setTopLevelNavigator}
      linking={links}
      documentTitle={documentTitle}
      // The first screen counts too, though no change leads to it.
      onReady={() => onStateChange()}
      onStateChange={onStateChange}
    >
      <App>
        <SwitchNavigator />
        <StatusBar barStyle="dark-content" />
        <InitialisationProvider />
        <ScreenBoundary Fallback={Nothing}>
          <Suspense fallback={null}>
            <GenericBanner ratingFooter={<RatingPointsPill />} />
            {isSignedIn && <SignedInOverlays />}
          </Suspense>
        </ScreenBoundary>
      </App>
    </NavigationContainer>
  )
}
