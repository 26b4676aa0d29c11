/*
 * Adds the payloads of the profile and account actions to the store's Payloads interface, keyed by
 * action type. It holds types only and does nothing at run time. Because of its imports the file
 * is a module, so the declaration below extends the existing one instead of replacing it.
 */
import type {HouseAd} from '@/adverts/state/houseAds'
import type {Pagination} from '@/core/store/pageOrder'
import type {FormErrors} from '@/creation/state/serialisers'
import type {ServerListing} from '@/listing/state/normaliseArticle'
import type {ServerAccount, UnreadCounters} from './account'
import type {RatingSummary} from './rating'
import type {ServerPerson} from './users'

declare module '@/core/store/types' {
  interface Payloads {
    ACCOUNT_LOCATION_CHANGE: ServerAccount
    ACCOUNT_LOCATION_CHANGE_SUCCESS: ServerAccount
    ACCOUNT_LOGIN: ServerAccount
    ACCOUNT_PREFERENCES_UPDATE: Readonly<Record<string, string>>
    /**
     * adjustBy is a change made on the user's side, such as -1 for a thread just read.
     */
    ACCOUNT_UNREAD_NOTIFICATION_COUNT: {unreadCounters: UnreadCounters; adjustBy?: number}
    ACCOUNT_UPDATE: ServerAccount
    AVATAR_UPLOAD_START: string
    CHARTER_ACCEPTED: {event: string}
    COMMUNITY_IMPACT_ARTICLES_FETCH_SUCCESS: {articles: readonly ServerListing[]; pagination: Pagination}
    DECLINE_PENDING_OFFERS_FAIL: FormErrors
    /** The step that somebody has opened. */
    HELP_CENTRE_QUESTION_EXPAND: {title: string}
    HOUSE_ADS_FETCH_SUCCESS: readonly HouseAd[]
    NEWBIE_MODAL_SHOW: {status: string; userId?: number}
    OWN_ARTICLES_FETCH_SUCCESS: {articles: readonly ServerListing[]; sceneView: string}
    USERS_LIST_FETCH_SUCCESS: readonly ServerPerson[]
    /**
     * The page and the total are not part of this payload but travel beside it, in the action's
     * pagination.
     */
    USERS_NEAR_ME_FETCH_SUCCESS: readonly ServerPerson[]
    /** The distance, as a range value. */
    USERS_NEAR_ME_UPDATE_DISTANCE: string
    /**
     * Names the user as well as the filter, since each person has a list of their own.
     */
    USER_ARTICLES_FETCH_SUCCESS: {articles: readonly ServerListing[]; userId: number; sceneView: string}
    USER_AVATAR_EXPANDED: {userId?: number}
    USER_RATING_DELETED: RatingSummary
    USER_RATING_SUCCESS: RatingSummary
    USER_UPDATE: ServerPerson
  }
}
