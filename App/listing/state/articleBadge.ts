import {getConversation} from '@/conversations/state/conversations'
import {format} from '@/core/format/time'
import type {KeyBelow, Translate} from '@/core/i18n/t'
import type {RootState} from '@/core/store/types'
import {getAccountId} from '@/profiles/state/account'
import {getArticle} from './article'
import {isBorrow, isMade, isSell} from './kinds'
import {getLiveInTime} from './makeLiveIn'
import {ARTICLE_STATUS, type ArticleStatus} from './status'
import {subcategoryFromArticle} from './subcategory'

const {INACTIVE, EXPIRED, PENDING, PICKUP_ARRANGED} = ARTICLE_STATUS

export interface BadgeValues {
  isArticleLoaded: boolean
  isConversationLoaded: boolean
  pickupState: string
  status?: ArticleStatus
  subcategory?: string
  lastListed?: string
  lastUpdated?: string
  isOwner?: boolean
}

const NOTHING: BadgeValues = {isArticleLoaded: false, isConversationLoaded: false, pickupState: 'pickup_none'}

/** Listings that came with conversations lack their reactions, and may be out of date: they count as not loaded. */
export function getBadgeValues(state: RootState, id: number, conversationId?: number): BadgeValues {
  const article = getArticle(state, id)
  if (!article?.reactions) return NOTHING
  const {status, lastListed, lastUpdated, userId} = article
  const conversation = getConversation(state, conversationId)
  return {
    isArticleLoaded: true,
    isConversationLoaded: !!conversation,
    pickupState: conversation?.pickupState ?? NOTHING.pickupState,
    status,
    subcategory: subcategoryFromArticle(article),
    lastListed,
    lastUpdated,
    isOwner: userId === getAccountId(state),
  }
}

/** What decides the colour of the badge: an offer, unless the listing is no longer to be had, else the listing. */
export function getBadgeStatus({status, pickupState}: BadgeValues): string | undefined {
  const isOffer = pickupState === 'offer_pending' || pickupState === 'offer_declined'
  return isOffer && status !== INACTIVE && status !== EXPIRED ? pickupState : status
}

export const isCollected = ({pickupState}: BadgeValues) => pickupState === 'pickup_created'

function arrangedKey({subcategory, isOwner}: BadgeValues) {
  if (isMade(subcategory)) return isOwner ? 'pickupArranged.made.sold' : 'pickupArranged.made.bought'
  if (isBorrow(subcategory)) return 'pickupArranged.borrow'
  return isSell(subcategory) ? 'offer.accept' : 'pickupArranged.free'
}

interface Surroundings {
  /** On the browse list a listing is gone; elsewhere the people concerned see what was arranged. */
  isBrowsing: boolean
  pickupStatusVisible?: boolean
}

/** The words of the badge, or the moment it counts down to; nothing means no badge. */
export function getBadgeLabel(
  values: BadgeValues,
  {isBrowsing, pickupStatusVisible}: Surroundings,
  t: Translate,
): string | {liveAt: string} | undefined {
  const text = (key: KeyBelow<'components.articleImage.status'>) => t(`components.articleImage.status.${key}`)
  const {status, lastListed, lastUpdated} = values
  if (!status) return undefined
  if (isCollected(values)) return text(arrangedKey(values))

  switch (getBadgeStatus(values)) {
    case 'offer_pending':
      return text('offer.pending')
    case 'offer_declined':
      return text('offer.declined')
    case INACTIVE:
      return text('inactive')
    case EXPIRED:
      return text('expired')
    case PICKUP_ARRANGED:
      if (isBrowsing) return lastUpdated && `${text('gone')} ${format(lastUpdated, false, false, t)}`
      return pickupStatusVisible ? text(arrangedKey(values)) : undefined
    case PENDING:
      return lastListed && getLiveInTime(lastListed) > 1 ? {liveAt: lastListed} : text('makeLive.anyMoment')
    default:
      return undefined
  }
}
