import {reader} from './records'
import type {RootState} from './types'

export const BANNER_TYPES = {
  VERIFICATION_SMS: 'verification-sms',
  ACCOUNT_UPDATE: 'account-update',
  PROFILE_UPDATE: 'profile-update',
  ARTICLE_UPDATE: 'article-update',
  ARTICLE_INACTIVE: 'article-inactive',
  ARTICLES_MAP_NO_RESULTS: 'ARTICLES_MAP_NO_RESULTS',
  RATING: 'rating',
  OFFLINE: 'offline',
  STORY_COMMENT_COPIED: 'story-comment-copied',
} as const

export type BannerType = (typeof BANNER_TYPES)[keyof typeof BANNER_TYPES]

/** The one app-wide banner. */
export interface BannerState {
  visible: boolean
  /** Empty or absent when there is none. */
  type?: BannerType | ''
  /** What the banner's text needs, such as the title and id of a listing. */
  meta: {title?: string; id?: number; phone?: string; rating?: number; earnsPoints?: boolean}
}

/** The preferences slice as its readers see it. */
export interface PreferencesSlice {
  banner: BannerState
  browse: {activeSceneView?: string; offered: {cardSize: string}}
  map: {activeSceneView: string; location: {latitude?: number; longitude?: number}}
  search: {activeSceneView: string}
  ui: {conversations: {showArchiveHint: boolean}}
  notifications: {hasPermission: boolean}
  /** Key of the last new-feature notice dismissed. */
  newFeature: string
  hasRatedApp: boolean
  drawer: {isOpen: unknown}
  itemCreate: {visible: boolean}
  /** By listing category. */
  hideAdverts: Record<string, boolean>
  newbieModal: {visible: boolean; userId?: number}
  pointsModal: {visible: boolean}
}

export const readPreferences = reader<PreferencesSlice>()('preferences')

export const selectPreferences = (state: RootState) => readPreferences(state)
