import emojis from '@iconify-json/fluent-emoji-flat/icons.json' with {type: 'json'}
import phosphor from '@iconify-json/ph/icons.json' with {type: 'json'}
import {Resvg} from '@resvg/resvg-js'
import {familyColors} from './palette.ts'

/** A picture as SVG: its size in points and what stands inside the `svg` element. */
export interface Drawing {
  width: number
  height: number
  body: string
  /** The pixels for a point that are wanted, where not one, two and three. */
  densities?: number[]
  /** Stretched to any box instead of keeping its shape. */
  stretches?: boolean
}

interface IconSet {
  icons: Record<string, {body: string}>
  width?: number
  height?: number
}

function fromSet(set: IconSet, name: string): Drawing {
  const icon = set.icons[name]
  if (!icon) throw new Error(`There is no icon "${name}"`)
  return {width: set.width ?? 16, height: set.height ?? 16, body: icon.body}
}

export const toSvg = ({width, height, body, stretches}: Drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"` +
  `${stretches ? ' preserveAspectRatio="none"' : ''}>${body}</svg>`

const rounded = (value: number) => Number(value.toFixed(3))

interface Placement {
  x?: number
  y?: number
  scale?: number
  rotate?: number
  flip?: boolean
}

/** A drawing moved and scaled, to stand inside another one. */
export function place({body, width, height}: Drawing, {x = 0, y = 0, scale = 1, rotate = 0, flip}: Placement) {
  const steps = [`translate(${rounded(x)} ${rounded(y)})`]
  if (scale !== 1) steps.push(`scale(${rounded(scale)})`)
  if (rotate) steps.push(`rotate(${rotate} ${width / 2} ${height / 2})`)
  if (flip) steps.push(`translate(${width} 0) scale(-1 1)`)
  return `<g transform="${steps.join(' ')}">${body}</g>`
}

/** A drawing scaled to a box, by what it shows rather than by its canvas, and centred there. */
export function fitted(drawing: Drawing, width: number, height: number, inset = 0): Drawing {
  const box = new Resvg(toSvg(drawing)).getBBox()
  if (!box) throw new Error('There is nothing to fit')
  const scale = Math.min((width - 2 * inset) / box.width, (height - 2 * inset) / box.height)
  const x = (width - box.width * scale) / 2 - box.x * scale
  const y = (height - box.height * scale) / 2 - box.y * scale
  return {width, height, body: place(drawing, {x, y, scale})}
}

const inked = (drawing: Drawing, ink: string): Drawing => ({
  ...drawing,
  body: drawing.body.replaceAll('currentColor', ink),
})

/** Glyphs that the icon set lacks, drawn on its grid and with its line. */
const OWN_GLYPHS: Record<string, string> = {
  apple:
    '<path d="M128 86c-15-12-36-15-54-7c-30 13-36 46-29 76c8 36 33 69 57 69c11 0 17-7 26-7s15 7 26 7c24 0 49-33 57-69c7-30 1-63-29-76c-18-8-39-5-54 7Z" fill="none" stroke="currentColor" stroke-width="16" stroke-linejoin="round"/><path d="M128 84c0-24 10-44 30-54" fill="none" stroke="currentColor" stroke-width="16" stroke-linecap="round"/>',
  'apple-fill':
    '<path d="M128 80c-15-12-38-14-57-6c-33 14-41 50-33 84c9 39 36 74 63 74c12 0 18-7 27-7s15 7 27 7c27 0 54-35 63-74c8-34 0-70-33-84c-19-8-42-6-57 6Z" fill="currentColor"/><path d="M128 68c0-20 9-36 28-46" fill="none" stroke="currentColor" stroke-width="16" stroke-linecap="round"/>',
}

/** An icon of the set in one colour, on the set's own grid of 256. */
export function glyph(name: string, ink: string): Drawing {
  const own = OWN_GLYPHS[name]
  return inked(own ? {width: 256, height: 256, body: own} : fromSet(phosphor, name), ink)
}

/** A coloured object of the emoji set, on its grid of 32 and in the colours of our family. */
export function object(name: string): Drawing {
  const drawing = fromSet(emojis, name)
  return {...drawing, body: drawing.body.replace(/#[0-9a-f]{6}/g, (color) => familyColors[color] ?? color)}
}

/** An icon as it stands in rows, headers and buttons. */
export const icon = (name: string, ink: string, size = 24): Drawing => ({
  width: size,
  height: size,
  body: place(glyph(name, ink), {scale: size / 256}),
})

interface Disc {
  size: number
  ground: string
  border?: string
  borderWidth?: number
  /** How much of the disc its content takes. */
  share?: number
}

/** Something on a round ground. */
export function disc(content: Drawing, {size, ground, border, borderWidth = 2, share = 0.56}: Disc): Drawing {
  const radius = size / 2 - (border ? borderWidth / 2 : 0)
  const line = border ? ` stroke="${border}" stroke-width="${borderWidth}"` : ''
  const circle = `<circle cx="${size / 2}" cy="${size / 2}" r="${radius}" fill="${ground}"${line}/>`
  return {width: size, height: size, body: circle + fitted(content, size, size, (size * (1 - share)) / 2).body}
}
