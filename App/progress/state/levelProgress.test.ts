/*
 * Checks the bar, the text and the tip for the way to the next level against a small ladder, then
 * the edges where the plain fraction would leave the range from 0 to 1 or divide by zero.
 */
import {t} from '@/core/i18n/t'
import {getFractionRemaining, getText, getTip} from './levelProgress'
import {getLevelIdByPoints, sortLevels} from './levels'

const levels = sortLevels(
  [
    [0, 'Seed'],
    [100, 'Sprout'],
    [1250, 'Tree'],
  ].map(([points, en]) => ({points: Number(points), title: '', names: {en: String(en)}, images: {}})),
)

// At 675 points, 575 of the 1,150 between Sprout and Tree are missing, which is half; 575 / 50 =
// 11.5 rounds up to 12 listings.
test.each([
  [0, 1, 'Start sharing to earn karma points!', '50 points = give away 1 free listing'],
  [99, 0.01, '1 point to Sprout level', 'For example, give away 1 free listing'],
  [100, 1, '1,150 points to Tree level', 'For example, give away 23 free listings'],
  [675, 0.5, '575 points to Tree level', 'For example, give away 12 free listings'],
  [1250, 0, "Wow, amazing! You're a planet saver.", "Woohoo! You've made it to the highest level 🥳"],
])('with %i points, %f of the way is left: %s', (points, remaining, text, tip) => {
  const id = getLevelIdByPoints(levels, points) ?? ''
  expect(getFractionRemaining(levels, id, points)).toBeCloseTo(remaining)
  expect(getText({levels, id, points}, t)).toBe(text)
  expect(getTip({levels, id, points, offeredPoints: 50}, t)).toBe(tip)
})

test('whoever lacks the points for the lowest level has an empty bar, and levels that begin alike a full one', () => {
  const high = sortLevels([100, 200, 200].map((points) => ({points, title: '', images: {}})))
  // (200 - 10) / (200 - 100) would be 1.9, and is capped at 1.
  expect(getFractionRemaining(high, '0', 10)).toBe(1)
  expect(getFractionRemaining(high, '1', 200)).toBe(0)
})
