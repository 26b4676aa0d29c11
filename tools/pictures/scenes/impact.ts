import {type Drawing, fitted, glyph, object} from '../drawing.ts'
import {ink} from '../palette.ts'
import {box, bush, bust, circle, ellipse, house, neighbours, scene, sign, sparkle, thing} from '../scenery.ts'

const {joy, tom} = neighbours

/** Confetti around a free middle, where the level's own picture stands. */
const levelUp = scene(
  280,
  280,
  ...Array.from({length: 26}, (_, index) => {
    const angle = (index / 26) * 2 * Math.PI
    const distance = 112 + ((index * 29) % 24)
    const x = 140 + distance * Math.cos(angle)
    const y = 140 + distance * Math.sin(angle)
    const color = [ink.gold, ink.coral, ink.teal, ink.primary, '#92A4FC'][index % 5]
    return index % 3 === 0 ? sparkle(x, y, 8 + (index % 4), color) : circle(x, y, 2.5 + (index % 3), color ?? ink.gold)
  }),
)

export const impact: Record<string, Drawing> = {
  LevelUpSparkles: levelUp,
  GuideImpact: scene(
    331,
    172,
    box(0, 0, 331, 172, '#DDF3F1'),
    ellipse(166, 196, 230, 84, '#A5E3D3'),
    thing('globe-showing-europe-africa', 114, 44, 104),
    thing('seedling', 147, 16, 38),
    bust(joy, 22, 172, 84),
    bust(tom, 226, 172, 84),
    thing('droplet', 84, 36, 30),
    thing('red-apple', 214, 30, 32),
    sparkle(44, 44, 9, ink.coral),
    sparkle(290, 50, 10),
  ),
  'CommunityImpact/houses': scene(
    100,
    64,
    house(4, 62, {width: 28, height: 26, wall: ink.white, roof: ink.coral, panes: '#BFC7F7'}),
    house(38, 62, {width: 26, height: 42, wall: ink.peach, roof: ink.primary, panes: '#BFC7F7', floors: 3, flat: true}),
    house(70, 62, {width: 26, height: 26, wall: ink.white, roof: ink.teal, panes: '#BFC7F7'}),
    bush(28, 62, 14, '#2FBFA3'),
    bush(60, 62, 14, '#12877A'),
  ),
  'CommunityImpact/background': scene(
    120,
    120,
    box(0, 0, 120, 120, ink.primary),
    ...[
      [20, 20, 'house-fill'],
      [80, 20, 'heart-fill'],
      [50, 80, 'leaf-fill'],
      [110, 80, 'drop-fill'],
      [-10, 80, 'drop-fill'],
    ].map(([x, y, name]) => sign(String(name), '#4E2A80', Number(x), Number(y), 20)),
  ),
  'CommunityImpact/water': fitted(glyph('drop-fill', ink.teal), 18, 22),
  'CommunityImpact/articles': scene(
    44,
    22,
    fitted(object('red-apple'), 20, 21).body,
    `<g transform="translate(23 0)">${fitted(object('potted-plant'), 20, 22).body}</g>`,
  ),
}
