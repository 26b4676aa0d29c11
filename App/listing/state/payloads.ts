/*
 * Adds the payload types of these actions to the store's Payloads interface through declaration
 * merging, so it matters to type checking alone.
 */
import type {LikeAction, Likes} from './like'
import type {ServerListing} from './normaliseArticle'
import type {SocialShare} from './share'

declare module '@/core/store/types' {
  interface Payloads {
    /**
     * Listings in the service's own form, not yet normalised.
     */
    ARTICLES_FETCH_BY_ID_SUCCESS: readonly ServerListing[]
    ARTICLE_TOGGLE_LIKE_SUCCESS: {
      articleId: number
      data: Likes
      action: LikeAction
    }
    ARTICLE_PHOTO_EXPANDED: {articleId: number}
    ARTICLE_SOCIAL_SHARE: SocialShare
    SHOW_EXPIRING_SOON_INFO: {visible: boolean}
    SHOW_LUCKY_DIP_INFO: {visible: boolean}
  }
}
