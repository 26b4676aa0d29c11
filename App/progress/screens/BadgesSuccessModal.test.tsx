/*
 * Renders the modal against the real store, with badges 1 to 5 already in it. The first test
 * covers subtitle, number of badges drawn and shared message, the second the loading of badges
 * that are not in the store.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {Share} from 'react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {BadgesSuccessModal} from './BadgesSuccessModal'

/**
 * Only badge 1 carries a message of its own, so the others must fall back on the general one.
 */
const badge = (id: number) => ({id, name: `Badge ${id}`, earned: {social_share_content: id === 1 ? 'I did it!' : ''}})

beforeEach(() => {
  signIn()
  act(() => void store.dispatch({type: ACTION_TYPES.BADGE_LIST_FETCH_SUCCESS, payload: [1, 2, 3, 4, 5].map(badge)}))
})

// The last row passes the ids as strings, as a route may, and five of them where only four are
// drawn.
test.each([
  [[1], 'You unlocked this badge', 1, 'I did it!'],
  [[2], 'You unlocked this badge', 1, expect.stringContaining('I just unlocked badges')],
  [['1', '2', '3', '4', '5'], 'You unlocked these badges', 4, expect.stringContaining('I just unlocked badges')],
])('new badges %j: %s', async (badgeIds, subtitle, shown, message) => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({action: 'sharedAction', activityType: undefined})
  renderScreens({BadgesSuccessModal}, {badgeIds})
  expect(screen.getByText(subtitle)).toBeOnTheScreen()
  expect(screen.getAllByText(/^Badge \d$/)).toHaveLength(shown)
  fireEvent.press(screen.getByRole('button', {name: 'Share listing'}))
  await waitFor(() => expect(share.mock.lastCall?.[0]).toMatchObject({message}))
})

test('badges that the device does not know yet come in one request', async () => {
  // The ids are given as 7, 6 but asked for in ascending order, so the path must read 6,7.
  const NEW = 'GET /api/v2/badges/list/6,7'
  const service = fakeService({[NEW]: {body: [badge(6), badge(7)]}})
  renderScreens({BadgesSuccessModal}, {badgeIds: [7, 6]})
  expect(await screen.findByText('Badge 7')).toBeOnTheScreen()
  expect(service.sent(NEW)).toHaveLength(1)
})
