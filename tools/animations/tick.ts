/*
 * Describes a tick on a disc within a ring, at 100 frames per second. The ring's trim grows from
 * 10 to 100 per cent until frame 144, the disc fades in from 130 to 159, and the tick grows from
 * its short arm between 130 and 169. Ring and disc share one gradient, so they merge without a
 * seam in colour.
 */
import {ink} from '../pictures/palette.ts'
import {animation, color, curves, fill, moving, oval, property, type Shape, stroke} from './lottie.ts'

const SUNRISE = ['#FFC94D', ink.coral, '#FF8A4C']
const MIDDLE = 210
/** The share of the tick that its short arm makes up. */
const SHORT_ARM = 34

/**
 * `k` is one flat list with a position and three colour parts for each stop. Three colours stand
 * at 0, 0.5 and 1 and make twelve numbers, beginning 0, 1, 0.79, 0.3.
 */
const gradient = {
  g: {p: SUNRISE.length, k: property(SUNRISE.flatMap((hex, index) => [index / (SUNRISE.length - 1), ...color(hex)]))},
  s: property([70, 60]),
  e: property([350, 360]),
  t: 1,
  o: property(100),
}
/**
 * Shows the outline from its start up to `end` per cent. The offset is in degrees, so the ring's
 * 720 to 1080 is one full turn.
 */
const trim = (end: ReturnType<typeof moving>, offset: ReturnType<typeof moving> | number = 0): Shape => ({
  ty: 'tm',
  s: property(0),
  e: property(end),
  o: property(offset),
  m: 1,
})

/** A ring closes, fills to a disc, and a tick is written on it. Stands still from frame 169. */
export const tick = animation({width: 420, height: 420, frames: 300, rate: 100}, [
  {
    name: 'tick',
    opacity: moving('even', [119, 0], [130, 100]),
    shapes: [
      ...curves('M148 214L192 256L274 168'),
      trim(moving('even', [130, SHORT_ARM], [169, 100])),
      stroke(ink.white, 20),
    ],
  },
  {
    name: 'disc',
    opacity: moving('even', [130, 0], [159, 100]),
    shapes: [oval(MIDDLE, MIDDLE, 340), {ty: 'gf', ...gradient, r: 1}],
  },
  {
    name: 'ring',
    shapes: [
      oval(MIDDLE, MIDDLE, 300),
      trim(moving('out', [1, 10], [144, 100]), moving('out', [1, 720], [144, 1080])),
      {ty: 'gs', ...gradient, w: property(40), lc: 2, lj: 2},
    ],
  },
  {name: 'track', shapes: [oval(MIDDLE, MIDDLE, 300), stroke('#D3CFDF', 40)]},
  {name: 'backdrop', shapes: [oval(MIDDLE, MIDDLE, 420), fill(ink.paleLilac)]},
])
