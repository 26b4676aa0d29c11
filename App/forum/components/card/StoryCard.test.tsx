/*
 * Renders `StoryCard` with an empty store and a fake service, so that the card has to load its own
 * story. The tests cover the load, the press that opens the post, and the button that depends on
 * who is signed in.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {recordedEvents} from '@/analytics/recorder'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {StoryCard} from './StoryCard'

const STORY = 'GET /api/v2/feed/community/7'
const CATEGORY = 'GET /api/v2/feed/categories/2'

const story = {id: 7, content: 'Keith is visiting', category_id: 2, user_id: 5, comments: 0}

// The account has id 1, so a story with `user_id` 1 is the user's own and one with 5 is not.
beforeEach(() => signIn({id: 1}))

test('a story that the store lacks is loaded, and opens at a press on its link', async () => {
  // Keeps the press from really navigating, as only the card is rendered here.
  const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation()
  const link = {url: 'https://cats.example', label: 'Cats'}
  const service = fakeService({[STORY]: {body: {...story, link}}, [CATEGORY]: {body: {id: 2, name: 'Pets'}}})
  renderApp(<StoryCard id={7} />)
  await screen.findByText('Keith is visiting')
  await screen.findByText('Pets')
  expect(screen.getByText('No comments')).toBeOnTheScreen()
  expect(service.sent(STORY)).toHaveLength(1)

  // The card ignores its link, so a press on the address reaches the card and opens the post, not
  // the website.
  fireEvent.press(screen.getByText('https://cats.example'))
  expect(navigate).toHaveBeenCalledWith('StoryDetail', {id: 7})
  // The category is recorded by name, which is why the test waits for 'Pets' before it presses.
  const properties = {feed_category: 'Pets', comment_count: 0}
  expect(recordedEvents()).toContainEqual({provider: 'mixpanel', name: 'NAVIGATE_FEED_POST', properties})
})

test.each([
  ['its author may delete', 1, 'Delete post'],
  ['others may report', 5, 'Report post'],
])('a story that %s', async (_, user_id, label) => {
  fakeService({[STORY]: {body: {...story, user_id}}})
  renderApp(<StoryCard id={7} />)
  expect(await screen.findByRole('button', {name: label})).toBeOnTheScreen()
})
