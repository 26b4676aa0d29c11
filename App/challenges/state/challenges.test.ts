/*
 * Checks that the stored lists, totals, standings and points agree after goals are taken on,
 * completed or given up, also when answers arrive late or are refused. Most of the tests start
 * from withLists, which loads the offer and both of the user's lists, then change an answer of the
 * fake service and dispatch the next step. Results are read through the selectors that the screens
 * use. All tests share the one store, and signIn runs before each of them.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {readAccount} from '@/profiles/state/account'
import {getChallenge, getOwnChallenges, getStatus, getTotal, type ListedStatus, readChallenges} from './challenge'
import {setTopCard} from './choices'
import {completeChallenge} from './completeChallenge'
import {fetchChallenge, fetchChallenges, fetchMoreChallenges, fetchSimilarChallenges} from './fetchChallenges'
import {participate} from './participate'
import {deleteChallenge, fetchParticipation, fetchParticipationState, refreshParticipation} from './participation'

const OFFER = 'GET /api/v2/challenges'
const TO_DO = 'GET /api/v2/challenge/participation/state/incomplete'
const DONE = 'GET /api/v2/challenge/participation/state/completed'

/**
 * Both ends are included: range(2, 40) has 39 numbers.
 */
const range = (from: number, to: number) => Array.from({length: to - from + 1}, (_, index) => from + index)
/**
 * These records carry no helps, as in a shortened answer, and 7 participants, from which the first
 * test counts on.
 */
const challenges = (ids: readonly number[]) =>
  ids.map((id) => ({id, meta: {name: `Goal ${id}`, points: 20}, display: {colour: '#fff'}, participants: {total: 7}}))
const standing = (challenge_id: number, state: string) => ({challenge_id, state, points: 20})
/**
 * The total goes in a header, apart from the body, so it can be larger than the number of goals on
 * the page.
 */
const own = (ids: readonly number[], state: string, total = ids.length) => ({
  body: ids.map((id) => standing(id, state)),
  headers: {'x-total-count': String(total)},
})

const {dispatch, getState} = store
const offer = () => readChallenges(getState(), 'order')
const top = () => readChallenges(getState(), 'topCardId')
const list = (status: ListedStatus) => ({
  ids: getOwnChallenges(getState(), status).order,
  total: getTotal(getState(), status),
})

// The 100 points are the starting sum for the check on points in the first test.
beforeEach(() => signIn({activity: {points: {total: 100}}}))

/**
 * Starts with goals 1 to 3 on offer, 8 to do and 9 done. The given answers are spread last, so
 * they replace the defaults for the same request.
 */
async function withLists(answers: Parameters<typeof fakeService>[0] = {}) {
  const service = fakeService({
    [OFFER]: {body: challenges([1, 2, 3])},
    [TO_DO]: own([8], 'incomplete'),
    [DONE]: own([9], 'completed'),
    'POST /api/v2/challenges/1/participate': {status: 201, body: standing(1, 'incomplete')},
    'PUT /api/v2/challenges/8/completed': {body: standing(8, 'completed')},
    'DELETE /api/v2/challenges/8/participate': {body: {}},
    ...answers,
  })
  await Promise.all([
    dispatch(fetchChallenges()),
    dispatch(fetchParticipation('incomplete')),
    dispatch(fetchParticipation('completed')),
  ])
  return service
}

test('counts are right after every step, and a step taken twice counts once', async () => {
  await withLists()
  // The service accepts both requests, so it falls to the store to count the second one as nothing
  // new: the to-do total goes from 1 to 2 and the participants from 7 to 8.
  for (let time = 0; time < 2; time++) await dispatch(participate(1))
  expect(offer()).toEqual([2, 3])
  expect(list('incomplete')).toEqual({ids: [8, 1], total: 2})
  expect(getChallenge(getState(), 1)?.participants?.total).toBe(8)

  for (let time = 0; time < 2; time++) await dispatch(completeChallenge(8))
  expect(list('incomplete')).toEqual({ids: [1], total: 1})
  // A goal just completed goes to the front of this list, whereas one just taken on goes to the
  // end of the other.
  expect(list('completed')).toEqual({ids: [8, 9], total: 2})
  // 100 and once 20, although the goal was completed twice.
  expect(readAccount(getState(), 'activity', 'points', 'total')).toBe(120)
})

test('a list that was on its way when a goal was given up does not bring it back', async () => {
  const service = await withLists()
  // The promise runs its function at once, so deliver is the real resolver before anything calls
  // it.
  let deliver = () => {}
  const late = new Promise<void>((resolve) => {
    deliver = resolve
  })
  // The order makes the race: the refresh goes out first and is held back, the goal is given up
  // meanwhile, and then the old answer, which still names goal 8, is let through. Requests sent
  // after the change below get the empty list.
  service.answer(TO_DO, () => late.then(() => own([8], 'incomplete')))
  const refresh = dispatch(refreshParticipation('incomplete'))
  service.answer(TO_DO, own([], 'incomplete'))
  await dispatch(deleteChallenge(8))
  deliver()
  await refresh
  expect(list('incomplete')).toEqual({ids: [], total: 0})
  expect(getStatus(getState(), 8)).toBeUndefined()
})

test('an answer from before a goal was taken on does not take it off the list again', async () => {
  const service = await withLists()
  let deliver = () => {}
  const late = new Promise<void>((resolve) => {
    deliver = resolve
  })
  // The held answer says that goal 1 is not taken on, which was true when it was asked for. By the
  // time it arrives, participate has made it outdated, and it must not undo the newer state.
  service.answer('GET /api/v2/challenges/1/participate', () => late.then(() => ({status: 404, body: {}})))
  const asked = dispatch(fetchParticipationState(1))
  await dispatch(participate(1))
  deliver()
  await asked
  expect(list('incomplete')).toEqual({ids: [8, 1], total: 2})
})

test('what has been given up elsewhere leaves the list', async () => {
  const service = await withLists()
  // The fresh list names goal 4 and no longer 8. Goal 8 must lose its standing too, or getOffer
  // would go on leaving it out of the offer.
  service.answer(TO_DO, own([4], 'incomplete'))
  await dispatch(refreshParticipation('incomplete'))
  expect(list('incomplete')).toEqual({ids: [4], total: 1})
  expect(getStatus(getState(), 8)).toBeUndefined()
})

// Each row gives a name, the body of the refusal, the expected code and the expected warning. The
// limit 5 is read from the end of the second message, and 3 is used when there is none. The third
// row shows that a message merely beginning like the known one does not count as the limit; 0
// means no warning.
test.each([
  [
    'the limit',
    {challenge: ['too many incomplete', 'maximum-incomplete-challenges-5']},
    'TOO_MANY_INCOMPLETE_CHALLENGES',
    5,
  ],
  ['a limit without a number', {challenge: ['too many incomplete']}, 'TOO_MANY_INCOMPLETE_CHALLENGES', 3],
  ['something like it', {challenge: ['too many incomplete things']}, 'GENERIC_ERROR', 0],
  ['another reason', {errors: ['no']}, 'GENERIC_ERROR', 0],
])('%s refuses a goal and leaves it on offer', async (_, body, code, warning) => {
  await withLists({'POST /api/v2/challenges/1/participate': {status: 422, body}})
  // The promise is refused with the bare code, a string and not an Error, so toBe can compare it.
  await expect(dispatch(participate(1))).rejects.toBe(code)
  expect(readChallenges(getState(), 'incompleteLimitWarning')).toBe(warning)
  expect(offer()).toEqual([1, 2, 3])
  expect(list('incomplete').total).toBe(1)
})

// Taking on goal 1 moves the service's pages up by one. With 25 to a page, the first now holds 2
// to 26 and the second 27 to 40. Going straight on to page 2 would miss goal 26, so two calls are
// made, and both pages are needed for the full offer. The last page has 14 goals, fewer than 25,
// and so ends the list.
test('no goal is skipped between pages when some have been taken on', async () => {
  const service = await withLists({[OFFER]: {body: challenges(range(1, 25))}})
  await dispatch(participate(1))
  const left = range(2, 40)
  service.answer(OFFER, ({url}) => {
    const page = Number(new URL(url).searchParams.get('page'))
    return {body: challenges(left.slice((page - 1) * 25, page * 25))}
  })
  await dispatch(fetchMoreChallenges())
  await dispatch(fetchMoreChallenges())
  expect(offer()).toEqual(left)
  expect(readChallenges(getState(), 'hasMore')).toBe(false)
})

// Goal 2 is on top of an offer of 1, 2 and 3 before each refresh. A goal added at the end changes
// nothing, a new one at the front takes the top, and if goal 2 is missing the first of the new
// offer does.
test.each([
  ['stays while the offer begins as before', [1, 2, 3, 4], 2],
  ['makes way for something new', [7, 1, 2, 3], 7],
  ['makes way when it is gone', [1, 3], 1],
])('the card on top %s', async (_, ids, expected) => {
  const service = await withLists()
  dispatch(setTopCard(2))
  service.answer(OFFER, {body: challenges(ids)})
  await dispatch(fetchChallenges())
  expect(top()).toBe(expected)
})

// The full record comes first and the one without helps second, so a plain overwrite would lose
// them. The helps are kept as ids, hence [1] and not the object.
test('a goal keeps its helps when a shorter record of it arrives', async () => {
  const [goal] = challenges([5])
  const helps = [{id: 1, title: 'A big pot', image: 'pot.webp'}]
  fakeService({
    'GET /api/v2/challenges/5': {body: {...goal, helps}},
    'GET /api/v2/challenges/6/similar': {body: [goal]},
  })
  await dispatch(fetchChallenge(5))
  await dispatch(fetchSimilarChallenges(6))
  expect(getChallenge(getState(), 5)?.helps).toEqual([1])
  // Goal 6 was never loaded itself, so its record holds nothing but the ids of its similar goals.
  expect(getChallenge(getState(), 6)).toEqual({similar: [5]})
  // Clearing the cached data must take the goals with it.
  dispatch({type: ACTION_TYPES.CLEAN_CACHED_DATA})
  expect(getChallenge(getState(), 5)).toBeUndefined()
})
