/*
 * Draws the map for the lower zooms as SVG markup: sea and land, and from zoom 6 also towns, roads
 * and the river. `drawCountry` projects the coast, gets each town's streets from `cityRoads` and
 * links the towns to London. Rings and ways out both take their points from `around`, and the
 * paper's helpers turn them into path data. Nothing is random: shapes follow from coordinates
 * alone, so separate drawings of the same area agree.
 */
import {coast} from '../seed/coast.ts'
import {places} from '../seed/places.ts'
import {type Paper, smoothArea, smoothLine} from './paper.ts'
import {mercator, type Point, riverAt} from './plan.ts'

const SEA = '#bfdcec'
const LAND = '#eaf0e0'
const TOWN = '#f5f2ed'

/** In squares of the plan, 1.5 km wide. */
const LONDON = 16
const OTHER_TOWN = 2.6

const towns = places
  .filter(([, , , , rank]) => rank === 'town')
  .map(([name, , latitude, longitude]) => ({
    name,
    centre: mercator(latitude, longitude),
    reach: name === 'London' ? LONDON : OTHER_TOWN,
  }))
type Town = (typeof towns)[number]

/** A point at a distance and direction from a town's centre. No ring is a circle and no way out is straight. */
function around({centre, reach}: Town, share: number, angle: number): Point {
  // The town's own position varies its shape. Angles are multiplied by whole numbers only, so a
  // ring meets itself after a full turn. The distance strays by at most 15%: London's edge lies
  // 13.6 to 18.4 squares out.
  const seed = centre[0]
  const turned = angle + 0.12 * Math.sin(share * 7 + seed + angle * 2)
  const distance = reach * share * (1 + 0.1 * Math.sin(3 * angle + seed) + 0.05 * Math.sin(7 * angle - seed))
  return [centre[0] + distance * Math.cos(turned), centre[1] + distance * Math.sin(turned)]
}

const ring = (town: Town, share: number) =>
  Array.from({length: 48}, (_, index) => around(town, share, (index / 48) * 2 * Math.PI))

/**
 * Dividing by 11 puts the twelfth point exactly at `to`.
 */
const wayOut = (town: Town, angle: number, from: number, to: number) =>
  Array.from({length: 12}, (_, index) => around(town, from + ((to - from) * index) / 11, angle))

/** Roads between towns swing a little to one side. */
function highway(from: Point, to: Point): Point[] {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]]
  return Array.from({length: 9}, (_, index): Point => {
    const share = index / 8
    // Both sines vanish at the ends, so the road still meets both towns. Halfway the swing is 0.07
    // - 0.025 = 0.045 of the length.
    const swing = 0.07 * Math.sin(share * Math.PI) + 0.025 * Math.sin(share * 3 * Math.PI)
    return [from[0] + dx * share - dy * swing, from[1] + dy * share + dx * swing]
  })
}

function cityRoads(paper: Paper, town: Town) {
  const isLondon = town.reach === LONDON
  const angles = Array.from(
    {length: isLondon ? 14 : 5},
    (_, index) => (index / (isLondon ? 14 : 5)) * 2 * Math.PI + 0.2,
  )
  const main = [
    ...angles.map((angle) => smoothLine(paper, wayOut(town, angle, 0.04, 1))),
    ...(isLondon ? [0.14, 0.38] : [0.6]).map((share) => smoothArea(paper, ring(town, share))),
  ]
  if (paper.zoom < 10) return {main, minor: []}
  const shares = isLondon ? [0.08, 0.21, 0.29, 0.47, 0.57, 0.68, 0.8, 0.92] : [0.35, 0.85]
  // London's main roads are about 0.45 radians apart, so side roads at 0.15 and 0.3 fall between
  // them. The second kind starts at 0.38, 0.47 or 0.56 in turn.
  const minor = [
    ...shares.map((share) => smoothArea(paper, ring(town, share))),
    ...angles.flatMap((angle, index) => [
      smoothLine(paper, wayOut(town, angle + 0.15, 0.21, 1)),
      smoothLine(paper, wayOut(town, angle + 0.3, 0.38 + (index % 3) * 0.09, 1)),
    ]),
  ]
  return {main, minor}
}

/** The map from further away: coast, towns and the roads between them. */
export function drawCountry(paper: Paper) {
  const {zoom, left, span} = paper
  // The coast is stored longitude first, but `mercator` takes latitude first.
  const land = coast.map((outline) =>
    smoothArea(
      paper,
      outline.map(([longitude, latitude]) => mercator(latitude, longitude)),
    ),
  )
  // Lines keep their width up to zoom 9, then double every two levels: 3.4 becomes 6.8 at zoom 11.
  const size = Math.max(1, 2 ** ((zoom - 9) / 2))
  // The first town is taken for London, so the order of `places` matters.
  const [london, ...others] = towns
  if (!london || zoom < 6)
    return `<rect width="100%" height="100%" fill="${SEA}"/><path d="${land.join('')}" fill="${LAND}"/>`

  const roads = towns.map((town) => cityRoads(paper, town))
  const highways = others.map(({centre}) => smoothLine(paper, highway(london.centre, centre)))
  const orbital = smoothArea(paper, ring(london, 1.12))
  // The points run from 5% before the left edge to 3% past the right, so the river does not stop
  // inside the picture.
  const thames = Array.from({length: 40}, (_, index): Point => {
    const x = left + span * (index / 36 - 0.05)
    return [x, riverAt(x)]
  }).filter(([x]) => x > london.centre[0] - 60 && x < london.centre[0] + 30)
  const stroke = (lines: string[], colour: string, width: number) =>
    `<path d="${lines.join('')}" stroke="${colour}" stroke-width="${(width * size).toFixed(1)}"/>`
  const main = roads.flatMap((road) => road.main)
  // Later paths cover earlier ones: the river crosses minor roads but runs under main ones. Each
  // road is drawn twice, the narrower light line leaving a darker rim.
  return `<rect width="100%" height="100%" fill="${SEA}"/><path d="${land.join('')}" fill="${LAND}"/>
<path d="${towns.map((town) => smoothArea(paper, ring(town, 1))).join('')}" fill="${TOWN}"/>
<g fill="none" stroke-linecap="round" stroke-linejoin="round">${stroke(
    roads.flatMap(({minor}) => minor),
    '#ddd5ca',
    1.9,
  )}${stroke(
    roads.flatMap(({minor}) => minor),
    '#fff',
    1.3,
  )}
${thames.length > 1 ? stroke([smoothLine(paper, thames)], SEA, 3.4) : ''}
${zoom > 7 ? stroke(main, '#eec3a6', 3) + stroke(main, '#ffe9db', 2) : ''}${stroke([...highways, orbital], '#e6a283', 3.4)}${stroke([...highways, orbital], '#fbcfb4', 2.2)}</g>`
}
