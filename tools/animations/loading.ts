import {ink} from '../pictures/palette.ts'
import {animation, curves, fill, group, type Layer, moving, oval, stroke} from './lottie.ts'

const FRAMES = 120
const GROUND = {x: 97, y: 92}

/** A ring that runs out over the neighbourhood and fades. */
const ripple = (delay: number): Layer => ({
  name: 'ripple',
  position: [GROUND.x, GROUND.y],
  scale: moving('out', [delay, [10, 10]], [delay + 60, [100, 100]]),
  opacity: moving('even', [delay, 0], [delay + 6, 90], [delay + 60, 0]),
  shapes: [oval(0, 0, 110, 44), stroke(ink.coral, 3)],
})

const neighbour = (x: number, y: number, hex: string, delay: number): Layer => ({
  name: 'neighbour',
  position: [x, y],
  scale: moving('bouncy', [delay, [0, 0]], [delay + 16, [100, 100]], [108, [100, 100]], [118, [0, 0]]),
  shapes: [group([oval(0, 0, 9), fill(hex)]), group([oval(0, 0, 14), fill(ink.lilac)])],
})

/** A pin hops about its place while neighbours turn up around it. Ends as it begins, so that it can go on. */
export const loading = animation({width: 194, height: 194, frames: FRAMES}, [
  {
    name: 'pin',
    position: moving(
      'smooth',
      [0, [97, 92]],
      [18, [97, 72]],
      [36, [97, 92]],
      [60, [97, 92]],
      [78, [97, 72]],
      [96, [97, 92]],
    ),
    shapes: [
      group([oval(0, -37, 16), fill(ink.white)]),
      group([...curves('M0 0C-7 -11 -22 -22 -22 -38A22 22 0 0 1 22 -38C22 -22 7 -11 0 0Z'), fill(ink.coral)]),
    ],
  },
  neighbour(48, 74, ink.teal, 16),
  neighbour(150, 82, ink.primary, 30),
  neighbour(62, 108, ink.gold, 44),
  neighbour(134, 110, ink.pink, 58),
  ripple(0),
  ripple(36),
  ripple(58),
])
