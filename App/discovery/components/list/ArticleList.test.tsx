/*
 * Renders the browse list against a fake service and checks what a user sees of it: refreshed
 * listings, banners and the sheets behind labels. Each test signs in with a home first, because
 * the list is only asked for once home is known, and sets the service's answer before it renders.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {remoteConfigClient} from '@/platform/remoteConfigClient'
import {ArticleList} from './ArticleList'

/**
 * Names the method and path without a query, so a plain answer serves requests for near and
 * further listings alike.
 */
const SEARCH = 'GET /api/v2/articles/search'

test('pulling the list down brings what has been added since', async () => {
  signIn({notifications: {home: {latitude: 51.5, longitude: -0.1}}})
  const bread = {id: 1, title: 'Sourdough loaf', status: 'active'}
  const service = fakeService({[SEARCH]: {body: [bread]}})
  await renderScreens({Browse: ArticleList})
  await screen.findByText('Sourdough loaf')
  // The new answer has to be in place before the pull, because the refresh asks at once.
  service.answer(SEARCH, {body: [{id: 2, title: 'Apple pie', status: 'active'}, bread]})
  fireEvent(screen.getByTestId('flatlist'), 'refresh')
  expect(await screen.findByText('Apple pie')).toBeOnTheScreen()
})

test('what the app has to say takes its place before the listings, or waits for the next list', async () => {
  signIn({location: {nearby_closer_count: 3}, notifications: {home: {latitude: 51.5, longitude: -0.1}}})
  fakeService({[SEARCH]: {body: [{id: 1, title: 'Sourdough loaf', status: 'active'}]}})
  const first = await renderScreens({Browse: ArticleList})
  await screen.findByText('Sourdough loaf')
  // The listings already stand on the screen here, so a banner that came now would push them down.
  act(() => store.dispatch({type: ACTION_TYPES.APP_OPEN_EVENT, payload: {count: 1}}))
  expect(screen.queryByText('Your neighbourhood')).toBeNull()
  // The store outlives the unmounted screen, so the second list starts with the event already
  // counted.
  first.unmount()
  await renderScreens({Browse: ArticleList})
  expect(await screen.findByText('Your neighbourhood')).toBeOnTheScreen()
})

// Each row holds a label, words from its sheet and the details that give a listing that label. The
// expiry lies one hour (3,600,000 ms) after this file is loaded.
test.each([
  ['Rescue me', 'Save it from the bin', {expiry: new Date(Date.now() + 3_600_000).toISOString()}],
  ['Lucky dip', /surprise bag/, {tags: ['public-lucky-dip']}],
])('the label "%s" explains itself, until its sheet is closed', async (label, words, details) => {
  // Every other flag reads as false during this test.
  jest.spyOn(remoteConfigClient, 'getBoolean').mockImplementation((key) => key === 'show_expiring_soon_labels')
  signIn({notifications: {home: {latitude: 51.5, longitude: -0.1}}})
  fakeService({[SEARCH]: {body: [{id: 1, title: 'Sourdough loaf', section: 'food', status: 'active', ...details}]}})
  await renderScreens({Browse: ArticleList})
  fireEvent.press(await screen.findByText(label))
  expect(await screen.findByText(words)).toBeOnTheScreen()
  // The name alone does not tell which button belongs to the sheet, so all of them are pressed.
  for (const control of screen.getAllByRole('button', {name: 'Close'})) fireEvent.press(control)
  await waitFor(() => expect(screen.queryByText(words)).toBeNull())
})
