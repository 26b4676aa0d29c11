import {ink} from '../palette.ts'
import {box, circle, shape, sign, thing} from '../scenery.ts'

/** A speech bubble whose corner points down to the left, or to the right. */
export function bubble(x: number, y: number, width: number, height: number, fill: string, right = false) {
  const corner = right ? x + width - 18 : x + 18
  const tip = right ? 10 : -10
  return (
    box(x, y, width, height, fill, Math.min(16, height / 2)) +
    shape(`M${corner - 8} ${y + height - 3}h16l${tip - 8 + (right ? 6 : 2)} 14Z`, fill)
  )
}

export const lines = (x: number, y: number, widths: number[], color: string, gap = 11, height = 5) =>
  widths.map((width, index) => box(x, y + index * gap, width, height, color, height / 2)).join('')

/** An open envelope with a letter looking out, 100 wide and 96 high. */
export function letter(x: number, y: number, size: number, back: string, front: string, seal: string) {
  const body =
    shape('M0 40L44 7a10 10 0 0 1 12 0L100 40V60H0Z', back) +
    box(12, 18, 76, 60, ink.white, 6) +
    lines(24, 30, [34, 52, 46], ink.lilac, 10, 4) +
    `<path d="M0 40L50 72L100 40V86a10 10 0 0 1-10 10H10A10 10 0 0 1 0 86Z" fill="${front}"/>` +
    `<path d="M3 93L42 62a13 13 0 0 1 16 0L97 93a10 10 0 0 1-7 3H10a10 10 0 0 1-7-3Z" fill="${back}" fill-opacity=".35"/>` +
    circle(50, 66, 12, seal) +
    sign('heart-fill', ink.white, 43, 59.5, 14)
  return `<g transform="translate(${x} ${y}) scale(${size / 100})">${body}</g>`
}

/** A paper bag of shopping, open at the top, 60 wide. */
export const bag = (x: number, y: number, size: number, fill = '#E9B98A') =>
  `<g transform="translate(${x} ${y}) scale(${size / 60})">${
    thing('baguette-bread', 22, -30, 40, -12) + thing('leafy-green', 0, -18, 32) + thing('red-apple', 20, -10, 26)
  }${shape('M2 8H58L54 68a5 5 0 0 1-5 4H11a5 5 0 0 1-5-4Z', fill)}${sign('heart-fill', ink.white, 19, 28, 22)}</g>`
