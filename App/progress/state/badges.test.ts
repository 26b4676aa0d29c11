/*
 * Runs the badge thunks against the real store with a fake service and reads the results back
 * through the selectors. The tests cover paging, replies that come too late, repeated loads and
 * lists that shrink. Each test signs in first.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {getUserBadges, readBadges} from './badges'
import {fetchAchievableBadges, fetchBadge, fetchBadges, fetchUserBadges} from './fetchBadges'

/**
 * Written as the service sends it, with underscores in the names, so the tests also cover the
 * change to camel case.
 */
const badge = (id: number, earnedCount = 0) => ({
  id,
  name: `Badge ${id}`,
  earned: {action_button: [{label: 'Tell a friend'}], social_share_content: 'Look!'},
  display: {unearned_image: 'grey.webp'},
  user: {earned_count: earnedCount},
})
/**
 * Both ends are included: range(25, 30) gives six ids.
 */
const range = (from: number, to: number) => Array.from({length: to - from + 1}, (_, index) => from + index)
/**
 * The totals travel in the headers, apart from the badges in the body.
 */
const counts = (total: number, achievable = 0) => ({
  'x-badge-count': String(total),
  'x-badge-achievable-count': String(achievable),
})

beforeEach(() => signIn())

test('somebody’s badges arrive page by page, and the first page again keeps what follows it', async () => {
  const OF_MEI = 'GET /api/v2/badges/user/7'
  const service = fakeService({[OF_MEI]: {body: range(1, 25), headers: counts(30)}})
  await store.dispatch(fetchUserBadges(7))
  // 25 of 30 have arrived, so more are to come.
  expect(getUserBadges(store.getState(), 7)).toMatchObject({hasMore: true, total: 30})
  // The second page begins with 25, which the first page already had. It must appear once in the
  // joined list.
  service.answer(OF_MEI, {body: range(25, 30), headers: counts(30)})
  await store.dispatch(fetchUserBadges(7, 2))
  expect(getUserBadges(store.getState(), 7)).toMatchObject({order: range(1, 30), hasMore: false})
  // A new badge 40 has pushed the others down. The fresh first page replaces the old one, so 1
  // drops out, while 26 to 30 from the second page stay behind it.
  service.answer(OF_MEI, {body: [40, ...range(2, 25)], headers: counts(30)})
  await store.dispatch(fetchUserBadges(7))
  expect(getUserBadges(store.getState(), 7).order).toEqual([40, ...range(2, 30)])
})

test('once a badge has been earned, that is remembered until somebody else signs in', async () => {
  const OWN = 'GET /api/v2/badges'
  const account = () => readBadges(store.getState(), 'account')
  const service = fakeService({[OWN]: {body: [badge(1), badge(2)], headers: counts(0, 2)}})
  await store.dispatch(fetchBadges())
  expect(account()).toMatchObject({hasEarned: false, total: 0, totalAchievable: 2})
  service.answer(OWN, {body: [badge(1, 1), badge(2)], headers: counts(1, 2)})
  await store.dispatch(fetchBadges())
  expect(account()).toMatchObject({hasEarned: true, total: 1, earnedAchievable: {order: [1, 2]}})

  // The request starts before the data is cleared and is answered afterwards. Its reply belongs to
  // the earlier user and must change nothing.
  const late = store.dispatch(fetchBadges())
  store.dispatch({type: ACTION_TYPES.CLEAN_CACHED_DATA})
  await late
  expect(account()).toMatchObject({hasEarned: false, total: 0, earnedAchievable: {order: []}})
})

test('a badge loaded again does not gain its buttons twice', async () => {
  fakeService({'GET /api/v2/badges/3': {body: badge(3)}})
  await store.dispatch(fetchBadge(3))
  await store.dispatch(fetchBadge(3))
  // The button list must hold one entry after two loads: the new list replaces the old one and is
  // not merged into it.
  expect(readBadges(store.getState(), 'items', 3)).toMatchObject({
    earned: {actionButton: [{label: 'Tell a friend'}], socialShareContent: 'Look!'},
    display: {unearnedImage: 'grey.webp'},
    user: {earnedCount: 0},
  })
})

test('badges that can no longer be earned leave their list', async () => {
  const service = fakeService({'GET /api/v2/badges/advertisable': {body: [4, 5, 6]}})
  await store.dispatch(fetchAchievableBadges())
  service.answer('GET /api/v2/badges/advertisable', {body: [6]})
  await store.dispatch(fetchAchievableBadges())
  // This list is replaced as a whole, so 4 and 5 go although their records were loaded before.
  expect(readBadges(store.getState(), 'account', 'achievable').order).toEqual([6])
})
