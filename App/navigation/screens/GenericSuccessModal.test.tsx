/*
 * Opens the success screen through the same redirect as the app, presses its buttons and checks
 * where the navigation ends up. Two stub screens serve as destinations, so a route's name tells
 * the outcome. Failing requests are played by a fake service.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {Alert, Text} from 'react-native'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {type SuccessModalParams, successModalType} from '@/ui/success/successModalType'
import {navigationService} from '../navigationService'
import {redirectToSuccessModal} from '../redirects/modals'
import {GenericSuccessModal} from './GenericSuccessModal'

// This replaces the whole module, so anything but Animation imported from it would be undefined in
// these tests.
jest.mock('@/platform/animation', () => ({Animation: () => null}))

/**
 * The keys handed to renderScreens become route names, so the stubs must be called what the app
 * calls its routes.
 */
const Home = () => <Text>home</Text>
const Messages = () => <Text>thread</Text>

/**
 * The screens must be rendered before the redirect, which needs a navigator to act on. The async
 * act lets the resulting updates finish before the test looks at the screen.
 */
async function confirm(params: SuccessModalParams) {
  renderScreens({Home, Messages, GenericSuccessModal})
  await act(async () => void redirectToSuccessModal(params))
}

const route = () => navigationService.getCurrentRoute()?.name

beforeEach(() => signIn())

// These three types need no meta and share the plain button that closes the screen.
test.each([
  [successModalType.STORY_CREATE, /contributing to the Tavo Community/],
  [successModalType.REPORT_CREATE, 'Thank you'],
  [successModalType.VERIFICATION_SMS, /verified/],
])('%s is confirmed until the user is done', async (type, title) => {
  await confirm({type})
  expect(screen.getByText(title)).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Done'))
  await waitFor(() => expect(route()).toBe('Home'))
})

test('joining a group chat leads to its thread, which stays in front', async () => {
  await confirm({type: successModalType.CONVERSATION_INVITE_ACCEPT, meta: {conversationId: 77}})
  fireEvent.press(screen.getByText('Go to group chat'))
  await waitFor(() =>
    expect(navigationService.getCurrentRoute()).toMatchObject({name: 'Messages', params: {conversationId: 77}}),
  )
})

test('a listing that waits is announced for later', async () => {
  // 600,000 ms ahead is the 10 minutes that the text must name.
  const goesLiveAt = new Date(Date.now() + 600_000).toISOString()
  await confirm({type: successModalType.ARTICLE_CREATE, meta: {id: 12, title: 'Apples', goesLiveAt}})
  expect(screen.getByText('“Apples” is saved!')).toBeOnTheScreen()
  expect(screen.getByText(/live in 10 minutes/)).toBeOnTheScreen()
})

test('a copy that fails says so and can be tried again', async () => {
  const showAlert = jest.spyOn(Alert, 'alert').mockReturnValue()
  const service = fakeService({'POST /api/v2/articles/12/clone': {status: 500, body: {}}})
  await confirm({type: successModalType.ARTICLE_CREATE, meta: {id: 12, title: 'Apples'}})
  expect(screen.getByText('“Apples” is live!')).toBeOnTheScreen()

  // The alert's count adds up over both rounds, so waiting for 1 and then 2 proves that each press
  // failed visibly and that the button worked again.
  for (const presses of [1, 2]) {
    fireEvent.press(screen.getByText('Copy listing'))
    await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(presses))
  }
  expect(service.sent('POST /api/v2/articles/12/clone')).toHaveLength(2)
  expect(route()).toBe('GenericSuccessModal')
})

test('a claimed challenge closes its celebration, also when the counts cannot be read', async () => {
  fakeService({'PUT /api/v2/challenges/5/completed': {body: {challenge_id: 5, state: 'completed', points: 20}}})
  await confirm({type: successModalType.CHALLENGE_COMPLETE, meta: {id: 5}})
  // The query returns null for a missing element, where getByLabelText would throw.
  expect(screen.queryByLabelText('Close')).toBeNull()
  fireEvent.press(screen.getByText('Claim now'))
  await waitFor(() => expect(route()).toBe('Home'))
})
