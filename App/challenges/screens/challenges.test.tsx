import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {alert} from '@/platform/alert'
import {closeChallengesIntroduction} from '../state/choices'
import {Challenges} from './Challenges'

jest.mock('@/platform/alert', () => ({alert: jest.fn()}))
jest.mock('@/platform/reducedMotion', () => ({prefersReducedMotion: () => true}))

const JOIN = 'POST /api/v2/challenges/1/participate'
const goal = (id: number) => ({
  id,
  meta: {name: `Goal ${id}`, points: 20},
  display: {colour: '#fff', image: 'goal.webp'},
})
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
  const pile = () => screen.getByTestId('pile')
  const swipe = (actionName: string) => fireEvent(pile(), 'accessibilityAction', {nativeEvent: {actionName}})

  swipe('takeOn')
  expect(pile()).toHaveProp('accessibilityLabel', 'Goal 2')
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1))
  expect(pile()).toHaveProp('accessibilityLabel', 'Goal 1')
  service.answer(JOIN, {status: 201, body: {challenge_id: 1, state: 'incomplete', points: 20}})
  swipe('takeOn')
  swipe('skip')
  await act(async () => {})
  expect(pile()).toHaveProp('accessibilityLabel', 'Goal 3')
  expect(service.sent(JOIN)).toHaveLength(2)
})
