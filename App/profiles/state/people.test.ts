/*
 * Feeds hand-written actions straight into the account and users reducers, without a store or a
 * service, and checks the state that comes out. It covers the renaming of fields, the replacing of
 * lists, unread counts and the paging of nearby people. The last test checks how a rating is
 * written.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {plain} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import type {Account} from './account'
import {accountReducer} from './accountReducer'
import {formatRatingScore} from './rating'
import type {User} from './users'
import {usersReducer} from './usersReducer'

/**
 * Starts from undefined, so the reducer supplies its own initial state, and then applies the
 * actions in the order given.
 */
const run = (reducer: (state: Slice | undefined, action: Action) => Slice, ...actions: Action[]) =>
  actions.reduce<Slice | undefined>(reducer, undefined) as Slice

test('an account from the service takes the app’s names, and its lists replace the stored ones', () => {
  const record = {
    id: 1,
    name: {first_name: 'Ana', last_name: 'Reis'},
    roles: ['Consumer', 'Volunteer'],
    verifications: [
      {method: 'sms', status: 'pending', verified_at: null},
      {method: 'sms', status: 'completed', verified_at: 'today'},
    ],
    preferences: {distance: 'km', 'message-location-note': 'Blue door'},
  }
  // The second record has only an id and roles. The name must survive it, while the roles are
  // replaced as a whole: merged by position, 'Volunteer' would remain.
  const account = plain<Account>(
    run(
      accountReducer,
      {type: ACTION_TYPES.ACCOUNT_UPDATE, payload: record},
      {type: ACTION_TYPES.ACCOUNT_UPDATE, payload: {id: 1, roles: ['Consumer']}},
    ),
  )
  // The two sms entries end up as one, keyed by method, and the completed one is kept.
  expect(account).toMatchObject({
    name: {firstName: 'Ana', lastName: 'Reis'},
    roles: ['Consumer'],
    verifications: {sms: {status: 'completed', verifiedAt: 'today'}},
    preferences: {distance: 'km', messageLocationNote: 'Blue door'},
  })
})

test('a thread just read stays read until the service has caught up', () => {
  const counts = (unread: number, adjustBy?: number) => ({
    type: ACTION_TYPES.ACCOUNT_UNREAD_NOTIFICATION_COUNT,
    payload: {unreadCounters: {conversations: {unread}, activities: {unread: 0}}, adjustBy},
  })
  const unread = (...actions: Action[]) =>
    run(accountReducer, ...actions).getIn(['unreadCounters', 'conversations', 'unread'])
  // The service counts 3 and one thread is read here, which leaves 2.
  expect(unread(counts(3), counts(3, -1))).toBe(2)
  // The next count of 3 is taken as not yet knowing of the thread just read, so 2 stays.
  expect(unread(counts(3), counts(3, -1), counts(3))).toBe(2)
  // When the service repeats 3, it is believed.
  expect(unread(counts(3), counts(3, -1), counts(3), counts(3))).toBe(3)
  // Reading a thread when none is counted as unread must not take the count below zero.
  expect(unread(counts(0), {type: ACTION_TYPES.CONVERSATION_READ, payload: 4})).toBe(0)
})

test('nearby people are listed in order, each once, and a new search starts anew', () => {
  const page = (page: number, ids: number[]) => ({
    type: ACTION_TYPES.USERS_NEAR_ME_FETCH_SUCCESS,
    payload: ids.map((id) => ({id, first_name: `Person ${id}`})),
    pagination: {page, resultsPerPage: 2, total: '5'},
  })
  const order = (state: Slice) => plain(state.getIn(['nearby', 'order']))
  // Person 8 is on both pages, as happens when the list shifts between two requests, and must be
  // listed once.
  const both = run(usersReducer, page(1, [7, 8]), page(2, [8, 9]))
  expect(order(both)).toEqual([7, 8, 9])
  expect(plain<User>(both.getIn(['items', '9']))).toMatchObject({firstName: 'Person 9', loadStatus: 'LOADED'})
  const wider = usersReducer(both, {type: ACTION_TYPES.USERS_NEAR_ME_UPDATE_DISTANCE, payload: '5.0'})
  // After the change of distance, the first page replaces 7, 8 and 9 instead of joining them.
  expect(order(usersReducer(wider, page(1, [4])))).toEqual([4])
})

// A score of 0 is a score and is shown, while null means there is none and gives no text. The half
// in 3.25 is rounded up.
test.each([
  [4, '4.0'],
  [3.25, '3.3'],
  [0, '0.0'],
  [null, undefined],
])('%s stars read %s', (stars, text) => {
  expect(formatRatingScore(stars)).toBe(text)
})
