import {store} from '@/core/store/store'
import {setMapFocusLocation} from './articlesMapState'
import {zoomArticlesMap} from './zoomArticlesMap'

const centre = {latitude: 51.5, longitude: -0.1}
const hasChanged = () => store.getState().articles.getIn(['map', 'regionChanged']) === true

test('the map takes none of its own moves for the user’s, also while several zooms overlap', () => {
  jest.useFakeTimers()
  const map = {animateToRegion: jest.fn()}
  zoomArticlesMap(map, centre, undefined, store.dispatch)
  jest.advanceTimersByTime(1500)
  zoomArticlesMap(map, centre, {latitude: 51.53, longitude: -0.16}, store.dispatch)
  jest.advanceTimersByTime(1000)
  store.dispatch(setMapFocusLocation(centre))
  expect(hasChanged()).toBe(false)

  jest.advanceTimersByTime(1000)
  store.dispatch(setMapFocusLocation(centre))
  expect(hasChanged()).toBe(true)
  expect(map.animateToRegion).toHaveBeenCalledTimes(2)
})
