/*
 * Returns pieces of SVG text that a scene joins into a drawing. Order is depth: a later piece
 * covers an earlier one. As y grows downwards, whatever stands (houses, trees, bushes, neighbours)
 * takes y as its foot and subtracts its height, so that things given the same y share one ground
 * line. Sizes are in points of the scene, and the pieces drawn on a grid of their own are scaled
 * to them. Colours and paths go into the text as they are, without escaping.
 */
import {type Drawing, glyph, object, place} from './drawing.ts'
import {ink} from './palette.ts'

/** The pieces that the illustrations are composed of, each as SVG at the place given. */

export const circle = (x: number, y: number, radius: number, fill: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}/>`

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, opacity = 1) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}/>`

export const box = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}"${radius ? ` rx="${radius}"` : ''} fill="${fill}"/>`

export const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`

/**
 * The round ends reach half the width beyond the path, so a line that must end at an edge has to
 * stop short of it.
 */
export const line = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

/** An object of the set at a size in points, standing at the place of its upper left corner. */
export const thing = (name: string, x: number, y: number, size: number, rotate = 0, flip = false) =>
  place(object(name), {x, y, scale: size / 32, rotate, flip})

/**
 * Here the grid is 256, for an object 32: at a size of 64 a sign is scaled by 0.25, a thing by 2.
 * The turn is about the piece's own centre.
 */
export const sign = (name: string, color: string, x: number, y: number, size: number, rotate = 0) =>
  place(glyph(name, color), {x, y, scale: size / 256, rotate})

/** A star with four points, as everywhere in the family where something is new or good. */
export function sparkle(x: number, y: number, radius: number, fill: string = ink.gold) {
  // The nearer the waist is to the centre, the sharper the star. A radius of 10 puts the inner
  // points 2.2 from the centre along both axes.
  const waist = radius * 0.22
  const points = [
    [0, -radius],
    [waist, -waist],
    [radius, 0],
    [waist, waist],
    [0, radius],
    [-waist, waist],
    [-radius, 0],
    [-waist, -waist],
  ].map(([dx = 0, dy = 0]) => `${(x + dx).toFixed(1)} ${(y + dy).toFixed(1)}`)
  // The line in the fill's own colour rounds the tips and makes the star slightly larger than its
  // radius.
  return `<path d="M${points.join('L')}Z" fill="${fill}" stroke="${fill}" stroke-width="${(radius * 0.18).toFixed(1)}" stroke-linejoin="round"/>`
}

/**
 * Drawn on a canvas of 100 by 97, the numbers by which the two functions below divide. A new
 * outline has to keep that size, and the front edge has to follow it.
 */
const CUSHION =
  'M50 4C68 2 84 10 92 26C100 42 99 62 88 76C77 90 58 95 40 93C22 91 7 81 3 63C-1 45 4 25 18 14C27 7 38 5 50 4Z'
/** The lower edge of the cushion, open to the sky. */
const CUSHION_FRONT = 'M-9-9H109V45L96.500 48C98 58 96 66 88 76C77 90 58 95 40 93C22 91 7 81 3 63L1.500 48L-9 45Z'

/** The soft ground behind every small scene, on a canvas of any size. */
export const cushion = (width: number, height: number, fill: string = ink.lilac) =>
  `<path transform="scale(${width / 100} ${height / 97})" d="${CUSHION}" fill="${fill}"/>`

/** What sits on the cushion: cut off by its lower edge, free to look out at the top. */
export const onCushion = (width: number, height: number, ...parts: string[]) =>
  `<defs><clipPath id="cushion"><path transform="scale(${width / 100} ${height / 97})" d="${CUSHION_FRONT}"/></clipPath></defs>` +
  `<g clip-path="url(#cushion)">${parts.join('')}</g>`

interface House {
  width: number
  /**
   * The walls alone: a pitched roof rises by another 0.46 of the width, so a house 100 wide and
   * 120 high needs about 166 points.
   */
  height: number
  wall: string
  roof: string
  door?: string
  /** The colour of the panes: light at night. */
  panes?: string
  /**
   * A whole number from 1; with 1 there is just the ground floor, with its door and one window.
   */
  floors?: number
  /**
   * Puts a slab in place of the pitched roof and its chimney.
   */
  flat?: boolean
}

/** A house that stands on y, its left wall at x. */
export function house(x: number, y: number, look: House) {
  const {width, height, wall, roof, door = ink.primary, panes = '#FFF4DC', floors = 2, flat} = look
  const top = y - height
  const eaves = width * 0.08
  const rise = width * 0.46
  const pane = width * 0.2
  const floorHeight = height / floors
  // The column is the window's centre as a share of the width, and floors count from the top. With
  // a width of 100, a height of 120 and two floors, the upper right window starts 63 from the wall
  // and 14.4 below the top, and measures 20 by 26.4.
  const window = (column: number, floor: number) =>
    box(x + width * column - pane / 2, top + floorHeight * (floor + 0.24), pane, floorHeight * 0.44, panes, pane * 0.16)
  // The last floor is the ground floor, where the door takes the left window's place at 0.27.
  const windows = Array.from({length: floors}, (_, floor) =>
    floor === floors - 1 ? window(0.73, floor) : window(0.27, floor) + window(0.73, floor),
  )
  const doorWidth = width * 0.24
  const doorHeight = floorHeight * 0.66
  // Up the left side, over a half circle and down again. In the house of 100 by 120 the door is 24
  // wide and 39.6 high: 27.6 straight and 12 of arch. Its floor must be high enough to leave a
  // straight part.
  const doorway = `M${x + width * 0.27 - doorWidth / 2} ${y}v${-doorHeight + doorWidth / 2}a${doorWidth / 2} ${doorWidth / 2} 0 0 1 ${doorWidth} 0V${y}Z`
  // The chimney comes before the roof, which covers its foot. The roof reaches 1 point below the
  // top of the wall, and the slab 0.02 of the width, so that no gap shows between them.
  const cap = flat
    ? box(x - eaves, top - width * 0.1, width + 2 * eaves, width * 0.12, roof, width * 0.03)
    : box(x + width * 0.7, top - rise * 0.86, width * 0.12, rise * 0.7, wall) +
      `<path d="M${x - eaves} ${top + 1}L${x + width / 2} ${top - rise}L${x + width + eaves} ${top + 1}Z" fill="${roof}" stroke="${roof}" stroke-width="${width * 0.05}" stroke-linejoin="round"/>`
  return box(x, top, width, height, wall) + cap + windows.join('') + shape(doorway, door)
}

/** A round tree that stands on y. */
export function tree(x: number, y: number, size: number, leaves: string, trunk = '#6B4A5E') {
  // The crown is painted over the upper end of the trunk. It reaches 0.72 + 0.36 = 1.08 of the
  // size, so a tree of 100 stands 108 high.
  return (
    line(`M${x} ${y}V${y - size * 0.6}M${x} ${y - size * 0.3}l${size * 0.13} ${-size * 0.13}`, trunk, size * 0.07) +
    ellipse(x, y - size * 0.72, size * 0.3, size * 0.36, leaves)
  )
}

/**
 * Three arcs from the lower left corner. Their steps across add up to 0.94 of the size, and the
 * rise of 0.44 is taken back at the end, so the closing edge lies flat on y.
 */
export const bush = (x: number, y: number, size: number, leaves: string) =>
  shape(
    `M${x} ${y}a${size * 0.3} ${size * 0.3} 0 0 1 ${size * 0.16} ${-size * 0.44}a${size * 0.34} ${size * 0.34} 0 0 1 ${size * 0.62} 0a${size * 0.3} ${size * 0.3} 0 0 1 ${size * 0.16} ${size * 0.44}Z`,
    leaves,
  )

/**
 * The steps of -0.32, -0.06 and 0.38 cancel out, which keeps the base level at y. It runs from 0.2
 * to 0.78 of the size, and the round sides bulge beyond it.
 */
export const cloud = (x: number, y: number, size: number, fill: string = ink.white) =>
  shape(
    `M${x + size * 0.2} ${y}a${size * 0.16} ${size * 0.16} 0 0 1 0 ${-size * 0.32}a${size * 0.24} ${size * 0.24} 0 0 1 ${size * 0.46} ${-size * 0.06}a${size * 0.19} ${size * 0.19} 0 0 1 ${size * 0.12} ${size * 0.38}Z`,
    fill,
  )

export interface Neighbour {
  skin: string
  hair: string
  top: string
  /**
   * The key into both tables of hair. Their types demand an entry for each cut, so a new one will
   * not compile until it has a shape behind the face and one before it.
   */
  cut: 'short' | 'long' | 'bun' | 'curls' | 'bald' | 'scarf'
}

/**
 * Checked against Neighbour without being widened to it, so the names stay known and a misspelt
 * one fails to compile.
 */
export const neighbours = {
  ana: {skin: '#F2B48F', hair: '#5B2A2A', top: ink.coral, cut: 'long'},
  omar: {skin: '#8D5A3C', hair: '#26170F', top: ink.teal, cut: 'short'},
  mei: {skin: '#F6CDA6', hair: '#261750', top: '#F5A623', cut: 'bun'},
  joy: {skin: '#6F4330', hair: '#2A1712', top: '#92A4FC', cut: 'curls'},
  tom: {skin: '#F7D0B2', hair: '#C9763B', top: ink.primary, cut: 'short'},
  lila: {skin: '#D99A6C', hair: ink.teal, top: '#BB4291', cut: 'scarf'},
  sam: {skin: '#E8B08A', hair: '#D9D4E6', top: '#3C50C1', cut: 'bald'},
} satisfies Record<string, Neighbour>

/**
 * Painted before the face, on the same grid of 80 as the rest of the bust. What the face and
 * shoulders do not cover shows around them.
 */
const hairBehind: Record<Neighbour['cut'], string> = {
  long: 'M19 32C17 12 32 6 41 8C55 8 63 18 61 34C61 46 64 54 66 60H14C17 53 19 44 19 32Z',
  curls:
    'M20 40a9 9 0 0 1-2-15a10 10 0 0 1 8-13a12 12 0 0 1 14-5a12 12 0 0 1 14 5a10 10 0 0 1 8 13a9 9 0 0 1-2 15a8 8 0 0 1-8 6H28a8 8 0 0 1-8-6Z',
  bun: 'M40 0a8 8 0 0 1 0 16a8 8 0 0 1 0-16ZM22 34C20 16 30 10 40 10S60 16 58 34Z',
  scarf: 'M19 36C16 14 30 6 40 6S64 14 61 36C61 48 62 54 58 60H22C18 54 19 48 19 36Z',
  short: '',
  bald: '',
}

/**
 * Painted after the face, so these shapes may overlap the forehead but must stay clear of the eyes
 * at a height of 34.
 */
const hairBefore: Record<Neighbour['cut'], string> = {
  long: 'M23 30C24 14 34 10 42 11C52 11 58 18 57 30C52 27 48 23 46 19C41 25 32 29 23 30Z',
  curls: 'M24 28C24 16 32 12 40 12S56 16 56 28C50 24 46 20 40 20S30 24 24 28Z',
  bun: 'M23 30C23 16 32 10 40 10S57 16 57 30C52 22 46 19 40 19S28 22 23 30Z',
  scarf: '',
  short: 'M22 30C20 16 28 7 40 8C54 6 61 16 58 31C56 27 55 24 53 21C44 24 34 23 28 20C25 22 24 26 22 30Z',
  bald: 'M22 34C20 30 21 24 24 21C24 26 24 30 24 34ZM58 34C60 30 59 24 56 21C56 26 56 30 56 34Z',
}

/** A neighbour from the chest up, 80 wide and high, standing on y. */
export function bust({skin, hair, top, cut}: Neighbour, x: number, y: number, size: number) {
  // From back to front: hair behind, neck, clothes, face, hair before, then eyes, smile and
  // cheeks. The clothes cover the lower end of the neck. A scarf gets a narrower face, 15.5
  // instead of 17, so that more of it frames the cheeks.
  const face =
    shape(hairBehind[cut], hair) +
    shape('M33 44h14v12c0 5-14 5-14 0Z', skin) +
    shape('M10 80C10 64 22 56 33 55C36 60 44 60 47 55C58 56 70 64 70 80Z', top) +
    ellipse(40, 33, cut === 'scarf' ? 15.5 : 17, 18, skin) +
    shape(hairBefore[cut], hair) +
    circle(33.5, 34, 1.9, '#2A1A33') +
    circle(46.5, 34, 1.9, '#2A1A33') +
    line('M34.5 41.500c2.500 3.500 8.500 3.500 11 0', '#2A1A33', 1.8) +
    circle(29.5, 39, 2.6, ink.coral, 0.28) +
    circle(50.5, 39, 2.6, ink.coral, 0.28)
  // The grid's lower edge lands on y and its left edge on x. A size of 40 halves everything, from
  // y - 40 down to y.
  return `<g transform="translate(${x} ${y - size}) scale(${size / 80})">${face}</g>`
}

/**
 * Parts are painted in the order given, so the ground goes first.
 */
export const scene = (width: number, height: number, ...parts: string[]): Drawing => ({
  width,
  height,
  body: parts.join(''),
})
