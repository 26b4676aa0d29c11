/*
 * Adds the payload types of handover and listing actions to the store's Payloads interface. It
 * holds types only and does nothing at run time.
 */
import type {HandoverStep} from '@/conversations/state/records'
import type {FormErrors} from '@/creation/state/serialisers'
import type {HandoverPoints} from './points'

interface Handover {
  conversationId: number
  articleId: number
  /** Who asked for the listing. */
  userId: number
  collectionId?: number
  section?: string
  subcategory?: string
  showSuccessModal?: boolean
  points?: HandoverPoints
}

interface ChangedListing {
  id: number
  section?: string
  subcategory?: string
  collection?: {id: number} | null
}

/**
 * Declaration merging extends the interface instead of replacing it. This needs the file to be a
 * module, which its imports make it.
 */
declare module '@/core/store/types' {
  interface Payloads {
    ARTICLE_FIELD_UPDATE_FAIL: FormErrors
    ARTICLE_PICKUP_ARRANGED: ChangedListing
    ARTICLE_STATE_INACTIVE: ChangedListing
    /** What is left to do of a handover. */
    HANDOVER_CHANGED: {conversationId: number; steps: readonly HandoverStep[]; isRunning: boolean}
    OFFER_REJECTED: Handover
    PICKUP_CREATED: Handover
    PICKUP_DELETED: Handover
    PICKUP_DID_NOT_ATTEND: Handover
    PICKUP_REJECTED: Handover
  }
}
