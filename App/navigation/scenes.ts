import {type ComponentType, lazy} from 'react'
import {Landing} from '@/accounts/screens/Landing'
import {NotAvailableYet} from './NotAvailableYet'

/*
 * Every screen of the app. One whose feature is finished loads when it is first shown:
 *   Browse: lazy(() => import('@/discovery/screens/Browse').then(({Browse}) => ({default: Browse}))),
 */

type Screen = ComponentType

export const SCENES = {
  ActivityStream: NotAvailableYet,
  ArticleCreate: NotAvailableYet,
  ArticleCreateDisclaimer: NotAvailableYet,
  ArticleCreateLocation: NotAvailableYet,
  ArticleCreateType: NotAvailableYet,
  ArticleDetails: NotAvailableYet,
  ArticleDetailsMap: NotAvailableYet,
  ArticleFoodType: NotAvailableYet,
  ArticleOffer: NotAvailableYet,
  ArticleSearch: NotAvailableYet,
  ArticlesMap: lazy(() => import('@/discovery/screens/ArticlesMap').then(({ArticlesMap}) => ({default: ArticlesMap}))),
  BadgeInformation: NotAvailableYet,
  Badges: NotAvailableYet,
  Browse: lazy(() => import('@/discovery/screens/Browse').then(({Browse}) => ({default: Browse}))),
  BusinessInformation: NotAvailableYet,
  ChallengeConfirm: NotAvailableYet,
  ChallengeDetail: NotAvailableYet,
  Challenges: NotAvailableYet,
  CheckEmail: lazy(() => import('@/accounts/screens/CheckEmail').then(({CheckEmail}) => ({default: CheckEmail}))),
  ChooseCollection: NotAvailableYet,
  ClaimCollection: NotAvailableYet,
  CommunityImpact: NotAvailableYet,
  ConversationInformation: NotAvailableYet,
  Conversations: NotAvailableYet,
  EventCreate: NotAvailableYet,
  EventDetails: NotAvailableYet,
  EventDetailsMap: NotAvailableYet,
  EventEdit: NotAvailableYet,
  Feed: NotAvailableYet,
  ForgottenPassword: lazy(() =>
    import('@/accounts/screens/ForgottenPassword').then(({ForgottenPassword}) => ({default: ForgottenPassword})),
  ),
  Guide: NotAvailableYet,
  HelpCentre: NotAvailableYet,
  Landing,
  Launch: lazy(() => import('@/accounts/screens/Launch').then(({Launch}) => ({default: Launch}))),
  Levels: NotAvailableYet,
  Login: lazy(() => import('@/accounts/screens/Login').then(({Login}) => ({default: Login}))),
  LoginPassword: lazy(() =>
    import('@/accounts/screens/LoginPassword').then(({LoginPassword}) => ({default: LoginPassword})),
  ),
  ManageEvent: NotAvailableYet,
  MarketingPreference: NotAvailableYet,
  Messages: NotAvailableYet,
  NearbyUsers: NotAvailableYet,
  NotificationPreferences: NotAvailableYet,
  NotificationsPermissionModal: NotAvailableYet,
  OnboardingLocation: NotAvailableYet,
  OnboardingPledge: lazy(() =>
    import('@/accounts/screens/OnboardingPledge').then(({OnboardingPledge}) => ({default: OnboardingPledge})),
  ),
  OnboardingSuccess: NotAvailableYet,
  OnboardingUsersNearMe: NotAvailableYet,
  OnboardingWelcome: NotAvailableYet,
  PickupDetails: NotAvailableYet,
  PublicProfile: NotAvailableYet,
  ReadStatus: NotAvailableYet,
  ReportAddComment: NotAvailableYet,
  ReportWithComment: NotAvailableYet,
  RequestWithTime: NotAvailableYet,
  SettingsAccount: NotAvailableYet,
  SettingsLocation: NotAvailableYet,
  SettingsProfile: NotAvailableYet,
  SettingsUserArticles: NotAvailableYet,
  Signup: lazy(() => import('@/accounts/screens/Signup').then(({Signup}) => ({default: Signup}))),
  StoryCreate: NotAvailableYet,
  StoryCreateCharter: NotAvailableYet,
  StoryDetail: NotAvailableYet,
  TermsAndConditions: NotAvailableYet,
  TokenExpired: lazy(() =>
    import('@/accounts/screens/TokenExpired').then(({TokenExpired}) => ({default: TokenExpired})),
  ),
  UserArticle: NotAvailableYet,
  UserBadges: NotAvailableYet,
  UserEvents: NotAvailableYet,
  UserImpact: NotAvailableYet,
  UserSetEmail: NotAvailableYet,
} satisfies Record<string, Screen>

/** Screens that only one screen group registers: modals, banners and a few pages. */
export const GROUP_SCREENS = {
  AdsModal: NotAvailableYet,
  BadgesSuccessModal: NotAvailableYet,
  ComingSoonModal: NotAvailableYet,
  EngineeringZone: lazy(() =>
    import('@/core/engineering/EngineeringZone').then(({EngineeringZone}) => ({default: EngineeringZone})),
  ),
  EventBrowse: NotAvailableYet,
  EventLocationMap: NotAvailableYet,
  FlipToFreeBanner: NotAvailableYet,
  ForcedUpgrade: lazy(() =>
    import('@/core/startup/ForcedUpgrade').then(({ForcedUpgrade}) => ({default: ForcedUpgrade})),
  ),
  GenericSuccessModal: lazy(() =>
    import('@/ui/success/GenericSuccessModal').then(({GenericSuccessModal}) => ({default: GenericSuccessModal})),
  ),
  HouseAdsModal: NotAvailableYet,
  LevelUpModal: NotAvailableYet,
  LevelsList: NotAvailableYet,
  PickupArrangedBanner: NotAvailableYet,
  PickupDetailsMapModal: NotAvailableYet,
  SMSVerification: NotAvailableYet,
  ShareArticle: NotAvailableYet,
  ShareEvent: NotAvailableYet,
} satisfies Record<string, Screen>
