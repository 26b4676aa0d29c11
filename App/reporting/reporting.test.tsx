/*
 * Drives the report menus from the first sheet to the request that is sent, with the real store
 * and navigation but a fake service. The action sheet is a mock, so a test reads the options from
 * its last call and presses them by label. The tests check what is sent and which screen is in
 * front, then how failures, retries and comments behave. State shared between tests is set up anew
 * before each one.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {Linking} from 'react-native'
import {t} from '@/core/i18n/t'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {wait} from '@/core/wait'
import {navigationService} from '@/navigation/navigationService'
import {redirectToReportWithComment} from '@/navigation/redirects/modals'
import {GenericSuccessModal} from '@/navigation/screens/GenericSuccessModal'
import {type ActionSheetRequest, showActionSheet} from '@/platform/actionSheet'
import {alert} from '@/platform/alert'
import {reportRoutes, resourceReporter} from './resourceReporter'
import {ReportAddComment} from './screens/ReportAddComment'
import {ReportWithComment} from './screens/ReportWithComment'

// Jest lifts these mocks above the imports, so the code under test gets them too.
jest.mock('@/platform/actionSheet', () => ({showActionSheet: jest.fn()}))
jest.mock('@/platform/alert', () => ({alert: jest.fn()}))
jest.mock('@/platform/animation', () => ({Animation: () => null}))

const REPORT = 'POST /api/v2/report'
/**
 * The 42 is the id that the fake service gives the new report below, so a comment gets here only
 * if that id was carried over.
 */
const COMMENT = 'POST /api/v2/reports/42/comments'

const openOutside = jest.spyOn(Linking, 'openURL')
let service: ReturnType<typeof fakeService>

const Listing = () => null

beforeEach(() => {
  // Clears the recorded calls, without which sheet() could return one from an earlier test.
  jest.clearAllMocks()
  openOutside.mockResolvedValue(true as never)
  signIn()
  service = fakeService({[REPORT]: {status: 201, body: {id: 42}}, [COMMENT]: {status: 201}})
  renderScreens({
    ArticleDetails: Listing,
    ReportAddComment,
    ReportWithComment,
    GenericSuccessModal,
  })
})

/**
 * The sheet asked for last. After an entry that opens a further menu, this is that menu.
 */
const sheet = () => jest.mocked(showActionSheet).mock.lastCall?.[0] as ActionSheetRequest
const labels = () => sheet().options.map(({label}) => label)

/** A reply may open a screen, which takes a few frames. */
const settled = (press: () => void) =>
  act(async () => {
    press()
    await wait(120)
  })

/**
 * Opens the menu for a route and presses the labels in turn, each in the sheet that the one before
 * it brought up. The id 7 is what gets reported.
 */
async function report(route: string, ...picks: string[]) {
  await act(async () => void store.dispatch(resourceReporter(route, {id: 7, userId: 8}, t)))
  for (const pick of picks) {
    // Fails here with the labels on offer, since the optional calls below would pass over a
    // missing one in silence.
    expect(labels()).toContain(pick)
    const option = sheet().options.find(({label}) => label === pick)
    await settled(() => option?.onPress?.())
  }
}

const front = () => navigationService.getCurrentRoute()?.name
const isThanked = () => waitFor(() => expect(front()).toBe('GenericSuccessModal'))
const bodies = (route: string) => Promise.all(service.sent(route).map((request) => request.json()))

// Each row has a route, the labels to press, and the type, reason and description expected in the
// request. In the first, "Food Safety" opens the safety menu and "Past use-by" sends 'safety' and
// 'use_by'. In the user row the help entry brings back the same menu, so "Block" can still be
// pressed after it.
test.each([
  ['article-free_product', ['Food Safety', 'Past use-by'], ['Article', 'safety', 'use_by']],
  ['article-free_food', ['Wrong category', 'This is non-food'], ['Article', 'section', 'product']],
  ['article-made_food', ['Wrong category', 'This is non-food'], ['Article', 'section', 'made_product']],
  ['article-borrow', ['Lending pets'], ['Article', 'prohibited', 'pets']],
  ['article-wanted_food', ['Against the rules / illegal'], ['Article', 'prohibited', 'prohibited']],
  ['article-sell_product', ['Forbidden item', 'Food (must be free)'], ['Article', 'forbidden-item', 'food']],
  ['user', ['Block', 'How Tavo blocks users 🔗', 'Block'], ['User', 'offensive', 'block']],
  ['story', ['Inappropriate / offensive', 'Test / joke listing'], ['Story', 'offensive', 'test']],
  ['comment', ['Sharing personal data'], ['Comment', 'safety', 'personal_data']],
  ['message', ['Block', 'Block'], ['Message', 'block', 'block']],
  ['message', ['Forbidden', 'Unresponsive', 'Block'], ['Message', 'forbidden', 'unresponsive']],
])('%s: %j is reported, and the user thanked', async (route, picks, [type, reason, description]) => {
  await report(route, ...picks)
  await isThanked()
  // Comparing the whole list also shows that just one report was sent.
  expect(await bodies(REPORT)).toEqual([{type, id: 7, reason, description}])
})

test('every entry of every menu leads somewhere, and the way out nowhere', async () => {
  // Stands in for real navigation, so that the loop stays where it is and a redirect still counts
  // as an effect.
  const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue()
  const effects = () =>
    [jest.mocked(showActionSheet), jest.mocked(alert), openOutside, navigate].reduce(
      (sum, {mock}) => sum + mock.calls.length,
      0,
    )
  for (const route of Object.keys(reportRoutes)) {
    store.dispatch(resourceReporter(route, {id: 7, userId: 8}, t))
    // Taken once for each route, because pressing an entry can replace the last sheet.
    const {options} = sheet()
    // Cancel has no onPress, so the loop below leaves it out.
    expect(options.at(-1)).toEqual({label: 'Cancel', cancel: true})
    for (const {label, onPress} of options.slice(0, -1)) {
      const earlier = effects()
      onPress?.()
      // Some effects come only after a request has been answered, hence the wait. Route and label
      // are compared as well, so that a failure names the entry.
      await waitFor(() => expect([route, label, effects() > earlier]).toEqual([route, label, true]))
    }
  }
  // The later tests need real navigation, and clearing mocks does not restore it.
  navigate.mockRestore()
})

test('a report that fails says so, thanks nobody, and can be made again', async () => {
  service.answer(REPORT, {status: 503})
  await report('article-borrow', 'Seems like a scam')
  await waitFor(() => expect(alert).toHaveBeenCalled())
  // The user is still on the listing, from where the same report then goes through.
  expect(front()).toBe('ArticleDetails')

  service.answer(REPORT, {status: 201, body: {id: 42}})
  await report('article-borrow', 'Seems like a scam')
  await isThanked()
})

const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Please give us more details'), text)
const press = (label: string) => settled(() => fireEvent.press(screen.getByRole('button', {name: label})))

test('"Other" asks for words, which stay until they have arrived', async () => {
  service.answer(COMMENT, {status: 500})
  await report('article-borrow', 'Other')
  await waitFor(() => expect(front()).toBe('ReportAddComment'))
  // A space alone does not count as a comment, so the button stays disabled.
  type(' ')
  expect(screen.getByRole('button', {name: 'Submit'})).toBeDisabled()
  type('It is not theirs')
  await press('Submit')
  await screen.findByText('Sorry, something went wrong. Please try again!')
  expect(screen.getByDisplayValue('It is not theirs')).toBeOnTheScreen()

  // Nothing is typed again before the second try, so the same words in both requests show that the
  // form kept them.
  service.answer(COMMENT, {status: 201})
  await press('Submit')
  await isThanked()
  expect(await bodies(COMMENT)).toEqual([{content: 'It is not theirs'}, {content: 'It is not theirs'}])
  // Going back from the thanks leads to the listing, not to the form.
  await settled(navigationService.back)
  await waitFor(() => expect(front()).toBe('ArticleDetails'))
})

test('an event is reported once, however often its comment has to be sent', async () => {
  service.answer(COMMENT, {status: 500})
  await settled(() => {
    redirectToReportWithComment({id: 7, type: 'Article', reason: 'event-problem', description: 'other'})
  })
  type('Nobody was there')
  await press('Submit')
  await screen.findByText('Sorry, something went wrong. Please try again!')

  service.answer(COMMENT, {status: 201})
  await press('Submit')
  await isThanked()
  // One report against two comments: the retry repeats only the comment. The id went in as a
  // number and arrives as text on this way in, unlike in the menu tests.
  expect(await bodies(REPORT)).toEqual([{type: 'Article', id: '7', reason: 'event-problem', description: 'other'}])
  expect(service.sent(COMMENT)).toHaveLength(2)
})
