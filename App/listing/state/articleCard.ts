/*
 * Boils a stored listing down to the flat values that a card draws, and works out its picture
 * label and its note from those values. getArticleCard is the step that reads the store; its
 * result is handed to getCardLabel and getCardNote. The label also depends on a feature flag,
 * asked at each call that gets that far.
 */
import {showExpiringSoonLabels} from '@/core/config/featureFlags'
import type {RootState} from '@/core/store/types'
import {getArticle} from './article'
import {isFree, isWanted} from './kinds'
import {LUCKY_DIP} from './listingTags'
import {isExpiringSoon, isJustAdded} from './listingTimes'
import {getPrice} from './price'
import type {ArticleStatus} from './status'
import {isActive, isPickupArranged, subcategoryFromArticle} from './subcategory'

/**
 * Only isStored and subcategory are there for a listing that the store lacks; the other fields are
 * then left out.
 */
export interface ArticleCardValues {
  isStored: boolean
  subcategory: string
  title?: string
  userId?: number
  lastListed?: string
  status?: ArticleStatus
  isExpiringSoon?: boolean
  isLuckyDip?: boolean
  impressions?: number
  hasPrice?: boolean
}

/**
 * What a card shows of a listing. Only plain values, so that a change of anything else, such as a like, leaves the card
 * as it is.
 */
export function getArticleCard(state: RootState, id: number): ArticleCardValues {
  const article = getArticle(state, id)
  const subcategory = subcategoryFromArticle(article)
  if (!article) return {isStored: false, subcategory}
  const {title, userId, lastListed, status, expiry, tags, reactions, value} = article
  return {
    isStored: true,
    subcategory,
    title,
    userId: userId ?? undefined,
    lastListed,
    status,
    isExpiringSoon: !!expiry && isExpiringSoon(expiry, subcategory),
    isLuckyDip: !!tags?.includes(LUCKY_DIP),
    impressions: reactions?.impressions,
    hasPrice: Boolean(getPrice(value)),
  }
}

export const cardLabels = {EXPIRING_SOON: 'expiring-soon', LUCKY_DIP: 'lucky-dip'} as const

export type CardLabel = (typeof cardLabels)[keyof typeof cardLabels]

/** The one label that may stand on the picture. */
export function getCardLabel({
  isLuckyDip,
  isExpiringSoon,
  status,
  subcategory,
}: ArticleCardValues): CardLabel | undefined {
  if (isLuckyDip) return cardLabels.LUCKY_DIP
  // The hours alone do not rule out an ended listing: free food that ended an hour ago still
  // counts as expiring soon, so the status has to be active too.
  const isExpiring = isExpiringSoon && isActive(status) && isFree(subcategory) && showExpiringSoonLabels()
  return isExpiring ? cardLabels.EXPIRING_SOON : undefined
}

/** The words after the figures of a card. */
export function getCardNote({subcategory, lastListed, isExpiringSoon: expires}: ArticleCardValues) {
  if (isWanted(subcategory)) return 'wanted'
  // This looks at the hours alone, not at the label's status or flag. A free product listed an
  // hour ago with 23 hours left gets no note, even while the flag hides its label.
  return lastListed && !expires && isJustAdded(lastListed) ? 'justAdded' : undefined
}

/**
 * Without a status, both this and the next answer are false.
 */
export const getIsInactive = (status?: string) => !!status && !isActive(status)
export const getIsPickupArranged = (status?: string) => !!status && isPickupArranged(status)
