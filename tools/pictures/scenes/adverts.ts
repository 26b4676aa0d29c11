/*
 * Composes a table of illustrations, one scene call for each entry. The first two arguments give
 * the canvas size and the rest are pieces in painting order, so a later piece covers an earlier
 * one where they overlap; that is why the ground comes first. Coordinates are absolute within each
 * entry's own canvas, so resizing a canvas means moving its pieces too. The whole table is built
 * once, when the module loads.
 */
import type {Drawing} from '../drawing.ts'
import {ink} from '../palette.ts'
import {box, bust, circle, cushion, ellipse, line, neighbours, scene, shape, sign, sparkle, thing} from '../scenery.ts'
import {bag, bubble, lines} from './props.ts'

/**
 * InviteFriend paints mei after the other two and larger, 82 against 72, so she stands in front of
 * them.
 */
const {omar, mei, lila} = neighbours

/**
 * Pieces that belong together share no origin and must be moved together. In WantedAdvert the
 * bubble's centre is 58 + 46 / 2 = 81 across, and so is its sign's, 70 + 22 / 2.
 */
export const adverts: Record<string, Drawing> = {
  InviteFriend: scene(
    143,
    92,
    ellipse(72, 96, 70, 50, '#5A3790'),
    bust(lila, 0, 92, 72),
    bust(omar, 72, 92, 72),
    bust(mei, 32, 92, 82),
    sparkle(16, 20, 6),
    sparkle(128, 16, 7, ink.coral),
  ),
  WantedAdvert: scene(
    110,
    92,
    ellipse(55, 52, 53, 40, '#FFD489'),
    thing('bicycle', 12, 16, 62),
    bubble(58, 2, 46, 34, ink.white),
    sign('question-mark-bold', ink.coral, 70, 8, 22),
    thing('teddy-bear', 66, 48, 38),
  ),
  BorrowAdvert: scene(
    110,
    92,
    ellipse(55, 52, 53, 40, '#C3CCFF'),
    thing('ladder', 8, 6, 66, 8),
    thing('hammer', 54, 34, 48),
    circle(56, 72, 14, ink.white),
    sign('arrows-clockwise-bold', ink.primary, 47, 63, 18),
  ),
  NewFeatureImage: scene(
    200,
    184,
    cushion(200, 180, ink.lilac),
    box(62, 24, 76, 134, ink.primary, 14),
    box(68, 32, 64, 118, ink.white, 9),
    box(74, 40, 52, 40, ink.peach, 7),
    thing('potted-plant', 84, 42, 34),
    lines(76, 90, [44, 32], ink.lilac, 11, 5),
    box(76, 118, 48, 18, ink.coral, 9),
    thing('sparkles', 124, 20, 52),
    sparkle(40, 66, 11, ink.teal),
    sparkle(44, 126, 8),
  ),
  'upgrade-now': scene(
    260,
    170,
    cushion(260, 166, ink.lilac),
    thing('rocket', 74, 20, 118, 0),
    shape('M40 150a18 18 0 0 1 12-30a22 22 0 0 1 40-4a18 18 0 0 1 24 14a14 14 0 0 1 4 26Z', ink.white),
    sparkle(58, 58, 10),
    sparkle(206, 96, 9, ink.teal),
    sparkle(200, 134, 6, ink.coral),
  ),
  'Icons/ComingSoonIcon': scene(
    220,
    180,
    cushion(220, 176, ink.peach),
    thing('wrapped-gift', 26, 70, 74),
    bag(136, 96, 52),
    line('M74 54C92 32 128 32 146 54M146 36v19h-19', ink.coral, 7),
    sparkle(110, 74, 10),
    sparkle(40, 48, 7, ink.teal),
    sparkle(190, 56, 8, ink.primary),
  ),
  DisgruntledCarrot: scene(
    120,
    130,
    cushion(120, 128, ink.peach),
    shape(
      'M50 42C44 20 34 18 30 22C28 30 38 38 48 44ZM70 42C76 20 86 18 90 22C92 30 82 38 72 44ZM60 42C50 26 52 8 60 6C68 8 70 26 60 42Z',
      '#2FBFA3',
    ),
    shape('M34 54C34 42 46 38 60 38S86 42 86 54C86 80 72 116 60 118C48 116 34 80 34 54Z', '#FF8A4C'),
    line('M37 76h9M84 70h-8M52 100h7', '#E0692D', 3),
    line('M44 53l10 4M76 53l-10 4', '#5B2A2A', 3.2),
    circle(50, 63, 3.4, '#2A1A33'),
    circle(70, 63, 3.4, '#2A1A33'),
    line('M53 80c4-5 10-5 14 0', '#2A1A33', 3.2),
  ),
}
