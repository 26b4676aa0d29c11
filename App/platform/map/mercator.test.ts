/*
 * Checks the projection between regions and views on a phone-sized map: that a region fits and
 * stays centred, that zooming keeps its anchor, and that the date line is crossed the short way.
 * Views hold a centre in world units, and worldSize turns these into layout points for a zoom.
 */
import {
  between,
  clampView,
  drawable,
  regionOfView,
  toWorld,
  type View,
  viewOfRegion,
  worldSize,
  zoomed,
} from './mercator'

const size = {width: 390, height: 700}
const home = {latitude: 51.5753719, longitude: -0.1230554}

/** Where a place of the world stands on the screen. */
const onScreen = ({x, y, zoom}: View, point: {x: number; y: number}) => ({
  x: (point.x - x) * worldSize(zoom),
  y: (point.y - y) * worldSize(zoom),
})

test.each([
  ['a wide region', {latitudeDelta: 0.01, longitudeDelta: 0.2}],
  ['a high region', {latitudeDelta: 0.3, longitudeDelta: 0.01}],
  ['a country', {latitudeDelta: 8, longitudeDelta: 12}],
])('%s is in sight as a whole, with its centre in the middle', (_, span) => {
  const shown = regionOfView(viewOfRegion({...home, ...span}, size), size)
  expect(shown.latitude).toBeCloseTo(home.latitude, 6)
  expect(shown.longitude).toBeCloseTo(home.longitude, 6)
  // The region may come out larger, since one side usually has room to spare; the factor 0.999
  // allows for rounding.
  expect(shown.latitudeDelta).toBeGreaterThan(span.latitudeDelta * 0.999)
  expect(shown.longitudeDelta).toBeGreaterThan(span.longitudeDelta * 0.999)
})

test.each([0, Number.NaN])('a span of %p asks for a close look, not for a map without size', (delta) => {
  const region = drawable({...home, latitudeDelta: delta, longitudeDelta: delta})
  expect(region.latitudeDelta).toBeGreaterThan(0)
  expect(viewOfRegion(region, size, 16).zoom).toBe(16)
})

test('what is under the pointer stays there throughout a zoom', () => {
  const start = viewOfRegion({...home, latitudeDelta: 0.02, longitudeDelta: 0.02}, size)
  const pointer = {x: 120, y: -200}
  // The inverse of onScreen: the place in the world that lies under the pointer at the start.
  const place = {
    x: start.x + pointer.x / worldSize(start.zoom),
    y: start.y + pointer.y / worldSize(start.zoom),
  }
  const end = zoomed(start, 3, pointer)
  for (const share of [0, 0.3, 0.8, 1]) {
    const {x, y} = onScreen(between(start, end, share), place)
    expect(x).toBeCloseTo(pointer.x, 3)
    expect(y).toBeCloseTo(pointer.y, 3)
  }
})

test('a move across the date line takes the short way, and arrives on the world', () => {
  // The two are 2 degrees apart across the date line and 358 the other way. The short way leaves x
  // near 0 or below it, and clampView brings it round to the eastern edge.
  const [west, east] = [toWorld({latitude: 0, longitude: -179}), toWorld({latitude: 0, longitude: 179})]
  const arrived = between({...west, zoom: 8}, {...east, zoom: 8}, 1)
  expect(arrived.x).toBeLessThan(0.01)
  expect(clampView(arrived, size).x).toBeCloseTo(east.x)
})
