/**
 * The invented town that the map shows. It is laid out in squares of 1.5 km (one tile at zoom 14), whose corners are
 * shifted and whose lines are bent by the same rules everywhere, so that every tile draws its part of one and the
 * same town. All coordinates are in such squares, counted over the whole world.
 */
export const PLAN_ZOOM = 14

export type Point = readonly [x: number, y: number]

/** A number from 0 to 1 that always belongs to the same place. */
export function chance(x: number, y: number, salt: number) {
  let mixed =
    Math.imul(x ^ 0x9e3779b9, 0x85ebca6b) ^ Math.imul(y + 0x7f4a7c15, 0xc2b2ae35) ^ Math.imul(salt + 1, 0x27d4eb2f)
  mixed = Math.imul(mixed ^ (mixed >>> 15), 0x2c1b3c6d)
  mixed = Math.imul(mixed ^ (mixed >>> 12), 0x297a2d39)
  return ((mixed ^ (mixed >>> 15)) >>> 0) / 4294967296
}

/** Bends the plan gently, since no old town has straight streets. */
export const bend = ([x, y]: Point): Point => [
  x + 0.11 * Math.sin(y * 2.3 + 0.7 * Math.sin(x * 1.1)) + 0.035 * Math.sin(y * 7.1 + x * 3.3),
  y + 0.11 * Math.sin(x * 2.1 + 1.3 * Math.sin(y * 0.9)) + 0.035 * Math.sin(x * 6.7 - y * 2.9),
]

const corner = (x: number, y: number): Point => [x + 0.34 * (chance(x, y, 1) - 0.5), y + 0.34 * (chance(x, y, 2) - 0.5)]

const between = (a: Point, b: Point, share: number): Point => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
]

/** Places a point of the unit square inside the four shifted corners of a square of the plan. */
export function inSquare(x: number, y: number) {
  const corners = [corner(x, y), corner(x + 1, y), corner(x, y + 1), corner(x + 1, y + 1)] as const
  return (u: number, v: number) => between(between(corners[0], corners[1], u), between(corners[2], corners[3], u), v)
}

/** Main roads follow the lines of the plan; every fourth is an A road, every sixteenth a motorway. */
export const roadClass = (line: number) => (line % 16 === 0 ? 'motorway' : line % 4 === 0 ? 'main' : 'local')

export interface Block {
  /** Its edges within the square, from 0 to 1. */
  left: number
  right: number
  top: number
  bottom: number
  use: 'houses' | 'park' | 'lake'
  /** Whether its streets run from left to right. */
  isAcross: boolean
  streets: number
  salt: number
}

const cuts = (count: number, x: number, y: number, salt: number) =>
  Array.from({length: count + 1}, (_, index) =>
    index === 0 || index === count ? index / count : (index + 0.36 * (chance(x, y, salt + index) - 0.5)) / count,
  )

/** A square is cut into blocks: mostly streets of houses, here and there a park. */
export function blocksOf(x: number, y: number): Block[] {
  const across = cuts(2 + Math.floor(chance(x, y, 3) * 2), x, y, 10)
  const down = cuts(2 + Math.floor(chance(x, y, 4) * 2), x, y, 20)
  const isCommon = chance(x, y, 5) < 0.09
  return down.slice(1).flatMap((bottom, row) =>
    across.slice(1).map((right, column) => {
      const salt = 100 + row * 10 + column
      const luck = chance(x, y, salt)
      return {
        left: across[column] ?? 0,
        right,
        top: down[row] ?? 0,
        bottom,
        use: isCommon || luck < 0.1 ? (luck < 0.025 ? 'lake' : 'park') : 'houses',
        isAcross: chance(x, y, salt + 50) < 0.5,
        streets: 2 + Math.floor(chance(x, y, salt + 60) * 3),
        salt,
      }
    }),
  )
}

const RIVER = 5448.72

/** The middle of the river at a given x; it winds from west to east south of the centre. */
export const riverAt = (x: number) =>
  RIVER + 1.1 * Math.sin(x * 0.55) + 0.5 * Math.sin(x * 1.35 + 1) + 0.2 * Math.sin(x * 2.9)

const NAMES = [
  'Mulberry',
  'Chestnut',
  'Albion',
  'Ferry',
  'Orchard',
  'Weavers',
  'Clarence',
  'Nightingale',
  'Tollgate',
  'Lavender',
  'Prospect',
  'Brewery',
  'Granville',
  'Hawthorn',
  'Lantern',
  'Priory',
  'Rectory',
  'Cobbler',
  'Elder',
  'Foxglove',
  'Harvest',
  'Juniper',
  'Kestrel',
  'Larch',
  'Marigold',
  'Northcote',
  'Osier',
  'Pavilion',
  'Quince',
  'Rowan',
  'Saddler',
  'Tanner',
  'Union',
  'Victoria',
  'Willow',
  'Wren',
  'Alma',
  'Beacon',
  'Coppice',
  'Drayton',
]
const KINDS = ['Road', 'Road', 'Street', 'Lane', 'Avenue', 'Gardens', 'Grove', 'Hill', 'Park']

export const streetName = (x: number, y: number, salt: number) =>
  `${NAMES[Math.floor(chance(x, y, salt + 300) * NAMES.length)]} ${KINDS[Math.floor(chance(x, y, salt + 301) * KINDS.length)]}`

export function mercator(latitude: number, longitude: number): Point {
  const angle = (latitude * Math.PI) / 180
  const size = 2 ** PLAN_ZOOM
  return [
    ((longitude + 180) / 360) * size,
    ((1 - Math.log(Math.tan(angle) + 1 / Math.cos(angle)) / Math.PI) / 2) * size,
  ]
}
