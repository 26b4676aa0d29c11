import {useRoute} from '@react-navigation/native'
import type {TrackingSection} from '@/analytics/vocabulary'
import type {Coordinate, MapRegion} from '@/platform/map/types'
import type {SuccessModalParams} from '@/ui/success/successModalType'
import type {DRAWER_ROUTE_NAMES, ROUTE_NAMES} from './routeNames'

/**
 * What each screen is given, by route name; a route that is missing here is given nothing. A page that has an address
 * may be opened with nothing but the ids that stand in it (see `addresses.ts`), so everything else in it is optional.
 */
export interface RouteParams {
  // Listings
  /** From the form, choosing a slot leads back to it. */
  ArticleChooseCollection: {allowBackNavigation?: boolean}
  /** The stored listing that is being changed, if it is one. */
  ArticleCreateLocation: {id?: number}
  ArticleCreateType: {articleCategory?: string}
  /** The new listing's form is the same screen, without an id. */
  ArticleEdit: {id?: number}
  ArticleDetails: {id: number; fromNotification?: boolean}
  ArticleDetailsMap: {id: number}
  ArticleOffer: {id: number; fromNotification?: boolean}
  BrowseTab: {screen: typeof ROUTE_NAMES.MAIN_BROWSE}
  ModalAds: Advert & {article: {id: number; collectionId?: number}}
  ComingSoonModal: {article_section?: TrackingSection}
  HouseAdsModal: Advert & {id: number}
  ShareArticleModal: {articleId: number}
  UserArticle: {id: number}

  // Conversations and pickups
  ConversationInformation: {id: number}
  /** The thread of a new request has a listing, and no conversation yet. */
  Messages: {conversationId?: number; articleId?: number}
  PickupArrangedBanner: {points: Record<string, number | undefined>; subcategory: string}
  PickupDetails: {conversationId: number; pin?: Coordinate}
  PickupDetailsMapModal: Partial<Coordinate> & {conversationId: number}
  ReadStatus: {conversationId: number; messageId: number}
  RequestWithTime: {articleId: number; conversationId?: number}

  // Community
  ChallengeConfirm: {id: number}
  ChallengeDetail: {id: number}
  Challenges: {listSection?: string}
  EventBrowse: {origin?: string}
  EventDetails: Occurrence
  EventDetailsMap: {location: Coordinate}
  /** The place that was chosen on the map, if any. */
  EventCreate: {place?: EventLocation}
  EventEdit: Occurrence & {place?: EventLocation}
  EventLocationMapModal: {location: EventLocation}
  ManageEvent: Occurrence
  ShareEventModal: SharedEvent
  StoryDetail: {id: number}

  // People
  BadgeInformation: {id: number}
  Badges: {id: number}
  BadgesSuccessModal: {badgeIds: unknown}
  PublicProfile: {id: number}
  ReportAddComment: {id: number}
  ReportWithComment: {id: number; type: string; reason: string; description: string}
  SettingsProfile: {fromSectionBanner?: unknown}
  UserLevelsDrawer: {origin?: string}

  // The way in, and what the app itself asks for
  ForcedUpgradeModal: {force?: boolean}
  GenericSuccessModal: SuccessModalParams
  NotificationsPermissionModal: PermissionRequest
  OnboardingNotificationsPermission: PermissionRequest
  SMSVerification: {filter?: 'sms' | 'whatsapp'}
  UserSetEmail: {redirectFromSignup?: boolean}
}

interface Advert {
  videoUrl?: string
  action?: {type?: string; action?: string}
  trackingTag?: string
  subcategory: string
}

interface Occurrence {
  articleId: number
  occurrenceId: number
}

interface EventLocation {
  region?: MapRegion
  address?: string
}

interface SharedEvent {
  articleId: number
  origin: string
  title?: string
  description?: string
  location?: unknown
  dateAndTime?: string
}

interface PermissionRequest {
  isOnboarding?: boolean
  /** Where the app asks from, for analytics. */
  origin?: string
  /** The user has refused before. */
  userDenied?: boolean
}

type NamesIn<Table> = Table[keyof Table]
export type RouteName = NamesIn<typeof ROUTE_NAMES> | NamesIn<typeof DRAWER_ROUTE_NAMES>

type Known<Names extends RouteName> = Names
/** Does not compile while a name above belongs to no route. */
type RouteWithParams = Known<keyof RouteParams>

type IdName = 'id' | `${string}Id`
const isIdName = (name: string) => /^id$|Id$/.test(name)

/** Addresses and pushes hold ids as texts, so whoever opens a screen may pass them on as they are. */
type WithAnyIds<Params> = {[Name in keyof Params]: Name extends IdName ? Params[Name] | string : Params[Name]}

/** What a route takes from whoever opens it. */
export type Given<Name extends RouteName> = Name extends RouteWithParams
  ? WithAnyIds<RouteParams[Name]>
  : Record<string, never>

/** For screens that open others with the navigation they stand in. */
export type ParamList = Pick<RouteParams, RouteWithParams>

/** What the screen of this route was given. Ids are numbers, however they came. */
export function useParams<Name extends RouteWithParams>(_route: Name): RouteParams[Name] {
  const params = Object.entries(useRoute().params ?? {})
  return Object.fromEntries(
    params.map(([name, value]) => [name, isIdName(name) && typeof value === 'string' ? Number(value) : value]),
  ) as RouteParams[Name]
}
