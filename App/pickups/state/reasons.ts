/*
 * Offers the reasons a seller can give for cancelling a sale or unlisting a listing, and reports
 * the chosen one to analytics. A ReasonType selects both the list in getReasons and the event in
 * trackReason, so the same type belongs in both calls.
 */
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {trackingSectionFromSubcategory} from '@/analytics/vocabulary'
import type {TextKey, Translate} from '@/core/i18n/t'

/** Why a seller calls a sale off. */
export const CANCEL_TYPE = 'CANCEL_TYPE'
/** Why a seller takes a listing for sale down. */
export const UNLIST_TYPE = 'UNLIST_TYPE'
export type ReasonType = typeof CANCEL_TYPE | typeof UNLIST_TYPE

const cancelling = 'components.pickupModal.cancel.reason'
const unlisting = 'scenes.settingsUserArticles.unlistReasons.reason'

/**
 * The keys on the left become the values of the choices and the text keys only their labels, so
 * rewording a label leaves the value as it is.
 */
const REASONS: Record<ReasonType, Record<string, TextKey>> = {
  [CANCEL_TYPE]: {
    buyer_requested_cancellation: `${cancelling}.buyerRequestedCancellation`,
    buyer_unresponsive: `${cancelling}.buyerUnresponsive`,
    buyer_requested_delivery: `${cancelling}.buyerRequestedDelivery`,
    suspected_scam: `${cancelling}.suspectedScam`,
    selling_to_other_user: `${cancelling}.sellingToOtherUser`,
    selling_outside_tavo: `${cancelling}.sellingOutsideTavo`,
    other: `${cancelling}.other`,
  },
  [UNLIST_TYPE]: {
    sold_on_tavo: `${unlisting}.soldOnTavo`,
    sold_outside_of_tavo: `${unlisting}.soldOutsideOfTavo`,
    unable_to_sell: `${unlisting}.unableToSell`,
    decided_not_to_sell: `${unlisting}.decidedNotToSell`,
    other: `${unlisting}.other`,
  },
}

/**
 * Keeps the order in which the reasons are written above, with 'other' last.
 */
export const getReasons = (type: ReasonType, t: Translate) =>
  Object.entries(REASONS[type]).map(([value, key]) => ({value, label: t(key)}))

/**
 * The type decides the event and also the name of the property: 'other' goes out as
 * pickup_cancellation_reason or as unlisting_reason.
 */
export function trackReason(reason: string, type: ReasonType, articleId: number, subcategory: string) {
  const about = {article_id: articleId, section: trackingSectionFromSubcategory(subcategory)}
  return type === CANCEL_TYPE
    ? MixPanel.trackWithProperties(ANALYTICS_EVENTS.SELECT_PICKUP_CANCELLATION_REASON, {
        pickup_cancellation_reason: reason,
        ...about,
      })
    : MixPanel.trackWithProperties(ANALYTICS_EVENTS.SELECT_UNLISTING_REASON, {unlisting_reason: reason, ...about})
}
