/*
 * Ties forum actions to the types of their payloads by merging entries into the store's `Payloads`
 * interface. It has types only and does nothing at run time. Fetched data is declared in the
 * service's own shape, so it is dispatched as it arrived and converted afterwards.
 */
import type {LikeAction} from '@/listing/state/like'
import type {LikeReply, ServerCategory, ServerComment, ServerStory, ServerSubscription} from './normaliseStory'
import type {CategoryFilter, FeedCategory, Story} from './stories'

/** A fetch that has failed leaves the record as it was before. */
interface Failed<Kept extends {loadStatus: string}> {
  id: number
  /**
   * The status from before the fetch; absent when the record had none.
   */
  loadStatus?: Kept['loadStatus']
}

declare module '@/core/store/types' {
  interface Payloads {
    STORIES_FETCH_SUCCESS: readonly ServerStory[]
    STORY_FETCH_START: {id: number}
    STORY_FETCH_SUCCESS: ServerStory
    STORY_FETCH_FAILED: Failed<Story>
    STORY_NOT_FOUND: {id: number}
    /**
     * The bare id, unlike the other actions about one post, which wrap it in an object.
     */
    STORY_DELETE_SUCCESS: number
    STORY_TOGGLE_LIKE_SUCCESS: {id: number; data: LikeReply; action: LikeAction}
    STORY_BANNER_EXPANDED: {storyId: number}

    /**
     * `total` counts the comments the service has, not those in this page.
     */
    STORIES_COMMENTS_FETCH_SUCCESS: {id: number; comments: readonly ServerComment[]; total: number}
    STORY_COMMENT_CREATE_SUCCESS: ServerComment
    STORY_COMMENT_EDIT_SUCCESS: ServerComment
    STORY_COMMENT_DRAFTED: {place: string; text?: string}
    STORY_COMMENT_TOGGLE_LIKE_SUCCESS: {storyId: number; commentId: number; data: LikeReply; action: LikeAction}

    STORIES_CATEGORIES_FETCH_SUCCESS: readonly ServerCategory[]
    STORIES_CATEGORY_FETCH_SUCCESS: ServerCategory
    STORIES_CATEGORY_FETCH_FAIL: {id: number}
    STORY_CATEGORY_FETCH_START: {id: number}
    STORY_CATEGORY_FETCH_SUCCESS: ServerCategory
    STORY_CATEGORY_FETCH_FAILED: Failed<FeedCategory>
    STORY_CATEGORY_NOT_FOUND: {id: number}
    STORIES_SUBSCRIPTIONS_FETCH_SUCCESS: readonly ServerSubscription[]
    STORIES_CATEGORY_FILTER: {id: CategoryFilter}
  }
}
