/*
 * Runs the zooming and loading of the map's listings against a real store, with a fake service and
 * fake timers. The map itself is a bare object whose `animateToRegion` records its calls, so each
 * test compares what the store holds with how often the map was told to move. The cases turn on
 * timing: overlapping zooms, replies in the wrong order, and a move made while a reply is still
 * awaited.
 */
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {SceneView} from '@/listing/state/kinds'
import {setSectionsView} from '../state/setSectionsView'
import {getArticlePoints, getArticlesMap, setMapFocusLocation} from './articlesMapState'
import {showArticles, zoomArticlesMap} from './zoomArticlesMap'

const centre = {latitude: 51.5, longitude: -0.1}
const hasChanged = () => getArticlesMap(store.getState()).regionChanged === true

beforeEach(() => {
  jest.useFakeTimers()
})

test('the map takes none of its own moves for the user’s, also while several zooms overlap', () => {
  const map = {animateToRegion: jest.fn()}
  zoomArticlesMap(map, centre, undefined, store.dispatch)
  jest.advanceTimersByTime(1500)
  zoomArticlesMap(map, centre, {latitude: 51.53, longitude: -0.16}, store.dispatch)
  // Now 2500 ms have passed since the first zoom but only 1000 since the second. The first has
  // ended, yet the lock must hold for the second, so the new focus does not count as a move.
  jest.advanceTimersByTime(1000)
  store.dispatch(setMapFocusLocation(centre))
  expect(hasChanged()).toBe(false)

  jest.advanceTimersByTime(1000)
  store.dispatch(setMapFocusLocation(centre))
  expect(hasChanged()).toBe(true)
  expect(map.animateToRegion).toHaveBeenCalledTimes(2)
})

/** Each search waits for its own answer. */
function slowSearches() {
  // Holds one resolver per request, in the order in which the requests arrive, so that a test can
  // answer the second before the first.
  const answers: ((id: number) => void)[] = []
  const reply = (id: number) => ({body: [{id, location: {latitude: 51.6, longitude: -0.2}}]})
  fakeService({'GET /api/v2/articles/search': () => new Promise((resolve) => answers.push((id) => resolve(reply(id))))})
  return answers
}

const shown = () => getArticlePoints(store.getState()).map(({id}) => id)

test('a late reply for another view neither shows its listings nor moves the map', async () => {
  signIn()
  const answers = slowSearches()
  const map = {current: {animateToRegion: jest.fn()}}
  const first = store.dispatch(showArticles(map))
  store.dispatch(setSectionsView(SceneView.MAP_BORROW))
  const second = store.dispatch(showArticles(map))
  // Lets the pending promises run, so that both requests have reached the service and left their
  // resolvers in `answers`.
  await jest.advanceTimersByTimeAsync(0)
  answers[1]?.(2)
  await second
  answers[0]?.(1)
  await first
  expect(shown()).toEqual([2])
  expect(map.current.animateToRegion).toHaveBeenCalledTimes(1)
})

test('a map that is moved while its listings load stays there, and offers to search', async () => {
  signIn()
  const answers = slowSearches()
  const map = {current: {animateToRegion: jest.fn()}}
  const loading = store.dispatch(showArticles(map))
  await jest.advanceTimersByTimeAsync(2000)
  store.dispatch(setMapFocusLocation({latitude: 52, longitude: 0}))
  answers[0]?.(3)
  await loading
  // The listings are accepted because no newer request replaced theirs. Only the zoom is left out,
  // as the centre is no longer the one that was asked for.
  expect(shown()).toEqual([3])
  expect(map.current.animateToRegion).not.toHaveBeenCalled()
  expect(hasChanged()).toBe(true)
})
