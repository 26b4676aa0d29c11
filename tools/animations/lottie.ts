/*
 * Builds the plain objects of a Lottie document. `animation` wraps layers, a layer holds shapes
 * and a transform, and values that may move go through `property`, which writes them as fixed or
 * as key frames. Shapes come from the small makers or from SVG text, which `shapesOf` cuts into
 * tags whose paths `curves` converts.
 */
import svgPath from 'svgpath'

/** The parts of the vector-animation format that our animations are made of. */

type Point = [number, number]
export type Shape = Record<string, unknown>

const rounded = (value: number) => Math.round(value * 100) / 100
const point = (x: number, y: number): Point => [rounded(x), rounded(y)]

/**
 * Gives red, green and blue from 0 to 1: "#FFC94D" becomes 1, 0.79 and 0.3. It needs a hash and
 * six digits; short forms and colour names are not understood.
 */
export const color = (hex: string) =>
  [1, 3, 5].map((start) => rounded(Number.parseInt(hex.slice(start, start + 2), 16) / 255))

/** How a value moves from one key frame to the next. */
const easings = {
  smooth: {o: {x: [0.42], y: [0]}, i: {x: [0.58], y: [1]}},
  out: {o: {x: [0.16], y: [0.6]}, i: {x: [0.4], y: [1]}},
  even: {o: {x: [0.33], y: [0.33]}, i: {x: [0.67], y: [0.67]}},
  bouncy: {o: {x: [0.3], y: [0]}, i: {x: [0.3], y: [1.5]}},
} as const

type Value = number | number[]
/**
 * Frames have to be given in ascending order, as nothing sorts them later.
 */
type KeyFrame = [frame: number, value: Value]
export type Moving = {keys: KeyFrame[]; easing?: keyof typeof easings}

/** A value that moves through key frames. */
export const moving = (easing: keyof typeof easings, ...keys: KeyFrame[]): Moving => ({keys, easing})

const asList = (value: Value) => (Array.isArray(value) ? value : [value])

/**
 * `a` tells whether the value moves. `moving('even', [104, 0], [106, 100])` becomes a key at 104
 * with [0] and the easing, then one at 106 with [100] alone: an easing describes the way to the
 * next key, and the last has none. Single numbers become lists, as key frames want them.
 */
export function property(value: Value | Moving) {
  if (typeof value === 'number' || Array.isArray(value)) return {a: 0, k: value}
  const easing = easings[value.easing ?? 'smooth']
  return {
    a: 1,
    k: value.keys.map(([t, s], index) =>
      index < value.keys.length - 1 ? {t, s: asList(s), ...easing} : {t, s: asList(s)},
    ),
  }
}

/** An SVG path as Bézier curves, one shape for each of its parts. */
export function curves(d: string): Shape[] {
  const parts: {v: Point[]; i: Point[]; o: Point[]; c: boolean}[] = []
  svgPath(d)
    .abs()
    .unshort()
    .unarc()
    .iterate((segment, _index, x, y) => {
      // By now the commands are absolute, shorthands are written out and arcs are curves. `x` and
      // `y` are where the pen stands before this segment.
      const [command, ...numbers] = segment as [string, ...number[]]
      const part = parts.at(-1)
      const add = (px: number, py: number, inward: Point = [0, 0]) => {
        part?.v.push(point(px, py))
        part?.i.push(inward)
        part?.o.push([0, 0])
      }
      const [a = 0, b = 0, c = 0, e = 0, f = 0, g = 0] = numbers
      // Every M opens a new part, so a hole in a drawing becomes a shape of its own.
      if (command === 'M') parts.push({v: [point(a, b)], i: [[0, 0]], o: [[0, 0]], c: false})
      else if (command === 'L') add(a, b)
      else if (command === 'H') add(a, y)
      else if (command === 'V') add(x, a)
      else if (command === 'Z' && part) part.c = true
      else if (command === 'C' && part) {
        // Handles are stored relative to their own vertex: the first belongs to the vertex before,
        // the second to the new one. From 0, 0 the curve "C-7 -11 -22 -22 -22 -38" gives the old
        // vertex an outgoing handle of -7, -11 and the new one at -22, -38 an incoming handle of
        // 0, 16.
        part.o[part.o.length - 1] = point(a - x, b - y)
        add(f, g, point(c - f, e - g))
      }
    })
  return parts.map((ks) => ({ty: 'sh', ks: {a: 0, k: ks}}))
}

/**
 * `x` and `y` are the middle; width and height are full measures, not radii.
 */
export const oval = (x: number, y: number, width: number, height = width): Shape => ({
  ty: 'el',
  p: property([x, y]),
  s: property([width, height]),
})

export const fill = (hex: string, opacity: number | Moving = 100): Shape => ({
  ty: 'fl',
  c: property([...color(hex), 1]),
  o: property(opacity),
  r: 1,
})

export const stroke = (hex: string, width: number, opacity: number | Moving = 100): Shape => ({
  ty: 'st',
  c: property([...color(hex), 1]),
  o: property(opacity),
  w: property(width),
  lc: 2,
  lj: 2,
})

interface Transform {
  position?: Value | Moving
  /**
   * The point of the drawing that is put on `position` and about which it turns and grows.
   */
  anchor?: Value
  /**
   * In per cent, so 100 is the drawn size.
   */
  scale?: Value | Moving
  rotation?: number | Moving
  opacity?: number | Moving
}

const transform = ({
  position = [0, 0],
  anchor = [0, 0],
  scale = [100, 100],
  rotation = 0,
  opacity = 100,
}: Transform) => ({
  o: property(opacity),
  r: property(rotation),
  p: property(position),
  a: property(anchor),
  s: property(scale),
})

/** Shapes that move together; the first lies in front. */
export const group = (shapes: Shape[], look: Transform = {}): Shape => ({
  ty: 'gr',
  it: [...shapes, {ty: 'tr', ...transform(look)}],
})

export interface Layer extends Transform {
  name: string
  shapes: Shape[]
}

interface Settings {
  width: number
  height: number
  frames: number
  /**
   * Frames per second: 150 frames at the usual 60 last 2.5 seconds.
   */
  rate?: number
}

/** The finished document; the first layer lies in front. */
export const animation = ({width, height, frames, rate = 60}: Settings, layers: Layer[]) => ({
  v: '5.7.5',
  fr: rate,
  ip: 0,
  op: frames,
  w: width,
  h: height,
  assets: [],
  layers: layers.map(({name, shapes, ...look}, index) => ({
    ty: 4,
    nm: name,
    ind: index + 1,
    ip: 0,
    op: frames,
    st: 0,
    ks: transform(look),
    shapes,
  })),
})

/**
 * The space before the name keeps "d" from matching the end of "id". A missing attribute gives
 * undefined.
 */
const attribute = (tag: string, name: string) => tag.match(new RegExp(` ${name}="([^"]*)"`))?.[1]

/** A drawing's paths, circles and ellipses as shapes. Groups count only for their order, so it must not be moved. */
export function shapesOf(svg: string): Shape[] {
  const tags = svg.match(/<(path|circle|ellipse)[^>]*>/g) ?? []
  // SVG paints later tags over earlier ones while here the first lies in front, hence the reversal
  // at the end.
  return tags
    .map((tag) => {
      // Missing numbers count as 0, which lets `||` below fall from a circle's `r` to an ellipse's
      // `rx` and `ry`.
      const number = (name: string) => Number(attribute(tag, name) ?? 0)
      const outline = tag.startsWith('<path')
        ? curves(attribute(tag, 'd') ?? '')
        : [oval(number('cx'), number('cy'), 2 * (number('r') || number('rx')), 2 * (number('r') || number('ry')))]
      const line = attribute(tag, 'stroke')
      // A tag without a fill of its own is not filled, and one inherited from a group is not seen.
      const ground = attribute(tag, 'fill') ?? 'none'
      // The stroke comes first so that it lies over the fill, as in SVG.
      const paint = [
        ...(line ? [stroke(line, number('stroke-width'))] : []),
        ...(ground === 'none' ? [] : [fill(ground, 100 * Number(attribute(tag, 'fill-opacity') ?? 1))]),
      ]
      return group([...outline, ...paint])
    })
    .reverse()
}
