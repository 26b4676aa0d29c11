/*
 * Follows listings from the request to the store: how a reply is turned into an article, which
 * address a view asks for, and how replies change the nearby list. The list keeps only ids in
 * order, while the articles are stored apart, and several tests depend on that difference. Signing
 * in before each test gives the account whose home supplies the coordinates in the expected
 * addresses.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {getArticle} from '@/listing/state/article'
import {normaliseArticle} from '@/listing/state/normaliseArticle'
import {getNearby} from './articleLists'
import {fetchArticles} from './fetchArticles'
import {generateRequestUrl} from './searchRequest'

const SEARCH = 'GET /api/v2/articles/search'
const listings = (...ids: number[]) => ids.map((id) => ({id, title: `Listing ${id}`, user: {id: 1, first_name: 'Ana'}}))
const near = () => getNearby(store.getState())
/**
 * Gives the query without its question mark and decoded, so that commas and ranges can be written
 * plainly in the expectations.
 */
const query = (sceneView: string, rest = {}) => {
  const url = new URL(generateRequestUrl({state: store.getState(), sceneView, ...rest}))
  return decodeURIComponent(url.search.slice(1))
}

beforeEach(() => {
  signIn()
})

// The rows show which fields survive. `user_id` wins over the nested user even when it is null; a
// price counts only together with its payment type; numbers sent as text become numbers; unknown
// fields are dropped. A collection with id 0 is a real one, whereas without an id its notes are
// dropped too.
test.each([
  [{user_id: 7, user: {id: 9}}, {userId: 7}],
  [{user: {id: 9}}, {userId: 9}],
  [{user_id: null, user: {id: 9}}, {userId: null}],
  [
    {value: {payment_type: 'payment_suggested', price: 250, other: 1}},
    {value: {paymentType: 'payment_suggested', price: 250}},
  ],
  [{value: {price: 250}}, {}],
  [{location: {latitude: '51.5', town: 'London', secret: 1}}, {location: {latitude: 51.5, town: 'London'}}],
  [{conversations: {request_id: '42', linked: 1}}, {conversations: {requestId: 42, linked: 1}}],
  [{conversations: null, reactions: null, photos: [1], veteran_delay: 30}, {veteranDelay: 0}],
  [
    {collection: {id: 0}, collection_notes: 'After six'},
    {collectionId: 0, collectionNotes: 'After six'},
  ],
  [{collection: {}, collection_notes: 'After six'}, {}],
])('%j becomes %j', (listing, article) => {
  // The round trip through JSON removes fields that are undefined but keeps those that are null,
  // which the row with `userId: null` relies on.
  expect(JSON.parse(JSON.stringify(normaliseArticle(listing)))).toEqual({loadStatus: 'LOADED', ...article})
})

// The whole query is compared as one string, so the order of the parameters counts as well. The
// further list begins where the near one ends, here at 2.0, and reaches to 100. A map asks for 75
// listings per page instead of 25, names no order, and has its page at the end.
test.each([
  [
    'browse-free-food',
    {},
    'page=1&per_page=25&section=food&payment_type=no_payment_type&latitude=51.5753719&longitude=-0.1230554&order=last_listed_desc&range_to=2.0&timeframed_status=10..19',
  ],
  [
    'browse-borrow',
    {further: true},
    'page=1&per_page=25&section=borrow&latitude=51.5753719&longitude=-0.1230554&order=distance_asc&range_from=2.0&range_to=100&timeframed_status=10..19',
  ],
  [
    'search-all',
    {terms: 'bread'},
    'page=1&per_page=25&section=food,product,borrow,wanted_food,wanted_product&latitude=51.5753719&longitude=-0.1230554&order=distance_asc&range_to=50&terms=bread&timeframed_status=10..19',
  ],
  [
    'map-sell-product',
    {pagination: {page: 3}},
    'section=product&payment_type=payment_suggested&latitude=51.5753719&longitude=-0.1230554&range_to=50&timeframed_status=10..19&page=1&per_page=75',
  ],
])('%s %j asks for exactly what the service takes', (view, rest, expected) => {
  expect(query(view, rest)).toBe(expected)
})

test('the filters of a view shape its request', () => {
  const sceneView = 'browse-free-product'
  // A stored distance of '0' is not sent as such: the request has `range_to=25.0`. Availability
  // 'all' widens the status range from 10..19 to 10..23.
  store.dispatch({type: ACTION_TYPES.ARTICLE_DISTANCE_FILTER, payload: {sceneView, distance: '0'}})
  store.dispatch({type: ACTION_TYPES.ARTICLE_AVAILABILITY_FILTER_TOGGLE, payload: {sceneView, availability: 'all'}})
  store.dispatch({type: ACTION_TYPES.ARTICLE_WITH_COLLECTION_FILTER_TOGGLE, payload: {sceneView, withCollection: '1'}})
  expect(query(sceneView)).toContain('range_to=25.0&timeframed_status=10..23&has_collection=1')
})

test('pages join in order, and a listing that moved to the next page shows once', async () => {
  const service = fakeService({[SEARCH]: {body: listings(1, 2)}})
  await store.dispatch(fetchArticles({sceneView: 'browse-free-food', resultsPerPage: 2}))
  // Listing 2 comes again, as if a new listing had pushed it on to the second page. It must keep
  // its first place in the list. The page of two now holds only one, and `hasMore` ends up false.
  service.answer(SEARCH, {body: listings(2)})
  await store.dispatch(fetchArticles({sceneView: 'browse-free-food', resultsPerPage: 2, page: 2}))
  expect(near()).toMatchObject({order: [1, 2], hasMore: false, hasLoaded: true})
})

test('a late reply for the tab just left fills the store but not the list', async () => {
  const replies: (() => void)[] = []
  fakeService({
    [SEARCH]: (request) =>
      new Promise((resolve) => {
        // The replies are told apart by the section in the address, and resolved by hand in the
        // order the test needs.
        const isFood = request.url.includes('section=food')
        replies.push(() => resolve({body: isFood ? listings(1) : listings(2)}))
      }),
  })
  const food = store.dispatch(fetchArticles({sceneView: 'browse-free-food'}))
  const borrow = store.dispatch(fetchArticles({sceneView: 'browse-borrow'}))
  // Real timers run here, so a short wait gives both requests time to reach the service before
  // they are answered.
  await new Promise((resolve) => setTimeout(resolve, 20))
  replies[1]?.()
  await borrow
  replies[0]?.()
  await food
  // The borrow request came last and owns the list, so the food reply may not replace [2] with
  // [1]. Its listing is stored all the same, and can be looked up by id.
  expect(near().order).toEqual([2])
  expect(getArticle(store.getState(), 1)).toBeDefined()
})

test('a failed fetch ends the loading and keeps what was there', async () => {
  const service = fakeService({[SEARCH]: {body: listings(1)}})
  await store.dispatch(fetchArticles({sceneView: 'browse-free-food'}))
  service.answer(SEARCH, {status: 503})
  // The caller learns of the failure through the rejection, and the screens through `hasFailed`.
  // Both are checked, because the old order has to stay beside the flag.
  await expect(store.dispatch(fetchArticles({sceneView: 'browse-free-food'}))).rejects.toMatchObject({
    type: 'SERVER_ERROR',
  })
  expect(near()).toMatchObject({order: [1], hasLoaded: true, hasFailed: true})
})
