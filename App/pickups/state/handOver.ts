import {origin} from '@/analytics/vocabulary'
import {archive} from '@/conversations/state/changeState'
import {getConversation, readConversations} from '@/conversations/state/conversations'
import {fetchConversation} from '@/conversations/state/fetchConversation'
import {fetchMessages} from '@/conversations/state/fetchMessages'
import type {HandoverStep} from '@/conversations/state/records'
import {pickupStates} from '@/conversations/state/values'
import {ERROR_CODES} from '@/core/api/errorCodes'
import {logger} from '@/core/log'
import type {RootState, Thunk} from '@/core/store/types'
import {getArticle} from '@/listing/state/article'
import {isSell} from '@/listing/state/kinds'
import {paymentTypes} from '@/listing/state/paymentTypes'
import {ARTICLE_STATUS} from '@/listing/state/status'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import * as offers from './offerRequests'
import * as pickups from './pickupRequests'
import {handlePoints} from './points'
import {setArticleUnavailable} from './setArticleUnavailable'
import {updateArticle} from './updateArticle'

const log = logger('app:components:messages:arrange-pickup:hooks')

/** Whom and what a handover is about, as it stands now. */
function circumstances(state: RootState, conversationId: number) {
  const conversation = getConversation(state, conversationId)
  const listing = getArticle(state, conversation?.articleId)
  const userId = conversation?.participants?.[0]
  if (!conversation || !listing || !userId) throw ERROR_CODES.GENERIC
  const subcategory = subcategoryFromArticle(listing)
  const offerId = isSell(subcategory) ? conversation.lastPendingOfferId : undefined
  return {listing, subcategory, offerId, handover: {articleId: listing.id, userId, conversationId}}
}

type ListingStep = Extract<HandoverStep, {name: 'changeListing'}>

const changeListing =
  (conversationId: number, {status}: ListingStep): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const {listing, subcategory} = circumstances(getState(), conversationId)
    if (status !== ARTICLE_STATUS.PICKUP_ARRANGED) return dispatch(updateArticle(listing.id, {status}))
    const {section, value} = listing
    // A section without a payment type would make the listing free.
    const payment =
      value && value.paymentType !== paymentTypes.NO_PAYMENT_TYPE ? {payment_type: value.paymentType} : undefined
    const fields = {status, section, ...payment, subcategory, tracking: {origin: origin.CONVERSATION}}
    return dispatch(updateArticle(listing.id, fields))
  }

const take =
  (conversationId: number, step: HandoverStep): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const {subcategory, offerId, handover} = circumstances(getState(), conversationId)
    const points = handlePoints(getState(), subcategory)
    switch (step.name) {
      case 'accept': {
        // The buyer may have changed the price since the seller agreed to it.
        if ((step.offerId ?? null) !== (offerId ?? null)) throw ERROR_CODES.GENERIC
        const arranged = {...handover, points, showSuccessModal: step.showSuccessModal}
        return dispatch(offerId ? offers.create({...arranged, offerId}) : pickups.create(arranged))
      }
      case 'decline':
        return dispatch(offerId ? offers.reject({...handover, offerId}) : pickups.reject(handover))
      case 'cancel':
        return dispatch(pickups.cancel(handover))
      case 'changeListing':
        return dispatch(changeListing(conversationId, step))
      case 'settleOthers':
        return dispatch(setArticleUnavailable({...handover, points, notify: step.notify, archive: step.archive}))
      case 'archive':
        return dispatch(archive(conversationId))
    }
  }

const {PICKUP_CREATED, PICKUP_REJECTED, PICKUP_DELETED, OFFER_DECLINED} = pickupStates
const RESULTS: Partial<Record<HandoverStep['name'], readonly unknown[]>> = {
  accept: [PICKUP_CREATED],
  decline: [PICKUP_REJECTED, OFFER_DECLINED],
  cancel: [PICKUP_DELETED],
}

/** The service may have taken a step whose reply was lost. */
function isDone(state: RootState, conversationId: number, step: HandoverStep) {
  const conversation = getConversation(state, conversationId)
  if (step.name === 'changeListing') return getArticle(state, conversation?.articleId)?.status === step.status
  return Boolean(RESULTS[step.name]?.includes(conversation?.pickupState))
}

/** Whether the buyer has changed the price before the seller's answer to the earlier one arrived. */
export function isOfferReplaced(state: RootState, conversationId: number) {
  const [next] = readConversations(state, 'handovers', conversationId)?.steps ?? []
  const conversation = getConversation(state, conversationId)
  return (
    next?.name === 'accept' &&
    next.offerId !== undefined &&
    conversation?.pickupState === pickupStates.OFFER_PENDING &&
    conversation.lastPendingOfferId !== next.offerId
  )
}

/** What is left of a handover that has stopped half-way. A new offer takes a new decision. */
function stepsLeft(state: RootState, conversationId: number) {
  if (isOfferReplaced(state, conversationId)) return []
  const steps = readConversations(state, 'handovers', conversationId)?.steps ?? []
  const next = steps.findIndex((step) => !isDone(state, conversationId, step))
  return next < 0 ? [] : steps.slice(next)
}

export const getNextStep = (state: RootState, conversationId: number) => stepsLeft(state, conversationId)[0]

export const isHandingOver = (state: RootState, conversationId: number) =>
  Boolean(readConversations(state, 'handovers', conversationId)?.isRunning)

const keep = (conversationId: number, steps: readonly HandoverStep[], isRunning = false) =>
  ({type: 'HANDOVER_CHANGED', payload: {conversationId, steps, isRunning}}) as const

export const leaveHandover = (conversationId: number) => keep(conversationId, [])

/**
 * Takes the steps of a handover one after the other. The first that fails ends it; what is left is kept, so that the
 * user can go on from there. While one runs, further ones are ignored.
 */
export const handOver =
  (conversationId: number, steps: readonly HandoverStep[]): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (isHandingOver(getState(), conversationId)) return
    const logFailure = (failure: unknown) => log('Failed', failure)
    for (const [index, step] of steps.entries()) {
      const left = steps.slice(index)
      dispatch(keep(conversationId, left, true))
      try {
        await dispatch(take(conversationId, step))
      } catch (failure) {
        log(`Failed to ${step.name}`, failure)
        await dispatch(fetchConversation(conversationId)).catch(logFailure)
        if (!isDone(getState(), conversationId, step)) return void dispatch(keep(conversationId, left))
      } finally {
        // The service adds a message of its own about each turn.
        if (step.name in RESULTS) dispatch(fetchMessages(conversationId)).catch(logFailure)
      }
    }
    dispatch(leaveHandover(conversationId))
  }

/** Goes on where a handover has stopped. */
export const resumeHandover =
  (conversationId: number): Thunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(handOver(conversationId, stepsLeft(getState(), conversationId)))
