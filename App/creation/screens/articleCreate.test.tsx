/*
 * Drives the listing form through the real store and navigation, with a fake service and a mocked
 * alert. `edit` stores a listing, puts it on the form and opens the form on top of Browse;
 * `answer` then presses a button of the latest alert. The tests check what leaving, another kind,
 * a typed number and a fresh start do to the form.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {goBack} from '@/navigation/redirects/redirect'
import {alert} from '@/platform/alert'
import {type FormChange, readForm} from '../state/form'
import {openForm} from '../state/openForm'
import {setEditable} from '../state/setEditable'
import {ArticleCreate} from './ArticleCreate'

jest.mock('@/platform/alert', () => ({alert: jest.fn()}))

const PATCH = 'PATCH /api/v2/articles/7'
const Elsewhere = () => null
/**
 * Browse lies beneath the form, so that going back has somewhere to lead. ArticleCreate draws
 * nothing here, and what opening a new form does is read from the store.
 */
const screens = {Browse: Elsewhere, ArticleEdit: ArticleCreate, ArticleCreate: Elsewhere}

const listing = {
  id: 7,
  user_id: 1,
  title: 'Jam',
  description: 'Plum',
  status: 'active',
  section: 'food',
  images: [{uid: 'a', files: {original: 'http://photos/a'}}],
  collection: {id: 0},
  collection_notes: 'After six',
  location: {latitude: 3, longitude: 4},
  pickups: {items: 12, users: []},
  expiry: new Date(Date.now() + 30 * 3_600_000).toISOString(),
}

const form = () => readForm(store.getState())
const change = (payload: FormChange) => store.dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload})
const route = () => navigationService.getCurrentRoute()?.name
const ask = jest.mocked(alert)
/**
 * The mocked alert shows nothing, so the buttons are taken from the third argument of its last
 * call. Without such a button nothing is pressed, and it is the expectation after it that fails.
 */
const answer = (text: string) => {
  const [, , buttons] = ask.mock.lastCall ?? []
  act(() => void buttons?.find((button) => button.text === text)?.onPress?.())
}

/**
 * `more` overrides members of the listing, such as its status. The listing goes into the store
 * before `setEditable` is asked for it by id.
 */
async function edit(more: object = {}) {
  store.dispatch({type: ACTION_TYPES.ARTICLES_FETCH_BY_ID_SUCCESS, payload: [{...listing, ...more}]})
  await store.dispatch(setEditable(7))
  renderScreens(screens)
  // Navigating works only once the navigator is mounted, hence the wait for the first screen.
  await waitFor(() => expect(route()).toBe('Browse'))
  act(() => navigationService.navigate('ArticleEdit', {id: 7}))
  await screen.findByText('Save changes')
}

beforeEach(() => {
  // Forgets earlier alerts, so that `lastCall` and the check for no call speak of the running test
  // alone.
  ask.mockClear()
  signIn({roles: [], notifications: {home: {latitude: 1, longitude: 2}}})
  fakeService({'GET /api/v3/collections/listable': {body: []}})
})

test('a stored listing is left at once, but not with changes that nobody has saved', async () => {
  await edit()
  fireEvent.changeText(screen.getByTestId('title'), 'Plum jam')
  act(() => void goBack())
  // Still on the form: the question holds the screen until it is answered.
  expect(route()).toBe('ArticleEdit')
  answer('Leave')
  await waitFor(() => expect(route()).toBe('Browse'))
  ask.mockClear()
  await act(() => store.dispatch(setEditable(7)))
  act(() => navigationService.navigate('ArticleEdit', {id: 7}))
  await screen.findByText('Save changes')
  // Neither another kind, once it is taken back, nor a refusal is a change.
  for (const name of ['Non-food', 'Food']) fireEvent.press(screen.getByRole('tab', {name}))
  // The comparison made on leaving drops members called `error`, so a refused title does not count
  // as a changed one.
  act(() => void store.dispatch({type: ACTION_TYPES.ARTICLE_CREATE_FAIL, payload: {title: 'TITLE_TOO_LONG'}}))
  act(() => void goBack())
  await waitFor(() => expect(route()).toBe('Browse'))
  expect(ask).not.toHaveBeenCalled()
})

test('whoever leaves a hidden listing may show it; a refusal brings the form back', async () => {
  const service = fakeService({[PATCH]: {status: 422, body: {errors: {title: ['is too long']}}}})
  await edit({status: 'inactive'})
  act(() => void goBack())
  // Here the question does not hold the screen. Browse is in front already when the answer is
  // given.
  expect(route()).toBe('Browse')
  answer('Yes, show it')
  await waitFor(() => expect(route()).toBe('ArticleEdit'))
  // The stored listing is inactive, so `active` in the request shows that saving it again is what
  // makes it visible.
  expect(await service.sent(PATCH)[0]?.json()).toMatchObject({article: {status: 'active'}})
  expect(await screen.findByText(/^Please change the title/)).toBeOnTheScreen()
})

test('free food becomes a thing with a duration and notes of its own', async () => {
  await edit()
  expect(screen.getByText('2 days')).toBeOnTheScreen()
  fireEvent.press(screen.getByRole('tab', {name: 'Non-food'}))
  expect(screen.getByText('28 days')).toBeOnTheScreen()
  // The duration is kept in hours: 28 days × 24 = 672.
  expect(form()).toMatchObject({category: 'free_product', title: {value: 'Jam'}, listItemFor: 672})
  expect(screen.queryByDisplayValue('After six')).toBeNull()
  fireEvent.press(screen.getByRole('tab', {name: 'Food'}))
  // The notes come back with the first kind, so the switch set them aside and did not lose them.
  expect(screen.getByDisplayValue('After six')).toBeOnTheScreen()
})

test('a typed number moves to its chip when somebody stops typing', async () => {
  await edit()
  // Switched on only after `edit`, whose waits run on real time.
  jest.useFakeTimers()
  const other = screen.getByDisplayValue('12')
  // The letter is dropped at once, but the number stays in the field until a second has passed
  // without typing. Then the field empties and the chip for 2 is selected.
  fireEvent.changeText(other, '2a')
  expect(other.props.value).toBe('2')
  act(() => jest.advanceTimersByTime(1000))
  expect(other.props.value).toBe('')
  expect(screen.getByRole('button', {name: '2', selected: true})).toBeOnTheScreen()
  expect(form().items.value).toBe(2)
  jest.useRealTimers()
})

test('a begun listing outlives a change to another one, and is only thrown away when that is wished', async () => {
  change({title: {value: 'Soup'}, photo: {preview: [{uid: 'b'}]}})
  await edit()
  expect(form().title.value).toBe('Jam')
  act(() => store.dispatch(openForm('borrow')))
  answer('Carry on')
  // The id is null and the title is Soup again, so neither the stored listing nor its title has
  // taken the place of what was begun.
  expect(form()).toMatchObject({id: null, category: 'borrow', title: {value: 'Soup'}, photo: {preview: [{uid: 'b'}]}})
  act(() => store.dispatch(openForm('borrow')))
  answer('Start afresh')
  expect(form()).toMatchObject({title: {value: null}, photo: {preview: []}})
})
