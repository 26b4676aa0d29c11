import {Resvg} from '@resvg/resvg-js'

/** Enough for the largest picture a drawing is part of. */
const SIDE = 512

const known = new Map<string, string>()

/**
 * A drawing of 32 × 32 as one image of pixels. Turned and scaled, the shadows within some drawings make the renderer
 * end the whole process; upright they are safe. It also has to work them out only once.
 */
export function asPixels(name: string, body: string) {
  const found = known.get(name)
  if (found) return found
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32">${body}</svg>`
  const options = {fitTo: {mode: 'width', value: SIDE}, font: {loadSystemFonts: false}} as const
  const picture = new Resvg(svg, options).render().asPng().toString('base64')
  const image = `<image width="32" height="32" href="data:image/png;base64,${picture}"/>`
  known.set(name, image)
  return image
}
