import {object, place, toSvg} from '../../tools/pictures/drawing.ts'
import {bush, circle, cloud, ellipse, line, shape, sparkle, thing, tree} from '../../tools/pictures/scenery.ts'
import type {Badge} from '../seed/badges.ts'

/*
 * Badges are enamel pins: a golden rim, a field of one colour with rays, and an object in the middle.
 * Levels are little worlds on which more and more grows.
 */

const SIDE = 160
const MIDDLE = SIDE / 2

/** A closed line around the middle, whose distance from it depends on the direction. */
function outline(radiusAt: (angle: number) => number, steps = 180) {
  const points = Array.from({length: steps}, (_, index) => {
    const angle = (index / steps) * 2 * Math.PI
    const radius = radiusAt(angle)
    return `${(MIDDLE + radius * Math.sin(angle)).toFixed(1)} ${(MIDDLE - radius * Math.cos(angle)).toFixed(1)}`
  })
  return `M${points.join('L')}Z`
}

/** Each at the size of 1, to be drawn smaller for the rim and the field within it. */
const SHAPES: Record<Badge['shape'], string> = {
  rosette: outline((angle) => 69 + 3.4 * Math.cos(angle * 14)),
  hexagon:
    'M72 10.600a16 16 0 0 1 16 0l45 26a16 16 0 0 1 8 13.900v59a16 16 0 0 1-8 13.900l-45 26a16 16 0 0 1-16 0l-45-26a16 16 0 0 1-8-13.900v-59a16 16 0 0 1 8-13.900Z',
  shield:
    'M80 8C95 19 115 24 134 24C140 24 143 27 143 33V76C143 112 116 138 80 153C44 138 17 112 17 76V33C17 27 20 24 26 24C45 24 65 19 80 8Z',
}

const inset = (path: string, share: number, fill: string, more = '') =>
  `<path transform="translate(${MIDDLE * (1 - share)} ${MIDDLE * (1 - share)}) scale(${share})" d="${path}" fill="${fill}"${more}/>`

const rays = Array.from({length: 12}, (_, index) => {
  const [from, to] = [index, index + 0.5].map((step) => (step / 12) * 2 * Math.PI)
  const at = (angle = 0) =>
    `${(MIDDLE + 90 * Math.sin(angle)).toFixed(1)} ${(MIDDLE - 90 * Math.cos(angle)).toFixed(1)}`
  return `M${MIDDLE} ${MIDDLE}L${at(from)}L${at(to)}Z`
}).join('')

const DEFS = `<defs>
<linearGradient id="gold" x1=".2" y1="0" x2=".8" y2="1"><stop offset="0" stop-color="#FFE9A8"/><stop offset=".45" stop-color="#F5B83D"/><stop offset="1" stop-color="#C9820F"/></linearGradient>
<linearGradient id="silver" x1=".2" y1="0" x2=".8" y2="1"><stop offset="0" stop-color="#F4F3F7"/><stop offset="1" stop-color="#CFCDD8"/></linearGradient>
<linearGradient id="shine" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity=".38"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>
<filter id="drop" x="-20%" y="-20%" width="140%" height="150%"><feDropShadow dx="0" dy="2.500" stdDeviation="2" flood-color="#1b1030" flood-opacity=".35"/></filter>
<filter id="pale" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix values=".12 .24 .04 0 .56 .12 .24 .04 0 .55 .12 .24 .04 0 .6 0 0 0 1 0"/></filter>
</defs>`

/** The badge as its owner wears it, or in grey for those who still have to earn it. */
export function drawBadge({shape: form, colour, picture}: Badge, isEarned: boolean) {
  const path = SHAPES[form]
  const middle = place(object(picture), {x: MIDDLE - 41, y: MIDDLE - 41, scale: 82 / 32})
  const field = isEarned ? colour : '#E9E8EF'
  const body = [
    DEFS,
    `<clipPath id="field"><path transform="translate(9.600 9.600) scale(.88)" d="${path}"/></clipPath>`,
    `<g${isEarned ? ' filter="url(#drop)"' : ''}>${inset(path, 1, isEarned ? 'url(#gold)' : 'url(#silver)')}</g>`,
    inset(path, 0.91, isEarned ? '#A86A08' : '#BDBBC8', ' fill-opacity=".55"'),
    `<g clip-path="url(#field)">${inset(path, 0.88, field)}${shape(rays, `#fff" fill-opacity="${isEarned ? 0.12 : 0.5}`)}
    ${ellipse(MIDDLE, 26, 88, 50, 'url(#shine)')}</g>`,
    `<g filter="url(#${isEarned ? 'drop' : 'pale'})">${middle}</g>`,
    isEarned ? sparkle(122, 40, 8, '#fff') + sparkle(38, 116, 5.5, '#fff') : '',
  ]
  return toSvg({width: SIDE, height: SIDE, body: body.join('')})
}

/** The colours in which the app shows the points of each level: the sky, and a stronger one for the way there. */
const COLOURS = [
  ['#ffe6e6', '#ff7d7d'],
  ['#ffdec0', '#ff9f4a'],
  ['#fbf1b3', '#eec22e'],
  ['#b3d8c4', '#35b278'],
  ['#b3d1f1', '#4a90e2'],
  ['#b5b4d0', '#6a67c9'],
  ['#e8b3ef', '#bf5fd0'],
  ['#feb3db', '#ea4c9d'],
  ['#DEDBEC', '#3B1869'],
] as const

const colourOf = (level: number) => COLOURS[level] ?? COLOURS[0]

/** What grows there, standing on the hill or in the sky. */
const WORLDS: string[][] = [
  [thing('seedling', 52, 60, 56)],
  [thing('seedling', 18, 68, 50), thing('seedling', 92, 66, 52, 0, true), thing('seedling', 46, 46, 74)],
  [thing('potted-plant', 40, 34, 80)],
  [thing('sunflower', 34, 22, 92)],
  [
    tree(80, 116, 96, '#2FBFA3'),
    ...[
      [68, 42],
      [92, 50],
      [76, 62],
    ].map(([x = 0, y = 0]) => circle(x, y, 5, '#FF4C70')),
  ],
  [
    tree(46, 108, 66, '#12877A'),
    tree(116, 108, 70, '#2FBFA3'),
    tree(80, 120, 88, '#74CFA8'),
    ...[
      [72, 52],
      [90, 62],
      [44, 60],
      [116, 56],
      [78, 72],
    ].map(([x = 0, y = 0]) => circle(x, y, 4.5, '#FF4C70')),
  ],
  [
    thing('tulip', 28, 60, 50, -8),
    thing('hibiscus', 88, 66, 44),
    thing('sunflower', 54, 46, 62),
    thing('honeybee', 98, 22, 28),
  ],
  [
    bush(16, 112, 50, '#12877A'),
    thing('evergreen-tree', 22, 40, 66),
    thing('evergreen-tree', 78, 44, 62),
    thing('deciduous-tree', 46, 46, 72),
    thing('bird', 106, 18, 26),
  ],
  [
    thing('globe-showing-europe-africa', 35, 35, 90),
    sparkle(34, 40, 10),
    sparkle(128, 50, 8, '#FF4C70'),
    sparkle(118, 122, 9),
  ],
]

function drawIcon(level: number) {
  const [sky, strong] = colourOf(level)
  const isPlanet = level === WORLDS.length - 1
  const hill = isPlanet ? '' : ellipse(80, 150, 96, 44, '#8CD3A4') + ellipse(110, 158, 80, 40, '#5FBE8A')
  const body = `<clipPath id="world">${circle(80, 80, 74, '#000')}</clipPath>${circle(80, 80, 79, strong)}${circle(80, 80, 75.5, '#fff')}
<g clip-path="url(#world)">${circle(80, 80, 72, sky)}${isPlanet ? '' : cloud(20, 52, 40) + cloud(104, 36, 30)}${hill}</g>
<g clip-path="url(#world)">${(WORLDS[level] ?? []).join('')}</g>`
  return toSvg({width: 160, height: 160, body})
}

/** What fills the bar on the way from this level to the next. */
function drawProgress(level: number) {
  const [, from] = colourOf(level)
  const [, to] = colourOf(level + 1)
  const body = `<defs><linearGradient id="way"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${level < 8 ? to : '#FF4C70'}"/></linearGradient></defs>
<rect width="301" height="12" rx="6" fill="url(#way)"/><rect x="4" y="2.500" width="293" height="2.500" rx="1.250" fill="#fff" fill-opacity=".45"/>`
  return toSvg({width: 301, height: 12, body})
}

/** A flag in the level's colour, for the end of the bar. */
const drawIndicator = (level: number) =>
  toSvg({
    width: 12,
    height: 15,
    body: line('M2 1V14', '#3B1869', 1.6) + shape('M2.800 1.500H11L8.800 4.500L11 7.500H2.800Z', colourOf(level)[1]),
  })

export const levelPictures = {
  icon: {draw: drawIcon, width: 288},
  progress: {draw: drawProgress, width: 903},
  indicator: {draw: drawIndicator, width: 48},
}
