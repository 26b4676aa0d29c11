/*
 * Checks the arithmetic that turns places and distances into map regions and zoom levels, and the
 * choice between the last place looked at and home.
 */
import {Dimensions} from 'react-native'
import {convertDeltaToZoom, getDelta, getDeltaToReach, getDeltaToShowAll, mapLocation} from './region'

test('a region is as wide as the window, or the box, is compared with its height', () => {
  // Fixes the window so the width can be worked out: 0.01 * 400 / 800 = 0.005. A given box
  // replaces it: 0.01 * 300 / 100 = 0.03.
  jest.spyOn(Dimensions, 'get').mockReturnValue({width: 400, height: 800, scale: 1, fontScale: 1})
  expect(getDelta(0.01)).toEqual({latitudeDelta: 0.01, longitudeDelta: 0.005})
  expect(getDelta(0.01, {width: 300, height: 100})).toEqual({latitudeDelta: 0.01, longitudeDelta: 0.03})
})

test('a region around a centre reaches beyond the farther point', () => {
  const {latitudeDelta, longitudeDelta} = getDeltaToShowAll(
    {latitude: 51, longitude: -0.1},
    {latitude: 51.03, longitude: -0.16},
  )
  // The distances are 0.03 and 0.06 degrees; times 8 / 3 that makes 0.08 and 0.16.
  expect(latitudeDelta).toBeCloseTo(0.08)
  expect(longitudeDelta).toBeCloseTo(0.16)
})

test('far from the equator a region needs more degrees to reach as far to the sides', () => {
  // 111 kilometres count as one degree, so the height is 8 / 3. The cosine of 60 degrees is a
  // half, which doubles the width.
  const {latitudeDelta, longitudeDelta} = getDeltaToReach(60, 111)
  expect(latitudeDelta).toBeCloseTo(8 / 3)
  expect(longitudeDelta).toBeCloseTo(16 / 3)
})

// For 0.5 degrees, 360 / 0.5 = 720, whose binary logarithm of about 9.49 rounds to 9, less 2 is 7.
// Equal longitudes would divide by zero and get the closest zoom, 20, instead.
test.each([
  [0.5, 7],
  [1, 6],
  [0.1, 10],
  [0.01, 13],
  [360, -2],
  [0, 20],
])('points %d degrees apart are both in sight at zoom %d, whatever their latitudes', (longitude, zoom) => {
  expect(convertDeltaToZoom({latitude: 10, longitude: 0}, {latitude: 50, longitude})).toBe(zoom)
})

test.each([
  ['where the user last looked', [51, -0.1, 48, 2], {latitude: 48, longitude: 2}],
  ['home, if only half of that is known', [51, -0.1, 48, undefined], {latitude: 51, longitude: -0.1}],
  ['the equator, which is a place like any other', [51, -0.1, 0, 0], {latitude: 0, longitude: 0}],
] as const)('the map looks at %s', (_, [homeLatitude, homeLongitude, latitude, longitude], place) => {
  expect(mapLocation(homeLatitude, homeLongitude, latitude, longitude)).toEqual(place)
})
