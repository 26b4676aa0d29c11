/*
 * Ties action types of the listing form, its photos and its collections to the shape of their
 * payloads, by merging members into the store's Payloads interface. It exists for the type checker
 * alone and leaves nothing at run time. The imports also make this a module, without which the
 * block below would declare the store's types anew instead of adding to them.
 */
import type {ServerListing} from '@/listing/state/normaliseArticle'
import type {ErrorKey} from './articleFormReducer'
import type {ServerAssignableCollection, ServerBusiness, ServerCollection} from './collections'
import type {FormChange, PhotoPreview} from './form'
import type {PhotoUploadToken} from './photoUpload'

declare module '@/core/store/types' {
  interface Payloads {
    /**
     * Error codes by form member; members without an error are left out.
     */
    ARTICLE_CREATE_FAIL: {[Key in ErrorKey]?: string}
    ARTICLE_CREATE_OPEN: {category: string; clearData: boolean; type?: string}
    ARTICLE_CREATE_SUCCESS: ServerListing
    ARTICLE_DUPLICATE_SUCCESS: ServerListing
    ARTICLE_EDIT_SETUP: FormChange
    ARTICLE_EDIT_SUCCESS: ServerListing
    ARTICLE_FIELD_CHANGE: FormChange
    ARTICLE_FIELD_UPDATE_SUCCESS: ServerListing
    ARTICLE_RELIST_SUCCESS: ServerListing
    ARTICLE_TAG_CHANGE: {tags: readonly string[]}

    /** `clonedListFor`: the hours that a copied listing had left. */
    COLLECTIONS_ASSIGNABLE_FETCH_SUCCESS: {
      collections: readonly ServerAssignableCollection[]
      clonedListFor?: number
    }
    COLLECTIONS_AVAILABLE_FETCH_SUCCESS: readonly ServerCollection[]
    BUSINESS_FETCH_SUCCESS: ServerBusiness

    STORED_LISTING_LEFT: {key?: string}
    PHOTO_CLEAR: {index: number}
    /**
     * The local path finds the preview; if that picture has left the row, nothing changes.
     */
    PHOTO_FAILED_SET: {localImage: string; hasFailed: boolean}
    /**
     * Only the order counts: the handler keeps its own previews and puts those missing from this
     * list at the end.
     */
    PHOTO_REORDER: {data: readonly PhotoPreview[]}
    PHOTO_UPLOAD_FAIL: {localImage: string}
    PHOTO_UPLOAD_SUCCESS: {photo: PhotoUploadToken['photo']; localImage: string}
  }
}
