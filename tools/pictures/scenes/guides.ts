/*
 * Paints upright pictures of one size through a shared helper, guide, which lays down the sky, the
 * glow, the ground and two sparkles before the parts it is given. The parts therefore cover that
 * background and use its coordinates directly.
 */
import type {Drawing} from '../drawing.ts'
import {ink} from '../palette.ts'
import {box, bush, bust, circle, ellipse, house, neighbours, scene, sign, sparkle, thing, tree} from '../scenery.ts'

/**
 * Only the canvas and the sky follow this width. The glow, the ground, the sparkles and the parts
 * of each guide are placed by fixed numbers that suit 133.
 */
const WIDTH = 133
/**
 * The ground's top edge lies at 232 - 62 = 170, so figures with their foot at 186 or 188 stand on
 * it.
 */
const HEIGHT = 238

/** The ground of a guide video: a white title stands at its top, the play button at its foot. */
const guide = (sky: string, glow: string, ground: string, ...parts: string[]) =>
  scene(
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HEIGHT, sky),
    ellipse(66, 150, 96, 84, glow),
    ellipse(66, 232, 120, 62, ground),
    sparkle(18, 78, 5, '#FFFFFF'),
    sparkle(116, 88, 6),
    ...parts,
  )

/**
 * In PantryKeeper the food is painted before the box, whose top at 142 hides the lower part of
 * each piece, so the food seems to stand inside.
 */
export const guides: Record<string, Drawing> = {
  'Guide/How': guide(
    ink.primary,
    '#54308A',
    ink.night,
    box(40, 88, 54, 98, ink.night, 10),
    box(44, 93, 46, 88, ink.white, 7),
    box(48, 98, 38, 32, ink.peach, 5),
    thing('potted-plant', 55, 101, 25),
    box(48, 136, 30, 5, ink.lilac, 2.5),
    box(48, 146, 20, 5, ink.lilac, 2.5),
    box(48, 160, 38, 14, ink.coral, 7),
  ),
  'Guide/GetStarted': guide(
    '#006E68',
    '#0A8C84',
    '#00504C',
    house(32, 186, {width: 68, height: 66, wall: ink.white, roof: ink.coral, panes: '#FFE0A3'}),
    tree(18, 188, 52, '#2FBFA3', '#003B38'),
    bush(98, 188, 30, '#2FBFA3'),
  ),
  'Guide/Share': guide(
    '#A62A50',
    '#C93D63',
    '#7C1B3A',
    bust(neighbours.mei, -4, 188, 78),
    bust(neighbours.omar, 59, 188, 78),
    thing('wrapped-gift', 47, 154, 40),
  ),
  'Guide/PantryKeeper': guide(
    '#2B3A96',
    '#4657BE',
    '#1E2A72',
    thing('baguette-bread', 30, 104, 44),
    thing('carrot', 62, 108, 40),
    thing('leafy-green', 16, 118, 38),
    thing('tomato', 52, 120, 32),
    thing('bread', 78, 124, 34),
    box(14, 142, 105, 46, '#E9B98A', 7),
    box(14, 142, 105, 12, '#D9A26E', 6),
    circle(66, 170, 12, ink.white),
    sign('heart-fill', ink.coral, 58.5, 163, 15),
  ),
  'Guide/SaveWorld': guide(
    '#6A2460',
    '#8E3A82',
    '#4A1643',
    thing('globe-showing-europe-africa', 26, 102, 82),
    thing('seedling', 50, 78, 34),
  ),
}
