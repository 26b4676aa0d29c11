/*
 * Checks the helpers around messages: read states, locations, photo links, readers and typing. The
 * later tests go through the real store, which is filled anew before each test with three people
 * and one message.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {signIn} from '@/core/testing/signIn'
import {readLocationBody} from './locationBody'
import {getAuthenticatedUri} from './photoLink'
import {getReaders} from './readers'
import {readStateOf} from './readState'
import {typingState} from './typingState'

test.each([
  ['read by nobody', {2: false, 3: false}, 0],
  ['read by one of two', {2: true, 3: false}, 1],
  ['read by all', {2: true, 3: true}, 2],
  ['for nobody', undefined, 2],
])('a message %s', (_name, readBy, state) => {
  expect(readStateOf({readBy}, true)).toBe(state)
  // With false as second argument the result is -1, whoever has read the message.
  expect(readStateOf({readBy}, false)).toBe(-1)
})

test('a location is read line by line, and may hold colons', () => {
  // Only the first colon of a line parts key from value, so the address keeps its own. The last
  // line has no colon and is ignored.
  const body = 'latitude: 51.5\nlongitude: -0.1\naddress: Flat 2: High Street\nnote: \nother'
  expect(readLocationBody(body)).toEqual({latitude: 51.5, longitude: -0.1, address: 'Flat 2: High Street', note: ''})
})

// In turn: no latitude at all, not a number, beyond 90, and an empty text, which `Number` alone
// would turn into 0.
test.each(['address: here', 'latitude: north', 'latitude: 91', 'latitude:'])('"%s" is no place on a map', (body) => {
  expect(readLocationBody(body).latitude).toBeUndefined()
})

test('a photo opens with a link of the viewer’s own', () => {
  const photo = {
    conversationId: 12,
    imageUid: 'abc',
    messageId: 34,
    userId: 56,
    imageUrl: 'https://photos.example/1?a=b',
  }
  expect(getAuthenticatedUri(photo)).toMatch(/^https:\/\/photos\.example\/1\?a=b&token=56-[0-9a-f]{64}$/)
  // Compares just the last 64 characters, as the user id in front of them differs anyway.
  expect(getAuthenticatedUri({...photo, userId: 57}).slice(-64)).not.toBe(getAuthenticatedUri(photo).slice(-64))
})

const [ZED, BEA, AL] = [5, 7, 9]
const NOW = Date.parse('2030-01-01T10:00:00Z')

beforeEach(() => {
  signIn()
  // Ids rise from Zed to Al while the names run the other way, so sorting by rising id would fail.
  const people = Object.entries({[ZED]: 'Zed', [BEA]: 'Bea', [AL]: 'Al'}).map(([id, first_name]) => ({
    id: Number(id),
    first_name,
  }))
  store.dispatch({type: ACTION_TYPES.USERS_LIST_FETCH_SUCCESS, payload: people})
  const read_by = {[ZED]: false, [BEA]: true, [AL]: true}
  const messages = [{id: 2, user_id: 1, created_at: '', read_by}]
  store.dispatch({type: ACTION_TYPES.CONVERSATION_THREAD_FETCH_SUCCESS, payload: {id: 1, messages}})
})

test('those who have read a message come first, each group by name', () => {
  expect(getReaders(store.getState(), 1, 2)?.map(({name}) => name)).toEqual(['Al', 'Bea', 'Zed'])
  // The thread holds no message 3.
  expect(getReaders(store.getState(), 1, 3)).toBeUndefined()
})

/**
 * `seconds` is the age of the news at `NOW`, so 10 means 09:59:50.
 */
const does = (user_id: number, chat_state: 'composing' | 'active', seconds: number) =>
  store.dispatch({
    type: ACTION_TYPES.CONVERSATION_PARTICIPANT_CHAT_STATE_UPDATE,
    payload: {conversation_id: 1, user_id, chat_state, timestamp: new Date(NOW - seconds * 1000).toISOString()},
  })

test.each([
  ['composing', 10, 'composing'],
  ['composing', 15, 'paused'],
  ['composing', 25, undefined],
  ['active', 5, 'active'],
  ['active', 15, undefined],
] as const)('whoever was %s %i seconds ago shows as %s', (state, seconds, shown) => {
  does(BEA, state, seconds)
  expect(typingState(store.getState(), 1, NOW)?.value).toBe(shown)
  // Al's news is heard last but is 100 seconds old, and nothing is shown any more, even where
  // Bea's state was.
  does(AL, 'active', 100)
  expect(typingState(store.getState(), 1, NOW)).toBeUndefined()
})
