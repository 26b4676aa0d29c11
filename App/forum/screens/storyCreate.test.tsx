/*
 * Runs the form for a post and the charter screen against a fake service, and checks what is sent,
 * what is shown and where the navigation leads. The helpers build on each other: one sets the
 * answers, one goes from a start screen to the screen under test, and one fills in a form that can
 * be submitted. Alerts and the image picker are Jest mocks, so tests read the alert's arguments
 * and press its buttons by hand. The store is shared with the screens, which lets tests begin a
 * draft or look at the fields directly.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {STORY_CREATE_CHARTER_V1} from '@/core/config/charter'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {goBack} from '@/navigation/redirects/redirect'
import {alert} from '@/platform/alert'
import {makeSmall, showImagePicker} from '@/platform/imagePicker'
import {readStories} from '../state/stories'
import {readStory} from '../state/story'
import {updateContent} from '../state/storyFields'
import {StoryCreate} from './StoryCreate'
import {StoryCreateCharter} from './StoryCreateCharter'

// Jest lifts these calls above the imports, so the screens get the mocks too. The functions return
// undefined until a test gives them a result.
jest.mock('@/platform/alert', () => ({alert: jest.fn()}))
jest.mock('@/platform/imagePicker', () => ({showImagePicker: jest.fn(), makeSmall: jest.fn()}))

/**
 * The same strings serve as keys for the answers and for counting what was sent, so they must
 * match method and path exactly.
 */
const POST = 'POST /api/v2/feed/stories'
const FEED = 'GET /api/v2/feed/community'
const CHARTER = 'PUT /api/v2/user/events/story-create-charter-v1'
const Elsewhere = () => null
const screens = {
  Start: Elsewhere,
  Main: Elsewhere,
  StoryCreate,
  StoryCreateCharter,
  GenericSuccessModal: Elsewhere,
  SMSVerification: Elsewhere,
}

const categories = [
  {id: 3, name: 'Tips'},
  {id: 5, name: 'Notices'},
  {id: 7, name: 'Pets'},
]
const route = () => navigationService.getCurrentRoute()?.name
const ask = jest.mocked(alert)
const press = (text: string) => fireEvent.press(screen.getByText(text))
const form = () => readStory(store.getState())

/**
 * The user may publish in 7 and 3 but just comment in 5, so Notices must not be offered. The
 * subscriptions run 7, 5, 3 against 3, 5, 7 in the list of categories, which tells the two orders
 * apart. A test's own answers are spread last and replace the defaults.
 */
function serve(answers: Parameters<typeof fakeService>[0] = {}) {
  return fakeService({
    'GET /api/v2/feed/subscriptions': {
      body: [
        {id: 1, category_id: 7, status: 'publisher'},
        {id: 2, category_id: 5, status: 'commenter'},
        {id: 3, category_id: 3, status: 'publisher'},
      ],
    },
    ...Object.fromEntries(categories.map((body) => [`GET /api/v2/feed/categories/${body.id}`, {body}])),
    [FEED]: {body: []},
    ...answers,
  })
}

async function open(name: 'StoryCreate' | 'StoryCreateCharter') {
  renderScreens(screens)
  // Navigating has to wait until the first route is there. It also leaves a screen below for the
  // tests that go back.
  await waitFor(() => expect(route()).toBe('Start'))
  act(() => navigationService.navigate(name))
}

async function write(text = 'Hello, street') {
  await open('StoryCreate')
  // The categories arrive from the service, so Pets cannot be pressed before it is found.
  await screen.findByText('Pets')
  fireEvent.changeText(screen.getByLabelText('textbox'), text)
  press('Share globally')
  press('Pets')
}

beforeEach(() => {
  // Forgets earlier calls; several tests below claim that no alert was shown.
  ask.mockClear()
  signIn({name: {first_name: 'Ana'}, events: [{name: STORY_CREATE_CHARTER_V1}]})
})

test('a post is sent with its photo and link, once, and leads to the feed', async () => {
  const service = serve({[POST]: {status: 201, body: {id: 12}}})
  // A leftover draft is put into the store before the form opens. The empty field below shows that
  // opening the form begins anew.
  store.dispatch(updateContent('From another time'))
  await open('StoryCreate')
  expect(screen.getByLabelText('textbox').props.value).toBe('')
  // Only where the user may post, in the order of the subscriptions.
  expect((await screen.findAllByText(/Pets|Notices|Tips/)).map(({props}) => props.children)).toEqual(['Pets', 'Tips'])

  jest
    .mocked(showImagePicker)
    .mockResolvedValueOnce([{path: 'file:///1.png', width: 4, height: 3, mime: 'image/jpeg', filename: 'cat.jpg'}])
  jest.mocked(makeSmall).mockResolvedValueOnce('file:///small.jpg')
  fireEvent.press(screen.getByLabelText('Upload or take a photo'))
  await screen.findByLabelText('Remove photo')
  // The address comes from the reduced picture, while name and type are those the picker gave:
  // small.jpg is sent under the name cat.jpg.
  expect(form().banner.value?.data).toEqual({uri: 'file:///small.jpg', name: 'cat.jpg', type: 'image/jpeg'})

  fireEvent.changeText(screen.getByLabelText('textbox'), ' A cat ')
  fireEvent.changeText(screen.getByTestId('linkUrl'), 'HTTPS://Tavo.example/Cat')
  press('Share locally')
  press('Pets')
  press('Submit')
  // The second press falls into the time of the first request and must not cause another: one post
  // is expected below.
  press('Submit')
  await waitFor(() => expect(route()).toBe('GenericSuccessModal'))
  expect(service.sent(POST)).toHaveLength(1)
  expect(service.sent(FEED)).toHaveLength(1)
  const body = await service.sent(POST)[0]?.text()
  // Collects the names of the form's fields in the order sent. The photo's `filename="cat.jpg"` is
  // not picked up, as the dot does not match `\w`.
  expect([...(body ?? '').matchAll(/name="(\w+)"/g)].map(([, name]) => name)).toEqual([
    'content',
    'category_id',
    'local',
    'link_url',
    'banner',
  ])
  expect(body).toMatch(/\r\n A cat \r\n.+\r\n7\r\n.+\r\ntrue\r\n.+\r\nhttps:\/\/Tavo\.example\/Cat\r\n/s)
  expect(form().content.value).toBeNull()
})

test('everything that is missing is said at once, and each field’s error goes when it is mended', async () => {
  const service = serve()
  await open('StoryCreate')
  await screen.findByText('Pets')
  fireEvent.changeText(screen.getByTestId('linkUrl'), 'ftp://a')
  press('Submit')
  const messages = [
    'Please add some text to your post',
    'Please select a category',
    /^Please select who should see your post/,
    /^Please ensure you enter a valid URL/,
  ]
  for (const message of messages) expect(await screen.findByText(message)).toBeOnTheScreen()
  expect(ask).not.toHaveBeenCalled()
  // Typing takes away the error of this field and leaves the category's. Four letters are no
  // longer an empty text but still too short, so the next press brings a different message.
  fireEvent.changeText(screen.getByLabelText('textbox'), 'Four')
  expect(screen.queryByText('Please add some text to your post')).toBeNull()
  expect(screen.getByText('Please select a category')).toBeOnTheScreen()
  press('Submit')
  expect(await screen.findByText('Please add some more text to your post')).toBeOnTheScreen()
  expect(service.sent(POST)).toHaveLength(0)
})

const SUSPENDED = 'Sorry, you can’t complete this action right now as your account is suspended.'

// Each row holds a name, the body of a 422 answer, the text expected at a field and the text
// expected in an alert. Undefined stands for none; a suspended writer gets both.
test.each([
  ['a suspended writer', {user: ['user is suspended']}, 'Suspended users are unable to create content', SUSPENDED],
  ['a text of blanks', {content: ["can't be blank"]}, 'Please add some text to your post', undefined],
  ['a closed category', {error: 'Not allowed to post'}, 'Please select a category', undefined],
  ['a broken link', {link_url: ['Invalid URL']}, /valid URL/, undefined],
  ['anything else', {errors: ['?']}, undefined, 'Sorry, something went wrong. Please try again!'],
])('%s is refused, and the words stay', async (_, body, atField, alerted) => {
  serve({[POST]: {status: 422, body}})
  await write()
  press('Submit')
  // Finding this text also proves that the answer has been dealt with. The rows without an alert
  // all have one, so the check for no alert does not come too early.
  if (atField) expect(await screen.findByText(atField)).toBeOnTheScreen()
  if (alerted) await waitFor(() => expect(ask).toHaveBeenCalledWith('', alerted))
  else expect(ask).not.toHaveBeenCalled()
  expect(screen.getByDisplayValue('Hello, street')).toBeOnTheScreen()
})

test('an unverified writer is led to the verification, with the post behind it', async () => {
  serve({[POST]: {status: 422, body: {user: ['not verified']}}})
  await write()
  press('Submit')
  await waitFor(() => expect(route()).toBe('SMSVerification'))
  // The verification lies on top of the form, so one step back must show the form with its words.
  act(() => void goBack())
  expect(await screen.findByDisplayValue('Hello, street')).toBeOnTheScreen()
  expect(ask).not.toHaveBeenCalled()
})

test('a begun post is not left without a question', async () => {
  serve()
  await write()
  act(() => void goBack())
  expect(route()).toBe('StoryCreate')
  // The third argument of the alert is its list of buttons. The mock shows nothing, so the test
  // calls the button's handler itself.
  const leave = ask.mock.lastCall?.[2]?.find(({text}) => text === 'Leave')
  act(() => void leave?.onPress?.())
  await waitFor(() => expect(route()).toBe('Start'))
})

test('a post whose answer was lost is not there twice after another try', async () => {
  const earlier = {id: 11, user_id: 1, content: 'Hello, street'}
  const service = serve({
    // The service takes the post, so the feed now lists it as 12 above an older one with the same
    // words, but the answer never arrives. The second press must end in success without a second
    // request.
    [POST]: () => {
      service.answer(FEED, {body: [{...earlier, id: 12}, earlier]})
      throw new TypeError('The connection is gone')
    },
  })
  await write()
  press('Submit')
  await waitFor(() => expect(ask).toHaveBeenCalled())
  press('Submit')
  await waitFor(() => expect(route()).toBe('GenericSuccessModal'))
  expect(service.sent(POST)).toHaveLength(1)
})

test('a post whose answer was not waited for joins the feed, and leaves the next one alone', async () => {
  let answer = () => {}
  // Holds the answer back until the test calls `answer`, which places leaving the form and
  // beginning the next post before it.
  const answered = new Promise<void>((resolve) => {
    answer = resolve
  })
  const service = serve({[POST]: () => answered.then(() => ({status: 201, body: {id: 12}}))})
  await write()
  press('Submit')
  await waitFor(() => expect(service.sent(POST)).toHaveLength(1))
  const later = Date.now() + 20_000
  // The clock stands 20 seconds ahead just while the user leaves, and is put back before the test
  // waits for anything.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later)
  act(() => void goBack())
  const leave = ask.mock.lastCall?.[2]?.find(({text}) => text === 'Leave')
  act(() => void leave?.onPress?.())
  clock.mockRestore()
  await waitFor(() => expect(route()).toBe('Start'))
  act(() => store.dispatch(updateContent('The next one')))
  answer()
  // The request for the feed shows that the late answer was handled. After it, the user must still
  // be at Start and the new draft untouched.
  await waitFor(() => expect(service.sent(FEED)).toHaveLength(1))
  expect(route()).toBe('Start')
  expect(form().content.value).toBe('The next one')
})

test('the charter is accepted with every box ticked, and after a failure once more', async () => {
  const service = serve({[CHARTER]: {status: 500}})
  await open('StoryCreateCharter')
  // One box is ticked from the start, the others are not, so this press must send nothing. The
  // single request counted below belongs to the second press.
  press('I accept')
  // Leaves out the box that is already ticked; pressing it would untick it and keep the button
  // disabled.
  for (const box of await screen.findAllByRole('checkbox', {checked: false})) fireEvent.press(box)
  press('I accept')
  await waitFor(() => expect(ask).toHaveBeenCalled())
  expect(service.sent(CHARTER)).toHaveLength(1)
  service.answer(CHARTER, {body: {}})
  press('I accept')
  await waitFor(() => expect(route()).toBe('StoryCreate'))
  // The form has replaced the charter, so going back skips it and reaches Start.
  act(() => void goBack())
  await waitFor(() => expect(route()).toBe('Start'))
})

test('nothing of a post is left for whoever signs in next', () => {
  store.dispatch(updateContent('Mine'))
  store.dispatch({type: ACTION_TYPES.CLEAN_CACHED_DATA})
  expect(form().content.value).toBeNull()
  // Undefined rather than an empty list: the subscriptions of the last user count as not loaded.
  expect(readStories(store.getState(), 'subscriptions')).toBeUndefined()
})
