/*
 * Renders the message screen inside real navigation and the real store, with a fake service
 * answering its requests. Each test sets up the answers, acts as the signed-in user Ana through
 * labels and buttons, and then checks what is on the screen and which requests went out. The tests
 * cover drawing a thread, the request that begins a conversation, failures and retries, and the
 * way back after an offer. An answer given later in a test replaces the earlier one for the same
 * route.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {Alert, Text} from 'react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {Messages} from './Messages'

const ANA = 1
const TOM = 7
const listing = {id: 5, user_id: TOM, title: 'Bread', section: 'food', value: {payment_type: 'no_payment_type'}}
const tom = {id: TOM, first_name: 'Tom'}
/**
 * By default the other person has read the message: one by Ana (1) has the key 7 in `read_by`, one
 * by Tom the key 1. `more` is spread last, so it can override any field.
 */
const message = (id: number, user_id: number, body: string, more = {}) => ({
  id,
  user_id,
  body,
  media: 'plain',
  created_at: '2030-01-01T10:00:00Z',
  conversation_id: 3,
  read_by: {[user_id === ANA ? TOM : ANA]: true},
  ...more,
})
const conversation = {
  id: 3,
  type: 'standard',
  state: 'active',
  participants: [tom],
  article: listing,
  owner_id: ANA,
  updated_at: '2030-01-01T10:00:00Z',
  pickup_state: 'pickup_none',
  last_pending_offer_id: null,
}

const THREAD = 'GET /api/v2/conversations/3/messages'
const SEND = 'POST /api/v2/conversations/3/message'
const REQUEST = 'POST /api/v2/articles/5/request'

/**
 * The answers that an open thread needs. Tests give only the messages, and replace or add routes
 * on the service that comes back.
 */
const serve = (messages: object[] = []) =>
  fakeService({
    'GET /api/v2/conversations/3': {body: conversation},
    [THREAD]: {body: messages},
    'GET /api/v1/users/profile/7': {body: [tom]},
    'GET /api/v2/user/notifications': {body: {}},
    'PUT /api/v2/conversations/3/chat_state': {body: {}},
  })

/**
 * Makes a screen that shows only its name, so a test can tell whether that screen is mounted.
 */
const Page = (name: string) => () => <Text>{name}</Text>
const field = () => screen.findByLabelText('Send textbox')
const send = () => fireEvent.press(screen.getByRole('button', {name: 'Send'}))

beforeEach(() => {
  signIn({name: {firstName: 'Ana'}})
  // Listing 5 is in the store from the start, so tests that write to its owner need no answer for
  // loading it.
  store.dispatch({type: ACTION_TYPES.ARTICLES_FETCH_BY_ID_SUCCESS, payload: [listing], articleIds: [listing.id]})
})

test('each message is drawn as what it is, and the first of several names its writer', async () => {
  // Newest first, ids 9 down to 5. The last four are all Tom's, yet his name may stand beside only
  // one of them.
  serve([
    message(9, ANA, 'Mine'),
    message(8, TOM, '', {deleted: true}),
    message(7, TOM, 'Bold', {media: 'highlight'}),
    message(6, TOM, 'after six', {media: 'suggested_pickup_datetime'}),
    message(5, TOM, 'Arranged', {media: 'system_info', actions: [{label: 'Rate Tom', type: 'url', action: ''}, {}]}),
  ])
  renderScreens({Messages}, {conversationId: 3})
  await screen.findByDisplayValue('Bold')
  // In the header, above the thread, and once beside his words.
  await waitFor(() => expect(screen.getAllByText('Tom', {exact: true})).toHaveLength(3))
  screen.getByDisplayValue('This message was deleted.')
  screen.getByText('"after six"')
  screen.getByRole('button', {name: 'Rate Tom'})
  expect(screen.getAllByLabelText('Message options')).toHaveLength(2)

  const doing = {
    conversation_id: 3,
    user_id: TOM,
    chat_state: 'composing',
    timestamp: new Date().toISOString(),
  } as const
  act(() => void store.dispatch({type: ACTION_TYPES.CONVERSATION_PARTICIPANT_CHAT_STATE_UPDATE, payload: doing}))
  await screen.findByText('Tom is typing...')
})

test('a group is headed by its members, also by those who have not written', async () => {
  const people = [
    {id: 8, first_name: 'Lucy'},
    {id: 9, first_name: 'Zoë'},
  ]
  const service = serve()
  // The thread is empty here, so the names in the header can come only from the participants.
  service.answer('GET /api/v2/conversations/3', {
    body: {...conversation, type: 'party', title: 'Street party', article: null, participants: people},
  })
  renderScreens({Messages}, {conversationId: 3})
  expect(await screen.findByText('Lucy, Zoë')).toBeOnTheScreen()
})

test('the first message asks for the listing, and goes on as a conversation', async () => {
  const service = serve([message(1, ANA, 'Hi Tom, please')])
  service.answer(REQUEST, {body: {conversation_id: 3, user_id: ANA}})
  renderScreens({Messages}, {articleId: 5})
  await screen.findByDisplayValue(/^Hi Tom/)
  fireEvent.changeText(await field(), 'Hi Tom, please')
  send()
  // The button is called 'Sending' while the request is under way. This second press must have no
  // effect, which the count of requests below confirms.
  fireEvent.press(screen.getByRole('button', {name: 'Sending'}))
  await screen.findByDisplayValue('Hi Tom, please')
  // The words now stand in the thread as a message, and the conversation's own field starts empty.
  expect(await field()).toHaveProp('value', '')
  expect(service.sent(REQUEST)).toHaveLength(1)
  expect(await service.sent(REQUEST)[0]?.json()).toEqual({body: 'Hi Tom, please', recipient_id: TOM})
})

test('whoever goes back while a listing is asked for and comes again asks only once', async () => {
  const service = serve([message(1, ANA, 'Hi Tom, ')])
  let answer = () => {}
  // Keeps the request unanswered until the test calls `answer`. The promise's callback runs at
  // once, so `answer` is already the real resolver when the next statement runs.
  const held = new Promise<void>((resolve) => {
    answer = resolve
  })
  service.answer(REQUEST, async () => {
    await held
    return {body: {conversation_id: 3, user_id: ANA}}
  })
  renderScreens({ArticleDetails: Page('The listing'), Messages})
  const open = () => act(() => navigationService.navigate('Messages', {articleId: 5}))
  open()
  await screen.findByDisplayValue(/^Hi Tom/)
  send()
  act(() => void navigationService.back())
  // Waits until the first screen is unmounted. Hidden elements are included because a screen that
  // is merely covered would otherwise pass for gone.
  await waitFor(() => expect(screen.queryByLabelText('Send textbox', {includeHiddenElements: true})).toBeNull())
  open()
  // This is a new screen that has sent nothing itself, yet it shows the request as under way, so
  // that state has to outlive the screen. Pressing must not send a second one.
  fireEvent.press(await screen.findByRole('button', {name: 'Sending'}))
  answer()
  // The options button belongs to a message, so the thread has taken the place of the request.
  await screen.findByRole('button', {name: 'Message options'})
  expect(service.sent(REQUEST)).toHaveLength(1)
})

// Each row has a name, the body of a 422 answer and the title expected on the alert.
test.each([
  ['a listing that is gone', {errors: ['Article not active']}, 'This listing is no longer available'],
  ['criteria that are not met', {preconditions: null}, 'Sorry'],
  ['a suspended account', {owner: ['user is suspended']}, ''],
])('%s is told, and the words stay', async (_name, body, title) => {
  const showAlert = jest.spyOn(Alert, 'alert').mockReturnValue()
  const service = serve()
  service.answer(REQUEST, {status: 422, body})
  renderScreens({Messages}, {articleId: 5})
  await screen.findByDisplayValue(/^Hi Tom/)
  fireEvent.changeText(await field(), 'Please?')
  send()
  await waitFor(() => expect(showAlert.mock.lastCall?.[0]).toBe(title))
  // Unlike after a request that succeeds, the field keeps its text, so the user can change it and
  // send again.
  expect(await field()).toHaveProp('value', 'Please?')
})

test('a listing that could not be loaded is asked for again before anybody writes to its owner', async () => {
  // Only listing 5 is put in the store before each test, so 6 has to be fetched.
  const LISTING = 'GET /api/v2/articles/list/6'
  const service = serve()
  service.answer(LISTING, {status: 503})
  service.answer('POST /api/v2/articles/6/request', {body: {conversation_id: 3, user_id: ANA}})
  renderScreens({Messages}, {articleId: 6})
  const again = await screen.findByRole('button', {name: 'Try again'})
  // The good answer must be in place before the button is pressed, or the retry would meet the 503
  // again.
  service.answer(LISTING, {body: [{...listing, id: 6}]})
  fireEvent.press(again)
  await screen.findByDisplayValue(/^Hi Tom/)
  send()
  await waitFor(() => expect(service.sent('POST /api/v2/articles/6/request')).toHaveLength(1))
})

test('messages go one after another, and each failure can be tried again', async () => {
  const service = serve([message(1, TOM, 'Hello')])
  // Tom's message has id 1. `taken` counts up before it answers, so the first message accepted
  // gets id 2 and none collide.
  let id = 1
  const taken = async (request: Request) => {
    id += 1
    return {body: message(id, ANA, (await request.json()).body)}
  }
  service.answer(SEND, {status: 503})
  renderScreens({Messages}, {conversationId: 3})
  await screen.findByDisplayValue('Hello')
  for (const text of ['One', 'Two']) {
    fireEvent.changeText(await field(), text)
    send()
  }
  // Both failures must have arrived before the answer changes, or one of the two could still
  // succeed.
  await waitFor(() => expect(screen.getAllByText('Not sent')).toHaveLength(2))
  service.answer(SEND, taken)
  fireEvent.changeText(await field(), 'Three')
  send()
  await screen.findByDisplayValue('Three')
  // 'Three' went through on its own; a later success does not send the failed ones again.
  expect(screen.getAllByText('Not sent')).toHaveLength(2)
})

test('after an offer the way back leads to the listing', async () => {
  serve()
  renderScreens({ArticleDetails: Page('The listing'), ArticleOffer: Page('The offer'), Messages})
  act(() => navigationService.navigate('ArticleOffer'))
  act(() => navigationService.navigate('Messages', {conversationId: 3}))
  await field()
  // The offer lies under the thread, so it is looked for among hidden elements too. It goes only
  // once the transition to the thread has ended, hence the wait; a single step back then reaches
  // the listing.
  await waitFor(() => expect(screen.queryByText('The offer', {includeHiddenElements: true})).toBeNull())
  act(() => void navigationService.back())
  await screen.findByText('The listing')
})
