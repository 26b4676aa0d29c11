/*
 * Checks what happens when something is sent again after its reply was lost, for messages,
 * requests, proposed times and offers. A POST that throws stands for the lost reply, and the
 * answers to the GETs say what the service really holds. The number of POSTs then shows whether
 * the earlier try was recognised or sent anew. Two calls made at once are covered as well.
 */
import {createConversation} from '@/conversations/state/createConversation'
import {createMessage} from '@/conversations/state/createMessage'
import {fetchMessages} from '@/conversations/state/fetchMessages'
import {getUnsent} from '@/conversations/state/outbox'
import {sendAgain, sendMessage} from '@/conversations/state/sendMessage'
import {refreshThread} from '@/conversations/state/thread'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {articleOffer} from './articleOffer'
import {requestWithTime} from './requestWithTime'

const THREAD = 'GET /api/v2/conversations/7/messages'
const lost = () => {
  // A TypeError is what fetch rejects with when the network fails, so the sender cannot tell a
  // lost reply from a request that never arrived.
  throw new TypeError('Failed to fetch')
}
const listing = {id: 30, user_id: 5, section: 'product', value: {payment_type: 'payment_suggested', price: 800}}
/**
 * The same listing once the request has arrived: its request id leads to conversation 7.
 */
const requested = {...listing, conversations: {request_id: 7}}
const said = (id: number, body: string) => ({id, user_id: 1, body, created_at: '2030-01-01T10:00:00Z'})

// User 1 is the author of the messages that said builds, so they count as the user's own. The
// listing is stored without a request.
beforeEach(() => {
  signIn({id: 1})
  store.dispatch({type: 'ARTICLES_FETCH_BY_ID_SUCCESS', payload: [listing]})
})

// Message 8 has the same words and was there before the try. If the thread now holds 9, the lost
// message has arrived and one POST is enough. If it still holds only 8, a second one is needed.
test.each([
  ['is not sent again when only its reply was lost', [said(9, 'At six')], 1],
  ['is sent again when it never arrived, even if it was said before', [said(8, 'At six')], 2],
])('a message %s', async (_, messages, sent) => {
  const POST = 'POST /api/v2/conversations/7/message'
  const earlier = {id: 7, messages: [said(8, 'At six')]}
  store.dispatch({
    type: 'CONVERSATION_THREAD_FETCH_SUCCESS',
    payload: earlier,
    pagination: {page: 1, resultsPerPage: 25},
  })
  const service = fakeService({[POST]: lost, [THREAD]: {body: messages}})
  const send = () => store.dispatch(createMessage(7, {key: 'a', body: 'At six'}))
  await expect(send()).rejects.toBeDefined()
  // From here a POST would succeed, so only the count tells whether the second try made one.
  service.answer(POST, {body: {...said(10, 'At six'), conversation_id: 7}})
  await send()
  expect(service.sent(POST)).toHaveLength(sent)
})

test('the same words again are another message, whatever became of the first', async () => {
  const POST = 'POST /api/v2/conversations/7/message'
  const unsent = () => getUnsent(store.getState(), 7)
  const service = fakeService({
    [POST]: lost,
    [THREAD]: {body: [said(8, 'Hello')]},
    'PUT /api/v2/conversations/7/chat_state': {body: {}},
  })
  // Message 8 is known before anything is sent, which lets later messages stand out as new.
  await store.dispatch(fetchMessages(7))
  // Unlike createMessage, sendMessage resolves although its POST fails, and the text stays among
  // the unsent ones.
  await store.dispatch(sendMessage(7, 'Yes'))
  await store.dispatch(sendMessage(7, 'Yes'))
  expect(unsent()).toHaveLength(2)

  // Of the two, only the first has arrived.
  service.answer(THREAD, {body: [said(9, 'Yes'), said(8, 'Hello')]})
  // One "Yes" in the thread settles one unsent message, not both that have these words.
  await store.dispatch(fetchMessages(7))
  expect(unsent()).toHaveLength(1)
  service.answer(POST, {body: {...said(10, 'Yes'), conversation_id: 7}})
  await store.dispatch(sendMessage(7, 'Yes'))
  // Two lost tries and this one make three. The new "Yes" is not taken for the one still unsent.
  expect(service.sent(POST)).toHaveLength(3)
  // That one has arrived now, and the one that failed has not.
  expect(unsent()).toHaveLength(1)
  // Both of these are spoken for: 9 is the first "Yes" and 10 the third. The second matches
  // neither, so sending it again takes a fourth POST.
  service.answer(THREAD, {body: [said(10, 'Yes'), said(9, 'Yes'), said(8, 'Hello')]})
  service.answer(POST, {body: {...said(11, 'Yes'), conversation_id: 7}})
  await store.dispatch(sendAgain(7, unsent()[0]?.key ?? ''))
  expect(service.sent(POST)).toHaveLength(4)
  expect(unsent()).toHaveLength(0)
})

test('a request whose reply was lost is gone on with, and what has been changed since is sent', async () => {
  const POST = 'POST /api/v2/articles/30/request'
  const ADDED = 'POST /api/v2/conversations/7/message'
  // The list already shows request 7, so the first try did arrive.
  const service = fakeService({[POST]: lost, 'GET /api/v2/articles/list/30': {body: [requested]}})
  await expect(store.dispatch(createConversation(30, 'May I?'))).rejects.toBeDefined()
  service.answer(ADDED, {body: {...said(11, 'May I, please?'), conversation_id: 7}})
  expect(await store.dispatch(createConversation(30, 'May I, please?'))).toBe(7)
  // The request is not repeated. The changed words follow as a message in conversation 7, where
  // they would otherwise be missing.
  expect([service.sent(POST), service.sent(ADDED)].map(({length}) => length)).toEqual([1, 1])
})

test('a request made twice at once is sent once, and what the second one says goes into its conversation', async () => {
  const POST = 'POST /api/v2/articles/30/request'
  const ADDED = 'POST /api/v2/conversations/7/message'
  const service = fakeService({
    [POST]: {body: {conversation_id: 7, user_id: 1}},
    [ADDED]: {body: {...said(11, 'May I, please?'), conversation_id: 7}},
    'GET /api/v2/articles/list/30': {body: [requested]},
  })
  const ask = (body: string) => store.dispatch(createConversation(30, body))
  expect(await Promise.all([ask('May I?'), ask('May I, please?')])).toEqual([7, 7])
  // Two requests would mean that the calls did not share one, and no message that the second text
  // was dropped.
  expect([service.sent(POST), service.sent(ADDED)].map(({length}) => length)).toEqual([1, 1])
})

test('a request that has been seen in its thread is over, and the same words ask again', async () => {
  const POST = 'POST /api/v2/articles/30/request'
  const service = fakeService({
    [POST]: lost,
    'GET /api/v2/conversations/7': {body: {id: 7, article: requested, participants: [{id: 5}]}},
    [THREAD]: {body: [said(8, 'May I?')]},
  })
  const ask = () => store.dispatch(createConversation(30, 'May I?'))
  await expect(ask()).rejects.toBeDefined()
  // The thread shows "May I?" as message 8, which settles the lost request. Asking with the same
  // words afterwards is a new request and makes the second POST.
  await store.dispatch(refreshThread(7))
  service.answer(POST, {body: {conversation_id: 7, user_id: 1}})
  await ask()
  expect(service.sent(POST)).toHaveLength(2)
})

test('a time that never arrived is sent again, also when an earlier one said the same', async () => {
  const POST = 'POST /api/v2/conversations/7/message'
  // With a request already there, the time goes out as a message in conversation 7.
  store.dispatch({type: 'ARTICLES_FETCH_BY_ID_SUCCESS', payload: [requested]})
  const conversation = {id: 7, article: requested, participants: [{id: 5}], last_message: said(8, 'At six')}
  const service = fakeService({
    [POST]: lost,
    'GET /api/v2/conversations/7': {body: conversation},
    [THREAD]: {body: [said(8, 'At six')]},
  })
  const propose = () => store.dispatch(requestWithTime(30, '', 'At six'))
  await expect(propose()).rejects.toBeDefined()
  service.answer(POST, {body: {...said(10, 'At six'), conversation_id: 7}})
  await propose()
  // The only "At six" in the thread is the old message 8, which must not pass for the lost one.
  expect(service.sent(POST)).toHaveLength(2)
})

// The seller held offer 21 before the try. If 22 is pending afterwards, findOffer returns the
// conversation and nothing more is sent. If it is still 21, the offer goes out again.
test.each([
  ['is not made again when only its reply was lost', 22, 1],
  ['is made again when the seller still has the earlier one', 21, 2],
])('an offer %s', async (_, pending, sent) => {
  const POST = 'POST /api/v2/articles/30/offers'
  const conversation = {id: 7, article: requested, pickup_state: 'offer_pending', participants: [{id: 5}]}
  const holding = (last_pending_offer_id: number) => ({...conversation, last_pending_offer_id})
  // Offer 21 has to be in the store first, because articleOffer reads the earlier offer from there
  // when it sends.
  store.dispatch({type: 'CONVERSATION_FETCH_SUCCESS', payload: holding(21) as never})
  const service = fakeService({
    [POST]: lost,
    'GET /api/v2/articles/list/30': {body: [requested]},
    'GET /api/v2/conversations/7': {body: holding(pending)},
  })
  const offer = () => store.dispatch(articleOffer({articleId: 30, conversationId: 7, offeredPrice: 700}))
  await expect(offer()).rejects.toBeDefined()
  service.answer(POST, {body: {conversation_id: 7}})
  await offer()
  expect(service.sent(POST)).toHaveLength(sent)
})

test('an offer is never taken for one of another price', async () => {
  const POST = 'POST /api/v2/articles/30/offers'
  const conversation = {id: 7, article: requested, pickup_state: 'offer_pending', participants: [{id: 5}]}
  store.dispatch({type: 'CONVERSATION_FETCH_SUCCESS', payload: {...conversation, last_pending_offer_id: 21} as never})
  const service = fakeService({
    [POST]: lost,
    'GET /api/v2/articles/list/30': {body: [requested]},
    'GET /api/v2/conversations/7': {body: {...conversation, last_pending_offer_id: 22}},
  })
  // Offer 22 is pending throughout and differs from 21, so it could pass for any of these. Once
  // the price changes from 700 to 800, articleOffer drops the earlier offer and looks for nothing,
  // so 800 is sent, and so is the second 700.
  const prices = [700, 800, 700]
  for (const offeredPrice of prices)
    await expect(store.dispatch(articleOffer({articleId: 30, conversationId: 7, offeredPrice}))).rejects.toBeDefined()
  // The prices are read from the bodies, since a count alone would not show which ones went out.
  const sent = await Promise.all(service.sent(POST).map((request) => request.json()))
  expect(sent.map(({offered_price}) => offered_price)).toEqual(prices)
})
