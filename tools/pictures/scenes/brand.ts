import {type Drawing, place} from '../drawing.ts'
import {ink} from '../palette.ts'
import {box, bush, circle, ellipse, house, line, scene, shape, sparkle, tree} from '../scenery.ts'

/** The name in our own letters, 156 by 70. Its "o" is the pin of a place nearby. */
function wordmark(color: string, accent: string) {
  return (
    line('M22 13V43a10 10 0 0 0 10 10h1M10 27H33', color, 10) +
    line('M72 27V54M72 40.500a13.500 13.500 0 1 1-27 0a13.500 13.500 0 0 1 27 0Z', color, 10) +
    line('M84 27L95.500 53L107 27', color, 10) +
    `<path d="M130.500 63C121 53 114 47.500 114 39a16.500 16.500 0 0 1 33 0C147 47.500 140 53 130.500 63Z" fill="${accent}"/>` +
    circle(130.5, 39, 6.3, color)
  )
}

const heart =
  'M110 196C60 156 18 122 18 78C18 48 41 26 69 26C86 26 101 34 110 48C119 34 134 26 151 26C179 26 202 48 202 78C202 122 160 156 110 196Z'

const dusk = {
  bands: ['#2E1A5B', '#37195F', '#4A1F6C', '#6C2A78', '#96377F', '#C64B80', '#F2697C', '#FF9472'],
  far: '#43205F',
  near: '#2A1550',
  ground: '#1D1040',
  light: '#FFD27A',
}

/** Drawn on a square of 1200, shown on one of 840, which covers the tallest phone. */
const LANDING_SIZE = 840

/** A street at dusk. The upper half is left to the logo and the header, the ground to the buttons. */
function landing(): Drawing {
  const glow = dusk.bands.map((color, index) => ellipse(600, 900, 860 - index * 104, 690 - index * 84, color))
  const stars = [
    [150, 130, 5],
    [340, 70, 3],
    [455, 190, 4],
    [560, 60, 5],
    [700, 150, 3],
    [790, 90, 6],
    [930, 210, 4],
    [1080, 120, 5],
    [250, 300, 4],
    [1010, 330, 3],
    [60, 390, 4],
    [1150, 420, 4],
  ].map(([x = 0, y = 0, radius = 0]) => sparkle(x, y, radius * 2, '#E9DDF7'))
  const farRow = [0, 90, 190, 300, 395, 505, 610, 700, 810, 905, 1010, 1110].map((x, index) =>
    house(x, 900, {
      width: 78 + (index % 3) * 10,
      height: 95 + ((index * 37) % 70),
      wall: dusk.far,
      roof: '#38195A',
      door: '#38195A',
      panes: index % 2 ? '#F7A37B' : '#5B2F74',
    }),
  )
  const look = (roof: string, wall: string, door: string) => ({roof, wall, door, panes: dusk.light})
  const street = [
    house(40, 950, {width: 130, height: 150, ...look('#7B3FA0', '#52307F', ink.coral)}),
    house(205, 950, {width: 120, height: 210, ...look('#241348', '#6B3F98', ink.teal), floors: 3, flat: true}),
    house(352, 950, {width: 138, height: 150, ...look(ink.coral, '#F4D9E4', ink.primary)}),
    house(522, 950, {width: 124, height: 196, ...look('#3B1869', '#B9A7E0', ink.coral), floors: 3}),
    house(680, 950, {width: 140, height: 146, ...look(ink.teal, '#FBE3D3', ink.primary)}),
    house(852, 950, {width: 122, height: 206, ...look('#241348', '#8E4F9E', ink.gold), floors: 3, flat: true}),
    house(1010, 950, {width: 140, height: 150, ...look('#F08A6B', '#59347F', ink.teal)}),
  ]
  const trees = [
    tree(188, 954, 120, '#1F7F7A', '#1D1040'),
    tree(506, 954, 104, '#2A9C8E', '#1D1040'),
    tree(664, 954, 92, '#1F7F7A', '#1D1040'),
    tree(838, 954, 116, '#2A9C8E', '#1D1040'),
    tree(992, 954, 100, '#1F7F7A', '#1D1040'),
    bush(330, 956, 52, '#1F7F7A'),
    bush(800, 956, 60, '#175F63'),
  ]
  const picture = scene(
    1200,
    1200,
    box(0, 0, 1200, 1200, '#261750'),
    ...glow,
    ...stars,
    ...farRow,
    ...street,
    ...trees,
    box(0, 948, 1200, 252, dusk.ground),
    shape('M0 948H1200V962C900 974 300 974 0 962Z', dusk.near),
    line('M60 1010H160M260 1010H360M460 1010H560M660 1010H760M860 1010H960M1060 1010H1160', '#3A2266', 7),
  )
  return scene(LANDING_SIZE, LANDING_SIZE, place(picture, {scale: LANDING_SIZE / 1200}))
}

const ICON = 1024
const pin = 'M512 860C352 690 232 590 232 446a280 280 0 0 1 560 0C792 590 672 690 512 860Z'
const heartInPin = (fill: string) => `<path transform="translate(352 282) scale(1.450)" d="${heart}" fill="${fill}"/>`
const pinOnHill = ellipse(512, 1010, 700, 420, '#4E2383') + shape(pin, ink.coral) + heartInPin(ink.white)

/** In the status bar only the outline counts, so the heart is a hole. */
const outline = scene(
  ICON,
  ICON,
  `<mask id="heart">${box(0, 0, ICON, ICON, '#fff')}${heartInPin('#000')}</mask>`,
  `<g mask="url(#heart)" transform="translate(-154 -154) scale(1.3)">${shape(pin, ink.white)}</g>`,
)

const SMALL_ICON = 96

export const brand: Record<string, Drawing> = {
  // Phones also show it while they start, the sharpest of them with four pixels for a point.
  Logo: {...scene(156, 70, wordmark(ink.white, ink.coral)), densities: [1, 2, 3, 4]},
  ILoveTavo: scene(
    220,
    220,
    shape(heart, ink.white),
    `<g transform="translate(38 62) scale(.92)">${wordmark(ink.primary, ink.coral)}</g>`,
  ),
  LandingBackground: landing(),
  AppIcon: {...scene(ICON, ICON, box(0, 0, ICON, ICON, ink.primary), pinOnHill), densities: [1]},
  // Android cuts it to any shape: only what lies within two thirds of the width is sure to be seen.
  AppIconForeground: {
    ...scene(ICON, ICON, `<g transform="translate(${ICON / 10} ${ICON / 10}) scale(.8)">${pinOnHill}</g>`),
    densities: [1],
  },
  NotificationIcon: {
    ...scene(SMALL_ICON, SMALL_ICON, place(outline, {scale: SMALL_ICON / ICON})),
    densities: [1],
  },
}
