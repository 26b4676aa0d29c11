/*
 * Pairs each screen with the import that brings its code, and fetches some of that code ahead of
 * need. Each import stands in a function, so building the tables starts none of them; `Landing` is
 * the exception, imported outright along with this module. `fetchWayIn` walks through the steps up
 * to the browse list and calls `fetchHome` on its way, while `fetchTabs` takes the other tabs. The
 * name given to `screen` goes with the module, not with the key: `OnboardingLocation` is given
 * `Location`. `satisfies` checks the entries but keeps the exact keys, so a misspelt `SCENES` key
 * does not compile.
 */
import {Landing} from '@/accounts/screens/Landing'
import {keepTrying} from '@/core/startup/keepTrying'
import {loadSignedInPart} from '@/core/startup/loadSignedInPart'
import {type Screen, screen} from './screen'

/** Every screen of the app. */
export const SCENES = {
  ActivityStream: screen(() => import('@/notifications/screens/ActivityStream'), 'ActivityStream'),
  ArticleCreate: screen(() => import('@/creation/screens/ArticleCreate'), 'ArticleCreate'),
  ArticleCreateDisclaimer: screen(
    () => import('@/creation/screens/ArticleCreateDisclaimer'),
    'ArticleCreateDisclaimer',
  ),
  ArticleCreateLocation: screen(() => import('@/creation/screens/ArticleCreateLocation'), 'ArticleCreateLocation'),
  ArticleCreateType: screen(() => import('@/creation/screens/ArticleCreateType'), 'ArticleCreateType'),
  ArticleDetails: screen(() => import('@/listing/screens/ArticleDetails'), 'ArticleDetails'),
  ArticleDetailsMap: screen(() => import('@/listing/screens/ArticleDetailsMap'), 'ArticleDetailsMap'),
  ArticleFoodType: screen(() => import('@/creation/screens/ArticleFoodType'), 'ArticleFoodType'),
  ArticleOffer: screen(() => import('@/pickups/screens/ArticleOffer'), 'ArticleOffer'),
  ArticleSearch: screen(() => import('@/discovery/screens/ArticleSearch'), 'ArticleSearch'),
  ArticlesMap: screen(() => import('@/discovery/screens/ArticlesMap'), 'ArticlesMap'),
  BadgeInformation: screen(() => import('@/progress/screens/BadgeInformation'), 'BadgeInformation'),
  Badges: screen(() => import('@/progress/screens/Badges'), 'Badges'),
  Browse: screen(() => import('@/discovery/screens/Browse'), 'Browse'),
  BusinessInformation: screen(() => import('@/creation/screens/BusinessInformation'), 'BusinessInformation'),
  ChallengeConfirm: screen(() => import('@/challenges/screens/ChallengeConfirm'), 'ChallengeConfirm'),
  ChallengeDetail: screen(() => import('@/challenges/screens/ChallengeDetail'), 'ChallengeDetail'),
  Challenges: screen(() => import('@/challenges/screens/Challenges'), 'Challenges'),
  CheckEmail: screen(() => import('@/accounts/screens/CheckEmail'), 'CheckEmail'),
  ChooseCollection: screen(() => import('@/creation/screens/ChooseCollection'), 'ChooseCollection'),
  ClaimCollection: screen(() => import('@/creation/screens/ClaimCollection'), 'ClaimCollection'),
  CommunityImpact: screen(() => import('@/progress/screens/CommunityImpact'), 'CommunityImpact'),
  ConversationInformation: screen(
    () => import('@/conversations/screens/ConversationInformation'),
    'ConversationInformation',
  ),
  Conversations: screen(() => import('@/conversations/screens/Conversations'), 'Conversations'),
  EventCreate: screen(() => import('@/events/screens/EventCreate'), 'EventCreate'),
  EventDetails: screen(() => import('@/events/screens/EventDetails'), 'EventDetails'),
  EventDetailsMap: screen(() => import('@/events/screens/EventDetailsMap'), 'EventDetailsMap'),
  EventEdit: screen(() => import('@/events/screens/EventEdit'), 'EventEdit'),
  Feed: screen(() => import('@/forum/screens/Feed'), 'Feed'),
  ForgottenPassword: screen(() => import('@/accounts/screens/ForgottenPassword'), 'ForgottenPassword'),
  Guide: screen(() => import('@/profiles/screens/Guide'), 'Guide'),
  HelpCentre: screen(() => import('@/profiles/screens/HelpCentre'), 'HelpCentre'),
  Landing,
  Levels: screen(() => import('@/progress/screens/Levels'), 'Levels'),
  Login: screen(() => import('@/accounts/screens/Login'), 'Login'),
  LoginPassword: screen(() => import('@/accounts/screens/LoginPassword'), 'LoginPassword'),
  ManageEvent: screen(() => import('@/events/screens/ManageEvent'), 'ManageEvent'),
  MarketingPreference: screen(() => import('@/accounts/screens/onboarding/MarketingPreference'), 'MarketingPreference'),
  Messages: screen(() => import('@/conversations/screens/Messages'), 'Messages'),
  NearbyUsers: screen(() => import('@/profiles/screens/NearbyUsers'), 'NearbyUsers'),
  NotificationPreferences: screen(
    () => import('@/notifications/screens/NotificationPreferences'),
    'NotificationPreferences',
  ),
  NotificationsPermissionModal: screen(
    () => import('@/notifications/screens/NotificationsPermissionModal'),
    'NotificationsPermissionModal',
  ),
  OnboardingLocation: screen(() => import('@/accounts/screens/onboarding/Location'), 'Location'),
  OnboardingPledge: screen(() => import('@/accounts/screens/OnboardingPledge'), 'OnboardingPledge'),
  OnboardingSuccess: screen(() => import('@/accounts/screens/onboarding/Success'), 'Success'),
  OnboardingUsersNearMe: screen(() => import('@/accounts/screens/onboarding/UsersNearMe'), 'UsersNearMe'),
  OnboardingWelcome: screen(() => import('@/accounts/screens/onboarding/Welcome'), 'Welcome'),
  PickupDetails: screen(() => import('@/pickups/screens/PickupDetails'), 'PickupDetails'),
  PublicProfile: screen(() => import('@/profiles/screens/PublicProfile'), 'PublicProfile'),
  ReadStatus: screen(() => import('@/conversations/screens/ReadStatus'), 'ReadStatus'),
  ReportAddComment: screen(() => import('@/reporting/screens/ReportAddComment'), 'ReportAddComment'),
  ReportWithComment: screen(() => import('@/reporting/screens/ReportWithComment'), 'ReportWithComment'),
  RequestWithTime: screen(() => import('@/pickups/screens/RequestWithTime'), 'RequestWithTime'),
  SettingsAccount: screen(() => import('@/profiles/screens/SettingsAccount'), 'SettingsAccount'),
  SettingsLocation: screen(() => import('@/profiles/screens/SettingsLocation'), 'SettingsLocation'),
  SettingsProfile: screen(() => import('@/profiles/screens/SettingsProfile'), 'SettingsProfile'),
  SettingsUserArticles: screen(() => import('@/profiles/screens/SettingsUserArticles'), 'SettingsUserArticles'),
  Signup: screen(() => import('@/accounts/screens/Signup'), 'Signup'),
  StoryCreate: screen(() => import('@/forum/screens/StoryCreate'), 'StoryCreate'),
  StoryCreateCharter: screen(() => import('@/forum/screens/StoryCreateCharter'), 'StoryCreateCharter'),
  StoryDetail: screen(() => import('@/forum/screens/StoryDetail'), 'StoryDetail'),
  TermsAndConditions: screen(() => import('@/accounts/screens/TermsAndConditions'), 'TermsAndConditions'),
  TokenExpired: screen(() => import('@/accounts/screens/TokenExpired'), 'TokenExpired'),
  UserArticle: screen(() => import('@/profiles/screens/UserArticle'), 'UserArticle'),
  UserBadges: screen(() => import('@/progress/screens/UserBadges'), 'UserBadges'),
  UserEvents: screen(() => import('@/events/screens/UserEvents'), 'UserEvents'),
  UserImpact: screen(() => import('@/progress/screens/UserImpact'), 'UserImpact'),
  UserSetEmail: screen(() => import('@/accounts/screens/UserSetEmail'), 'UserSetEmail'),
} satisfies Record<string, Screen>

/**
 * The order matters, since `fetchWayIn` waits for one entry before it starts the next: what stands
 * first is ready first. Log-in comes before the home it opens, and sign-up and the onboarding
 * steps follow. Home is more than one screen, so it is wrapped in an object with a `load` of its
 * own. The arrow around `fetchHome` is needed: this array is built before the `const` below has
 * its value, so a bare `load: fetchHome` would throw when the module is evaluated, while the arrow
 * looks the name up only when it is called.
 */
const WAY_IN = [
  SCENES.Login,
  SCENES.LoginPassword,
  {load: () => fetchHome()},
  SCENES.OnboardingPledge,
  SCENES.Signup,
  SCENES.TermsAndConditions,
  SCENES.OnboardingWelcome,
  SCENES.OnboardingLocation,
  SCENES.OnboardingUsersNearMe,
  SCENES.MarketingPreference,
  SCENES.OnboardingSuccess,
]

/** What log-in opens: the first listings, and what can lie above them. */
export const fetchHome = () =>
  Promise.all([loadSignedInPart(), SCENES.Browse.load(), keepTrying(() => import('@/core/startup/SignedInOverlays'))])

/** Fetches ahead what people pass on their way to the browse list, so that no step keeps them waiting. */
export async function fetchWayIn() {
  // One entry at a time: the next `load` is called only when the one before has resolved. Within
  // the third entry, `fetchHome` starts its three parts together and is done when all of them are.
  // If a `load` rejects, the loop ends and the promise of this function rejects with it: were the
  // fourth entry, `OnboardingPledge`, to fail, the three before it would be loaded and the seven
  // after it not asked for. A caller that does not await the result must therefore handle the
  // rejection. `load` is taken off its entry and called alone, so it must not rely on `this`.
  for (const {load} of WAY_IN) await load()
}

/** Fetches the other tabs ahead, so that they open without a connection too. */
export async function fetchTabs() {
  // Goes one by one as well: conversations, then the feed, then challenges, and a rejected `load`
  // leaves the later ones unfetched. `Browse` is not in the list because `fetchHome` loads it;
  // this function does not call that one, so whoever needs all four tabs needs both. Pages that
  // open from the tabs, such as `Messages` or `StoryDetail`, are not fetched here either. The list
  // is built anew on each call and nothing here remembers an earlier run, so calling again after a
  // failure starts with conversations once more.
  for (const {load} of [SCENES.Conversations, SCENES.Feed, SCENES.Challenges]) await load()
}

/** Screens that only one screen group registers: modals, banners and a few pages. */
export const GROUP_SCREENS = {
  AdsModal: screen(() => import('@/adverts/screens/AdsModal'), 'AdsModal'),
  BadgesSuccessModal: screen(() => import('@/progress/screens/BadgesSuccessModal'), 'BadgesSuccessModal'),
  ComingSoonModal: screen(() => import('@/adverts/screens/ComingSoonModal'), 'ComingSoonModal'),
  EngineeringZone: screen(() => import('@/core/engineering/EngineeringZone'), 'EngineeringZone'),
  EventBrowse: screen(() => import('@/events/screens/EventBrowse'), 'EventBrowse'),
  EventLocationMap: screen(() => import('@/events/screens/EventLocationMap'), 'EventLocationMap'),
  FlipToFreeBanner: screen(() => import('@/profiles/screens/FlipToFreeBanner'), 'FlipToFreeBanner'),
  ForcedUpgrade: screen(() => import('@/core/startup/ForcedUpgrade'), 'ForcedUpgrade'),
  GenericSuccessModal: screen(() => import('./screens/GenericSuccessModal'), 'GenericSuccessModal'),
  HouseAdsModal: screen(() => import('@/adverts/screens/HouseAdsModal'), 'HouseAdsModal'),
  LevelUpModal: screen(() => import('@/progress/screens/LevelUpModal'), 'LevelUpModal'),
  LevelsList: screen(() => import('@/progress/screens/LevelsList'), 'LevelsList'),
  PickupArrangedBanner: screen(() => import('@/pickups/screens/PickupArrangedBanner'), 'PickupArrangedBanner'),
  PickupDetailsMapModal: screen(() => import('@/pickups/screens/PickupDetailsMapModal'), 'PickupDetailsMapModal'),
  SMSVerification: screen(() => import('@/accounts/screens/SMSVerification'), 'SMSVerification'),
  ShareArticle: screen(() => import('@/listing/screens/ShareArticle'), 'ShareArticle'),
  ShareEvent: screen(() => import('@/events/screens/ShareEvent'), 'ShareEvent'),
} satisfies Record<string, Screen>
