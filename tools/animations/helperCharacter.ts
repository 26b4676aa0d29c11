/*
 * Lays a hand and a pair of eyelids over a neighbour's bust. All three rise together until frame
 * 30, and the lids use the very positions of the bust, or they would slide off the eyes. The wave
 * begins once the hand has arrived and ends upright at 92; the blink follows from 104 to 113.
 */
import {object} from '../pictures/drawing.ts'
import {bust, neighbours} from '../pictures/scenery.ts'
import {animation, fill, group, moving, oval, shapesOf} from './lottie.ts'

/**
 * The replacements match the exact spelling, lower case included.
 */
const hand = object('hand-with-fingers-splayed')
  .body.replaceAll('#ffc83d', neighbours.ana.skin)
  .replaceAll('#d67d00', '#C97F5C')

/**
 * Skin-coloured ovals that hide the eyes while the layer is opaque.
 */
const lids = (x: number) => group([oval(x, 33.6, 5.4, 5), fill(neighbours.ana.skin)])

/** A neighbour looks up from the lower edge, waves, blinks and stays. */
export const helperCharacter = animation({width: 120, height: 85, frames: 150}, [
  {
    name: 'hand',
    anchor: [16, 28],
    position: moving('out', [0, [96, 130]], [30, [96, 66]]),
    rotation: moving('smooth', [30, 0], [42, 22], [54, -12], [66, 22], [78, -12], [92, 0]),
    shapes: shapesOf(hand),
  },
  {
    name: 'blink',
    position: moving('out', [0, [8, 90]], [30, [8, 5]]),
    opacity: moving('even', [104, 0], [106, 100], [111, 100], [113, 0]),
    shapes: [lids(33.5), lids(46.5)],
  },
  {
    name: 'neighbour',
    position: moving('out', [0, [8, 90]], [30, [8, 5]]),
    shapes: shapesOf(bust(neighbours.ana, 0, 80, 80)),
  },
])
