/*
 * Assembles the signed-in part of the app: Frame puts the query cache around the navigation, and
 * SignedInScreens lists what the stack can show. The first two imports are there for their side
 * effects alone. Groups are called as functions, as a navigator accepts no other components among
 * its children. PageLayout applies to the last group, not to the drawer or the modals.
 */
import '@/analytics/signedInTracking'
import '@/core/i18n/featureTexts'
import {useEffect} from 'react'
import {QueryCache} from '@/core/api/QueryCache'
import type {Translate} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {ArticleScreens} from './articleScreens'
import {DrawerNavigator} from './drawer/DrawerNavigator'
import {Frame as PlatformFrame} from './Frame'
import type {FrameProps} from './frontRoute'
import {cardStyle} from './headerOptions'
import {openKeptLink} from './keptLink'
import {ModalGroup} from './modalGroup'
import {Stack} from './rootStack'
import {ROUTE_NAMES} from './routeNames'
import {PageLayout} from './ScreenLayout'
import {
  ChallengesGroup,
  ConversationScreens,
  EventScreens,
  FeedGroup,
  ProfileScreens,
  UserOnboardingGroup,
  VerificationScreens,
} from './screenGroups'

/** Leads on to the page that brought somebody here, as soon as there are screens to show it. */
function KeptLink() {
  const dispatch = useDispatch()
  // The arrow returns what dispatch returns, and React takes that for a cleanup, so the thunk must
  // return nothing or a function.
  useEffect(() => dispatch(openKeptLink()), [dispatch])
  return null
}

/** What surrounds the signed-in screens. */
export const Frame = (props: FrameProps) => (
  <QueryCache>
    <PlatformFrame {...props} />
    <KeptLink />
  </QueryCache>
)

/** The drawer with the tabs, and everything that opens above it. */
export const SignedInScreens = (t: Translate) => (
  <>
    <Stack.Group
      screenOptions={{
        headerShown: false,
        presentation: 'modal',
        cardStyle,
        cardOverlayEnabled: true,
        // Ignores the progress of the transition, so the card appears at once, over a half-dark
        // overlay.
        cardStyleInterpolator: () => ({cardStyle: {opacity: 1}, overlayStyle: {opacity: 0.5}}),
      }}
    >
      <Stack.Screen name={ROUTE_NAMES.MAIN} component={DrawerNavigator} />
    </Stack.Group>
    {ModalGroup(t)}
    <Stack.Group screenLayout={PageLayout}>
      {UserOnboardingGroup()}
      {ArticleScreens(t)}
      {ChallengesGroup()}
      {ConversationScreens(t)}
      {FeedGroup(t)}
      {ProfileScreens(t)}
      {VerificationScreens()}
      {EventScreens(t)}
    </Stack.Group>
  </>
)
