/*
 * Checks how the kept part of a picture moves, is held within the edges and is limited in zoom.
 */
import {drag, onPicture, sideOf, wholePart} from './crop'

const wide = {width: 800, height: 400}
const whole = wholePart(wide)

// The whole part has a side of 400, so dragging right by 0.5 moves the middle from 400 to 200; at
// zoom 2 the side is 200 and it moves by only 100.
test.each([
  ['the middle at first', whole, {x: 400, y: 200, zoom: 1}],
  ['sideways by half the frame', drag(wide, whole, 0.5, 0), {x: 200, y: 200, zoom: 1}],
  ['no further than its edge', drag(wide, whole, -3, 1), {x: 600, y: 200, zoom: 1}],
  ['by less of the picture once enlarged', drag(wide, {...whole, zoom: 2}, 0.5, 0.5), {x: 300, y: 100, zoom: 2}],
  ['back onto the picture when it shrinks', onPicture(wide, {x: 100, y: 100, zoom: 0.5}), {x: 200, y: 200, zoom: 1}],
  ['no larger than is sharp', onPicture(wide, {...whole, zoom: 9}), {...whole, zoom: 4}],
])('the circle shows %s', (_, part, expected) => {
  expect(part).toEqual(expected)
  expect(sideOf(wide, part)).toBe(400 / expected.zoom)
})
