/*
 * Places points a known distance north of home and checks the figure, unit and walking time
 * derived from them. The last two tests render ArticleDistance over a small fixed store.
 */
import {render, screen} from '@testing-library/react-native'
import {fromJS} from 'immutable'
import {Provider} from 'react-redux'
import {createStore} from 'redux'
import {ArticleDistance} from './Distance'
import {getDistance, getWalkingMinutes} from './measureDistance'

const home = {latitude: 51.5, longitude: -0.1}
/**
 * About 111,195 metres, so 400 metres north adds roughly 0.0036 degrees of latitude.
 */
const METRES_PER_DEGREE = (6371000 * Math.PI) / 180
/** So many metres north of home. */
const north = (metres: number) => ({latitude: 51.5 + metres / METRES_PER_DEGREE, longitude: '-0.1'})
/**
 * The factor shortens a mile to about 1608.84 metres before north lays it out.
 */
const MILE = (1609.344 * 6371) / 6373.0

test.each([
  [0, '0 METRE'],
  [400, '400 METRE'],
  [999.6, '1000 METRE'],
  [2000, '2.0 KILOMETRE'],
  [12340, '12.3 KILOMETRE'],
])('%d metres are shown as %s', (metres, text) => {
  // 999.6 is still shown in metres although it rounds to 1000.
  const {distance, unit} = getDistance(home, north(metres))
  expect(`${distance} ${unit}`).toBe(text)
})

test.each([
  [0, '0 FEET'],
  [0.05, '265 FEET'],
  [0.12, '0.1 MILE'],
  [3, '3.0 MILE'],
])('%d miles are shown as %s', (miles, text) => {
  const {distance, unit} = getDistance(home, north(miles * MILE), 'mi')
  expect(`${distance} ${unit}`).toBe(text)
})

test.each([
  [40, 0],
  [149, 1],
  [150, 2],
])('%d metres are a walk of %d minutes', (metres, minutes) => {
  // The rows fit 100 metres a minute, rounded: 1.49 gives 1, 1.5 gives 2.
  expect(getWalkingMinutes(home, north(metres))).toBe(minutes)
})

function show(element: React.ReactElement) {
  const state = {
    account: fromJS({notifications: {home}, preferences: {}}),
    articles: fromJS({items: {7: {location: north(1200)}, 8: {location: {latitude: '', longitude: 1}}}}),
  }
  render(<Provider store={createStore(() => state)}>{element}</Provider>)
}

test('a listing tells how far it is from home', () => {
  show(<ArticleDistance id={7} />)
  expect(screen.getByText('1.2km away')).toBeOnTheScreen()
})

test('a listing without a place tells nothing', () => {
  show(<ArticleDistance id={8} showDuration />)
  // Even with showDuration set, nothing at all is rendered.
  expect(screen.toJSON()).toBeNull()
})
