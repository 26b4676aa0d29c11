/*
 * Checks how the impact screen words its figures, the length of membership and the shared message.
 * arrive signs a user in and prepares the reply, so it has to run before the screen is rendered.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {Share} from 'react-native'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {UserImpact} from './UserImpact'

// The screen is told that reduced motion is preferred.
jest.mock('@/platform/reducedMotion', () => ({prefersReducedMotion: () => true}))

const IMPACT = 'GET /api/v2/users/1/impact'
const HOUR = 3_600_000

function arrive(country: string, impact: object, hours = 36) {
  signIn({location: {country}})
  const total = {articles: {offered: 0, received: 0}, distinct_user_interactions: 4.4, impact}
  // The age counts back from now. 36 hours are a day and a half and read as 2 days, while 0 hours
  // still read as 1 day.
  const created_at = new Date(Date.now() - hours * HOUR).toISOString()
  return fakeService({[IMPACT]: {body: {created_at, total}}})
}

// Money comes in pence, as a number or a string: 250 reads £2.50, and '12345' reads £123 without
// its pence. Water is rounded to 1,235, then shortened to 25k and 1.3M. The null in the last row
// means that no money line may appear at all.
test.each([
  ['France', {water: 1234.6, money_saved: 250}, ['1,235', '£2.50']],
  ['France', {water: 25_400, money_saved: '12345'}, ['25k', '£123']],
  ['Jersey', {water: 1_250_000, money_saved: 0}, ['1.3M', '£0']],
  ['France', {meals: 7.6, money_saved: 0}, ['8', null]],
])('what was saved reads well: %s, %o', async (country, impact, [figure, money]) => {
  arrive(country, impact)
  await renderScreens({UserImpact})
  expect(await screen.findByText(String(figure))).toBeOnTheScreen()
  if (money) expect(screen.getByText(money)).toBeOnTheScreen()
  else expect(screen.queryByText('Money saved')).toBeNull()
  expect(screen.getByText('You’ve been a Tavo-er for 2 days!')).toBeOnTheScreen()
})

test('people share how much water they have saved', async () => {
  const open = jest.spyOn(Share, 'share').mockResolvedValue({action: Share.dismissedAction, activityType: undefined})
  arrive('France', {water: 1234.6}, 0)
  await renderScreens({UserImpact})
  await screen.findByText('1,235')
  expect(screen.getByText('You’ve been a Tavo-er for 1 day!')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Share your impact now'))
  await waitFor(() => expect(open).toHaveBeenCalled())
  // The message has the rounded figure without the separator that the screen shows: 1235, not
  // 1,235.
  expect(open.mock.calls[0]?.[0]).toMatchObject({message: expect.stringContaining('saved 1235 litres')})
})
