/*
 * Checks the order in which proposePlace falls back from one place to the next, and that a
 * location body survives being written and read.
 */
import {readLocationBody, writeLocationBody} from '@/conversations/state/locationBody'
import {store} from '@/core/store/store'
import {signIn} from '@/core/testing/signIn'
import {proposePlace} from './pickupPlace'

const home = {latitude: 1, longitude: 2}
const saved = {'message-location-latitude': '51.5', 'message-location-longitude': '-0.12'}

// In the second row the saved longitude is missing and parses as NaN, so the saved place is passed
// over and the listing at 3, 4 wins.
test.each([
  ['where they last met', {preferences: saved, notifications: {home}}, true, [51.5, -0.12]],
  ['at the own listing', {preferences: {'message-location-latitude': '51.5'}, notifications: {home}}, true, [3, 4]],
  ['at home', {notifications: {home}}, false, [1, 2]],
  ['in the middle of the map', {}, false, [51.5753719, -0.1230554]],
])('the place proposed is %s', (_, account, isOwner, expected) => {
  signIn(account)
  const article = {id: 30, is_owner: isOwner, location: {latitude: 3, longitude: 4}}
  store.dispatch({type: 'ARTICLES_FETCH_BY_ID_SUCCESS', payload: [article]})
  const created = {conversation_id: 7, user_id: 1, article_id: 30, recipientId: 5}
  store.dispatch({type: 'CONVERSATION_CREATE_SUCCESS', payload: created})
  // Comparing values in order relies on latitude coming before longitude in the result.
  expect(Object.values(proposePlace(store.getState(), 7))).toEqual(expected)
})

test('a place is read back as it was written', () => {
  expect(writeLocationBody(51.5, -0.12, '1 High Street')).toBe(
    'latitude: 51.5\nlongitude: -0.12\naddress: 1 High Street\nnote: ',
  )
  // The colon inside the note must not cut it short.
  expect(readLocationBody(writeLocationBody(1, 2, 'Here', 'gate: blue')).note).toBe('gate: blue')
})
