import {object, toSvg} from '../../tools/pictures/drawing.ts'
import {cushion, sparkle, thing} from '../../tools/pictures/scenery.ts'
import type {Challenge} from '../seed/challenges.ts'

const [WIDTH, HEIGHT] = [200, 140]

/** The thing that it is about, between two others. The card gives the ground its colour. */
export const drawChallenge = ({picture: [main, left, right]}: Challenge) =>
  toSvg({
    width: WIDTH,
    height: HEIGHT,
    body: [
      `<g transform="translate(20 6)">${cushion(WIDTH - 40, HEIGHT - 10, '#fff')}</g>`,
      thing(left, 22, 62, 56, -10),
      thing(right, 122, 62, 56, 10),
      thing(main, 53, 22, 94),
      sparkle(44, 36, 8),
      sparkle(160, 32, 6, '#FF4C70'),
    ].join(''),
  })

export const drawHelp = (name: string) => toSvg(object(name))
