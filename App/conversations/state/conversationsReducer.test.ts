/*
 * Feeds sequences of actions to the conversations reducer and checks the slice that comes out,
 * without a store or a service. Small builders make server records and the pairs of actions by
 * which a page is asked for and arrives. Many tests begin with such a page, because it puts
 * conversation 1 and its first message in place for whatever follows.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {PAGE_ASKED} from '@/core/store/pagedList'
import {plain} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import {getConversation, latestOf, readConversations} from './conversations'
import {conversationsReducer} from './conversationsReducer'
import type {ServerConversation, ServerMessage} from './records'

/**
 * Ana writes the messages and owns the conversations unless a test says otherwise; Tom is the
 * participant whose reading is followed.
 */
const ANA = 1
const TOM = 7

/**
 * The id is also the second at which the message was written, so message 2 stands at 10:00:02 and
 * time rises with the ids. Ids have to stay below 60.
 */
const message = (id: number, change: Partial<ServerMessage> = {}): ServerMessage => ({
  id,
  user_id: ANA,
  body: `Message ${id}`,
  created_at: `2030-01-01T10:00:${String(id).padStart(2, '0')}Z`,
  read_by: {[TOM]: false},
  ...change,
})

/**
 * The last message has the conversation's own id, so conversation 1 starts out with message 1
 * already stored.
 */
const conversation = (id: number, change: Partial<ServerConversation> = {}): ServerConversation => ({
  id,
  state: 'active',
  participants: [{id: TOM, first_name: 'Tom'}],
  article: {id: 100 + id},
  owner_id: ANA,
  updated_at: '2030-01-01T10:00:00Z',
  pickup_state: 'pickup_none',
  last_pending_offer_id: null,
  last_message: message(id),
  ...change,
})

/**
 * The start is passed on even when undefined, so reduce does not take the first action for the
 * state and the reducer begins with its initial one.
 */
const run = (actions: Action[], start?: Slice) =>
  actions.reduce<Slice | undefined>(conversationsReducer, start) as Slice

/**
 * A page with fewer than three entries counts as the last one.
 */
const SIZE = 3
let request = 0

/** Asks for a page as the list does, and lets it arrive. */
function page(number: number, ids: number[]): Action[] {
  // A first page opens a new request and later pages carry on with its number, as they belong to
  // the same list.
  if (number === 1) request++
  const pagination = {page: number, resultsPerPage: SIZE}
  return [
    {type: PAGE_ASKED, payload: {slice: 'conversations', path: [], request, ...pagination}},
    {
      type: ACTION_TYPES.CONVERSATIONS_FETCH_SUCCESS,
      payload: ids.map((id) => conversation(id)),
      pagination,
      request,
    },
  ]
}

const order = (conversations: Slice) => readConversations({conversations}, 'order')
const stored = (conversations: Slice, id: number) => getConversation({conversations}, id)

const thread = (messages: ServerMessage[], number = 0): Action => ({
  type: ACTION_TYPES.CONVERSATION_THREAD_FETCH_SUCCESS,
  payload: {id: 1, messages},
  pagination: {page: number, resultsPerPage: SIZE},
})

test('pages stand at their places, each conversation once, and a new filter begins a new list', () => {
  // Conversation 3 comes on both pages and is kept once. The second page is short, so there is
  // nothing more to fetch.
  const both = run([...page(1, [1, 2, 3]), ...page(2, [3, 4])])
  expect(order(both)).toEqual([1, 2, 3, 4])
  expect(readConversations({conversations: both}, 'hasMore')).toBe(false)
  // The reloaded page takes the first three places, which held 1, 2 and 3. What stood behind them,
  // here 4, stays until its own page is loaded again.
  expect(order(run(page(1, [5, 1, 2]), both))).toEqual([5, 1, 2, 4])
  // Under another filter nothing of the old list may remain, not even the entries behind the first
  // page.
  const filtered = run([{type: ACTION_TYPES.CONVERSATION_FILTER_BY_USER, payload: TOM}, ...page(1, [2])], both)
  expect(order(filtered)).toEqual([2])
})

test('a page answers the filters it was asked for with, whatever has been chosen since', () => {
  // The pair is split so that a filter can be chosen between the question and its answer.
  const [asked, arrived] = page(1, [1, 2, 3]) as [Action, Action]
  const choice = {type: ACTION_TYPES.CONVERSATION_FILTER_BY_USER, payload: TOM}
  expect(order(run([asked, choice, arrived, ...page(1, [2])]))).toEqual([2])
})

const state = (id: number, next: string) => ({type: ACTION_TYPES.CONVERSATION_STATE_UPDATE, payload: {id, state: next}})
const withArchived = {type: ACTION_TYPES.CONVERSATION_FILTER_ARCHIVE_TOGGLE, payload: {active: true}}

test.each<[string, Action[], number[]]>([
  [
    'an unread one comes to the front',
    [{type: 'CONVERSATION_FETCH_SUCCESS', payload: conversation(3, {state: 'unread'})}],
    [3, 1, 2],
  ],
  ['a read one stays', [{type: 'CONVERSATION_FETCH_SUCCESS', payload: conversation(3)}], [1, 2, 3]],
  [
    'writing brings it to the front',
    [{type: 'MESSAGE_CREATE_SUCCESS', payload: message(9, {conversation_id: 2})}],
    [2, 1, 3],
  ],
  ['archiving takes it away', [state(2, 'archived')], [1, 3]],
  ['archiving leaves it where archived ones show', [withArchived, state(2, 'archived')], [1, 2, 3]],
  ['restoring moves nothing', [withArchived, state(2, 'active')], [1, 2, 3]],
  ['leaving takes it away', [{type: 'CONVERSATION_LEAVE_SUCCESS', payload: {id: 1}}], [2, 3]],
  ['signing out empties the list', [{type: 'CLEAN_CACHED_DATA'}], []],
])('%s', (_name, actions, expected) => {
  // Each case starts from the list 1, 2, 3 with archived conversations hidden.
  expect(order(run([...page(1, [1, 2, 3]), ...actions]))).toEqual(expected)
})

test('who has read the newest message of a page has read all of it, and of no other', () => {
  // Tom has read 7, the newest of the second page, so 6 and 5 count as read although their own
  // marks say no or are missing. Messages 1 to 4 did not come with that page and stay unread.
  const read = run([
    ...page(1, [1]),
    thread([message(4), message(3), message(2)]),
    thread([message(7, {read_by: {[TOM]: true}}), message(6), message(5, {read_by: undefined})]),
  ])
  const {messages = {}, hasMoreMessages} = stored(read, 1) ?? {}
  expect(Object.values(messages).map(({id, readBy}) => [id, readBy?.[TOM]])).toEqual([
    [1, false],
    [2, false],
    [3, false],
    [4, false],
    [5, true],
    [6, true],
    [7, true],
  ])
  expect(hasMoreMessages).toBe(true)
  expect(latestOf(messages)?.id).toBe(7)
  // An empty page proves that there is nothing older, while the full one before it left that open.
  expect(stored(run([thread([])], read), 1)?.hasMoreMessages).toBe(false)
})

/**
 * Both ends are included: newest 5 and oldest 3 give 5, 4, 3, which is one full page.
 */
const newestFirst = (newest: number, oldest: number) =>
  Array.from({length: newest - oldest + 1}, (_, index) => message(newest - index))

test.each<[string, Action[], number[], boolean]>([
  [
    'the first page again at the end',
    [thread(newestFirst(5, 3), 1), thread(newestFirst(2, 1), 2)],
    [1, 2, 3, 4, 5],
    false,
  ],
  [
    'a few new ones',
    [thread(newestFirst(5, 3), 1), thread(newestFirst(2, 1), 2), thread(newestFirst(7, 5), 1)],
    [1, 2, 3, 4, 5, 6, 7],
    false,
  ],
  [
    'more new ones than a page holds',
    [thread(newestFirst(5, 3), 1), thread(newestFirst(20, 18), 1)],
    [18, 19, 20],
    true,
  ],
])('a thread has no holes: %s', (_name, actions, expected, hasMore) => {
  // Messages 7 to 5 overlap the stored 5 and join on. Messages 20 to 18 do not touch it, so the
  // older ones are dropped and more is on offer again; keeping them would hide the gap from 6 to
  // 17.
  const {messages = {}, hasMoreMessages} = stored(run([...page(1, [1]), ...actions]), 1) ?? {}
  expect(Object.keys(messages).map(Number)).toEqual(expected)
  expect(hasMoreMessages).toBe(hasMore)
})

test('a message whose reply was lost is not left to be sent again, and each of two that say the same counts', () => {
  const unsent = (...bodies: string[]) => bodies.map((body, index) => ({key: String(index), body, after: 1}))
  const queued: Action = {
    type: 'UNSENT_MESSAGES_CHANGED',
    payload: {conversationId: 1, unsent: unsent('Yes', 'Yes', 'Six?', 'Hers')},
  }
  const hers = message(3, {user_id: TOM, body: 'Hers'})
  // One arrived 'Yes' settles one of the two that were queued. 'Hers' stays because that message
  // came from Tom, and the same words from somebody else prove nothing.
  const arrived = run([...page(1, [1]), queued, thread([message(4, {body: 'Six?'}), hers, message(2, {body: 'Yes'})])])
  const left = (slice: Slice) => readConversations({conversations: slice}, 'unsent', 1)?.map(({body}) => body)
  expect(left(arrived)).toEqual(['Yes', 'Hers'])
  // Message 2 is already known, so its second arrival must not use up the other 'Yes'.
  expect(left(run([thread([message(2, {body: 'Yes'})])], arrived))).toEqual(['Yes', 'Hers'])
})

test('a message that has not changed stays the same object when its page arrives again', () => {
  const before = run([...page(1, [1]), thread([message(2, {actions: []}), message(1)])])
  // Message 2 is built anew with its own empty list of actions, so equal contents in fresh objects
  // must not replace the stored ones.
  const after = run([thread([message(3), message(2, {actions: []})])], before)
  const at = (slice: Slice) => plain(slice.getIn(['items', '1', 'messages', '2']))
  // Compares identity and not contents: a new object that says the same would fail.
  expect(at(after)).toBe(at(before))
})

test('a read mark holds up to its moment', () => {
  // Lies between messages 2 and 3, so the mark covers 1 and 2 and leaves 3 unread. The ids in the
  // payload are texts and still have to find their numeric counterparts.
  const timestamp = '2030-01-01T10:00:02.500Z'
  const marked = run([
    ...page(1, [1]),
    thread([message(3), message(2)]),
    {
      type: ACTION_TYPES.CONVERSATION_PARTICIPANT_LAST_READ_UPDATE,
      payload: {conversation_id: '1', user_id: String(TOM), timestamp},
    },
  ])
  const {messages = {}} = stored(marked, 1) ?? {}
  expect(Object.values(messages).map(({readBy}) => readBy?.[TOM])).toEqual([true, true, false])
})

test('what somebody is doing is kept only for conversations that are there', () => {
  const composing = (conversation_id: number) => ({
    type: ACTION_TYPES.CONVERSATION_PARTICIPANT_CHAT_STATE_UPDATE,
    payload: {conversation_id, user_id: TOM, chat_state: 'composing', timestamp: 'now'},
  })
  // Conversation 2 was never stored. Keeping its chat state would create a record with nothing
  // else in it.
  const heard = run([...page(1, [1]), composing(1), composing(2)])
  expect(stored(heard, 1)?.chatState).toEqual({[TOM]: {value: 'composing', timestamp: 'now'}})
  expect(stored(heard, 2)).toBeUndefined()
})

test('photos on their way show in their conversation until each has arrived', () => {
  const add = (files: string[], conversationId?: number) => ({
    type: ACTION_TYPES.PHOTO_ADD_LOCAL_PREVIEW,
    payload: {files, conversationId},
  })
  const clear = (localImage: string) => ({
    type: ACTION_TYPES.PHOTO_PREVIEW_CLEAR,
    payload: {localImage, conversationId: 1},
  })
  // No page was loaded here, so previews are kept even before the conversation's record is. Files
  // without a conversation stay out of it, and clearing an unknown one changes nothing.
  const shown = run([add(['a', 'b'], 1), add(['c'], 1), add(['form']), clear('b'), clear('unknown')])
  expect(stored(shown, 1)?.photo).toEqual({preview: [{localImage: 'a'}, {localImage: 'c'}], error: null})
})

test('a photo whose message has arrived stands there once, whatever became of the reply', () => {
  // Hides the helper of the same name, which is why this test reads the conversation with
  // getConversation.
  const stored = (uid: string): Action => ({
    type: 'CONVERSATION_PHOTO_STORED',
    payload: {localImage: uid, conversationId: 1, uid},
  })
  const files = ['a', 'b', 'c']
  const failed: Action = {type: 'CONVERSATION_PHOTO_UPLOAD_FAIL', payload: {localImage: 'a', conversationId: 1}}
  const before = run([
    ...page(1, [1]),
    {type: ACTION_TYPES.PHOTO_ADD_LOCAL_PREVIEW, payload: {files, conversationId: 1}},
    stored('a'),
    stored('b'),
    failed,
  ])
  // Its image carries uid a, which ties it to that preview even though the upload was reported as
  // failed. The upload of b is stored too, but no message shows it yet, so its preview has to
  // stay.
  const photo = message(5, {body: null, media: 'image', image: {url: '', uid: 'a'}})
  const {preview} = getConversation({conversations: run([thread([photo, message(4)])], before)}, 1)?.photo ?? {}
  expect(preview?.map(({localImage}) => localImage)).toEqual(['b', 'c'])
})

test('choices of the filter only grow', () => {
  const choices = (payload: object[] | null) => ({type: ACTION_TYPES.CONVERSATION_FILTER_ARTICLES, payload})
  // The text '9' becomes a number, the repeated 4 keeps its place, 2 goes to the end, and null
  // leaves the choices alone.
  const conversations = run([choices([{id: 4}, {id: '9'}]), choices([{id: 2}, {id: 4}]), choices(null)])
  expect(readConversations({conversations}, 'filters', 'articles')).toEqual([4, 9, 2])
})
