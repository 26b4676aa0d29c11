/*
 * Describes a coin, its shadow and four sparkles through key frames. The coin rises 18 units until
 * frame 26 and is back at 56, with the shadow shrinking and growing on the same frames. Meanwhile
 * its width drops to 6 per cent at frames 14 and 42, which looks like two turns. The last sparkle
 * has vanished by frame 112, so the end matches the start.
 */
import {glyph} from '../pictures/drawing.ts'
import {ink} from '../pictures/palette.ts'
import {sparkle} from '../pictures/scenery.ts'
import {animation, fill, group, type Layer, moving, oval, shapesOf} from './lottie.ts'

const MIDDLE: [number, number] = [103, 92]

/**
 * With a delay of 30 it is largest at frame 44 and gone at 64. The star is drawn about 0, 0, so it
 * grows and turns around its own middle.
 */
const twinkle = (x: number, y: number, size: number, hex: string, delay: number): Layer => ({
  name: 'sparkle',
  position: [x, y],
  scale: moving('smooth', [delay, [0, 0]], [delay + 14, [100, 100]], [delay + 34, [0, 0]]),
  rotation: moving('smooth', [delay, -20], [delay + 34, 30]),
  shapes: shapesOf(sparkle(0, 0, size, hex)),
})

/** A coin turns on its edge and glitters. Ends as it begins, so that it can go on. */
export const coin = animation({width: 206, height: 187, frames: 150}, [
  twinkle(38, 44, 14, ink.coral, 30),
  twinkle(170, 52, 17, ink.gold, 44),
  twinkle(158, 140, 12, ink.teal, 62),
  twinkle(46, 136, 11, ink.primary, 78),
  {
    name: 'coin',
    position: moving('smooth', [0, MIDDLE], [26, [103, 74]], [56, MIDDLE]),
    scale: moving('smooth', [0, [100, 100]], [14, [6, 100]], [28, [100, 100]], [42, [6, 100]], [58, [100, 100]]),
    shapes: [
      group(shapesOf(glyph('star-fill', '#E08E0B').body), {anchor: [128, 128], scale: [29, 29], position: [0, -1]}),
      group([oval(0, 0, 100), fill('#FFC94D')]),
      group([oval(0, 0, 122), fill('#E08E0B')]),
    ],
  },
  {
    name: 'shadow',
    position: [103, 168],
    scale: moving('smooth', [0, [100, 100]], [26, [60, 70]], [56, [100, 100]]),
    shapes: [group([oval(0, 0, 84, 12), fill(ink.primary, 12)])],
  },
])
