import type {LoadStatus} from '@/core/store/loadStatus'
import {reader} from '@/core/store/records'
import type {RootState} from '@/core/store/types'
import type {ArticleStatus} from './status'

export interface ArticlePhoto {
  uid: string
  files: {original: string; large: string; medium: string; small: string}
}

/** A listing as the app keeps it. Fields that it does not use itself stay as the service sends them. */
export interface ArticleItem {
  id: number
  loadStatus: LoadStatus
  userId?: number | null
  title?: string
  description?: string
  status?: ArticleStatus
  section?: string
  value?: {paymentType: string; currency?: string; price?: number}
  price?: {payment_type?: string}
  collectionId?: number
  collectionNotes?: string
  withCollection?: boolean
  location?: {country?: string; distance?: number; town?: string; latitude?: number; longitude?: number}
  isOwner?: boolean
  conversations?: {requestId?: number | null; pickupState?: string; linked?: number}
  reactions?: {byUser?: boolean; likes?: number; impressions?: number}
  lastListed?: string
  firstRequest?: string
  lastUpdated?: string
  veteranDelay?: number
  images?: readonly ArticlePhoto[]
  tags?: readonly string[]
  expiry?: string
  pickups?: {items?: number; users?: readonly number[]}
  business?: {id?: number}
  /** When and where it takes place, if it is an event. */
  occurrenceId?: number
}

export const DEFAULT_COLLECTION_ID = 0
export const DEFAULT_VETERAN_DELAY = 0

interface ArticlesSlice {
  items: Record<string, ArticleItem>
}

/** The listings that the app holds, by id. Where they stand in lists is the business of those who list them. */
export const readArticles = reader<ArticlesSlice>()('articles')

/** A listing by id, whatever of it has arrived. */
export const getArticle = (state: RootState, id?: number | string) =>
  id === undefined ? undefined : readArticles(state, 'items', id)
