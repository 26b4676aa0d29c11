/*
 * Runs the conversation actions against the app's store, with fakeService answering in place of
 * the network, and checks what was sent and what the state holds afterwards. Answers are given by
 * method and path; where one is a function, it can depend on the requests sent so far, which is
 * how the tests imitate a service whose state changes. Screens are imitated by mocking the current
 * route, because some actions behave differently while a thread is open.
 */
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {readAccount} from '@/profiles/state/account'
import {archive} from './changeState'
import {getConversationCard} from './conversationCard'
import {readConversations} from './conversations'
import {createConversation} from './createConversation'
import {fetchConversation} from './fetchConversation'
import {fetchConversations} from './fetchConversations'
import {setArticle, setUser, toggleArchived} from './filters'
import {markConversationRead} from './markConversationRead'
import {handleNewConversations} from './pushHandlers'
import {fetchMoreConversations, reloadConversations} from './reloadConversations'
import {FETCH_MESSAGE_DELAY, sendMessage} from './sendMessage'
import {refreshThread} from './thread'

const LIST = 'GET /api/v2/conversations'
const ONE = 'GET /api/v2/conversations/7'
const MESSAGES = 'GET /api/v2/conversations/7/messages'
const COUNTS = 'GET /api/v2/user/notifications'

const message = {id: 90, user_id: 5, body: 'Hello', created_at: '2030-01-01T10:00:00Z'}
const conversation = {id: 7, state: 'unread', participants: [{id: 5}], article: {id: 30}, last_message: message}
const counts = (unread: number) => ({body: {conversations: {unread}, activities: {unread: 0}}})

/**
 * Reads the count at the moment of the call, so it has to be called again after each dispatch.
 */
const unread = () => readAccount(store.getState(), 'unreadCounters', 'conversations', 'unread')
const cardOf = (id: number) => getConversationCard(store.getState(), id)
/**
 * Resolves in a timer task, after the promise callbacks that are already waiting, so work that
 * nobody awaits can get on.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve))

beforeEach(() => signIn({id: 1}))

// The user is given as text and still reaches the address as with_user=45, while a listing of 0
// adds no parameter.
test('the list is fetched with the filters it has at that moment', async () => {
  const service = fakeService({[LIST]: {body: []}})
  store.dispatch(toggleArchived(true))
  store.dispatch(setUser('45'))
  store.dispatch(setArticle(0))
  await store.dispatch(fetchConversations())
  expect(new URL(service.sent(LIST)[0]?.url ?? '').search).toBe(
    '?include_archived=true&order=unread_then_updated&with_user=45&page=1&per_page=25',
  )
})

// Id 0 must not cause a request at all. Conversation 7 is asked for, but no answer was prepared
// for it, and its card then reads as gone.
test('a conversation that cannot be there is not asked for, and one that is not there gets no card', async () => {
  const service = fakeService()
  await store.dispatch(fetchConversation(0))
  expect(service.sent('GET /api/v2/conversations/0')).toHaveLength(0)
  await store.dispatch(fetchConversation(7))
  expect(cardOf(7).isGone).toBe(true)
})

// A summary wins over the body, but an empty one gives way to it. A body of null stays null, as
// for a photo, whereas a missing body becomes an empty text.
test.each([
  [
    {body: 'Hello', summary: 'Short'},
    {message: 'Short', isDeleted: false},
  ],
  [{body: 'Hello', summary: ''}, {message: 'Hello'}],
  [{body: null}, {message: null}],
  [{}, {message: ''}],
  [{body: null, deleted: true}, {isDeleted: true}],
])('a card shows %j as %j', async (content, shown) => {
  // The body is taken out of the base message first; otherwise 'Hello' would fill in for the cases
  // that have none.
  const {body: _, ...rest} = message
  fakeService({[ONE]: {body: {...conversation, last_message: {...rest, ...content}}}})
  await store.dispatch(fetchConversation(7))
  expect(cardOf(7)).toMatchObject(shown)
})

test('the unread count follows the cards', async () => {
  fakeService({
    [LIST]: {body: [conversation, {...conversation, id: 8}]},
    'PUT /api/v2/conversations/7/archive': {body: {}},
  })
  await store.dispatch(fetchConversations())
  expect(unread()).toBe(2)
  // Both conversations are unread, so archiving 7 takes the count from 2 to 1 and leaves only 8 in
  // the list.
  await store.dispatch(archive(7))
  expect(unread()).toBe(1)
  expect(readConversations(store.getState(), 'order')).toEqual([8])
  // By now 7 is no longer unread, so archiving it again must not lower the count to 0.
  await store.dispatch(archive(7))
  expect(unread()).toBe(1)
})

test.each([
  ['a person', setUser('5')],
  ['a listing', setArticle(30)],
])('the unread count stays when the inbox is narrowed to %s', async (_name, narrow) => {
  const service = fakeService({[LIST]: {body: [conversation, {...conversation, id: 8}]}})
  await store.dispatch(fetchConversations())
  // The narrowed list holds only 7. The count speaks for the whole inbox, so it has to stay at 2
  // and not follow the shorter list.
  service.answer(LIST, {body: [conversation]})
  store.dispatch(narrow)
  await store.dispatch(fetchConversations())
  expect(readConversations(store.getState(), 'order')).toEqual([7])
  expect(unread()).toBe(2)
})

// With 25 to a page, the first fetch brings 1 to 25. Once 7 is archived, the service's list moves
// up by one and 26 slides onto page 1, so a plain request for page 2 would begin at 27 and never
// show 26.
test('archiving a conversation hides none of those behind it', async () => {
  const all = Array.from({length: 30}, (_, index) => ({...conversation, id: index + 1, state: 'active'}))
  fakeService({
    [LIST]: ({url}) => {
      const page = Number(new URL(url).searchParams.get('page'))
      return {body: all.slice((page - 1) * 25, page * 25)}
    },
    'PUT /api/v2/conversations/7/archive': {body: {}},
  })
  await store.dispatch(fetchConversations())
  await store.dispatch(archive(7))
  // Index 6 holds id 7; the service stops listing it, as it does for archived conversations.
  all.splice(6, 1)
  await store.dispatch(fetchMoreConversations())
  await store.dispatch(fetchMoreConversations())
  expect(readConversations(store.getState(), 'order')).toEqual(all.map(({id}) => id))
})

test.each([
  ['and applied at once', true],
  ['and applied later', false],
])('a filter chosen while pages reload %s is not lost', async (_name, isApplied) => {
  const all = Array.from({length: 30}, (_, index) => ({...conversation, id: index + 1, state: 'active'}))
  const apply = () => store.dispatch(fetchConversations())
  let applied: Promise<unknown> | undefined
  const service = fakeService({
    [LIST]: async ({url}) => {
      const {searchParams} = new URL(url)
      const page = Number(searchParams.get('page'))
      // Replies for the new filter come late on purpose, so that the reload is still under way
      // when they are needed.
      if (searchParams.has('with_user')) {
        await settle()
        return {body: page === 1 ? all.slice(3, 5) : []}
      }
      // The first fetch and the fetch of more make two requests, so the third is the first page of
      // the reload. The filter is chosen while that page is still unanswered.
      if (service.sent(LIST).length === 3) {
        store.dispatch(setUser(45))
        if (isApplied) applied = apply()
      }
      return {body: all.slice((page - 1) * 25, page * 25)}
    },
    [COUNTS]: counts(0),
  })
  await store.dispatch(fetchConversations())
  await store.dispatch(fetchMoreConversations())
  await store.dispatch(reloadConversations())
  // When the filter was applied at once, its fetch was started inside the fake service and may
  // outlast the reload.
  await applied
  const {current, asked} = readConversations(store.getState(), 'parameters')
  // If nobody has applied the filter, the list still answers the old question: current holds user
  // 45 and asked does not.
  expect(asked.userId === current.userId).toBe(isApplied)
  const order = () => readConversations(store.getState(), 'order')
  // Without applying, the reload has to finish with all 30 under the old filter before the new one
  // is fetched.
  if (!isApplied) expect(order()).toHaveLength(30)
  if (!isApplied) await apply()
  expect(order()).toEqual([4, 5])
  // Applied at once, the filter takes the place of the reload's second page: two fetches, one
  // reloaded page and one filtered page make 4. Applied later, that second page is fetched as
  // well, which makes 5.
  expect(service.sent(LIST)).toHaveLength(isApplied ? 4 : 5)
})

test('opening a conversation lowers the unread count once', async () => {
  const service = fakeService({
    [LIST]: {body: [conversation, {...conversation, id: 8}]},
    // The conversation turns read on the service once its messages have been asked for, so the
    // order of the requests decides which state comes back.
    [ONE]: () => ({body: {...conversation, state: service.sent(MESSAGES).length ? 'active' : 'unread'}}),
    [MESSAGES]: {body: [message]},
    [COUNTS]: counts(1),
  })
  await store.dispatch(fetchConversations())
  const seen = new Set<number | undefined>()
  // Notes the count after each change of the store. A set with nothing but 1 shows that it went
  // down at once and neither bounced back to 2 nor fell to 0 when the replies came.
  const stop = store.subscribe(() => seen.add(unread()))
  store.dispatch(markConversationRead(7))
  await store.dispatch(refreshThread(7))
  stop()
  expect([...seen]).toEqual([1])
  expect(cardOf(7).isRead).toBe(true)
})

describe('a message that arrives while the app is in front', () => {
  const showToast = jest.fn()
  // The argument is the conversation whose thread is open; the message itself belongs to
  // conversation 7 in both tests.
  const arrive = async (conversationId: number) => {
    jest.spyOn(navigationService, 'getCurrentRoute').mockReturnValue({
      key: 'thread',
      name: 'Messages',
      params: {conversationId},
    })
    const service = fakeService({
      [LIST]: {body: [conversation]},
      [ONE]: () => ({body: {...conversation, state: service.sent(MESSAGES).length ? 'active' : 'unread'}}),
      [MESSAGES]: {body: [message]},
      // The service's own count drops to 0 only after the messages were fetched, just as the
      // conversation's state changes.
      [COUNTS]: () => counts(service.sent(MESSAGES).length ? 0 : 1),
    })
    await handleNewConversations({conversation_id: '7', user_id: '5'}, showToast)
    // The handler may resolve before everything that it has started, so the remaining replies are
    // let in before anything is checked.
    await settle()
    return service
  }
  // One mock serves both tests, so its calls are wiped to keep the toast of one from being counted
  // in the other.
  beforeEach(() => showToast.mockClear())

  test('is read at once in its open thread', async () => {
    const service = await arrive(7)
    expect(service.sent(MESSAGES)).toHaveLength(1)
    expect([unread(), cardOf(7).isRead]).toEqual([0, true])
    expect(showToast).not.toHaveBeenCalled()
  })

  test('is told of anywhere else', async () => {
    const service = await arrive(8)
    expect(service.sent(MESSAGES)).toHaveLength(0)
    expect([unread(), cardOf(7).isRead]).toEqual([1, false])
    // Whoever has sent a message is no longer composing it, so user 5 goes to inactive.
    expect(readConversations(store.getState(), 'items', 7, 'chatState', 5)?.value).toBe('inactive')
    expect(showToast).toHaveBeenCalledTimes(1)
  })
})

// A listing that is not active gives way to the more telling reason that it is the user's own. The
// key preconditions decides even when it is null, but an empty list leaves the decision to owner.
test.each([
  [{status: 503}, 'GENERIC_SERVER_ERROR'],
  [{status: 404}, 'ARTICLE_NOT_ACTIVE'],
  [{status: 422}, 'GENERIC_FORM_ERROR'],
  [{status: 422, body: {errors: ['Article not active']}}, 'ARTICLE_NOT_ACTIVE'],
  [{status: 422, body: {errors: ['Article not active', 'Can not request own article']}}, 'REQUESTED_OWN_ARTICLE'],
  [{status: 422, body: {errors: ['Article not active'], preconditions: null}}, 'UNMET_PRECONDITIONS'],
  [{status: 422, body: {body: "can't be blank"}}, 'MESSAGE_BLANK'],
  [{status: 422, body: {owner: ['user is suspended']}}, 'USER_SUSPENDED'],
  [{status: 422, body: {preconditions: [], owner: ['not verified']}}, 'USER_NOT_VERIFIED'],
])('a request answered with %j fails with %s', async (reply, code) => {
  const service = fakeService({'POST /api/v2/articles/30/request': reply})
  const listing = {id: 30, user_id: 5, section: 'food', value: {payment_type: 'no_payment_type'}}
  // The listing has to be in the store beforehand: createConversation gets only its id and the
  // text, and recipient_id 5 comes from the listing's user_id.
  store.dispatch({type: 'ARTICLES_FETCH_BY_ID_SUCCESS', payload: [listing]})
  await expect(store.dispatch(createConversation(30, 'May I?'))).rejects.toBe(code)
  const [request] = service.sent('POST /api/v2/articles/30/request')
  expect(request?.headers.get('X-Limit-Pickups')).toBe('false')
  expect(await request?.json()).toEqual({body: 'May I?', recipient_id: 5})
})

test.each([
  ['is looked for in an open thread', 'Messages', 1],
  ['stays unread when the user has left the thread', 'Conversations', 0],
])('the answer to a message %s', async (_name, name, read) => {
  // Has to come before sendMessage, so that the wait for an answer runs on the fake clock.
  jest.useFakeTimers()
  // Both cases keep the parameter 7, so only the name of the route tells whether the thread is
  // still open.
  jest.spyOn(navigationService, 'getCurrentRoute').mockReturnValue({name, params: {conversationId: 7}})
  const service = fakeService({
    [MESSAGES]: {body: []},
    'POST /api/v2/conversations/7/message': {body: {...message, id: 91, user_id: 1, conversation_id: 7}},
    'PUT /api/v2/conversations/7/chat_state': {body: {}},
  })
  await store.dispatch(sendMessage(7, 'Hello?'))
  // The async variant also lets promise callbacks run between timers, which the request behind the
  // delay needs.
  await jest.advanceTimersByTimeAsync(FETCH_MESSAGE_DELAY)
  jest.useRealTimers()
  expect(service.sent(MESSAGES)).toHaveLength(read)
})
