/*
 * Declares the stack's screens by topic, each topic as a plain function that returns JSX.
 * SignedInScreens calls these functions instead of rendering them as components, because a
 * navigator accepts nothing but screens, groups and fragments as its children. For the same reason
 * they take the translator as an argument and use no hooks. Options are merged from the group down
 * to the screen, and within one object the later spread wins, so the order of the spreads matters.
 * Screens with a getId are told apart by what they show as well as by their name.
 */
import {type Translate, useTranslator} from '@/core/i18n/t'
import {COG} from '@/ui/frameImages'
import {HeaderButton} from '@/ui/HeaderButton'
import {HeaderButtons} from '@/ui/HeaderButtons'
import {
  cardStyle,
  defaultNavigationOptions,
  hideShadowBlueNavigationOptions,
  hideShadowTealNavigationOptions,
  leftAlignedNavigationOptions,
  navigationOptionsWithTitle as titled,
} from './headerOptions'
import {byArticle, byId, type Identified, notOnWeb, page} from './pageOptions'
import {redirectToNotificationPreferences} from './redirects/settings'
import {Stack} from './rootStack'
import {ROUTE_NAMES} from './routeNames'
import {ScreenLayout} from './ScreenLayout'
import {GROUP_SCREENS, SCENES} from './scenes'

/** The thread of a new request has no conversation yet. */
const byConversation = ({params}: Identified) => {
  // Params may be missing altogether, hence the empty fallback. With {conversationId: 77} the id
  // is "77", the same as for the string '77', so a link and a tap find the same thread. With
  // {articleId: 12} alone it is "request for 12", which cannot collide with a conversation of the
  // number 12.
  const {conversationId, articleId} = (params ?? {}) as Record<string, number | string | undefined>
  return conversationId === undefined ? `request for ${articleId}` : String(conversationId)
}

/**
 * No step here has a header or a swipe back, so the screens themselves must offer the way onward.
 * The permission screen learns from its initial param that it is part of the onboarding; params
 * passed while navigating are merged over that one.
 */
export const UserOnboardingGroup = () => (
  <Stack.Group screenOptions={{headerShown: false, gestureEnabled: false, cardStyle}}>
    <Stack.Screen name={ROUTE_NAMES.ONBOARDING_WELCOME} component={SCENES.OnboardingWelcome} />
    <Stack.Screen
      name={ROUTE_NAMES.ONBOARDING_TERMS_AND_CONDITIONS}
      component={SCENES.TermsAndConditions}
      options={{gestureEnabled: false}}
    />
    <Stack.Screen
      name={ROUTE_NAMES.ONBOARDING_EMAIL_SET}
      component={SCENES.UserSetEmail}
      options={{gestureEnabled: false}}
    />
    <Stack.Screen name={ROUTE_NAMES.ONBOARDING_LOCATION} component={SCENES.OnboardingLocation} />
    <Stack.Screen
      name={ROUTE_NAMES.ONBOARDING_NOTIFICATIONS_PERMISSION}
      component={SCENES.NotificationsPermissionModal}
      initialParams={{isOnboarding: true}}
    />
    <Stack.Screen name={ROUTE_NAMES.ONBOARDING_USERS_NEAR_ME} component={SCENES.OnboardingUsersNearMe} />
    <Stack.Screen name={ROUTE_NAMES.MARKETING_PREFERENCE} component={SCENES.MarketingPreference} />
    <Stack.Screen name={ROUTE_NAMES.ONBOARDING_SUCCESS} component={SCENES.OnboardingSuccess} />
  </Stack.Group>
)

/**
 * The layout given to a screen replaces the PageLayout that SignedInScreens sets for the whole
 * group, so both screens stand in ScreenLayout alone. Details carry a getId, so challenge 5 and
 * challenge 6 count as different screens.
 */
export const ChallengesGroup = () => (
  <Stack.Group screenOptions={{...defaultNavigationOptions, headerMode: 'float', headerShown: notOnWeb()}}>
    <Stack.Screen
      name={ROUTE_NAMES.CHALLENGE_DETAIL}
      component={SCENES.ChallengeDetail}
      layout={ScreenLayout}
      options={titled()}
      getId={byId}
    />
    <Stack.Screen
      name={ROUTE_NAMES.CHALLENGE_CONFIRM}
      component={SCENES.ChallengeConfirm}
      layout={ScreenLayout}
      // The finger that swipes to confirm starts where the one that swipes back does.
      options={titled({...hideShadowBlueNavigationOptions, gestureEnabled: false})}
    />
  </Stack.Group>
)

/**
 * The thread spreads the default options after the left-aligned ones, so the defaults win wherever
 * both set the same key, and headerShown comes last to keep its header in browsers too. The
 * request screen stands outside the inner group and therefore has to bring the default options
 * itself. The two screens inside that group inherit them, and show their header as notOnWeb
 * decides.
 */
export const ConversationScreens = (t: Translate) => (
  <>
    <Stack.Screen
      name={ROUTE_NAMES.MESSAGES}
      component={SCENES.Messages}
      options={{...leftAlignedNavigationOptions, ...defaultNavigationOptions, headerShown: true}}
      getId={byConversation}
    />
    <Stack.Screen
      name={ROUTE_NAMES.REQUEST_WITH_TIME}
      component={SCENES.RequestWithTime}
      options={titled({...defaultNavigationOptions, title: t('scenes.requestWithTime.title')})}
    />
    <Stack.Group screenOptions={{...defaultNavigationOptions, headerMode: 'screen', headerShown: notOnWeb()}}>
      <Stack.Screen
        name={ROUTE_NAMES.CONVERSATION_INFORMATION}
        component={SCENES.ConversationInformation}
        options={titled({title: t('scenes.conversationInformation.headerTitle')})}
      />
      <Stack.Screen
        name={ROUTE_NAMES.READ_STATUS}
        component={SCENES.ReadStatus}
        options={titled({title: t('scenes.readStatus.title')})}
      />
    </Stack.Group>
  </>
)

/**
 * A real component, unlike the groups around it: the header renders it through headerRight, so it
 * may use the translator hook. The handler is wrapped so that the press event does not reach the
 * redirect as an argument.
 */
function NotificationPreferencesButton() {
  const {t} = useTranslator()
  return (
    <HeaderButtons>
      <HeaderButton
        icon={COG}
        accessible
        accessibilityLabel={t('navigation.drawer.notificationPreferences')}
        onPress={() => redirectToNotificationPreferences()}
      />
    </HeaderButtons>
  )
}

/**
 * Screens that give a bare title here take everything else from the group's options. The activity
 * stream adds its own button at the right of the header, as a function that the header calls when
 * it draws.
 */
export const FeedGroup = (t: Translate) => (
  <Stack.Group screenOptions={{...defaultNavigationOptions, headerShown: notOnWeb()}}>
    <Stack.Screen
      name={ROUTE_NAMES.STORY_CREATE}
      component={SCENES.StoryCreate}
      // The charter that may come first fills the window with its colour.
      layout={ScreenLayout}
      options={{title: t('scenes.createStory.title')}}
    />
    <Stack.Screen
      name={ROUTE_NAMES.STORY_CREATE_CHARTER}
      component={SCENES.StoryCreateCharter}
      layout={ScreenLayout}
      options={titled(hideShadowTealNavigationOptions)}
    />
    <Stack.Screen name={ROUTE_NAMES.STORY_DETAIL} component={SCENES.StoryDetail} options={titled()} getId={byId} />
    <Stack.Screen
      name={ROUTE_NAMES.ACTIVITY_STREAM}
      component={SCENES.ActivityStream}
      options={{title: t('scenes.activityStream.title'), headerRight: () => <NotificationPreferencesButton />}}
    />
  </Stack.Group>
)

/**
 * There is no group around these, so each screen gets its full options from page(). Profiles and
 * badges pass no title. They also carry a getId, as one person's page can lead to another's, and
 * each needs a place of its own in the stack.
 */
export const ProfileScreens = (t: Translate) => (
  <>
    <Stack.Screen name={ROUTE_NAMES.USER_PROFILE} component={SCENES.PublicProfile} options={page()} getId={byId} />
    <Stack.Screen
      name={ROUTE_NAMES.LEVELS_LIST}
      component={GROUP_SCREENS.LevelsList}
      options={page(t('scenes.levelsList.title'))}
    />
    <Stack.Screen name={ROUTE_NAMES.BADGES} component={SCENES.Badges} options={page()} getId={byId} />
    <Stack.Screen
      name={ROUTE_NAMES.BADGE_INFORMATION}
      component={SCENES.BadgeInformation}
      options={page(t('scenes.badgeInformation.title'))}
      getId={byId}
    />
  </>
)

/**
 * The hidden header is set after the spread, since the defaults could otherwise override it. No
 * text is needed here, so no translator is passed in.
 */
export const VerificationScreens = () => (
  <Stack.Screen
    name={ROUTE_NAMES.VERIFICATION_SMS}
    component={GROUP_SCREENS.SMSVerification}
    options={{...defaultNavigationOptions, headerShown: false}}
  />
)

/**
 * Event details and event management are told apart by byArticle, where other details use byId:
 * keep to the function that fits the params with which a route is opened. The two forms take their
 * options from page(), the rest add titled() to those of the group.
 */
export const EventScreens = (t: Translate) => (
  <Stack.Group screenOptions={defaultNavigationOptions}>
    <Stack.Screen
      name={ROUTE_NAMES.EVENT_CREATE}
      component={SCENES.EventCreate}
      options={page(t('scenes.eventCreate.title'))}
    />
    <Stack.Screen
      name={ROUTE_NAMES.EVENT_DETAILS}
      component={SCENES.EventDetails}
      layout={ScreenLayout}
      options={titled()}
      getId={byArticle}
    />
    <Stack.Screen
      name={ROUTE_NAMES.EVENT_DETAILS_MAP}
      component={SCENES.EventDetailsMap}
      layout={ScreenLayout}
      options={titled()}
    />
    <Stack.Screen
      name={ROUTE_NAMES.EVENT_EDIT}
      component={SCENES.EventEdit}
      options={page(t('scenes.eventEdit.title'))}
    />
    <Stack.Screen
      name={ROUTE_NAMES.EVENT_BROWSE}
      component={GROUP_SCREENS.EventBrowse}
      options={titled({title: t('scenes.community.eventsBrowse.title')})}
    />
    <Stack.Screen name={ROUTE_NAMES.MANAGE_EVENT} component={SCENES.ManageEvent} options={titled()} getId={byArticle} />
  </Stack.Group>
)
