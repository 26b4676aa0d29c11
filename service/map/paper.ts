import {bend, inSquare, PLAN_ZOOM, type Point} from './plan.ts'

export const TILE = 512

/** The piece of the town that one tile shows, and how its places become pixels. */
export interface Paper {
  zoom: number
  left: number
  top: number
  span: number
  toPixels: (point: Point) => Point
  /** Whether a line or an area through these points can be seen on the tile. */
  shows: (points: Point[], margin?: number) => boolean
}

export function paperOf(zoom: number, x: number, y: number): Paper {
  const span = 2 ** (PLAN_ZOOM - zoom)
  const left = x * span
  const top = y * span
  const toPixels = ([px, py]: Point): Point => [((px - left) / span) * TILE, ((py - top) / span) * TILE]
  const shows = (points: Point[], margin = 40) => {
    const pixels = points.map(toPixels)
    const reaches = (axis: 0 | 1) =>
      pixels.some((pixel) => pixel[axis] > -margin) && pixels.some((pixel) => pixel[axis] < TILE + margin)
    return reaches(0) && reaches(1)
  }
  return {zoom, left, top, span, toPixels, shows}
}

/** Squares of the plan that reach into the tile. A tile of the whole world holds hundreds of millions. */
export function squaresOn({left, top, span}: Paper): Point[] {
  const squares: Point[] = []
  for (let row = Math.floor(top) - 1; row <= top + span + 1; row++)
    for (let column = Math.floor(left) - 1; column <= left + span + 1; column++) squares.push([column, row])
  return squares
}

const number = (value: number) => Math.round(value * 10) / 10

/** Path data through the points; none for what lies outside the tile. */
export const lineThrough = ({toPixels, shows}: Paper, points: Point[]) =>
  shows(points) ? pathData(toPixels, points) : ''

const pathData = (toPixels: Paper['toPixels'], points: Point[]) =>
  `M${points.map((point) => toPixels(point).map(number).join(' ')).join('L')}`

/** Points along a straight line of a square, close enough to each other to bend with the town. */
export function along([x, y]: Point, from: Point, to: Point, steps = 12): Point[] {
  const place = inSquare(x, y)
  return Array.from({length: steps + 1}, (_, index) => {
    const share = index / steps
    return bend(place(from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share))
  })
}

export const area = (paper: Paper, points: Point[]) => {
  const line = lineThrough(paper, points)
  return line && `${line}Z`
}

/** A curve that rounds off the given points. */
export function smoothLine({toPixels, shows}: Paper, points: Point[]) {
  if (!shows(points)) return ''
  const pixels = points.map(toPixels)
  const curves = pixels.slice(1, -1).map(([x, y], index) => {
    const [nextX, nextY] = pixels[index + 2] as Point
    return `Q${number(x)} ${number(y)} ${number((x + nextX) / 2)} ${number((y + nextY) / 2)}`
  })
  return `M${(pixels[0] as Point).map(number).join(' ')}${curves.join('')}L${(pixels.at(-1) as Point).map(number).join(' ')}`
}

export function smoothArea(paper: Paper, points: Point[]) {
  const [first, second] = points as [Point, Point]
  const middle: Point = [(first[0] + second[0]) / 2, (first[1] + second[1]) / 2]
  const line = smoothLine(paper, [middle, ...points.slice(1), first, middle])
  return line && `${line}Z`
}
