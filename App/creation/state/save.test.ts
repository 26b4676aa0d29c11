/*
 * Runs save() against a faked service and the real store. Entries are dispatched into the form,
 * save() turns them into a request or rejects with a code, and the tests then look at the recorded
 * requests and at what the form holds. They cover the body for different kinds of listing, the
 * checks before sending, refusals, answers that were lost or came late, and the round trip of a
 * stored listing. The clock stands still, so expiry times can be compared exactly.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {getArticle} from '@/listing/state/article'
import type {Subcategory} from '@/listing/state/kinds'
import {MIDNIGHT_EXPIRY} from '@/listing/state/listingDefaults'
import {redirectToVerificationSMS} from '@/navigation/redirects/accounts'
import {type FormChange, readForm} from './form'
import {save} from './save'
import {setEditable} from './setEditable'

// Jest lifts this call above the imports, so save() already gets the mocked redirect when it is
// loaded.
jest.mock('@/navigation/redirects/accounts', () => ({redirectToVerificationSMS: jest.fn()}))

const CREATE = 'POST /api/v2/articles'
const form = () => readForm(store.getState())
const change = (payload: FormChange) => store.dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload})
const stored = {body: {id: 12, title: 'Soup'}}

/**
 * Fills in enough for a listing to be accepted, with the pickup times under its own category. The
 * single space is a description that passes the check for blanks. Members in "more" replace the
 * default ones as a whole: another "photo" drops the photo given here.
 */
const fill = (category: Subcategory, more: FormChange = {}) => {
  change({
    category,
    title: {value: 'Soup'},
    description: {value: ' '},
    photo: {photos: [{uid: 'a', order: 0}]},
    pickupTimes: {[category]: {value: 'Tonight'}},
    registered: {value: true},
    ...more,
  })
}

beforeEach(() => {
  // Faked timers do not run by themselves, so setImmediate and nextTick stay real for the awaited
  // work that needs them.
  jest.useFakeTimers({now: new Date('2026-04-10T12:00:00Z'), doNotFake: ['setImmediate', 'nextTick']})
  // The home is the pickup point of listings for which no point is chosen, and EUR the currency
  // when none is entered.
  signIn({notifications: {home: {latitude: 51.5, longitude: -0.1}}, preferences: {currency: 'EUR'}})
})
afterEach(() => jest.useRealTimers())

const common = {
  photos: [{uid: 'a', order: 0}],
  title: 'Soup',
  description: ' ',
  collection_notes: 'Tonight',
}
/**
 * The 120 hours that the table test enters, counted from the frozen noon of 10 April.
 */
const in5Days = '2026-04-15T12:00:00.000Z'
/** Where the device is, not in London. */
const midnight = new Date(2026, 3, 10, 23, 59, 59, 59)
/**
 * This is 36,525 days ahead, or 100 times 365.25. The calendar century has one day less because
 * 2100 is no leap year, hence the 11th and not the 10th.
 */
const in100Years = '2126-04-11T12:00:00.000Z'

// Each row gives the kind, what is entered besides the usual, and the members expected besides the
// common ones. Prices go out in hundredths: "19.99" becomes 1999, and "2,5" with a decimal comma
// becomes 250. A delay of "15" makes the listing pending and puts last_listed a quarter of an hour
// after noon.
test.each<[Subcategory, FormChange, object]>([
  [
    'free_food',
    {items: {value: 2}},
    {section: 'food', collection_id: 0, items: 2, expiry: in5Days, veteran_delay: 0, status: 'active'},
  ],
  [
    'free_product',
    {makeLiveInDelay: '15'},
    {
      section: 'product',
      items: 0,
      expiry: in5Days,
      veteran_delay: 0,
      last_listed: '2026-04-10T12:15:00.000Z',
      status: 'pending',
    },
  ],
  [
    'sell_product',
    {price: {value: '19.99'}, currency: {value: 'GBP'}},
    {
      section: 'product',
      items: 0,
      price: 1999,
      currency: 'GBP',
      payment_type: 'payment_suggested',
      expiry: in5Days,
    },
  ],
  [
    'made_food',
    {price: {value: '2,5'}},
    {section: 'made_food', price: 250, currency: 'EUR', payment_type: 'payment_required', expiry: in100Years},
  ],
  [
    'free_product',
    {listItemFor: MIDNIGHT_EXPIRY},
    {section: 'product', items: 0, expiry: midnight.toISOString(), veteran_delay: 0, status: 'active'},
  ],
  ['borrow', {}, {section: 'borrow', tags: [], expiry: in100Years}],
  ['wanted_product', {}, {section: 'wanted_product', expiry: in5Days}],
  ['wanted_food', {}, {section: 'wanted_food', expiry: in5Days}],
])('%s is sent with its own members', async (kind, entered, members) => {
  const service = fakeService({[CREATE]: stored})
  fill(kind, {listItemFor: 120, ...entered})
  expect(await store.dispatch(save())).toEqual({id: 12, title: 'Soup'})
  // The whole body is compared, so a member that belongs to another kind would fail the test too.
  expect(await service.sent(CREATE)[0]?.json()).toEqual({
    article: {...common, ...members},
    pickup_location: {lat: 51.5, long: -0.1},
  })
  // A successful save leaves an empty form behind.
  expect(form().title.value).toBeNull()
})

test('everything that is missing is said at once, and nothing is sent', async () => {
  // Signing in again without a home takes away the fallback for the pickup point, so the missing
  // place is reported as well.
  signIn({roles: []})
  const service = fakeService({[CREATE]: stored})
  change({category: 'made_food', price: {value: 'two'}})
  // The rejection is one general code; the particular reasons stand beside the members of the
  // form, and the invalid price "two" stays there to be corrected.
  await expect(store.dispatch(save())).rejects.toBe('GENERIC_FORM_ERROR')
  expect(form()).toMatchObject({
    photo: {error: 'PHOTO_MISSING'},
    title: {error: 'TITLE_BLANK'},
    description: {error: 'DESCRIPTION_BLANK'},
    price: {value: 'two', error: 'PRICE_INVALID'},
    pickupTimes: {made_food: {error: 'PICKUP_TIMES_BLANK'}},
    pickupLocation: {error: 'PICKUP_LOCATION_BLANK'},
    registered: {error: 'NOT_REGISTERED'},
  })
  expect(service.sent(CREATE)).toEqual([])
})

test('a photo that could not be sent is not left out in silence', async () => {
  // One photo has arrived, so the listing is not without photos; only the preview shows that
  // another one failed.
  fill('free_food', {
    photo: {preview: [{uid: 'a'}, {localImage: 'b', hasFailed: true}], photos: [{uid: 'a', order: 0}]},
  })
  await expect(store.dispatch(save())).rejects.toBe('GENERIC_FORM_ERROR')
  expect(form().photo.error).toBe('PHOTO_NOT_SENT')
})

test('a Pantry Keeper with slots must choose one', async () => {
  const service = fakeService({[CREATE]: stored})
  signIn({roles: ['Pantry Keeper'], notifications: {home: {latitude: 1, longitude: 2}}})
  const collections = [{id: 3}] as never
  store.dispatch({type: ACTION_TYPES.COLLECTIONS_ASSIGNABLE_FETCH_SUCCESS, payload: {collections}})
  fill('free_food')
  await expect(store.dispatch(save())).rejects.toBe('GENERIC_FORM_ERROR')
  expect(form().collectionSlot.error).toBe('COLLECTION_SLOT_BLANK')
  change({collectionSlot: {id: 3}})
  await store.dispatch(save())
  // The first recorded request already has the slot, which shows that the rejected save sent
  // nothing.
  expect(await service.sent(CREATE)[0]?.json()).toMatchObject({article: {collection_id: 3}})
})

// Each row gives a name, the status and body of the refusal, the code that save() rejects with and
// what the form then holds. Where the items break both limits, the maximum is looked for first,
// and the last word of its message gives "MAXIMUM_ARTICLE_ITEMS-50". Errors that are a plain text
// name no member, so that text becomes the code and the form gets no error.
test.each<[string, number, object, string, object]>([
  [
    'members',
    422,
    {errors: {items: ['must be greater than or equal to 1', 'must be less than or equal to 50'], lat: ['is missing']}},
    'GENERIC_ERROR',
    {items: {error: 'MAXIMUM_ARTICLE_ITEMS-50'}, pickupLocation: {error: 'PICKUP_LOCATION_BLANK'}},
  ],
  [
    'the price',
    422,
    {errors: {price: ['Below minimum payment of 50']}},
    'GENERIC_ERROR',
    {price: {error: 'BELOW_MINIMUM-50'}},
  ],
  ['a suspended user', 422, {errors: {user: ['user is suspended']}}, 'USER_SUSPENDED', {error: 'USER_SUSPENDED'}],
  ['selling', 422, {errors: 'Selling is not live'}, 'Selling is not live', {error: null}],
  ['a broken service', 500, {}, 'GENERIC_ERROR', {title: {value: 'Soup', error: null}}],
])('a refusal of %s keeps what was typed', async (_name, status, body, code, errors) => {
  fakeService({[CREATE]: {status, body}})
  fill('free_food')
  await expect(store.dispatch(save())).rejects.toBe(code)
  expect(form()).toMatchObject({title: {value: 'Soup'}, ...errors})
})

test('a listing whose answer was lost is not added a second time, but gets what has been changed since', async () => {
  const own: object[] = [{id: 3, title: 'Older', images: [{uid: 'z'}]}]
  const service = fakeService({
    // The service stores the listing and then the connection breaks, so the form cannot know that
    // listing 12 exists.
    [CREATE]: () => {
      own.unshift({id: 12, title: 'Soup', images: [{uid: 'lost'}]})
      throw new TypeError('The connection is gone')
    },
    'GET /api/v2/articles/mine': () => ({body: own}),
    'PATCH /api/v2/articles/12': {body: {id: 12, title: 'Hot soup'}},
  })
  fill('free_food', {photo: {photos: [{uid: 'lost', order: 0}]}})
  await expect(store.dispatch(save())).rejects.toBe('GENERIC_ERROR')
  // The photo is replaced as well, so the listing can only be recognised by the uid that was sent
  // the first time, not by what the form holds now.
  change({title: {value: 'Hot soup'}, photo: {photos: [{uid: 'better', order: 0}]}})
  expect(await store.dispatch(save())).toEqual({id: 12, title: 'Hot soup'})
  expect(service.sent(CREATE)).toHaveLength(1)
  expect(await service.sent('PATCH /api/v2/articles/12')[0]?.json()).toMatchObject({article: {title: 'Hot soup'}})

  // The app may have been started anew since.
  own.unshift({id: 12, images: [{uid: 'before the restart'}]})
  // Here the uids that were sent come from the form's sentPhotos, as they would after a restart,
  // while the photo in the form is a new one.
  fill('free_food', {photo: {photos: [{uid: 'new', order: 0}]}, sentPhotos: ['before the restart']})
  await store.dispatch(save())
  expect(service.sent(CREATE)).toHaveLength(1)
})

// Each row gives the user's listings as the service tells them, what happens between the two
// saves, and the id that is found again. Where that is undefined, the second save must make a new
// listing. All of the listings bear the photo that was sent, so the photo alone cannot decide
// between them.
test.each<[string, object[], () => void, number | undefined]>([
  ['is found although its kind has changed since', [{id: 12}], () => fill('free_product'), 12],
  ['is told from a copy of it', [{id: 13}, {id: 12}], () => undefined, 12],
  [
    'keeps what it has been changed to by itself, and so does its copy',
    [{id: 13}, {id: 12}],
    () => {
      // Now 13 is known as a copy of 12, and 12 as saved under another key, so neither may be
      // overwritten with this form.
      store.dispatch({type: ACTION_TYPES.ARTICLE_DUPLICATE_SUCCESS, payload: {id: 13}, originalArticleId: 12})
      store.dispatch({type: ACTION_TYPES.ARTICLE_EDIT_SUCCESS, payload: {id: 12}, key: 'another'})
    },
    undefined,
  ],
  ['is never taken for one that was there before', [{id: 11}], () => undefined, undefined],
])('a listing whose answer was lost %s', async (_name, own, meanwhile, found) => {
  const images = [{uid: 'a'}]
  const service = fakeService({
    [CREATE]: {status: 503},
    'GET /api/v2/articles/mine': (request) => {
      // The search must cover the section of the first attempt, even in the row where the kind has
      // changed to a product since.
      expect(new URL(request.url).searchParams.get('section')?.split(',')).toContain('food')
      return {body: own.map((one) => ({...one, images}))}
    },
    'PATCH /api/v2/articles/12': stored,
  })
  // Listing 11 is in the store before the first save, so it cannot be what that save has made.
  store.dispatch({type: ACTION_TYPES.ARTICLES_FETCH_BY_ID_SUCCESS, payload: [{id: 11, user_id: 1}]})
  fill('free_food')
  await expect(store.dispatch(save())).rejects.toBe('GENERIC_ERROR')
  meanwhile()
  // From here on creating works and gives 14, an id that can only come from a second creation.
  service.answer(CREATE, {body: {id: 14, title: 'Soup'}})
  expect(await store.dispatch(save())).toMatchObject({id: found ?? 14})
})

test.each<[string, object, FormChange]>([
  ['An answer', stored, {}],
  ['A refusal', {status: 422, body: {errors: {title: ['is too long']}}}, {title: {error: 'TITLE_BLANK'}}],
])('%s that comes late leaves alone what is being written by then', async (_name, answer, draft) => {
  const jam = {key: 'jam', id: 7, title: {value: 'Jam'}}
  fakeService({
    [CREATE]: () => {
      // The other listing is opened while the request is still under way, which moves "soup"
      // behind it as the draft.
      store.dispatch({type: ACTION_TYPES.ARTICLE_EDIT_SETUP, payload: jam})
      return answer
    },
  })
  fill('free_food', {key: 'soup'})
  // The second row is a refusal, so the rejection is swallowed and both rows can go on to the same
  // checks.
  await store.dispatch(save()).catch(() => undefined)
  // The refusal is about a title too, yet the title of the jam must stay without an error; the
  // code belongs to the draft.
  expect(form()).toMatchObject({...jam, title: {value: 'Jam', error: null}})
  // The listing that it is for waits behind the other one only until it is saved.
  if (draft.title) expect(form().draft).toMatchObject(draft)
  else expect(form().draft).toBeUndefined()
})

test('whoever is not verified is led to the verification', async () => {
  fakeService({[CREATE]: {status: 422, body: {errors: {user: ['not verified']}}}})
  fill('free_food')
  await expect(store.dispatch(save())).rejects.toBe('USER_NOT_VERIFIED')
  expect(redirectToVerificationSMS).toHaveBeenCalledTimes(1)
})

const listing = {
  id: 7,
  user_id: 1,
  title: 'Jam',
  description: 'Plum',
  status: 'inactive',
  section: 'made_food',
  images: [{uid: 'a', files: {original: 'http://photos/a'}}],
  value: {payment_type: 'payment_required', currency: 'GBP', price: 250},
  collection: {id: 0},
  collection_notes: 'After six',
  location: {latitude: 3, longitude: 4},
  expiry: '2026-04-10T17:00:00Z',
}

test('a stored listing comes into the form and goes back as it was, active again', async () => {
  // The answer has both the old images and an empty list of photos, which matters for the last
  // check.
  const service = fakeService({'PATCH /api/v2/articles/7': {body: {...listing, title: 'Plum jam', photos: []}}})
  store.dispatch({type: ACTION_TYPES.ARTICLES_FETCH_BY_ID_SUCCESS, payload: [listing]})
  await store.dispatch(setEditable(7))
  // The stored 250 is shown as "2.50", and saving turns it back into 250.
  expect(form()).toMatchObject({id: 7, price: {value: '2.50'}, photo: {preview: [{serverImage: 'http://photos/a'}]}})
  await store.dispatch(save())
  // Nothing was edited, yet two members differ from the stored listing: the status goes from
  // inactive to active, and the expiry is worked out anew for made food instead of keeping the old
  // 17:00.
  expect(await service.sent('PATCH /api/v2/articles/7')[0]?.json()).toEqual({
    article: {
      photos: [{uid: 'a', order: 0}],
      section: 'made_food',
      title: 'Jam',
      description: 'Plum',
      price: 250,
      currency: 'GBP',
      payment_type: 'payment_required',
      collection_notes: 'After six',
      expiry: in100Years,
      status: 'active',
    },
    pickup_location: {lat: 3, long: 4},
  })
  // The store takes over the answer, where the empty photos win over the images sent along with
  // them.
  expect(getArticle(store.getState(), 7)).toMatchObject({title: 'Plum jam', images: []})
})
