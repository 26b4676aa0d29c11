/*
 * Runs the goal screens against the real store and a fake service, and checks what the user sees,
 * what is sent and which events are recorded. The first test swipes through the deck with a
 * refused request in between; the second opens the links of one goal. The tracking module is
 * imported for its side effects alone.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {recordedEvents} from '@/analytics/recorder'
import '@/analytics/signedInTracking'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {alert} from '@/platform/alert'
import {openUrl} from '@/platform/urlOpener'
import {closeChallengesIntroduction} from '../state/choices'
import {ChallengeDetail} from './ChallengeDetail'
import {Challenges} from './Challenges'

// Jest lifts these mocks above the imports, so the screens get them from the start. The mocked
// alert and openUrl also let the tests count and read the calls.
jest.mock('@/platform/alert', () => ({alert: jest.fn()}))
jest.mock('@/platform/inAppBrowser', () => ({isAvailable: async () => false}))
jest.mock('@/platform/urlOpener', () => ({openUrl: jest.fn(async () => undefined)}))
jest.mock('@/platform/reducedMotion', () => ({prefersReducedMotion: () => true}))

const JOIN = 'POST /api/v2/challenges/1/participate'
const goal = (id: number) => ({
  id,
  meta: {name: `Goal ${id}`, points: 20},
  display: {colour: '#fff', image: 'goal.webp'},
})
/**
 * Nothing is measured in a test, so the deck is told its size by hand.
 */
const layout = {nativeEvent: {layout: {x: 0, y: 0, width: 350, height: 600, top: 50, left: 20}}}

test('a goal that could not be taken on is back on top, and the next try counts', async () => {
  signIn()
  const service = fakeService({
    'GET /api/v2/challenges': {body: [1, 2, 3, 4].map(goal)},
    'GET /api/v2/challenge/participation/state/incomplete': {body: [], headers: {'x-total-count': '0'}},
    [JOIN]: {status: 503},
  })
  store.dispatch(closeChallengesIntroduction())
  renderScreens({Challenges})
  fireEvent(await screen.findByTestId('deck'), 'layout', layout)
  // Looked up anew on each call, since the card on top changes between the steps.
  const pile = () => screen.getByTestId('pile')
  const swipe = (actionName: string) => fireEvent(pile(), 'accessibilityAction', {nativeEvent: {actionName}})

  // Goal 2 is on top before the service has answered. The 503 then brings the alert, and goal 1
  // returns.
  swipe('takeOn')
  expect(pile()).toHaveProp('accessibilityLabel', 'Goal 2')
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1))
  expect(pile()).toHaveProp('accessibilityLabel', 'Goal 1')
  service.answer(JOIN, {status: 201, body: {challenge_id: 1, state: 'incomplete', points: 20}})
  // Takes on goal 1 and skips goal 2, which leaves goal 3 on top.
  swipe('takeOn')
  swipe('skip')
  // Lets the pending answers come in, so that a late rollback would show in the checks below.
  await act(async () => {})
  expect(pile()).toHaveProp('accessibilityLabel', 'Goal 3')
  // One request was refused and one accepted; the skip sends none.
  expect(service.sent(JOIN)).toHaveLength(2)
})

test('a goal leads to shops and to further reading, and one similar goal alone is not shown', async () => {
  signIn()
  const whole = {
    ...goal(5),
    helps: [{id: 1, title: 'A big pot', image: 'pot.webp'}],
    references: [{id: 2, title: 'All about soup', url: 'https://soup.example/'}],
    affiliates: [{id: 3, title: 'A ladle', description: 'Ladles & Co', url: 'https://ladles.example/'}],
  }
  // The 404 says that the user has not taken this goal on.
  fakeService({
    'GET /api/v2/challenges/5': {body: whole},
    'GET /api/v2/challenges/5/participate': {status: 404},
    'GET /api/v2/challenges/5/similar': {body: [goal(6)]},
  })
  renderScreens({ChallengeDetail}, {id: '5'})
  fireEvent.press(await screen.findByText('Buy'))
  fireEvent.press(screen.getByText('All about soup'))
  // Both links open asynchronously and in no promised order, so the addresses are sorted before
  // they are compared.
  await waitFor(() =>
    expect(
      jest
        .mocked(openUrl)
        .mock.calls.map(([url]) => url)
        .toSorted(),
    ).toEqual(['https://ladles.example/', 'https://soup.example/']),
  )
  const properties = {challenge_id: 5, link_id: 3, link_url: 'https://ladles.example/'}
  expect(recordedEvents()).toContainEqual(
    expect.objectContaining({name: 'CHALLENGE_PURCHASE', properties: expect.objectContaining(properties)}),
  )
  expect(screen.getByText('A big pot')).toBeOnTheScreen()
  // The service did send goal 6, but one similar goal does not earn the heading. queryByText gives
  // null where getByText would throw.
  expect(screen.queryByText('More goals like this')).toBeNull()
})
