/*
 * Turns places and streets into SVG text for one tile. Place names are picked once per zoom, in
 * pixels of the whole world, and kept while the process runs; each tile then shifts them to its
 * own corner and drops those far outside. Street names come with ready path data and are written
 * along invisible paths.
 */
import {places} from '../seed/places.ts'
import {type Paper, TILE} from './paper.ts'
import {mercator, PLAN_ZOOM, type Point} from './plan.ts'

export interface Label {
  path: string
  text: string
}

interface Name {
  text: string
  isTown: boolean
  /** In pixels of the whole world at the zoom in question. */
  at: Point
}

const namesByZoom = new Map<number, Name[]>()

/** The names that fit at a zoom. They are chosen for the whole map at once, or neighbouring tiles would disagree. */
function namesAt(zoom: number) {
  const known = namesByZoom.get(zoom)
  if (known) return known
  const scale = TILE * 2 ** (zoom - PLAN_ZOOM)
  const names: Name[] = []
  for (const [text, , latitude, longitude, rank] of places) {
    const isTown = rank === 'town'
    // Places without a rank get no name. Towns show from zoom 5 to 11 and the rest from 11 to 15,
    // so both compete for room at 11.
    if (!rank || (isTown ? zoom < 5 || zoom > 11 : zoom < 11 || zoom > 15)) continue
    const [x, y] = mercator(latitude, longitude)
    const at: Point = [x * scale, y * scale]
    // Earlier places win. One distance is enough: a name 100 pixels aside but 50 below a kept one
    // still fits.
    const isFree = names.every((other) => Math.abs(other.at[0] - at[0]) > 190 || Math.abs(other.at[1] - at[1]) > 44)
    if (isFree) names.push({text, isTown, at})
  }
  namesByZoom.set(zoom, names)
  return names
}

export function placeNames({zoom, left, top, span}: Paper) {
  const scale = TILE / span
  return namesAt(zoom)
    .map(({text, isTown, at}) => ({text, isTown, x: at[0] - left * scale, y: at[1] - top * scale}))
    .filter(({x, y}) => x > -200 && x < TILE + 200 && y > -40 && y < TILE + 40)
    .map(
      ({text, isTown, x, y}) =>
        `<text x="${x.toFixed(1)}" y="${y.toFixed(1)}" font-size="${isTown ? 30 : 25}" fill="#4a3a63" stroke-width="6">${text}</text>`,
    )
    .join('')
}

export function streetNames(zoom: number, labels: Label[]) {
  const size = zoom >= 17 ? 23 : 19
  const offsets = zoom >= 17 ? [25, 75] : [50]
  return labels
    .filter(({path}) => path)
    .map(({path, text}, index) => {
      const written = offsets.map(
        (offset) =>
          `<text font-size="${size}" fill="#7a7380" stroke-width="4"><textPath href="#s${index}" startOffset="${offset}%">${text}</textPath></text>`,
      )
      // Lowers the baseline by a third of the letter size, 7.8 pixels at size 23, to centre the
      // letters on the street.
      return `<path id="s${index}" d="${path}" fill="none" stroke="none" transform="translate(0 ${size * 0.34})"/>${written.join('')}`
    })
    .join('')
}
