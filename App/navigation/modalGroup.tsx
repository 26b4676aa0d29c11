/*
 * Registers the root stack's screens that lie above the app, in three groups which share one
 * transparent base and differ in how the card moves and what darkens behind it. A group's options
 * apply first, and a screen's own options then replace them key by key. The translator comes in as
 * an argument because titles are needed while the elements are built. These are functions to call,
 * not components to render: a navigator accepts only screens, groups and fragments as its
 * children.
 */
import {CardStyleInterpolators, type StackNavigationOptions} from '@react-navigation/stack'
import {Animated} from 'react-native'
import type {Translate} from '@/core/i18n/t'
import {cardStyle, defaultNavigationOptions, navigationOptionsWithTitle as titled} from './headerOptions'
import {OnceLayout} from './OnceLayout'
import {Stack} from './rootStack'
import {ROUTE_NAMES} from './routeNames'
import {PageLayout} from './ScreenLayout'
import {GROUP_SCREENS, SCENES} from './scenes'

/**
 * The transparent background must come after the spread of cardStyle to win over a colour in it.
 * Keeping the previous screen attached is what leaves something to see through the card. With
 * gestures off, no swipe closes these screens, and one that wants a header has to turn it on
 * itself.
 */
const overTheApp: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  cardStyle: {...cardStyle, backgroundColor: 'transparent'},
  cardOverlayEnabled: true,
  detachPreviousScreen: false,
}

/** Nothing can be seen of what lies beneath, so the keyboard must not reach it either. */
const wholePage: StackNavigationOptions = {detachPreviousScreen: true}

/** Only the overlay behind the card fades; what the card holds moves by itself. */
const dimmedBy = (opacity: number): StackNavigationOptions => ({
  ...overTheApp,
  presentation: 'transparentModal',
  // Without a cardStyle in the result the stack does not move the card. The opacity is a plain
  // number, not tied to progress: 0.75 behind the advert, 0 behind the banners, which therefore
  // darken nothing.
  cardStyleInterpolator: () => ({overlayStyle: {opacity}}),
})

/** For a card that does not fill the screen: what lies beneath darkens as it slides up. */
const dimming: StackNavigationOptions = {
  // The overlay must follow the spread, or the preset's own would replace it. Progress is an
  // animated value, not a number, hence Animated.multiply: halfway up the overlay stands at 0.375,
  // at rest at 0.75.
  cardStyleInterpolator: (props) => ({
    ...CardStyleInterpolators.forVerticalIOS(props),
    overlayStyle: {opacity: Animated.multiply(props.current.progress, 0.75)},
  }),
}

/**
 * Screens without options of their own slide up as the group says. Where defaultNavigationOptions
 * is spread, headerShown comes last so that the header shows whatever the defaults hold. The
 * notifications screen replaces the group's transparent card style as a whole and comes in from
 * the side.
 */
const cards = (t: Translate) => (
  <>
    <Stack.Screen
      name={ROUTE_NAMES.MODAL_GENERIC_SUCCESS}
      component={GROUP_SCREENS.GenericSuccessModal}
      layout={OnceLayout}
    />
    <Stack.Screen name={ROUTE_NAMES.MODAL_SHARE_ARTICLE} component={GROUP_SCREENS.ShareArticle} options={wholePage} />
    <Stack.Screen name={ROUTE_NAMES.MODAL_SHARE_EVENT} component={GROUP_SCREENS.ShareEvent} options={wholePage} />
    <Stack.Screen name={ROUTE_NAMES.MODAL_LEVEL_UP} component={GROUP_SCREENS.LevelUpModal} layout={OnceLayout} />
    <Stack.Screen
      name={ROUTE_NAMES.MODAL_BADGE_EARNED}
      component={GROUP_SCREENS.BadgesSuccessModal}
      layout={OnceLayout}
    />
    <Stack.Screen name={ROUTE_NAMES.MODAL_FORCED_UPGRADE} component={GROUP_SCREENS.ForcedUpgrade} options={dimming} />
    <Stack.Screen
      name={ROUTE_NAMES.MODAL_PICKUP_DETAILS_MAP}
      component={GROUP_SCREENS.PickupDetailsMapModal}
      options={{...defaultNavigationOptions, title: t('components.pickupInfo.modal.title'), headerShown: true}}
    />
    <Stack.Screen
      name={ROUTE_NAMES.MODAL_EVENT_LOCATION_MAP}
      component={GROUP_SCREENS.EventLocationMap}
      options={{...defaultNavigationOptions, title: t('components.eventLocationMap.title'), headerShown: true}}
    />
    <Stack.Screen name={ROUTE_NAMES.MODAL_COMING_SOON} component={GROUP_SCREENS.ComingSoonModal} />
    <Stack.Screen
      name={ROUTE_NAMES.MODAL_NOTIFICATIONS_PERMISSION}
      component={SCENES.NotificationsPermissionModal}
      initialParams={{isOnboarding: false}}
      options={{cardStyle, cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS}}
    />
    <Stack.Screen name={ROUTE_NAMES.MODAL_HOUSE_ADS} component={GROUP_SCREENS.HouseAdsModal} />
    <Stack.Screen
      name={ROUTE_NAMES.GUIDE}
      component={SCENES.Guide}
      layout={PageLayout}
      options={titled({...defaultNavigationOptions, title: t('scenes.guide.title'), headerShown: true})}
    />
    <Stack.Screen
      name={ROUTE_NAMES.COMMUNITY_IMPACT}
      component={SCENES.CommunityImpact}
      layout={PageLayout}
      options={titled({...defaultNavigationOptions, headerShown: true})}
    />
  </>
)

/** What opens over the whole app: cards that slide up, the dimmed advert, and the short-lived banners. */
export const ModalGroup = (t: Translate) => (
  <>
    <Stack.Group screenOptions={{...overTheApp, cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS}}>
      {cards(t)}
    </Stack.Group>
    <Stack.Group screenOptions={dimmedBy(0.75)}>
      <Stack.Screen name={ROUTE_NAMES.MODAL_ADS} component={GROUP_SCREENS.AdsModal} />
    </Stack.Group>
    <Stack.Group screenOptions={dimmedBy(0)} screenLayout={OnceLayout}>
      <Stack.Screen name={ROUTE_NAMES.BANNER_PICKUP_ARRANGED} component={GROUP_SCREENS.PickupArrangedBanner} />
      <Stack.Screen name={ROUTE_NAMES.BANNER_CONFIRM_FLIP_TO_FREE} component={GROUP_SCREENS.FlipToFreeBanner} />
    </Stack.Group>
  </>
)
