import type {ArticleItem} from './article'
import {isBorrow, isFree, isMade, isWanted} from './kinds'
import {isGone} from './listingTimes'
import {ARTICLE_STATUS} from './status'

/** The user's own request about a listing: a conversation. */
export function getRequestId(listing?: Pick<ArticleItem, 'conversations'>) {
  const id = listing?.conversations?.requestId
  return id && id > 0 ? id : undefined
}

interface Circumstances {
  subcategory: string
  /** The user has picked up as much as they may. */
  isOverCap: boolean
  /** A video advert stands before the request. */
  showAd: boolean
}

/** Where the request button leads. The order counts: nobody is kept from a conversation that there is already. */
export function decideRequest(article: ArticleItem, {subcategory, isOverCap, showAd}: Circumstances) {
  if (article.isOwner) return 'conversations'
  if (getRequestId(article)) return 'messages'
  if (isOverCap && isFree(subcategory)) return 'cap'
  return showAd ? 'advert' : 'request'
}

/** The words of the request button: a text below "components.requestArticle". Without any there is no button. */
export function getRequestLabel(article: ArticleItem, subcategory: string) {
  if (article.isOwner || getRequestId(article)) return 'viewMessages'
  if (isGone(article.status) || article.status === ARTICLE_STATUS.EXPIRED) return undefined
  if (isWanted(subcategory)) return 'offer'
  if (isFree(subcategory)) return 'requestOffered'
  if (isBorrow(subcategory)) return 'requestBorrow'
  return isMade(subcategory) ? 'buy' : undefined
}
