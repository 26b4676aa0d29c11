/*
 * Checks that accepting goes through only for the offer the seller agreed to. Each case loads a
 * conversation from a fake service, runs a single accept step, and looks at what was sent and what
 * the store keeps.
 */
import {fetchConversation} from '@/conversations/state/fetchConversation'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {getNextStep, handOver, isOfferReplaced} from './handOver'

const ACCEPT = 'PATCH /api/v2/articles/30/offers/2/accept'
/**
 * The listing has to be for sale, or handOver would not look at the pending offer.
 */
const article = {id: 30, user: {id: 1}, section: 'product', value: {payment_type: 'payment_suggested', price: 8500}}
const conversation = {
  id: 7,
  participants: [{id: 5}],
  article,
  pickup_state: 'offer_pending',
  last_pending_offer_id: 2,
}

// The pending offer is 2. A step for offer 1 throws before any request, and the kept step then
// counts as replaced.
test.each([
  ['the offer that the seller has seen is accepted', 2, 1, false],
  ['an offer that has taken its place is not', 1, 0, true],
])('%s', async (_, offerId, sent, isReplaced) => {
  signIn({id: 1})
  const service = fakeService({[ACCEPT]: {body: {}}, 'GET /api/v2/conversations/7': {body: conversation}})
  await store.dispatch(fetchConversation(7))
  await store.dispatch(handOver(7, [{name: 'accept', showSuccessModal: false, offerId}]))
  expect(service.sent(ACCEPT)).toHaveLength(sent)
  expect(isOfferReplaced(store.getState(), 7)).toBe(isReplaced)
  // Either way the seller can answer what there is now.
  expect(getNextStep(store.getState(), 7)).toBeUndefined()
})
