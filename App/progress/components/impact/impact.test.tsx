/*
 * Renders the joining line and the activity chart together for one person, against a faked
 * service, to check the figures and that both share a single request.
 */
import {screen} from '@testing-library/react-native'
import {View} from 'react-native'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {TotalActivity} from './TotalActivity'
import {TotalDays} from './TotalDays'

const IMPACT = 'GET /api/v2/users/7/impact'
const DAY = 86_400_000

test('all that shows what somebody has shared asks for it once, and counts nothing below zero', async () => {
  signIn({})
  const service = fakeService({
    [IMPACT]: {
      body: {
        created_at: new Date(Date.now() - 35 * DAY).toISOString(),
        total: {articles: {offered: -2, received: 4}, distinct_user_interactions: 1},
      },
    },
  })
  await renderApp(
    <View>
      <TotalDays userId={7} />
      <TotalActivity userId={7} inPublicProfile />
    </View>,
  )
  // Waiting comes first, because the `getBy` checks after it look once and don't wait for the
  // reply.
  expect(await screen.findByText('1 month ago')).toBeOnTheScreen()
  expect(screen.getByText('0')).toBeOnTheScreen()
  // The 4 stands in the sum and in the bar for what was received. Had the -2 been counted, the sum
  // would be 2.
  expect(screen.getAllByText('4')).toHaveLength(2)
  expect(screen.getByText('Shared with 1 Tavo-er')).toBeOnTheScreen()
  // `TotalDays` and the `SharedWith` inside the chart both call `useUserImpact`, so two callers
  // must end in one request.
  expect(service.sent(IMPACT)).toHaveLength(1)
})
