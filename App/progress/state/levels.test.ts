/*
 * Tests the arithmetic of levels on plain data first, then the loading of levels and rules through
 * the real store with a fake service. The later tests answer the same address several times, as
 * what matters there is how a new reply meets what is already kept.
 */
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {hasLeveledUp} from './checkLevelUp'
import {fetchPointsCalculators} from './fetchPointsCalculators'
import {fetchUserLevels} from './fetchUserLevels'
import {calculateBuffer, getLevelIdByPoints, getUserLevels, isMaxLevel, readLevels, sortLevels} from './levels'

const LEVELS = 'GET /api/v2/user_levels'
const level = (points: number) => ({
  points,
  title: `from ${points}`,
  names: {en: `From ${points}`},
  images: {icon: 'icon.webp', level_indicator: 'flag.webp'},
})
/**
 * Out of order, so that the places "0" to "2" can only come from sorting.
 */
const ladder = [500, 0, 100].map(level)
const known = sortLevels(ladder)

test.each([
  [undefined, '0'],
  [0, '0'],
  [99, '0'],
  [100, '1'],
  [10_000, '2'],
])('%s points reach level %s', (points, id) => expect(getLevelIdByPoints(known, points)).toBe(id))

test('whoever lacks the points for the lowest level stands on it, and without levels nobody stands anywhere', () => {
  expect(getLevelIdByPoints(sortLevels([level(50)]), 10)).toBe('0')
  expect(getLevelIdByPoints({}, 10)).toBeUndefined()
})

// Compared as text, "10" would come before "2", which shows only with more than ten levels.
test('the tenth level lies above the second', () => {
  const many = sortLevels(Array.from({length: 11}, (_, index) => level(index * 10)))
  expect(getLevelIdByPoints(many, 1000)).toBe('10')
  expect(isMaxLevel(many, '10')).toBe(true)
  expect(isMaxLevel(many, '9')).toBe(false)
})

// One per cent of 200 is 2, and the excess must stay below that: 201 passes and 202 does not. A
// threshold of 0 leaves no room at all, so even 0 points fail.
test.each([
  [200, 199, false],
  [200, 200, true],
  [200, 201, true],
  [200, 202, false],
  [0, 0, false],
])('a threshold of %s is only just reached with %s points: %s', (threshold, points, isJust) => {
  expect(calculateBuffer(threshold, points)).toBe(isJust)
})

// From 90 to 600 skips a level and is still one step, while 120 and 490 both lie on level "1".
test.each([
  [90, 120, true],
  [90, 600, true],
  [120, 490, false],
  [120, 90, false],
  [100, 100, false],
  [undefined, 600, false],
  [90, undefined, false],
])('going from %s to %s points is a step up: %s', (previous, latest, isStep) => {
  expect(hasLeveledUp(previous, latest, known)).toBe(isStep)
  // Without levels both ids are undefined and count as 0, so nothing is a step up.
  expect(hasLeveledUp(previous, latest, {})).toBe(false)
})

test('levels come once for all who ask, a failure keeps them, and a new ladder takes the place of the old one', async () => {
  const service = fakeService({[LEVELS]: {body: ladder}})
  signIn()
  const fetchThem = () => store.dispatch(fetchUserLevels())
  // The second call comes before the first has settled, so it gets the same promise.
  await Promise.all([fetchThem(), fetchThem()])
  expect(service.sent(LEVELS)).toHaveLength(1)
  expect(getUserLevels(store.getState())).toMatchObject({2: {points: 500, images: {levelIndicator: 'flag.webp'}}})

  // This level has no `images`, which `sortLevels` takes apart, so the reply cannot be stored and
  // the load is marked as failed.
  service.answer(LEVELS, {body: [{points: 5}]})
  await expect(fetchThem()).rejects.toThrow()
  // Both flags hold together: `hasLoaded` stays from the first reply, `hasFailed` tells of the
  // latest attempt.
  expect(readLevels(store.getState(), 'userLevels')).toMatchObject({hasLoaded: true, hasFailed: true})
  expect(Object.keys(getUserLevels(store.getState()))).toHaveLength(3)

  // Leaves the thresholds 0 and 100. Place "2" has to vanish, which it would not if the new levels
  // were merged into the old ones.
  service.answer(LEVELS, {body: ladder.slice(1)})
  await fetchThem()
  expect(Object.keys(getUserLevels(store.getState()))).toEqual(['0', '1'])
})

test('a rule that the service gives up goes, while groups that it leaves out stay', async () => {
  const rule = (title: string) => ({title, points: 5, priority: 1})
  const group = (id: number, ...rules: string[]) => ({id, title: 'offered', priority: 1, calculators: rules.map(rule)})
  const RULES = 'GET /api/v2/user/points/calculators'
  const service = fakeService({[RULES]: {body: [group(7, 'give', 'take'), group(8, 'rate')]}})
  signIn()
  await store.dispatch(fetchPointsCalculators())
  // Group 8 is missing from this reply and stays, whereas the rules of group 7 are replaced as a
  // whole list, so "take" goes.
  service.answer(RULES, {body: [group(7, 'give')]})
  await store.dispatch(fetchPointsCalculators())
  const groups = Object.values(readLevels(store.getState(), 'pointsCalculators', 'items'))
  expect(groups.map(({calculators}) => calculators.map(({title}) => title))).toEqual([['give'], ['rate']])
})
