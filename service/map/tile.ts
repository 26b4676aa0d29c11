/*
 * Draws one map tile as SVG: the country below zoom 12, the invented town from there on, with
 * place names on top of either. For the town, each plan square near the tile adds path data to the
 * shared lists of a `Town`, which are joined into a few large paths once all squares are done.
 * Positions, sizes and street names depend on plan coordinates and salts and not on the tile, so
 * neighbouring tiles meet without a seam. Changing a salt or a formula redraws the town
 * everywhere.
 */
import {drawCountry} from './country.ts'
import {type Label, placeNames, streetNames} from './names.ts'
import {along, area, lineThrough, type Paper, paperOf, squaresOn, TILE} from './paper.ts'
import {type Block, blocksOf, chance, type Point, riverAt, roadClass, streetName} from './plan.ts'

const LAND = '#f5f2ed'
const PARK = '#d3e7cf'
const TREES = '#bfdcba'
const WATER = '#bfdcec'
const HOUSE = '#e9e3db'

interface RoadStyle {
  fill: string
  edge: string
  /** Width in pixels at zoom 14; it doubles with every second zoom. */
  width: number
}

const ROADS: Record<'street' | 'local' | 'main' | 'motorway', RoadStyle> = {
  street: {fill: '#ffffff', edge: '#e2dbd1', width: 4},
  local: {fill: '#ffffff', edge: '#d9d1c6', width: 8},
  main: {fill: '#ffe9db', edge: '#eec3a6', width: 13},
  motorway: {fill: '#fbcfb4', edge: '#e6a283', width: 16},
}

/**
 * Path data by kind of road. Pieces outside the tile are empty strings, which vanish when the list
 * is joined.
 */
type Roads = Record<keyof typeof ROADS, string[]>

/**
 * Above zoom 14 roads widen faster than below it. A width of 8 becomes 4 at zoom 12 and 22.6 at
 * zoom 16.
 */
const widthAt = (zoom: number, width: number) => width * 2 ** ((zoom - 14) * (zoom > 14 ? 0.75 : 0.5))

function drawRoads(zoom: number, roads: Roads, kinds: (keyof Roads)[]) {
  const stroke = (kind: keyof Roads, colour: string, width: number) =>
    `<path d="${roads[kind].join('')}" stroke="${colour}" stroke-width="${width.toFixed(1)}"/>`
  // All edges are painted before any fill, so the fills run into each other at crossings and no
  // edge cuts across a road. The extra 3 pixels leave a rim of 1.5 on either side.
  const edges = kinds.map((kind) =>
    stroke(kind, ROADS[kind].edge, widthAt(zoom, ROADS[kind].width) + (zoom > 12 ? 3 : 1.5)),
  )
  const fills = kinds.map((kind) => stroke(kind, ROADS[kind].fill, widthAt(zoom, ROADS[kind].width)))
  return `<g fill="none" stroke-linecap="round" stroke-linejoin="round">${edges.join('')}${fills.join('')}</g>`
}

/** The lines between the squares of the plan. */
function planRoads(paper: Paper, squares: Point[], roads: Roads) {
  // Each square adds just its left and top line. Its right and bottom lines belong to the next
  // squares, which is why `squaresOn` also returns squares beyond the tile.
  for (const [x, y] of squares) {
    roads[roadClass(x)].push(lineThrough(paper, along([x, y], [0, 0], [0, 1])))
    roads[roadClass(y)].push(lineThrough(paper, along([x, y], [0, 0], [1, 0])))
  }
}

/** Turns "along the street, across the streets" into the square's own left-right and top-down. */
const inBlock = ({left, right, top, bottom, isAcross}: Block, share: number, depth: number): Point => {
  // With streets running from top to bottom the two shares change places, so callers can lay out
  // houses without asking for the direction.
  const [u, v] = isAcross ? [share, depth] : [depth, share]
  return [left + (right - left) * u, top + (bottom - top) * v]
}

const outline = (square: Point, block: Block, inset: number): Point[] => {
  const at = (u: number, v: number): Point => [
    block.left + (block.right - block.left) * u,
    block.top + (block.bottom - block.top) * v,
  ]
  const corners = [at(inset, inset), at(1 - inset, inset), at(1 - inset, 1 - inset), at(inset, 1 - inset)]
  // Each side is split into five steps so that it bends with the town. The remainder leads the
  // last corner back to the first.
  return corners.flatMap((corner, index) => along(square, corner, corners[(index + 1) % 4] as Point, 5))
}

function shore(square: Point, block: Block): Point[] {
  return Array.from({length: 28}, (_, index) => {
    const angle = (index / 28) * 2 * Math.PI
    // The reach swings between 0.22 and 0.32 of the block, so the water stays well inside its
    // park. The sine gives the shore three bulges, and the salt turns them differently from block
    // to block.
    const reach = 0.27 + 0.05 * Math.sin(angle * 3 + block.salt)
    const spot = inBlock(block, 0.5 + reach * Math.cos(angle), 0.5 + reach * Math.sin(angle))
    // A line from a spot to itself is a short way to get that one spot shifted and bent like
    // everything else.
    return along(square, spot, spot, 1)[0] as Point
  })
}

function houses(paper: Paper, square: Point, block: Block) {
  const drawn: string[] = []
  const depth = 1 / block.streets
  // Tests the whole block first, which saves working out every house of a block that is off the
  // tile.
  if (!paper.shows(outline(square, block, 0))) return ''
  // Every street slice holds two rows, one at either end. With two streets a slice is 0.5 deep:
  // row 0 lies from 0.06 to 0.18 and row 1 from 0.32 to 0.44, just short of the street at 0.5.
  for (let row = 0; row < block.streets * 2; row++) {
    const isUpper = row % 2 === 0
    const street = Math.floor(row / 2) * depth
    const [near, far] = isUpper
      ? [street + depth * 0.12, street + depth * 0.36]
      : [street + depth * 0.64, street + depth * 0.88]
    const count = 11 + Math.floor(chance(square[0], square[1], block.salt + row) * 5)
    for (let lot = 0; lot < count; lot++) {
      // One number decides everything about a lot: below 0.06 it stays empty, above 0.4 the house
      // fills it to the end, otherwise a wider gap follows.
      const luck = chance(square[0] * 31 + row, square[1] * 17 + lot, block.salt)
      if (luck < 0.06) continue
      const from = 0.04 + (0.92 * (lot + 0.06)) / count
      const to = 0.04 + (0.92 * (lot + (luck > 0.4 ? 1 : 0.86))) / count
      // Only the edge away from the street moves, by up to a tenth of the slice, so the houses
      // keep a straight front along the street.
      const back = isUpper ? far - depth * 0.1 * luck : far
      const front = isUpper ? near : near + depth * 0.1 * luck
      const corners = [
        inBlock(block, from, front),
        inBlock(block, to, front),
        inBlock(block, to, back),
        inBlock(block, from, back),
      ]
      const points = corners.map((corner) => along(square, corner, corner, 1)[0] as Point)
      drawn.push(area(paper, points))
    }
  }
  return drawn.join('')
}

interface Town {
  roads: Roads
  parks: string[]
  paths: string[]
  trees: string[]
  lakes: string[]
  houses: string[]
  labels: Label[]
}

/**
 * Text follows the direction of its path, so a street that runs from right to left would carry its
 * name upside down.
 */
const isReadable = (points: Point[]) => (points[0]?.[0] ?? 0) <= (points.at(-1)?.[0] ?? 0)

function addBlock(paper: Paper, town: Town, square: Point, block: Block) {
  const {zoom} = paper
  const [x, y] = square
  if (block.use !== 'houses') {
    town.parks.push(area(paper, outline(square, block, 0)))
    if (block.use === 'lake') town.lakes.push(area(paper, shore(square, block)))
    // `area` drops a park outside the tile by itself, but circles are not tested one by one, so
    // the block is tested here.
    if (zoom >= 14 && paper.shows(outline(square, block, 0)))
      for (let tree = 0; tree < 26; tree++) {
        const spot = inBlock(
          block,
          0.06 + 0.88 * chance(x, y, block.salt + tree * 3),
          0.06 + 0.88 * chance(x, y, block.salt + tree * 3 + 1),
        )
        const [cx, cy] = paper.toPixels(along(square, spot, spot, 1)[0] as Point)
        // Between 3 and 7 pixels at zoom 15, doubling with each zoom, so trees keep their size
        // relative to the ground.
        const radius = (3 + 4 * chance(x, y, tree)) * 2 ** (zoom - 15)
        town.trees.push(`<circle cx="${cx.toFixed(1)}" cy="${cy.toFixed(1)}" r="${radius.toFixed(1)}"/>`)
      }
    return
  }
  if (zoom < 13) return
  // Starts at 1 because the line at depth 0 is the edge of the block, which `addSquare` or
  // `planRoads` draws. Four slices give streets at 0.25, 0.5 and 0.75.
  for (let street = 1; street < block.streets; street++) {
    const depth = street / block.streets
    const points = along(square, inBlock(block, 0, depth), inBlock(block, 1, depth))
    town.roads.street.push(lineThrough(paper, points))
    if (zoom >= 16) {
      const readable = isReadable(points) ? points : points.toReversed()
      town.labels.push({path: lineThrough(paper, readable), text: streetName(x, y, block.salt + street)})
    }
  }
  if (zoom >= 16) town.houses.push(houses(paper, square, block))
}

function addSquare(paper: Paper, town: Town, square: Point) {
  const [x, y] = square
  const blocks = blocksOf(x, y)
  // In a square without any houses the lines between blocks become dashed footpaths instead of
  // roads.
  const isCommon = blocks.every(({use}) => use !== 'houses')
  for (const block of blocks) {
    addBlock(paper, town, square, block)
    const lines = isCommon ? town.paths : town.roads.local
    // An edge at 0 is already a plan road. Inner lines are added by the block to their right or
    // below them, so none is drawn twice.
    if (block.left > 0)
      lines.push(lineThrough(paper, along(square, [block.left, block.top], [block.left, block.bottom])))
    if (block.top > 0) lines.push(lineThrough(paper, along(square, [block.left, block.top], [block.right, block.top])))
  }
  if (paper.zoom >= 14) {
    const name = (salt: number) => streetName(x % 3 === 0 ? x : x - 1, y, salt)
    town.labels.push({path: lineThrough(paper, along(square, [0.08, 0], [0.92, 0])), text: name(7)})
  }
}

function river(paper: Paper) {
  const {left, span} = paper
  const points = Array.from({length: 25}, (_, index): Point => {
    // Runs from a tenth of a tile before the left edge to a tenth past the right one, which keeps
    // the line's ends out of sight.
    const x = left + span * (index / 20 - 0.1)
    return [x, riverAt(x)]
  })
  const width = Math.max(2, (0.17 / span) * TILE)
  return `<path d="${lineThrough(paper, points)}" stroke="${WATER}" stroke-width="${width.toFixed(1)}" fill="none"/>`
}

function drawTown(paper: Paper) {
  const {zoom} = paper
  const town: Town = {
    roads: {street: [], local: [], main: [], motorway: []},
    parks: [],
    paths: [],
    trees: [],
    lakes: [],
    houses: [],
    labels: [],
  }
  const squares = squaresOn(paper)
  planRoads(paper, squares, town.roads)
  for (const square of squares) addSquare(paper, town, square)
  const {roads, parks, paths, trees, lakes, houses: built, labels} = town
  // Later shapes cover earlier ones. The river hides the small roads it meets, while main roads
  // and motorways are painted after it and so cross it like bridges.
  return `<rect width="100%" height="100%" fill="${LAND}"/><path d="${parks.join('')}" fill="${PARK}"/>
<path d="${paths.join('')}" fill="none" stroke="#fff" stroke-width="${widthAt(zoom, 2.5).toFixed(1)}" stroke-dasharray="7 5"/>
<g fill="${TREES}">${trees.join('')}</g><path d="${lakes.join('')}" fill="${WATER}"/>
<path d="${built.join('')}" fill="${HOUSE}" stroke="#dcd4c9"/>
${drawRoads(zoom, roads, ['street', 'local'])}${river(paper)}${drawRoads(zoom, roads, ['main', 'motorway'])}
<g ${LETTERING}>${streetNames(zoom, labels)}</g>`
}

/**
 * `paint-order` puts the white stroke behind the letters as a halo instead of over them. Each text
 * sets its own stroke width.
 */
const LETTERING =
  'font-family="Figtree" font-weight="600" text-anchor="middle" stroke="#fff" stroke-opacity=".85" stroke-linejoin="round" paint-order="stroke"'

/** One tile of the map as a drawing. */
export function drawTile(zoom: number, x: number, y: number) {
  // The span is counted in plan squares: a tile covers one square at zoom 14, a quarter of its
  // side at 16 and four by four at 12.
  const paper = paperOf(zoom, x, y)
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}" viewBox="0 0 ${TILE} ${TILE}">
${zoom < 12 ? drawCountry(paper) : drawTown(paper)}<g ${LETTERING}>${placeNames(paper)}</g></svg>`
}
