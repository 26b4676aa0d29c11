/*
 * Builds the shared parts of a scene as strings of SVG: palettes, relative sizes, walls, table
 * tops and the layout of things in rows. Strings joined later are painted over earlier ones.
 * Random choices come from the one generator in `Stage`, so adding, dropping or reordering a draw
 * shifts the later ones and changes the picture that a given scene and seed stand for. The ids
 * `shade`, `soft` and `far` used here are defined by `drawScene`.
 */
import type {Random} from '../random.ts'

/**
 * The coordinates in which stages draw; the camera in `scene.ts` shows only x 48 to 592 and y 54
 * to 462 of them. Many shapes have 640 or 320 written out, so changing these constants alone does
 * not resize a stage.
 */
export const WIDTH = 640
export const HEIGHT = 480
/** Things that stand out of focus behind the listing. */
export const KITCHEN = [
  'teapot',
  'potted-plant',
  'jar',
  'herb',
  'bouquet',
  'books',
  'basket',
  'cactus',
  'hot-beverage',
  'honey-pot',
]
export const HALLWAY = [
  'potted-plant',
  'books',
  'framed-picture',
  'candle',
  'mirror',
  'cactus',
  'bouquet',
  'globe-showing-europe-africa',
]
/**
 * Names that stages place on their own, whatever the scene asks for. `place` throws for a name
 * without a drawing, so these need one too. Four names are in both lists and thus occur twice.
 */
export const PROPS = [...KITCHEN, ...HALLWAY, 'pushpin', 'deciduous-tree', 'sunflower', 'tulip']

/** How large small and large things are beside the others. */
export const SCALE: Record<string, number> = {
  egg: 0.5,
  lemon: 0.6,
  lime: 0.55,
  tomato: 0.62,
  onion: 0.6,
  garlic: 0.5,
  cookie: 0.62,
  cupcake: 0.72,
  strawberry: 0.45,
  butter: 0.7,
  'hot-pepper': 0.6,
  'red-apple': 0.65,
  'green-apple': 0.65,
  pear: 0.7,
  tangerine: 0.6,
  peach: 0.62,
  'game-die': 0.5,
  'puzzle-piece': 0.7,
  candle: 0.7,
  bicycle: 1.35,
  bed: 1.4,
  'couch-and-lamp': 1.45,
  tent: 1.35,
  ladder: 1.3,
}

export const WALLS = [
  ['#f7ead9', '#ecd3b6'],
  ['#e3ece2', '#c5d6c6'],
  ['#f6dfd6', '#e8bfb0'],
  ['#dfe9ee', '#bcd0da'],
  ['#f5ecd0', '#e8d5a0'],
  ['#ebe4ef', '#cfc2dc'],
] as const
/**
 * Light, middle and dark, in that order. The position in the list matters too: `board` picks from
 * the first two and `crate` takes the second.
 */
export const WOODS = [
  ['#d9a877', '#b67f4e', '#8c5a33'],
  ['#e9cba3', '#cfa673', '#a77c4c'],
  ['#b98a66', '#8f6241', '#6a452b'],
  ['#f1e6d6', '#dccbb3', '#b7a286'],
] as const
export const CLOTHS = [
  ['#fdf8f0', '#e2766b'],
  ['#fbfaf6', '#7fa7b8'],
  ['#fffdf7', '#e7b44f'],
  ['#f8faf5', '#82a983'],
] as const

/**
 * `x` is the centre of what is drawn and `y` its bottom edge, so things of different sizes stand
 * on one line. `size` is the side of the whole 32 × 32 box, and `turn` is in degrees around the
 * middle of the drawing.
 */
export interface Placed {
  name: string
  x: number
  y: number
  size: number
  turn: number
}

/** Neighbours overlap a little. */
const STEP = 0.88

export const round = (value: number) => Math.round(value * 10) / 10

export interface Stage {
  things: string[]
  random: Random
  place: (placed: Placed) => string
}

/**
 * A gradient from top to bottom. Ids count for the whole picture, so a stage must not define the
 * same one twice.
 */
export const fall = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

export const shadow = (x: number, y: number, width: number) =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(width)}" ry="${round(width * 0.24)}" fill="url(#shade)"/>`

export function wall({random, place}: Stage, props: readonly string[], horizon: number) {
  const [light, dark] = random.pick(WALLS)
  const lean = random.int(60, 130)
  const pane = (x: number) => `<path d="M${x} 20h70l${-lean} ${horizon - 40}h-70z" fill="#fff" opacity=".4"/>`
  const left = random.pick(props)
  const right = random.pick(props.filter((name) => name !== left))
  // Their feet reach 8 below the horizon, so the surface has to be painted after the wall to cover
  // them.
  const far = [
    place({name: left, x: random.int(60, 120), y: horizon + 8, size: random.int(150, 190), turn: 0}),
    place({name: right, x: random.int(520, 590), y: horizon + 8, size: random.int(140, 190), turn: 0}),
  ]
  return `<defs>${fall('wall', light, dark)}</defs><rect width="640" height="${horizon + 2}" fill="url(#wall)"/>
<g filter="url(#soft)">${pane(250)}${pane(345)}</g><g filter="url(#far)" opacity=".8">${far.join('')}</g>`
}

export function woodTop({random}: Stage, horizon: number) {
  const [light, middle, dark] = random.pick(WOODS)
  const depth = HEIGHT - horizon
  const seams = [0.13, 0.36, 0.68].map(
    (share) =>
      `<path d="M0 ${horizon + depth * share}h640" stroke="${dark}" stroke-width="${1 + share * 2}" opacity=".35"/>`,
  )
  const grain = Array.from({length: 26}, () => {
    // An exponent below 1 moves the grain towards the viewer: 0.5 becomes about 0.57 of the depth.
    const y = horizon + depth * random() ** 0.8
    const x = random.int(-60, 560)
    const length = random.int(90, 260)
    return `<path d="M${x} ${round(y)}q${length / 2} ${random.int(-5, 5)} ${length} 0" stroke="${dark}" stroke-width="${round(0.6 + random() * 1.4)}" opacity="${round(0.1 + random() * 0.2)}" fill="none"/>`
  })
  return `<defs>${fall('wood', middle, light)}</defs><rect y="${horizon}" width="640" height="${depth}" fill="url(#wood)"/>
${seams.join('')}${grain.join('')}<rect y="${horizon}" width="640" height="14" fill="${dark}" opacity=".18"/>`
}

export function clothTop({random}: Stage, horizon: number) {
  const [ground, stripe] = random.pick(CLOTHS)
  const size = random.int(40, 60)
  const half = size / 2
  return `<defs><pattern id="gingham" width="${size}" height="${size}" patternUnits="userSpaceOnUse" patternTransform="translate(0 ${horizon}) skewX(-14) scale(1 .52)">
<rect width="${size}" height="${size}" fill="${ground}"/><rect width="${half}" height="${size}" fill="${stripe}" opacity=".42"/><rect width="${size}" height="${half}" fill="${stripe}" opacity=".42"/></pattern></defs>
<rect y="${horizon}" width="640" height="${HEIGHT - horizon}" fill="url(#gingham)"/><rect y="${horizon}" width="640" height="16" fill="#5b3b28" opacity=".12"/>`
}

/** Stands things in up to two rows, as large as the space allows. */
export function arrange(
  {things, random}: Stage,
  {base, width, tall}: {base: number; width: number; tall: number},
): Placed[] {
  const inFront = Math.ceil(things.length / 2)
  const rows = things.length <= 3 ? [things] : [things.slice(inFront), things.slice(0, inFront)]
  const scaleOf = (name: string) => SCALE[name] ?? 1
  const widest = Math.max(...rows.map((row) => row.reduce((sum, name) => sum + scaleOf(name) * STEP, 0)))
  const tallest = Math.max(...things.map(scaleOf))
  // The tighter of the two limits wins. Five cookies on a plate make a front row of 3 × 0.62 ×
  // 0.88 = 1.64, so the width allows 372 / 1.64 = 227, the height 226 / 0.62 = 365, and each front
  // cookie is 227 × 0.62 = 141 wide.
  const unit = Math.min(width / widest, (tall * (rows.length > 1 ? 0.78 : 1)) / tallest)
  return rows.flatMap((row, index) => {
    const isBack = index < rows.length - 1
    const sizes = row.map((name) => unit * scaleOf(name) * (isBack ? 0.92 : 1))
    let x = 320 + (isBack ? unit * 0.22 : 0) - (sizes.reduce((sum, size) => sum + size, 0) * STEP) / 2
    return row.map((name, position) => {
      const size = sizes[position] ?? unit
      x += size * STEP
      // A single thing stands exactly on the base and uses up no random draw.
      const y = base - (isBack ? unit * 0.26 * tallest : 0) + (things.length > 1 ? random.int(-5, 7) : 0)
      return {name, x: x - (size * STEP) / 2, y, size, turn: 0}
    })
  })
}

export const standing = ({place}: Stage, placed: Placed[]) =>
  placed.map((thing) => shadow(thing.x + 8, thing.y - 3, thing.size * 0.5) + place(thing)).join('')

export const HORIZON = 285

export const surface = (stage: Stage) => (stage.random.chance(0.5) ? woodTop(stage, HORIZON) : clothTop(stage, HORIZON))
