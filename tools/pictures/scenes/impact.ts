/*
 * Draws the strips, small gardens and confetti that illustrate shared results. The strips go
 * through rise, which gives them one canvas, and are filled with waves, heaped things, stacks of
 * coins or a row of busts; the gardens share their ground through garden. Variation in tilt, size
 * and colour comes from arithmetic on the index, not from chance, so each run yields the same
 * picture. The helpers stand above the table because it calls them while the module loads.
 */
import {type Drawing, fitted, glyph, object} from '../drawing.ts'
import {ink} from '../palette.ts'
import {
  box,
  bush,
  bust,
  circle,
  cushion,
  ellipse,
  house,
  line,
  neighbours,
  onCushion,
  scene,
  shape,
  sign,
  sparkle,
  thing,
  tree,
} from '../scenery.ts'

const {ana, joy, lila, mei, omar, sam, tom} = neighbours

/** What rises behind a figure is as wide as its widest tile; narrower ones show its middle. */
const RISE = {width: 400, height: 64}
const rise = (...parts: string[]) => scene(RISE.width, RISE.height, ...parts)

/**
 * A band of water from a wavy top edge down to the strip's foot. The curve swings half of height
 * to either side of crest, since a quadratic curve reaches only halfway to its control point:
 * crest 14 and height 9 give 9.5 to 18.5.
 */
const swell = (crest: number, height: number, wave: number, shift: number, color: string) => {
  // One hump or one hollow; the t command mirrors the control point of the q before it, which
  // turns the second half downwards.
  const half = wave / 2
  // The extra wave makes up for the start left of the edge. With a wave of 80 and a shift of 30
  // there are 6 waves, ending at 480 - 30 = 450, past the width of 400. A shift larger than the
  // wave could leave a gap on the right.
  const waves = Array.from(
    {length: Math.ceil(RISE.width / wave) + 1},
    () => `q${half / 2} ${-height} ${half} 0t${half} 0`,
  )
  // V and H are absolute, so the band closes along the foot wherever the last wave ends.
  return shape(`M${-shift} ${crest}${waves.join('')}V${RISE.height}H${-shift}Z`, color)
}

/** Things side by side, those behind looking out between those in front. */
function heap(behind: string[], inFront: string[]) {
  // The tilt runs through -12, 0, 12, -6 and 6 degrees and then repeats, so things side by side
  // never lean alike.
  const row = (names: string[], from: number, y: number) =>
    names.map((name, index) => thing(name, from + index * 40, y, 40, ((index * 17) % 5) * 6 - 12))
  // The back row starts half a step further left, which puts its things between those in front. It
  // needs 11 names to reach the right edge, where the front row needs 10.
  return rise(...row(behind, -20, 4), ...row(inFront, 0, 26))
}

/**
 * One stack, built from the foot upwards and joined to a single piece of markup.
 */
const coins = (x: number, count: number) =>
  Array.from({length: count}, (_, index) => {
    // Coins are 7 apart and 6.4 high, which leaves a thin gap. The first lies at 57 and the ninth
    // at 1, so a tenth would stick out at the top.
    const y = RISE.height - 7 - index * 7
    // Every second coin is shifted by 1.5 and the second of every three is paler, so that the
    // stack looks piled by hand.
    return box(x + (index % 2) * 1.5, y, 28, 6.4, index % 3 === 1 ? '#FFD46B' : ink.gold, 2.6)
  }).join('')

/**
 * The same 96 by 93 goes to the canvas, the cushion and onCushion; change them together.
 */
const garden = (...plant: string[]) =>
  scene(96, 93, cushion(96, 93, '#DDF3F1'), onCushion(96, 93, ellipse(48, 92, 62, 20, '#74CFA8'), ...plant))

/**
 * Placed within the crown of daysOrchard, in the coordinates of garden. The zeros only satisfy the
 * type, as each row has both numbers.
 */
const apples = [
  [40, 34],
  [56, 27],
  [47, 46],
  [60, 44],
].map(([x = 0, y = 0]) => circle(x, y, 3.6, ink.coral))

/** Confetti around a free middle, where the level's own picture stands. */
const levelUp = scene(
  280,
  280,
  ...Array.from({length: 26}, (_, index) => {
    // Dividing by the count, not by one less, keeps the last piece from landing on the first.
    const angle = (index / 26) * 2 * Math.PI
    // Scatters the pieces between 112 and 135 from the centre: index 1 gives 117, index 5 gives
    // 113.
    const distance = 112 + ((index * 29) % 24)
    const x = 140 + distance * Math.cos(angle)
    const y = 140 + distance * Math.sin(angle)
    const color = [ink.gold, ink.coral, ink.teal, ink.primary, '#92A4FC'][index % 5]
    // Every third piece is a sparkle, the others are dots. The fallback colour is there for the
    // type alone, since index % 5 stays within the five colours.
    return index % 3 === 0 ? sparkle(x, y, 8 + (index % 4), color) : circle(x, y, 2.5 + (index % 3), color ?? ink.gold)
  }),
)

/**
 * In the background tile the two drops lie at -10 and 110, exactly one tile width of 120 apart, so
 * their halves meet when tiles stand side by side. In peopleRise the last bust starts at 4 + 6 *
 * 56 = 340 and is 60 in size, which uses up the 400 of the strip.
 */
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
  'CommunityImpact/waterRise': rise(
    swell(14, 9, 80, 30, '#BFE9E4'),
    swell(22, 9, 100, 65, '#7FD0C9'),
    swell(32, 8, 80, 10, ink.teal),
    ...[58, 132, 187, 214, 290, 352].map((x, index) =>
      circle(x, 46 + (index % 3) * 5, 2 + (index % 2), ink.white, 0.4),
    ),
  ),
  'CommunityImpact/mealsRise': heap(
    [
      'tomato',
      'bread',
      'broccoli',
      'pot-of-food',
      'banana',
      'cheese-wedge',
      'croissant',
      'avocado',
      'pie',
      'carrot',
      'bread',
    ],
    [
      'red-apple',
      'pretzel',
      'carrot',
      'tomato',
      'green-salad',
      'red-apple',
      'bread',
      'broccoli',
      'banana',
      'croissant',
    ],
  ),
  'CommunityImpact/articlesRise': heap(
    [
      'books',
      'bread',
      'teddy-bear',
      'potted-plant',
      'guitar',
      'chair',
      'potted-plant',
      'books',
      'red-apple',
      'guitar',
      'chair',
    ],
    [
      'red-apple',
      'soccer-ball',
      'pie',
      'backpack',
      'red-apple',
      'teddy-bear',
      'carrot',
      't-shirt',
      'bread',
      'soccer-ball',
    ],
  ),
  'CommunityImpact/moneyRise': rise(
    ...[2, 4, 3, 5, 4, 7, 5, 6, 3, 5, 4, 2].map((count, index) => coins(6 + index * 33, count)),
    sparkle(152, 14, 6),
    sparkle(252, 22, 5, ink.coral),
  ),
  'CommunityImpact/peopleRise': rise(
    ...[sam, lila, tom, mei, joy, ana, omar].map((one, index) => bust(one, 4 + index * 56, 66, index % 2 ? 54 : 60)),
  ),
  'CommunityImpact/daysSeedling': garden(thing('seedling', 32, 46, 32)),
  'CommunityImpact/daysPlant': garden(thing('potted-plant', 23, 28, 50)),
  'CommunityImpact/daysTree': garden(tree(48, 80, 66, '#2FBFA3'), thing('seedling', 66, 62, 18)),
  'CommunityImpact/daysOrchard': garden(
    line('M48 82V50', '#6B4A5E', 6),
    ellipse(48, 37, 27, 25, '#12877A'),
    ellipse(47, 34, 25, 22, '#2FBFA3'),
    ...apples,
    thing('bird', 68, 62, 18),
    thing('blossom', 16, 68, 12),
  ),
  'CommunityImpact/water': fitted(glyph('drop-fill', ink.teal), 18, 22),
  'CommunityImpact/articles': scene(
    44,
    22,
    fitted(object('red-apple'), 20, 21).body,
    `<g transform="translate(23 0)">${fitted(object('potted-plant'), 20, 22).body}</g>`,
  ),
}
