/*
 * Checks that plain pieces and links alternate, with empty labels filling in where a link opens
 * the text or touches another.
 */
import {linkPieces} from './linkText'

test.each([
  ['Read [[the terms https://a.b/]]', [{label: 'Read '}, {label: 'the terms', url: 'https://a.b/'}, {label: ''}]],
  ['[[a b]][[c d]]', [{label: ''}, {label: 'a', url: 'b'}, {label: ''}, {label: 'c', url: 'd'}, {label: ''}]],
  ['[[https://a.b/', [{label: ''}, {label: '', url: 'https://a.b/'}]],
])('%s', (text, pieces) => {
  expect(linkPieces(text)).toEqual(pieces)
})
