import {seededRandom} from '../random.ts'
import {asPixels} from './pixels.ts'
import {HEIGHT, type Placed, round, WIDTH} from './stage.ts'
import {stages} from './stages.ts'

export interface Drawing {
  body: string
  /** x, y, width and height of what is drawn, in a box of 32 × 32. */
  box: readonly number[]
}
export type Drawings = Record<string, Drawing>

/** The stages are drawn a little wider than what the picture shows. */
const CAMERA = '48 54 544 408'

/** Things that come in many colours; the others would look odd in another one. */
const DYED = new Set(
  'yarn scarf t-shirt dress thread books gloves backpack luggage couch-and-lamp bed bicycle kick-scooter umbrella bucket running-shoe soap tent puzzle-piece jar skateboard billed-cap green-book'.split(
    ' ',
  ),
)

/** What a picture shows, in order: `"plate: cookie*5"` shows five cookies. */
export const thingsOf = (scene: string) =>
  (scene.split(': ')[1] ?? '').split(' ').flatMap((part) => {
    const [name = '', times = '1'] = part.split('*')
    return Array<string>(Number(times)).fill(name)
  })

/** A picture of things in a home: `"plate: cookie*5"` puts five cookies on a plate. The seed varies colours and places. */
export function drawScene(scene: string, seed: number, drawings: Drawings) {
  const [stage = ''] = scene.split(': ')
  const random = seededRandom(seed)
  const things = thingsOf(scene)
  const draw = stages[stage]
  if (!draw) throw new Error(`There is no stage "${stage}"`)
  const used = new Set<string>()
  const place = ({name, x, y, size, turn}: Placed) => {
    const {box} = drawings[name] as Drawing
    const [left = 0, top = 0, width = 32, height = 32] = box
    used.add(name)
    const scale = size / 32
    const turned = turn ? ` rotate(${round(turn)} ${left + width / 2} ${top + height / 2})` : ''
    const hue = DYED.has(name) ? ` filter="url(#dye${random.int(0, 5)})"` : ''
    return `<use href="#${name}"${hue} transform="translate(${round(x - (left + width / 2) * scale)} ${round(y - (top + height) * scale)}) scale(${round(scale * 100) / 100})${turned}"/>`
  }
  const layers = draw({things, random, place})
  const symbols = [...used].map((name) => `<g id="${name}">${asPixels(name, drawings[name]?.body ?? '')}</g>`).join('')
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="${CAMERA}"><defs>${symbols}${SHARED}</defs>${layers}${LIGHT}</svg>`
}

const SHARED = `
<radialGradient id="shade"><stop offset="0" stop-color="#3b2415" stop-opacity=".55"/><stop offset=".55" stop-color="#3b2415" stop-opacity=".28"/><stop offset="1" stop-color="#3b2415" stop-opacity="0"/></radialGradient>
<radialGradient id="sun" cx=".25" cy=".1" r=".95"><stop offset="0" stop-color="#fff6dc" stop-opacity=".55"/><stop offset=".6" stop-color="#fff6dc" stop-opacity="0"/></radialGradient>
<radialGradient id="edge" cx=".5" cy=".48" r=".75"><stop offset=".6" stop-color="#2d1a10" stop-opacity="0"/><stop offset="1" stop-color="#2d1a10" stop-opacity=".26"/></radialGradient>
<filter id="far" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="5"/></filter>
<filter id="soft" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="9"/></filter>
<filter id="lying" x="-10%" y="-10%" width="125%" height="130%"><feDropShadow dx="7" dy="10" stdDeviation="7" flood-color="#2b1a10" flood-opacity=".38"/></filter>
${[0, 40, 95, 165, 215, 300].map((turn, index) => `<filter id="dye${index}" x="-.1" y="-.1" width="1.2" height="1.2" color-interpolation-filters="sRGB"><feColorMatrix type="hueRotate" values="${turn}"/></filter>`).join('')}`

const LIGHT = `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sun)"/><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#edge)"/>`
