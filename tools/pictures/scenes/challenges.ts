/*
 * Composes cards, seals and badges into a table of pictures, each with its own canvas and its
 * pieces listed from back to front. Tilted cards are groups with a rotate transform, so all that
 * is drawn inside a group turns with it, while badges and sparkles outside stay upright. Where
 * fitted is used, only the body of its drawing is passed on, because scene takes pieces of markup.
 */
import {type Drawing, fitted, glyph} from '../drawing.ts'
import {ink} from '../palette.ts'
import {box, circle, cushion, scene, sign, sparkle, thing} from '../scenery.ts'
import {lines} from './props.ts'

export const challenges: Record<string, Drawing> = {
  'Challenges/AcceptedSmall': scene(
    120,
    120,
    fitted(glyph('seal-fill', ink.white), 120, 120).body,
    fitted(glyph('seal-fill', ink.coral), 120, 120, 6).body,
    `<g transform="rotate(-10 60 60)">${sign('rocket-launch-fill', ink.white, 33, 33, 54)}</g>`,
  ),
  'Challenges/TodoEmpty': scene(
    137,
    126,
    cushion(137, 123, ink.lilac),
    box(38, 20, 62, 84, ink.primary, 9),
    box(44, 28, 50, 70, ink.white, 5),
    box(56, 13, 26, 14, ink.coral, 5),
    ...[42, 59, 76].map((y) => circle(54, y, 4.5, ink.lilac) + box(63, y - 2.5, 24, 5, ink.lilac, 2.5)),
    thing('pencil', 82, 66, 36, 0),
    sparkle(24, 40, 7),
    sparkle(116, 34, 6, ink.teal),
  ),
  'Challenges/DoneEmpty': scene(
    139,
    130,
    cushion(139, 127, ink.peach),
    thing('trophy', 33, 26, 74),
    sparkle(26, 44, 8, ink.coral),
    sparkle(114, 36, 7, ink.teal),
    sparkle(116, 92, 6),
  ),
  'Challenges/Limit': scene(
    190,
    150,
    cushion(190, 146, ink.lilac),
    `<g transform="rotate(-9 80 80)">${box(42, 28, 70, 92, '#B7AEDD', 10)}</g>`,
    `<g transform="rotate(6 104 80)">${box(68, 26, 70, 92, ink.white, 10)}${box(76, 34, 54, 34, ink.peach, 6)}${lines(78, 78, [44, 50, 30], ink.lilac, 11, 5)}</g>`,
    thing('seedling', 88, 32, 34, 6),
    circle(140, 106, 20, ink.white),
    circle(140, 106, 17, ink.coral),
    sign('trophy-fill', ink.white, 129, 95, 22),
    sparkle(36, 40, 8),
  ),
  'Challenges/ChallengesIntroduction': scene(
    210,
    183,
    cushion(210, 180, '#DDF3F1'),
    `<g transform="rotate(-12 80 96)">${box(38, 38, 78, 106, '#8AD6D1', 12)}</g>`,
    `<g transform="rotate(8 122 92)">${box(78, 30, 84, 114, ink.white, 12)}${box(86, 38, 68, 54, ink.lilac, 8)}${thing('globe-showing-europe-africa', 98, 43, 44)}${lines(88, 102, [58, 40], ink.lilac, 12, 6)}${box(88, 126, 38, 10, ink.coral, 5)}</g>`,
    circle(164, 134, 20, ink.white),
    circle(164, 134, 17, ink.primary),
    sign('heart-fill', ink.white, 153, 124, 22),
    sparkle(34, 50, 9),
    sparkle(184, 44, 8, ink.coral),
  ),
}
