import type {FormErrors} from '@/creation/state/serialisers'

interface Handover {
  conversationId: number
  articleId: number
  userId: number
}

interface ChangedListing {
  id: number
  section?: string
  subcategory?: string
  collection?: {id: number} | null
}

declare module '@/core/store/types' {
  interface Payloads {
    ARTICLE_FIELD_UPDATE_FAIL: FormErrors
    ARTICLE_PICKUP_ARRANGED: ChangedListing
    ARTICLE_STATE_INACTIVE: ChangedListing
    OFFER_REJECTED: {conversationId: number}
    PICKUP_CREATED: Handover
    PICKUP_DELETED: Handover
    PICKUP_REJECTED: {conversationId: number}
  }
}
