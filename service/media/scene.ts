import {type Random, seededRandom} from '../random.ts'

export interface Drawing {
  body: string
  /** x, y, width and height of what is drawn, in a box of 32 × 32. */
  box: readonly number[]
}
export type Drawings = Record<string, Drawing>

export const WIDTH = 640
export const HEIGHT = 480
/** The stages are drawn a little wider than what the picture shows. */
const CAMERA = '48 54 544 408'

/** Things that stand out of focus behind the listing. */
const KITCHEN = [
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
const HALLWAY = [
  'potted-plant',
  'books',
  'framed-picture',
  'candle',
  'mirror',
  'cactus',
  'bouquet',
  'globe-showing-europe-africa',
]
export const PROPS = [...KITCHEN, ...HALLWAY, 'pushpin', 'deciduous-tree', 'sunflower', 'tulip']

/** How large small and large things are beside the others. */
const SCALE: Record<string, number> = {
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

/** Things that come in many colours; the others would look odd in another one. */
const DYED = new Set(
  'yarn scarf t-shirt dress thread books gloves backpack luggage couch-and-lamp bed bicycle kick-scooter cupcake umbrella bucket running-shoe soap tent puzzle-piece jar skateboard billed-cap green-book guitar'.split(
    ' ',
  ),
)

const WALLS = [
  ['#f7ead9', '#ecd3b6'],
  ['#e3ece2', '#c5d6c6'],
  ['#f6dfd6', '#e8bfb0'],
  ['#dfe9ee', '#bcd0da'],
  ['#f5ecd0', '#e8d5a0'],
  ['#ebe4ef', '#cfc2dc'],
] as const
const WOODS = [
  ['#d9a877', '#b67f4e', '#8c5a33'],
  ['#e9cba3', '#cfa673', '#a77c4c'],
  ['#b98a66', '#8f6241', '#6a452b'],
  ['#f1e6d6', '#dccbb3', '#b7a286'],
] as const
const CLOTHS = [
  ['#fdf8f0', '#e2766b'],
  ['#fbfaf6', '#7fa7b8'],
  ['#fffdf7', '#e7b44f'],
  ['#f8faf5', '#82a983'],
] as const

interface Placed {
  name: string
  x: number
  y: number
  size: number
  turn: number
}

/** Neighbours overlap a little. */
const STEP = 0.88

const round = (value: number) => Math.round(value * 10) / 10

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
  const layers = draw({things, random, place, drawings})
  const symbols = [...used].map((name) => `<g id="${name}">${drawings[name]?.body}</g>`).join('')
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="${CAMERA}"><defs>${symbols}${SHARED}</defs>${layers}${LIGHT}</svg>`
}

const SHARED = `
<radialGradient id="shade"><stop offset="0" stop-color="#3b2415" stop-opacity=".55"/><stop offset=".55" stop-color="#3b2415" stop-opacity=".28"/><stop offset="1" stop-color="#3b2415" stop-opacity="0"/></radialGradient>
<radialGradient id="sun" cx=".25" cy=".1" r=".95"><stop offset="0" stop-color="#fff6dc" stop-opacity=".55"/><stop offset=".6" stop-color="#fff6dc" stop-opacity="0"/></radialGradient>
<radialGradient id="edge" cx=".5" cy=".48" r=".75"><stop offset=".6" stop-color="#2d1a10" stop-opacity="0"/><stop offset="1" stop-color="#2d1a10" stop-opacity=".26"/></radialGradient>
<filter id="far" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="5"/></filter>
<filter id="soft" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="9"/></filter>
<filter id="lying" x="-10%" y="-10%" width="125%" height="130%"><feDropShadow dx="7" dy="10" stdDeviation="7" flood-color="#2b1a10" flood-opacity=".38"/></filter>
${[0, 40, 95, 165, 215, 300].map((turn, index) => `<filter id="dye${index}" x="0" y="0" width="1" height="1"><feColorMatrix type="hueRotate" values="${turn}"/></filter>`).join('')}`

const LIGHT = `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sun)"/><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#edge)"/>`

interface Stage {
  things: string[]
  random: Random
  place: (placed: Placed) => string
  drawings: Drawings
}

const fall = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

const shadow = (x: number, y: number, width: number) =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(width)}" ry="${round(width * 0.24)}" fill="url(#shade)"/>`

function wall({random, place}: Stage, props: readonly string[], horizon: number) {
  const [light, dark] = random.pick(WALLS)
  const lean = random.int(60, 130)
  const pane = (x: number) => `<path d="M${x} 20h70l${-lean} ${horizon - 40}h-70z" fill="#fff" opacity=".4"/>`
  const left = random.pick(props)
  const right = random.pick(props.filter((name) => name !== left))
  const far = [
    place({name: left, x: random.int(60, 120), y: horizon + 8, size: random.int(150, 190), turn: 0}),
    place({name: right, x: random.int(520, 590), y: horizon + 8, size: random.int(140, 190), turn: 0}),
  ]
  return `<defs>${fall('wall', light, dark)}</defs><rect width="640" height="${horizon + 2}" fill="url(#wall)"/>
<g filter="url(#soft)">${pane(250)}${pane(345)}</g><g filter="url(#far)" opacity=".8">${far.join('')}</g>`
}

function woodTop({random}: Stage, horizon: number) {
  const [light, middle, dark] = random.pick(WOODS)
  const depth = HEIGHT - horizon
  const seams = [0.13, 0.36, 0.68].map(
    (share) =>
      `<path d="M0 ${horizon + depth * share}h640" stroke="${dark}" stroke-width="${1 + share * 2}" opacity=".35"/>`,
  )
  const grain = Array.from({length: 26}, () => {
    const y = horizon + depth * random() ** 0.8
    const x = random.int(-60, 560)
    const length = random.int(90, 260)
    return `<path d="M${x} ${round(y)}q${length / 2} ${random.int(-5, 5)} ${length} 0" stroke="${dark}" stroke-width="${round(0.6 + random() * 1.4)}" opacity="${round(0.1 + random() * 0.2)}" fill="none"/>`
  })
  return `<defs>${fall('wood', middle, light)}</defs><rect y="${horizon}" width="640" height="${depth}" fill="url(#wood)"/>
${seams.join('')}${grain.join('')}<rect y="${horizon}" width="640" height="14" fill="${dark}" opacity=".18"/>`
}

function clothTop({random}: Stage, horizon: number) {
  const [ground, stripe] = random.pick(CLOTHS)
  const size = random.int(40, 60)
  const half = size / 2
  return `<defs><pattern id="gingham" width="${size}" height="${size}" patternUnits="userSpaceOnUse" patternTransform="translate(0 ${horizon}) skewX(-14) scale(1 .52)">
<rect width="${size}" height="${size}" fill="${ground}"/><rect width="${half}" height="${size}" fill="${stripe}" opacity=".42"/><rect width="${size}" height="${half}" fill="${stripe}" opacity=".42"/></pattern></defs>
<rect y="${horizon}" width="640" height="${HEIGHT - horizon}" fill="url(#gingham)"/><rect y="${horizon}" width="640" height="16" fill="#5b3b28" opacity=".12"/>`
}

/** Stands things in up to two rows, as large as the space allows. */
function arrange({things, random}: Stage, {base, width, tall}: {base: number; width: number; tall: number}): Placed[] {
  const inFront = Math.ceil(things.length / 2)
  const rows = things.length <= 3 ? [things] : [things.slice(inFront), things.slice(0, inFront)]
  const scaleOf = (name: string) => SCALE[name] ?? 1
  const widest = Math.max(...rows.map((row) => row.reduce((sum, name) => sum + scaleOf(name) * STEP, 0)))
  const tallest = Math.max(...things.map(scaleOf))
  const unit = Math.min(width / widest, (tall * (rows.length > 1 ? 0.78 : 1)) / tallest)
  return rows.flatMap((row, index) => {
    const isBack = index < rows.length - 1
    const sizes = row.map((name) => unit * scaleOf(name) * (isBack ? 0.92 : 1))
    let x = 320 + (isBack ? unit * 0.22 : 0) - (sizes.reduce((sum, size) => sum + size, 0) * STEP) / 2
    return row.map((name, position) => {
      const size = sizes[position] ?? unit
      x += size * STEP
      const y = base - (isBack ? unit * 0.26 * tallest : 0) + (things.length > 1 ? random.int(-5, 7) : 0)
      return {name, x: x - (size * STEP) / 2, y, size, turn: 0}
    })
  })
}

const standing = ({place}: Stage, placed: Placed[]) =>
  placed.map((thing) => shadow(thing.x + 8, thing.y - 3, thing.size * 0.5) + place(thing)).join('')

const HORIZON = 285

const table = (stage: Stage) =>
  wall(stage, KITCHEN, HORIZON) +
  woodTop(stage, HORIZON) +
  standing(stage, arrange(stage, {base: 415, width: 432, tall: 295}))

const cloth = (stage: Stage) =>
  wall(stage, KITCHEN, HORIZON) +
  clothTop(stage, HORIZON) +
  standing(stage, arrange(stage, {base: 415, width: 432, tall: 295}))

const surface = (stage: Stage) => (stage.random.chance(0.5) ? woodTop(stage, HORIZON) : clothTop(stage, HORIZON))

function board(stage: Stage) {
  const [light, middle, dark] = stage.random.pick(WOODS.slice(0, 2))
  const shape = 'M128 356h384q12 0 16 10l24 58q5 14-12 14H100q-17 0-12-14l24-58q4-10 16-10z'
  return `${wall(stage, KITCHEN, HORIZON)}${clothTop(stage, HORIZON)}${shadow(330, 436, 300)}
<path d="${shape}" transform="translate(0 12)" fill="${dark}"/><defs>${fall('plank', middle, light)}</defs><path d="${shape}" fill="url(#plank)"/>
<path d="M120 378h400M108 404h424" stroke="${dark}" opacity=".22" stroke-width="2"/>${standing(stage, arrange(stage, {base: 418, width: 340, tall: 285}))}`
}

function plate(stage: Stage) {
  const rim = stage.random.pick(['#8fb3c4', '#e59c8b', '#e3b75f', '#9dbb98'])
  return `${wall(stage, KITCHEN, HORIZON)}${surface(stage)}${shadow(330, 420, 285)}
<ellipse cx="320" cy="404" rx="232" ry="62" fill="#d9d2c8"/><ellipse cx="320" cy="398" rx="232" ry="60" fill="#fffdf9"/>
<ellipse cx="320" cy="398" rx="218" ry="54" fill="none" stroke="${rim}" stroke-width="5"/><ellipse cx="320" cy="402" rx="168" ry="38" fill="#efe9e0"/>
${standing(stage, arrange(stage, {base: 420, width: 372, tall: 290}))}`
}

/** Things heaped in a crate or a basket, whose front hides their lower part. */
function heap(stage: Stage, front: string, back: string) {
  const {things, random, place} = stage
  const many = things.length < 6 ? [...things, ...things, ...things].slice(0, 8) : things
  const rows = [many.slice(0, Math.floor(many.length / 2)), many.slice(Math.floor(many.length / 2))]
  const heaped = rows.flatMap((row, index) =>
    row.map((name, position) => {
      const step = 330 / row.length
      return place({
        name,
        x: 155 + step * (position + 0.5) + random.int(-8, 8),
        y: 300 + index * 46 + random.int(-8, 8),
        size: 150 * Math.max(0.72, SCALE[name] ?? 1),
        turn: random.int(-22, 22),
      })
    }),
  )
  return `${wall(stage, KITCHEN, HORIZON)}${surface(stage)}${shadow(330, 430, 290)}${back}<g filter="url(#lying)">${heaped.join('')}</g>${front}`
}

function crate(stage: Stage) {
  const [light, middle, dark] = WOODS[1]
  const slat = (y: number) =>
    `<rect x="108" y="${y}" width="424" height="38" rx="3" fill="url(#slat)"/><path d="M120 ${y + 12}h180M260 ${y + 26}h240" stroke="${dark}" opacity=".25" stroke-width="2"/><path d="M108 ${y + 38}h424" stroke="${dark}" stroke-width="3" opacity=".5"/>`
  const post = (x: number) =>
    `<rect x="${x}" y="312" width="26" height="120" rx="3" fill="${middle}"/><circle cx="${x + 13}" cy="340" r="3" fill="${dark}"/><circle cx="${x + 13}" cy="402" r="3" fill="${dark}"/>`
  return heap(
    stage,
    `<defs>${fall('slat', light, middle)}</defs>${slat(332)}${slat(382)}${post(108)}${post(506)}`,
    `<path d="M128 270h384l20 70H108z" fill="${dark}"/>`,
  )
}

function basket(stage: Stage) {
  const weave = `<pattern id="weave" width="28" height="20" patternUnits="userSpaceOnUse"><rect width="28" height="20" fill="#b47a42"/><rect width="13" height="9" rx="3" fill="#dba868"/><rect x="14" y="10" width="13" height="9" rx="3" fill="#d09a59"/></pattern>`
  return heap(
    stage,
    `<defs>${weave}</defs><path d="M112 334h416l-34 92q-4 10-16 10H162q-12 0-16-10z" fill="url(#weave)"/><rect x="100" y="320" width="440" height="24" rx="12" fill="#c68d4f"/><path d="M112 328h416" stroke="#eac48e" stroke-width="4" stroke-linecap="round"/>`,
    `<ellipse cx="320" cy="326" rx="212" ry="34" fill="#70451f"/>`,
  )
}

/** Things laid out on a cloth, seen from above. */
function flat({things, random, place}: Stage) {
  const [light, middle, dark] = random.pick(WOODS)
  const [ground, stripe] = random.pick(CLOTHS)
  const columns = things.length <= 2 ? things.length : Math.ceil(things.length / 2)
  const rows = Math.ceil(things.length / columns)
  const cell = Math.min(430 / columns, 370 / rows, 320)
  const laid = things.map((name, index) => {
    const row = Math.floor(index / columns)
    const inRow = row === rows - 1 ? things.length - columns * row : columns
    const size = cell * Math.max(0.85, Math.min(1.15, SCALE[name] ?? 1))
    const x = 320 + ((index % columns) - (inRow - 1) / 2) * cell + random.int(-6, 6)
    const y = 256 + (row - (rows - 1) / 2) * cell + size / 2 + random.int(-6, 6)
    return place({name, x, y, size, turn: random.int(-12, 12)})
  })
  const planks = [0, 128, 256, 384, 512].map(
    (x) =>
      `<path d="M${x} 0v480" stroke="${dark}" stroke-width="4" opacity=".6"/><path d="M${x + random.int(30, 90)} 0q${random.int(-16, 16)} 240 0 480" stroke="${dark}" opacity=".3" fill="none" stroke-width="2"/>`,
  )
  const stripes = [0, 18, 372, 390].map(
    (x) => `<rect x="${104 + x}" y="34" width="9" height="452" fill="${stripe}" opacity=".5"/>`,
  )
  return `<defs>${fall('floor', light, middle)}</defs><rect width="640" height="480" fill="url(#floor)"/>${planks.join('')}
<g transform="rotate(${random.int(-5, 5)} 320 250)"><g filter="url(#lying)"><rect x="88" y="34" width="464" height="452" rx="5" fill="${ground}"/></g>${stripes.join('')}</g>
<g filter="url(#lying)">${laid.join('')}</g>`
}

function shelf(stage: Stage) {
  const [light, middle, dark] = stage.random.pick(WOODS)
  return `${wall(stage, HALLWAY, 372)}<rect y="410" width="640" height="70" fill="url(#wall)"/><rect y="404" width="640" height="26" fill="#3b2415" opacity=".16"/>
<defs>${fall('ledge', light, middle)}</defs><rect y="360" width="640" height="34" fill="url(#ledge)"/><rect y="394" width="640" height="16" fill="${dark}"/>
${standing(stage, arrange(stage, {base: 382, width: 432, tall: 295}))}`
}

function room(stage: Stage) {
  const {random, place} = stage
  const [light, dark] = random.pick(WALLS)
  const rug = random.pick(CLOTHS)[1]
  const floor = woodTop(stage, 350)
  const props = [
    place({name: 'framed-picture', x: random.pick([110, 530]), y: 170, size: 110, turn: 0}),
    place({name: 'potted-plant', x: random.pick([66, 580]), y: 384, size: 170, turn: 0}),
  ]
  return `<defs>${fall('wall', light, dark)}</defs><rect width="640" height="360" fill="url(#wall)"/>
<g filter="url(#soft)"><path d="M250 20h80l-100 300h-80zM350 20h80l-100 300h-80z" fill="#fff" opacity=".4"/></g>${floor}<rect y="336" width="640" height="18" fill="#fffaf2"/><rect y="352" width="640" height="3" fill="#3b2415" opacity=".25"/>
<ellipse cx="320" cy="424" rx="270" ry="42" fill="${rug}"/><ellipse cx="320" cy="424" rx="246" ry="35" fill="none" stroke="#fff" stroke-width="4" opacity=".6"/>
<g opacity=".95">${props.join('')}</g>${standing(stage, arrange(stage, {base: 436, width: 440, tall: 330}))}`
}

function garden(stage: Stage) {
  const {random, place} = stage
  const picket = Array.from({length: 15}, (_, index) => `<path d="M${index * 46 + 2} 330v-92l16-18l16 18v92z"/>`).join(
    '',
  )
  const tufts = Array.from({length: 40}, () => {
    const x = random.int(0, 640)
    const y = random.int(330, 476)
    return `<path d="M${x} ${y}q-3-10-7-13m7 13q0-11 1-16m-1 16q4-9 8-12" stroke="#4f8a3c" stroke-width="2" fill="none" opacity=".6"/>`
  }).join('')
  const flowers = [84, 560].map((x) =>
    place({name: random.pick(['tulip', 'sunflower']), x: x + random.int(-14, 14), y: 372, size: 110, turn: 0}),
  )
  return `<defs>${fall('sky', '#bfe3f2', '#f6f1dd')}${fall('lawn', '#8cc069', '#5d9b47')}</defs><rect width="640" height="340" fill="url(#sky)"/>
<g filter="url(#far)">${[60, 210, 450, 590].map((x) => place({name: 'deciduous-tree', x, y: 300, size: random.int(190, 260), turn: 0})).join('')}</g>
<g fill="#fffdf6" stroke="#cfc6b2" stroke-width="1.5">${picket}<path d="M0 256h640v14H0zM0 300h640v14H0z"/></g>
<rect y="326" width="640" height="154" fill="url(#lawn)"/>${tufts}${flowers.join('')}${standing(stage, arrange(stage, {base: 434, width: 440, tall: 330}))}`
}

/** What someone looks for has no photo yet, so it is a card on the notice board. */
function note(stage: Stage) {
  const {things, random, place} = stage
  const [paper, ink] = random.pick([
    ['#fff8d9', '#e0a92e'],
    ['#ffe9e4', '#de7566'],
    ['#e7f3f6', '#5b9db5'],
    ['#edf5e6', '#7aa56b'],
  ] as const)
  const specks = Array.from(
    {length: 90},
    () => `<circle cx="${random.int(0, 640)}" cy="${random.int(0, 480)}" r="${round(1 + random() * 2.4)}"/>`,
  ).join('')
  const size = things.length === 1 ? 200 : 220 / things.length
  const shown = things.map((name, index) =>
    place({name, x: 320 + (index - (things.length - 1) / 2) * size, y: 246 + size / 2, size, turn: 0}),
  )
  return `<defs>${fall('cork', '#d8a970', '#c08b52')}</defs><rect width="640" height="480" fill="url(#cork)"/><g fill="#8d5f32" opacity=".4">${specks}</g>
<g transform="rotate(${random.int(-4, 4)} 320 240)"><g filter="url(#lying)"><rect x="140" y="78" width="360" height="366" rx="6" fill="${paper}"/></g>
<path d="M176 392h288M176 418h190" stroke="${ink}" stroke-width="9" stroke-linecap="round" opacity=".45"/>
<circle cx="320" cy="244" r="124" fill="#fff" opacity=".7"/><circle cx="320" cy="244" r="124" fill="none" stroke="${ink}" stroke-width="5" stroke-dasharray="14 12" stroke-linecap="round"/>${shown.join('')}
${place({name: 'pushpin', x: 322, y: 122, size: 62, turn: 0})}</g>`
}

const stages: Record<string, (stage: Stage) => string> = {
  table,
  cloth,
  board,
  plate,
  crate,
  basket,
  flat,
  shelf,
  room,
  garden,
  note,
}
