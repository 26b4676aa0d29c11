/*
 * Feeds actions to trackingReducer and checks both what the recorder holds afterwards and what
 * becomes of the slice. The first import registers the events of signed-in actions; without it
 * only the account events would be known. The large table covers which services hear of an action
 * and with which properties, and the tests after it cover the state, campaign links, stored state
 * and failing services.
 */
import './signedInTracking'
import {fromJS, Map as ImmutableMap} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {plain} from '@/core/store/records'
import type {Action} from '@/core/store/types'
import {facebookEvents} from '@/platform/facebookEvents'
import {firebaseAnalytics} from '@/platform/firebaseAnalytics'
import {clearRecordedEvents, recordedEvents} from './recorder'
import {initialState, trackingReducer} from './trackingReducer'

/**
 * Starting with a user lets the cases check the events that carry an id, which appears as the text
 * '42' in distinct_id.
 */
const signedIn = initialState.set('userId', 42)
/**
 * A product with a suggested payment, which the cases expect to be labelled 'sell_product', not
 * 'product'.
 */
const listing = {id: 7, section: 'product', value: {payment_type: 'payment_suggested'}, collection: {id: 3}}
const user = {distinct_id: '42'}

/** The events of one action, each as "provider name" with its properties but for the platform. */
function sent(type: keyof typeof ACTION_TYPES, action: Omit<Action, 'type'> = {}) {
  // A test may call this more than once or after other events, so it starts from an empty
  // recorder.
  clearRecordedEvents()
  trackingReducer(signedIn, {type: ACTION_TYPES[type], ...action})
  // Airship's events are left out here, so a case that expects an empty list says nothing about
  // Airship.
  return recordedEvents()
    .filter(({provider}) => provider !== 'airship')
    .map(({provider, name, properties}) => {
      // The platform is taken out so that the cases need not repeat it, and an event without
      // properties counts as having an empty set.
      const {source: _source, ...rest} = properties ?? {}
      return [`${provider} ${name}`, rest]
    })
}

/** An event that goes to all: app analytics gets it under a safe name. */
const toAll = (name: string, properties: object = {}) => [
  [`google ${name.replaceAll('-', '_')}`, properties],
  [`mixpanel ${name}`, properties],
]

// The recorder outlives a single test, so each one has to begin with it empty.
beforeEach(clearRecordedEvents)

// The events of a case are compared in order, so the list also fixes which service is called
// first. The cases include actions that must stay silent, such as an unlike or a search that has
// only started. Others show derived values: owner id 42 equals the signed-in user and gives
// conversation_owner true, and 300 characters of story content are cut to 128.
test.each<[keyof typeof ACTION_TYPES, Omit<Action, 'type'>, unknown[]]>([
  ['LOGIN_FAIL', {payload: {loginMethod: 'JWT', token: 'x'}}, toAll('AUTHENTICATION_FAIL', {type: 'JWT'})],
  ['SIGNUP_FAILURE', {}, toAll('REGISTRATION_FAIL', {type: 'password'})],
  [
    'ARTICLE_CREATE_SUCCESS',
    {payload: listing},
    [
      ['facebook fb_mobile_initiated_checkout', {fb_content_id: 7, fb_content_type: 'sell_product'}],
      ...toAll('add-item', {...user, section: 'sell_product', collection_slot: true}),
      ...toAll('ARTICLE_CREATE_SUCCESS', {article_section: 'sell_product', collection_id: 3, article_id: 7}),
      ['google ARTICLE_CREATE_SUCCESS_CONVERSION', {article_section: 'sell_product', collection_id: 3, article_id: 7}],
    ],
  ],
  [
    'ARTICLE_PICKUP_ARRANGED',
    {payload: {subcategory: 'free_food'}, tracking: {origin: 'conversation'}},
    [
      ...toAll('ARTICLE_STATUS_PICKUP_ARRANGED', {article_section: 'food', origin: 'conversation'}),
      ['google ARTICLE_PICKUP_ARRANGED_CONVERSION', {article_section: 'food', origin: 'conversation'}],
    ],
  ],
  ['ARTICLE_TOGGLE_LIKE_SUCCESS', {payload: {articleId: 7, action: 'unlike'}}, []],
  [
    'STORY_TOGGLE_LIKE_SUCCESS',
    {payload: {id: 8, action: 'like'}},
    toAll('like-item', {...user, item_id: 8, type: 'story'}),
  ],
  ['ARTICLES_FETCH_START', {payload: {terms: 'jam', isSearch: false}}, []],
  [
    'ARTICLES_SEARCH_RESULTS',
    {payload: {terms: 'jam', articles: []}},
    [['google search', {search_term: 'jam'}], ...toAll('ARTICLE_SEARCH_COMPLETED', {value: 'jam', number: 0})],
  ],
  ['REFRESHING_CONTENT', {payload: 'story-feed'}, []],
  [
    'MESSAGE_CREATE_SUCCESS',
    {payload: {articleId: 7, conversationType: 'request', conversationOwnerId: 42}},
    toAll('MESSAGE_CREATE_SUCCESS', {article_id: 7, conversation_type: 'request', conversation_owner: true}),
  ],
  ['CONVERSATION_STATE_UPDATE', {payload: {state: 'active'}}, []],
  [
    'CHALLENGE_USER_STATE_UPDATE',
    {payload: {id: 5, status: {challenge_id: 5, state: 'incomplete'}}},
    [['google challenge_accepted', {}], ...toAll('challenge-incomplete', {id: 5})],
  ],
  [
    'STORY_CREATE_SUCCESS',
    {payload: {id: 9, content: 'a'.repeat(300), link: {url: ''}, banner: {url: null}, local: true, category_id: 2}},
    toAll('STORY_CREATE_COMPLETED', {
      ...user,
      content: 'a'.repeat(128),
      banner: false,
      url: true,
      local: true,
      category_id: 2,
      story_id: 9,
    }),
  ],
])('%s (%#) sends its events', (type, action, events) => {
  // The round trip through JSON turns the properties into plain data and drops undefined ones
  // before they are compared.
  expect(JSON.parse(JSON.stringify(sent(type, action)))).toEqual(events)
})

test('every kind of action survives having no payload and leaves the slice as it is', () => {
  // These are the actions whose handlers write to the slice even without a payload, so they are
  // exempt from the check below.
  const changing = ['LOGOUT', 'SIGNUP_SUCCESS', 'APP_DYNAMIC_LINK_OPEN']
  for (const [key, type] of Object.entries(ACTION_TYPES)) {
    // The comparison is by identity, so a handler that returns an equal copy fails too. The key
    // stands on both sides so that a failure shows which action it was.
    if (!changing.includes(key)) expect([key, trackingReducer(signedIn, {type}) === signedIn]).toEqual([key, true])
  }
})

test('the user is known from the account until they sign out', () => {
  // The undefined state makes the reducer begin with its initial state, as it does when the store
  // is created.
  const account = trackingReducer(undefined, {type: ACTION_TYPES.ACCOUNT_LOGIN, payload: {id: 42}})
  expect(account.get('userId')).toBe(42)
  clearRecordedEvents()
  // Logging out returns the very same initial object, which drops the user id and the campaign
  // link together.
  expect(trackingReducer(account, {type: ACTION_TYPES.LOGOUT})).toBe(initialState)
  expect(recordedEvents().map(({name}) => name)).toEqual(['LOGOUT', 'LOGOUT', 'LOGOUT'])
})

test('a second campaign link replaces the first one whole', () => {
  const open = (state: typeof initialState, payload: object) =>
    trackingReducer(state, {type: ACTION_TYPES.APP_DYNAMIC_LINK_OPEN, payload})
  // The first link has a utm_source and the second has none. Were the two merged, 'poster' would
  // still be there in the result.
  const state = open(open(initialState, {utm_source: 'poster', type: 'first'}), {type: 'reopen'})
  expect(plain(state.get('dynamicLinkAttributes'))).toEqual({type: 'reopen'})
})

test('reading the stored state back is reported with the number of slices', () => {
  // The payload has two top-level keys, account and users, so the reported size is 2 even though
  // both are empty.
  trackingReducer(initialState, {type: 'persist/REHYDRATE', payload: {account: ImmutableMap(), users: fromJS({})}})
  expect(recordedEvents()[0]).toMatchObject({name: 'persist/REHYDRATE', properties: {dataKeysSize: 2}})
})

test('a service that fails stops neither the action nor the services after it', () => {
  // It throws synchronously, so the error would leave the reducer if nothing on the way caught it.
  const broken = () => {
    throw new Error('no such module')
  }
  jest.spyOn(firebaseAnalytics, 'logEvent').mockImplementation(broken)
  jest.spyOn(facebookEvents, 'logEvent').mockImplementation(broken)
  // Mixpanel's event must arrive although both mocked services throw.
  expect(sent('CONVERSATION_CREATE_SUCCESS', {payload: {article_id: 7}})).toContainEqual([
    'mixpanel ARTICLE_REQUEST_FIRST_MESSAGE',
    expect.objectContaining({article_id: 7}),
  ])
  // The spies sit on shared service objects and would otherwise go on throwing in later tests.
  jest.restoreAllMocks()
})
