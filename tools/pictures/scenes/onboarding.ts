/*
 * Composes round emblems, letters and a street scene into one table. Emblems with a single picture
 * go through medallion, which centres it on a cushion; the street scene is built beforehand as
 * agreement, and the rest are composed in place. Both envelopes reuse letter with another size and
 * other colours.
 */
import type {Drawing} from '../drawing.ts'
import {ink} from '../palette.ts'
import {
  box,
  bust,
  circle,
  cushion,
  ellipse,
  house,
  line,
  neighbours,
  scene,
  sign,
  sparkle,
  thing,
  tree,
} from '../scenery.ts'
import {letter, lines} from './props.ts'

/**
 * In agreement the busts stand 62 apart at a size of 76, so each later one may cover the edge of
 * the one before; the order of the list there decides who is in front.
 */
const {ana, omar, mei, tom, lila, sam} = neighbours

/**
 * The offset of 21 is half the picture's 42, which keeps it centred at any size: a width of 69
 * puts it at 13.5. The sparkle is measured from the right edge and follows the width.
 */
const medallion = (name: string, ground: string, width = 69, height = 68): Drawing =>
  scene(
    width,
    height,
    cushion(width, height, ground),
    thing(name, width / 2 - 21, height / 2 - 21, 42),
    sparkle(width - 10, 12, 5.5, ink.coral),
  )

/** Everybody in a row before their houses: the promise that neighbours make each other. */
const agreement = scene(
  390,
  190,
  box(0, 0, 390, 190, ink.lilac),
  ellipse(195, 210, 280, 150, '#CFC9E6'),
  house(18, 160, {width: 60, height: 74, wall: ink.white, roof: ink.coral, panes: '#BFC7F7'}),
  house(94, 160, {width: 56, height: 100, wall: ink.peach, roof: ink.primary, panes: '#BFC7F7', floors: 3, flat: true}),
  house(166, 160, {width: 62, height: 78, wall: ink.white, roof: ink.teal, panes: '#BFC7F7'}),
  house(246, 160, {width: 56, height: 102, wall: ink.peach, roof: '#8E4F9E', panes: '#BFC7F7', floors: 3}),
  house(318, 160, {width: 58, height: 74, wall: ink.white, roof: ink.gold, panes: '#BFC7F7'}),
  tree(86, 162, 56, '#2FBFA3'),
  tree(238, 162, 52, '#12877A'),
  tree(310, 162, 60, '#2FBFA3'),
  ...[mei, omar, ana, sam, lila, tom].map((neighbour, index) => bust(neighbour, 8 + index * 62, 190, 76)),
)

/**
 * A letter is scaled from 100 by 96, so size 70 in Envelope spans 25 to 95 across and is centred
 * on 60. In PaperTeal the fourth line ends at 67.5, just above the badge, whose top is 84 - 15 =
 * 69.
 */
export const onboarding: Record<string, Drawing> = {
  CommunityAgreement: agreement,
  Megaphone: medallion('megaphone', ink.peach),
  'Onboarding/wave': medallion('waving-hand', ink.lilac),
  'Onboarding/success': medallion('party-popper', '#DDF3F1'),
  'Onboarding/bell': scene(
    190,
    160,
    cushion(190, 156, ink.lilac),
    thing('bell', 47, 26, 98, -8),
    circle(128, 44, 17, ink.coral),
    sign('chat-circle-dots-fill', ink.white, 117, 33, 22),
    sparkle(36, 44, 9),
    sparkle(160, 108, 8, ink.teal),
    line('M38 76C34 88 36 98 42 106M152 66c4 8 4 16 1 24', ink.primary, 4),
  ),
  Envelope: scene(120, 120, cushion(120, 118, ink.lilac), letter(25, 26, 70, '#2A1550', ink.primary, ink.coral)),
  'Icons/EnvelopeTeal': scene(
    114,
    85,
    letter(16, 2, 84, '#007F78', ink.teal, ink.coral),
    sparkle(8, 18, 7),
    sparkle(107, 56, 6, ink.coral),
  ),
  'Icons/PaperTeal': scene(
    116,
    115,
    cushion(116, 113, '#DDF3F1'),
    box(31, 16, 58, 78, ink.white, 7),
    lines(41, 30, [30, 38, 38, 26], '#8AD6D1', 11, 4.5),
    circle(84, 84, 15, ink.teal),
    sign('check-bold', ink.white, 75, 75, 18),
    sparkle(20, 30, 6),
  ),
}
