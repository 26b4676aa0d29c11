import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import type {Translate} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {LINK_PATHS} from '@/navigation/linkPaths'
import type {ArticleItem} from './article'
import {isBorrow, isFree, isSell, isWanted} from './kinds'
import {getPrice} from './price'
import {subcategoryFromArticle} from './subcategory'

const log = logger('app:redux:modules:articles:social-share')

export interface SocialShare {
  articleId: number
  subcategory: string
  /** Absent for listings of neighbours. */
  collectionId?: number
  isNextDoor: boolean
}

/** Somebody has shared a listing, which analytics counts. */
export const socialShare =
  (payload: SocialShare): Thunk<Promise<true>> =>
  async (dispatch) => {
    log('Social share of', payload.articleId)
    dispatch({type: ACTION_TYPES.ARTICLE_SOCIAL_SHARE, payload})
    return true
  }

/** Opens the listing in the app, or in a browser where there is no app. */
export const getArticleLink = (id: number) =>
  `https://${EnvironmentConfig.SHARE_LINK_HOST}/${LINK_PATHS.ARTICLES}/${id}`

/** Where the neighbourhood network takes a post that somebody else has written. */
export function getShareURL(id: number, text: string) {
  const body = encodeURIComponent(`${text}\n\n${getArticleLink(id)}`)
  return `https://${EnvironmentConfig.NEIGHBOUR_NETWORK_HOST}/sharekit/?source=tavo&body=${body}&hashtag=tavo`
}

/** What the neighbourhood network is told about a listing. */
export function getNextDoorSharedContent(article: ArticleItem | undefined, t: Translate) {
  const subcategory = subcategoryFromArticle(article)
  const {title, description, collectionNotes, value} = article ?? {}
  const text = (kind: 'free' | 'sell' | 'wanted' | 'borrow' | 'default', values?: object) =>
    t(`components.shareItemModal.nextdoor.sharedTextContent.${kind}`, {...values})

  if (isFree(subcategory)) return text('free', {title, description, collectionNotes})
  if (isSell(subcategory)) return text('sell', {title, description, price: getPrice(value)})
  if (isWanted(subcategory)) return text('wanted', {title, description})
  return isBorrow(subcategory) ? text('borrow', {title, description, collectionNotes}) : text('default')
}
