import type {ServerListing} from '@/listing/state/normaliseArticle'

declare module '@/core/store/types' {
  interface Payloads {
    ARTICLE_CREATE_OPEN: {category: string; clearData: boolean; type?: string}
    ARTICLE_CREATE_SUCCESS: ServerListing
    ARTICLE_DUPLICATE_SUCCESS: ServerListing
    ARTICLE_EDIT_SETUP: object
    ARTICLE_EDIT_SUCCESS: ServerListing
    ARTICLE_FIELD_UPDATE_SUCCESS: ServerListing
  }
}
