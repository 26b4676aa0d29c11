/*
 * Checks which actions raise the app's banner, which leave it alone and what is left of it in the
 * background. Actions are run in order through the reducer, beginning with its initial state, and
 * the banner is compared as plain values.
 */
import {ACTION_TYPES} from './actionTypes'
import {BANNER_TYPES, type PreferencesSlice} from './preferences'
import {initialState, preferencesReducer} from './preferencesReducer'
import {plain} from './records'
import type {Action} from './types'

const after = (...actions: Action[]) => plain<PreferencesSlice>(actions.reduce(preferencesReducer, initialState))

/**
 * The status only decides between the two listing banners and does not reach their meta.
 */
const listing = {id: 7, title: 'Bread', status: 'active'}

test.each<[Action, string, object]>([
  [{type: ACTION_TYPES.USER_UPDATE}, BANNER_TYPES.PROFILE_UPDATE, {}],
  [{type: ACTION_TYPES.USER_RATING_ATTEMPT, rating: 5, userId: 2}, BANNER_TYPES.RATING, {rating: 5}],
  [{type: ACTION_TYPES.VERIFICATION_RESEND, payload: {phone: '07'}}, BANNER_TYPES.VERIFICATION_SMS, {phone: '07'}],
  [
    {type: ACTION_TYPES.ARTICLE_FIELD_UPDATE_SUCCESS, payload: listing, showBanner: true},
    BANNER_TYPES.ARTICLE_UPDATE,
    {id: 7, title: 'Bread'},
  ],
  [
    {type: ACTION_TYPES.ARTICLE_FIELD_UPDATE_SUCCESS, payload: {...listing, status: 'inactive'}, showBanner: true},
    BANNER_TYPES.ARTICLE_INACTIVE,
    {id: 7, title: 'Bread'},
  ],
  [
    {type: ACTION_TYPES.ARTICLES_FETCH_BY_LOCATION_SUCCESS, payload: {sceneView: 'map-all', articles: []}},
    BANNER_TYPES.ARTICLES_MAP_NO_RESULTS,
    {},
  ],
])('%j raises the banner "%s" in place of the one before', (action, type, meta) => {
  // Another banner is up first, so each row has to replace its type.
  const offline = {type: ACTION_TYPES.APP_CONNECTION_STATUS, payload: false}
  // toEqual ignores undefined values. The rating row needs this, as the reducer also writes
  // earnsPoints, which that action lacks.
  expect(after(offline, action).banner).toEqual({visible: true, type, meta})
})

// Each row fails one condition for a banner: being offline, showBanner, a payload, a reply in
// time, a map view, an empty result.
test.each<Action>([
  {type: ACTION_TYPES.APP_CONNECTION_STATUS, payload: true},
  {type: ACTION_TYPES.ARTICLE_FIELD_UPDATE_SUCCESS, payload: listing},
  {type: ACTION_TYPES.ARTICLES_FETCH_BY_LOCATION_SUCCESS},
  {type: ACTION_TYPES.ARTICLES_FETCH_BY_LOCATION_SUCCESS, payload: {sceneView: 'map-all', articles: [], isLate: true}},
  {type: ACTION_TYPES.ARTICLES_FETCH_BY_LOCATION_SUCCESS, payload: {sceneView: 'browse-borrow', articles: []}},
  {type: ACTION_TYPES.ARTICLES_FETCH_BY_LOCATION_SUCCESS, payload: {sceneView: 'map-all', articles: [listing]}},
])('%j changes nothing', (action) => {
  // Compares by identity, so building an equal new map would fail too.
  expect(preferencesReducer(initialState, action)).toBe(initialState)
})

test('going to the background hides the banner and keeps its text', () => {
  const rating = {type: ACTION_TYPES.USER_RATING_ATTEMPT, rating: 4}
  // Only `visible` and `type` are reset; the rating of 4 remains for the text.
  expect(after(rating, {type: ACTION_TYPES.APP_SLEEP}).banner).toEqual({visible: false, type: '', meta: {rating: 4}})
})
