/*
 * Composes small illustrations, keyed by name, from the shared scenery and prop helpers. Each
 * entry is one call of scene that starts with the same two numbers, 260 and 210, and lists its
 * pieces after them, a cushion first. The calls run once, when the module loads, so whoever looks
 * up a name gets a finished Drawing.
 */
import type {Drawing} from '../drawing.ts'
import {ink} from '../palette.ts'
import {
  box,
  bust,
  circle,
  cushion,
  line,
  neighbours,
  onCushion,
  scene,
  shape,
  sign,
  sparkle,
  thing,
} from '../scenery.ts'
import {bag, bubble, lines} from './props.ts'

const {ana, omar, joy, tom, lila, sam} = neighbours

/**
 * The keys are typed as plain strings, so the compiler does not catch a misspelt name in a lookup.
 * The grid in EventCreateSuccess is twelve boxes, four columns by three rows: column 3 and row 2
 * give 80 + 3 * 27 = 161 and 96 + 2 * 24 = 144.
 */
export const successes: Record<string, Drawing> = {
  SharingListingSuccess: scene(
    260,
    210,
    cushion(260, 205, ink.peach),
    onCushion(260, 205, bust(ana, 18, 206, 118), bust(omar, 124, 206, 118), bag(101, 138, 58)),
    sparkle(42, 46, 10),
    sparkle(216, 40, 13, ink.coral),
    sparkle(130, 28, 8, ink.teal),
  ),
  ForumPostSuccess: scene(
    260,
    210,
    cushion(260, 205, ink.lilac),
    bubble(98, 34, 116, 78, ink.white),
    lines(114, 52, [62, 82, 46], '#C9C3E2', 15, 7),
    circle(208, 110, 17, ink.coral),
    sign('heart-fill', ink.white, 197, 99, 22),
    onCushion(260, 205, bust(joy, 34, 206, 124)),
    sparkle(50, 56, 10),
    sparkle(234, 74, 7, ink.teal),
  ),
  GroupChat: scene(
    260,
    210,
    cushion(260, 205, '#DDF3F1'),
    onCushion(260, 205, bust(sam, 20, 200, 104), bust(lila, 136, 200, 104), bust(tom, 68, 208, 124)),
    bubble(34, 34, 62, 38, ink.white),
    sign('hand-waving-fill', ink.gold, 53, 41, 24),
    bubble(164, 24, 66, 40, ink.primary, true),
    lines(176, 37, [42, 28], ink.white, 9, 5),
    sparkle(128, 46, 10, ink.coral),
  ),
  EventCreateSuccess: scene(
    260,
    210,
    cushion(260, 205, '#F9E4F0'),
    box(66, 50, 128, 122, ink.white, 14),
    shape('M66 64a14 14 0 0 1 14-14H180a14 14 0 0 1 14 14V82H66Z', ink.coral),
    line('M96 40V60M164 40V60', ink.primary, 8),
    ...[0, 1, 2, 3].flatMap((column) =>
      [0, 1, 2].map((row) => box(80 + column * 27, 96 + row * 24, 18, 14, ink.paleLilac, 4)),
    ),
    circle(144, 127, 19, ink.gold),
    sign('star-fill', ink.white, 132, 115, 24),
    thing('balloon', 188, 74, 62, 8),
    thing('party-popper', 24, 116, 66),
    sparkle(50, 66, 10, ink.teal),
    sparkle(216, 48, 9, ink.primary),
  ),
}
