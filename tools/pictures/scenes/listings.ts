/*
 * Collects three groups of drawings into the one table it exports: single pictures fitted to a
 * small square, composed scenes, and dark gradients to lay over something else. The groups differ
 * in how they are made: fitted already returns a whole drawing, scene builds one from pieces, and
 * the gradients are written as plain SVG.
 */
import {type Drawing, fitted, glyph, object} from '../drawing.ts'
import {ink} from '../palette.ts'
import {box, circle, cushion, house, line, scene, shape, sign, sparkle, thing} from '../scenery.ts'
import {lines} from './props.ts'

/**
 * These are used as fitted returns them, without taking the body, because nothing else is drawn
 * around them.
 */
const statuses: Record<string, Drawing> = {
  'Icons/Chick': fitted(object('hatching-chick'), 28, 28),
  'Icons/Cub': fitted(object('lion'), 28, 28),
  'Icons/Champion': fitted(object('trophy'), 28, 28),
}

/**
 * AddPhoto fits its camera into 50 by 40 of a canvas of 58 by 46, which leaves room for the badge
 * reaching to 46 + 11 = 57. AddPhotoDisabled keeps that canvas without a badge, so one can replace
 * the other without a shift. In FruitBowl the fruit comes before the bowl, which hides its lower
 * parts, and the darker rim comes last.
 */
const forms: Record<string, Drawing> = {
  AddPhoto: scene(
    58,
    46,
    fitted(glyph('camera-fill', ink.primary), 50, 40).body,
    circle(46, 34, 11, ink.white),
    circle(46, 34, 9, ink.coral),
    sign('plus-bold', ink.white, 40.5, 28.5, 11),
  ),
  AddPhotoDisabled: scene(58, 46, fitted(glyph('camera-fill', ink.lightGrey), 50, 40, 0).body),
  PlaceholderArticleImage: scene(
    300,
    300,
    box(0, 0, 300, 300, ink.paleLilac),
    circle(150, 150, 74, ink.lilac),
    fitted(glyph('gift-fill', '#B8B1D6'), 300, 300, 112).body,
  ),
  Houses: scene(
    96,
    80,
    cushion(96, 78, ink.lilac),
    house(14, 66, {width: 26, height: 26, wall: ink.white, roof: ink.coral, panes: '#BFC7F7'}),
    house(58, 66, {width: 25, height: 25, wall: ink.white, roof: ink.teal, panes: '#BFC7F7'}),
    `<path d="M48 62C40 52 32 44 32 34a16 16 0 0 1 32 0C64 44 56 52 48 62Z" fill="${ink.primary}"/>`,
    circle(48, 34, 6.5, ink.white),
  ),
  ArticleCreateDisclaimerSell: scene(
    260,
    190,
    cushion(260, 186, ink.peach),
    thing('couch-and-lamp', 34, 44, 124),
    thing('potted-plant', 148, 96, 60),
    `<g transform="rotate(14 196 70)">${box(164, 44, 66, 42, ink.coral, 10)}${circle(176, 65, 5, ink.white)}${lines(188, 56, [30, 20], ink.white, 10, 6)}</g>`,
    sparkle(60, 36, 10),
    sparkle(226, 126, 9, ink.teal),
  ),
  FruitBowl: scene(
    198,
    145,
    cushion(198, 142, '#DDF3F1'),
    thing('banana', 86, 16, 66, 20),
    thing('red-apple', 46, 32, 52, -8),
    thing('grapes', 108, 42, 46),
    thing('tangerine', 80, 42, 48),
    shape('M30 82H168C168 112 142 128 99 128S30 112 30 82Z', ink.primary),
    shape('M30 82H168c0 5-1 9-2 13H32c-1-4-2-8-2-13Z', '#5A3790'),
    sparkle(28, 40, 8),
  ),
  BorrowNotice: scene(
    240,
    170,
    cushion(240, 166, ink.lilac),
    thing('toolbox', 26, 58, 92),
    thing('guitar', 118, 26, 88),
    circle(122, 124, 24, ink.white),
    circle(122, 124, 21, ink.coral),
    sign('handshake-fill', ink.white, 107, 109, 30),
    sparkle(56, 38, 9),
    sparkle(208, 118, 8, ink.teal),
  ),
  FlipToFree: scene(
    200,
    200,
    cushion(200, 196, ink.peach),
    `<g transform="rotate(-12 74 84)">${box(30, 58, 84, 54, '#C9B9DE', 12)}${circle(46, 85, 6, ink.peach)}${line('M64 85H98', ink.white, 7)}</g>`,
    thing('wrapped-gift', 84, 82, 84),
    line('M126 44a46 46 0 0 1 36 30M163 58l0 17l-17-2', ink.coral, 7),
    line('M70 160a46 46 0 0 1-32-30M37 147l0-17l17 2', ink.coral, 7),
    sparkle(36, 48, 8),
    sparkle(172, 150, 8, ink.teal),
  ),
}

/**
 * The stops name no colour, so SVG takes black and only the opacity changes. The first runs from
 * clear at the top to .72 at the foot; the second is darkest in the top right corner, at .6, and
 * clear one side length away. Each id must match the url in its own fill.
 */
const overlays: Record<string, Drawing> = {
  GradientOverlay: {
    ...scene(
      60,
      60,
      '<defs><linearGradient id="foot" x2="0" y2="1"><stop stop-opacity="0"/><stop offset="1" stop-opacity=".72"/></linearGradient></defs><path fill="url(#foot)" d="M0 0h60v60H0z"/>',
    ),
    stretches: true,
  },
  GradientOverlayCorner: scene(
    100,
    100,
    '<defs><radialGradient id="corner" cx="1" cy="0" r="1"><stop stop-opacity=".6"/><stop offset="1" stop-opacity="0"/></radialGradient></defs><path fill="url(#corner)" d="M0 0h100v100H0z"/>',
  ),
}

/**
 * With a spread, a key found in two groups would silently take the later drawing, so keep the keys
 * distinct across all three.
 */
export const listings: Record<string, Drawing> = {...statuses, ...forms, ...overlays}
