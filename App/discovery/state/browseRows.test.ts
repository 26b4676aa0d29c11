/*
 * Pins down the rows that browseRows makes from near and further ids, and where the heading and
 * the banners fall among them.
 */
import {BANNER_ADVERT as AD, browseRows, FURTHER_ARTICLES as FURTHER} from './browseRows'

// A banner takes up a row itself: at a spacing of 5 they stand at indexes 2 and 7, which leaves
// four listings between them.
test.each([
  ['near listings alone', {near: [1, 2]}, [1, 2]],
  ['listings further away under their heading', {near: [1], further: [7, 8]}, [1, FURTHER, 7, 8]],
  ['a listing that came nearer meanwhile only once', {near: [1, 7], further: [7, 8]}, [1, 7, FURTHER, 8]],
  ['a banner after a short list', {near: [1, 2], bannerSpacing: 5}, [1, 2, AD]],
  ['no banner at the end of a longer one', {near: [1, 2, 3, 4, 5, 6], bannerSpacing: 5}, [1, 2, AD, 3, 4, 5, 6]],
  ['banners at even distances', {near: [1, 2, 3, 4, 5, 6, 7], bannerSpacing: 5}, [1, 2, AD, 3, 4, 5, 6, AD, 7]],
  ['the usual distance when none is known', {near: [1, 2, 3, 4, 5, 6], bannerSpacing: 0}, [1, 2, AD, 3, 4, 5, 6]],
  ['listings between banners at a useless distance', {near: [1, 2, 3], bannerSpacing: 1}, [1, 2, AD, 3]],
])('shows %s', (_, given, rows) => {
  expect(browseRows(given)).toEqual(rows)
})
