/*
 * Checks the grouping of markers, and the test of whether a drawn box still covers a region,
 * against real supercluster results. Each case goes through drawnFor, whose box and zoom are the
 * query.
 */
import {drawnFor, groupMarkers, isDrawn} from './clusters'

const WIDTH = 390
const region = {latitude: 51.5, longitude: -0.12, latitudeDelta: 0.02, longitudeDelta: 0.02}
const at = (id: number, latitude: number, longitude: number) => ({id, position: id, coordinate: {latitude, longitude}})

test('neighbours share a cluster, which knows them all, and what lies far outside is left out', () => {
  const index = groupMarkers([at(1, 51.5, -0.12), at(2, 51.5001, -0.1201), at(3, 51.508, -0.12), at(4, 52, 0)], 16)
  // The box reaches from 51.485 to 51.515, so marker 3 is in and marker 4 is out. At zoom 15,
  // markers 1 and 2 are a few points apart, and marker 3 some 300.
  const {box, zoom} = drawnFor(region, WIDTH)
  const drawn = index.getClusters(box, zoom)
  const clusters = drawn.flatMap(({properties}) => ('cluster_id' in properties ? [properties] : []))
  expect(drawn).toHaveLength(2)
  expect(clusters).toEqual([expect.objectContaining({point_count: 2})])
  const ids = index.getLeaves(clusters[0]?.cluster_id ?? 0, Number.POSITIVE_INFINITY).map((leaf) => leaf.properties.id)
  expect(ids.sort()).toEqual([1, 2])
})

test.each([
  ['a small move', {latitude: 51.503}, true],
  ['a move to the next quarter', {latitude: 51.52}, false],
  ['a zoom', {latitudeDelta: 0.005, longitudeDelta: 0.005}, false],
])('after %s, the markers still suffice: %p', (_, change, suffices) => {
  expect(isDrawn(drawnFor(region, WIDTH), {...region, ...change}, WIDTH)).toBe(suffices)
})
