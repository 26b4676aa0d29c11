/*
 * Puts together a globe with a sprout, eight gifts and a glow. The globe sways and is squeezed
 * until frame 60, the sprout pops up from 44 on, and the gifts set out between 40 and 58, the last
 * arriving at 118 of 120. Sprout and gifts have no size before their first key frame, so at rest
 * only globe and glow show. The gifts stand after the globe in the list and thus come out from
 * behind it.
 */
import {glyph, object} from '../pictures/drawing.ts'
import {ink} from '../pictures/palette.ts'
import {sparkle} from '../pictures/scenery.ts'
import {animation, fill, group, type Layer, moving, oval, shapesOf} from './lottie.ts'

const MIDDLE: [number, number] = [180, 200]
const RADIUS = 104

/** Something good flies off the world, at an angle in degrees. */
function flying(angle: number, shapes: Layer['shapes'], anchor: number, size: number, delay: number): Layer {
  // Negative angles point upwards, since y grows downwards. At 10 degrees a gift goes from 252,
  // 213 to 332, 227.
  const at = (distance: number) => [
    Math.round(MIDDLE[0] + distance * Math.cos((angle * Math.PI) / 180)),
    Math.round(MIDDLE[1] + distance * Math.sin((angle * Math.PI) / 180)),
  ]
  return {
    name: 'gift',
    anchor: [anchor, anchor],
    position: moving('out', [delay, at(RADIUS * 0.7)], [delay + 60, at(RADIUS * 1.48)]),
    scale: moving('bouncy', [delay, [0, 0]], [delay + 28, [size, size]]),
    shapes,
  }
}

/**
 * Hearts need the anchor 128 and sizes of 11 to 17 per cent in the calls below, whereas stars are
 * drawn about 0, 0 and stay near 100.
 */
const heart = (hex: string) => shapesOf(glyph('heart-fill', hex).body)
const star = (hex: string) => shapesOf(sparkle(0, 0, 14, hex))

/** The world gives itself a shake, sprouts and gives off hearts. Rests on its first frame until it is played. */
export const world = animation({width: 360, height: 360, frames: 120}, [
  {
    name: 'sprout',
    anchor: [16, 30],
    position: [180, 104],
    scale: moving('bouncy', [44, [0, 0]], [74, [260, 260]]),
    shapes: shapesOf(object('seedling').body),
  },
  {
    name: 'world',
    anchor: [16, 16],
    position: MIDDLE,
    rotation: moving('smooth', [0, 0], [16, -22], [38, 16], [56, 0]),
    scale: moving('smooth', [0, [743, 743]], [14, [690, 690]], [44, [770, 770]], [60, [743, 743]]),
    // The screen behind is as blue as the set's sea.
    shapes: shapesOf(object('globe-showing-europe-africa').body.replaceAll('#3C50C1', '#92A4FC')),
  },
  flying(-150, heart(ink.coral), 128, 17, 40),
  flying(-28, heart(ink.coral), 128, 14, 46),
  flying(168, star(ink.gold), 0, 110, 50),
  flying(10, star('#FFFFFF'), 0, 90, 44),
  flying(-118, star('#8AD6D1'), 0, 90, 54),
  flying(-58, star(ink.gold), 0, 100, 58),
  flying(140, heart('#FFBBE7'), 128, 11, 56),
  flying(42, heart('#FFBBE7'), 128, 12, 52),
  {
    name: 'glow',
    shapes: [group([oval(...MIDDLE, 268), fill('#FFFFFF', 10)]), group([oval(...MIDDLE, 326), fill('#FFFFFF', 7)])],
  },
])
