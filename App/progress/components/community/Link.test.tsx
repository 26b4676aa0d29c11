/*
 * Checks who gets the invitation, what it says and where it leads, with the real store and a faked
 * service. Each test first sets up the account through `arrive`, then fakes the reply, and only
 * then renders, because the component may ask for its figures as soon as it is mounted. `Link`
 * stands in for the Browse screen, so that navigation and focus work as they do in the app.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {Link} from './Link'

const IMPACT = 'GET /api/v2/users/community-impact'
const saved = {meals: 1, water: 2, money_saved: 3}
const reply = (articles: number) => ({
  body: {seven_days: {articles, impact: saved}, total: {articles, impact: saved}},
})

const CommunityImpact = () => <Text>The community</Text>

/**
 * A negative `appOpen` dispatches nothing, so that case covers an account whose starts have not
 * been counted yet. By default there are three neighbours and no earlier starts, which is enough
 * to be invited.
 */
function arrive({neighbours = 3, appOpen = 0}: {neighbours?: number | string; appOpen?: number}) {
  signIn({location: {nearby_closer_count: neighbours}})
  if (appOpen >= 0) store.dispatch({type: ACTION_TYPES.APP_OPEN_EVENT, payload: {count: appOpen}})
}

// The rows sit on both sides of the limit: 10 starts still invite, 11 no longer do. A neighbour
// count of zero, or one that isn't a number, keeps the invitation away.
test.each([
  [{appOpen: 0}, true],
  [{appOpen: 10}, true],
  [{appOpen: 11}, false],
  [{appOpen: -1}, false],
  [{neighbours: 0}, false],
  [{neighbours: 'many'}, false],
])('only newcomers with neighbours are invited: %o, %s', async (account, isInvited) => {
  arrive(account)
  fakeService({[IMPACT]: reply(9)})
  await renderScreens({Browse: Link, CommunityImpact})
  // Lets the figures arrive.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)))
  // `queryAllByText` gives an empty list where `getByText` would throw, so one line can check both
  // outcomes.
  expect(screen.queryAllByText('Your neighbourhood')).toHaveLength(isInvited ? 1 : 0)
})

test('the invitation tells of many listings, and leads to the neighbourhood', async () => {
  arrive({neighbours: 1})
  // Ten is the smallest count for which the line about listings is drawn.
  const service = fakeService({[IMPACT]: reply(10)})
  await renderScreens({Browse: Link, CommunityImpact})
  expect(screen.getByText('1 neighbour near you!')).toBeOnTheScreen()
  fireEvent.press(await screen.findByText('They shared 10 listings last month'))
  expect(await screen.findByText('The community')).toBeOnTheScreen()
  // The first drawing and the focus event can both start a load, yet only one request may go out.
  expect(service.sent(IMPACT)).toHaveLength(1)
})
