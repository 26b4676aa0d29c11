/*
 * Renders single layout views and compares their final style, then the bottom padding of scrolled
 * content. The cases pin down the fallbacks: an unknown colour name turns transparent, and an
 * alignment other than bottom means the top.
 */
import {render, screen} from '@testing-library/react-native'
import type {ReactElement} from 'react'
import {Layout} from './Layout'

test.each<[string, ReactElement, object]>([
  ['a named background', <Layout.Center key="a" testID="view" color="teal" />, {backgroundColor: '#00A69C'}],
  [
    'none for an unknown name',
    <Layout.Center key="a" testID="view" color="mauve" />,
    {backgroundColor: 'rgba(0,0,0,0)'},
  ],
  ['its content at the bottom', <Layout.Full key="a" testID="view" align="bottom" />, {justifyContent: 'flex-end'}],
  ['its content at the top', <Layout.Full key="a" testID="view" align="center" />, {justifyContent: 'flex-start'}],
  [
    'its content centred whatever the alignment',
    <Layout.CenterVertically key="a" testID="view" align="bottom" />,
    {justifyContent: 'center'},
  ],
  ['a narrow column', <Layout.MaxWidth key="a" testID="view" mobile padded fullHeight />, {maxWidth: 600, padding: 16}],
  ["the caller's style", <Layout.Footer key="a" testID="view" padded style={{padding: 3}} />, {padding: 3}],
])('a layout has %s', (_, layout, style) => {
  render(layout)
  expect(screen.getByTestId('view')).toHaveStyle(style)
})

// With a footer the padding is the button's height plus the spacing, 67 together, and it replaces
// the offset of 20 where a sum would give 87. An offset of 0 adds no padding at all.
test.each([
  [{hasFooter: true, bottomOffset: 20}, 67],
  [{bottomOffset: 20}, 20],
  [{bottomOffset: 0}, undefined],
])('scrolled content leaves room below it with %j', (flags, paddingBottom) => {
  render(<Layout.Scroll testID="scroll" {...flags} />)
  // The first entry is the layout's own list of styles, the second the caller's. Merging the list
  // in order lets the later padding win, as it does on screen.
  const [content] = screen.getByTestId('scroll').props.contentContainerStyle
  expect(Object.assign({}, ...content).paddingBottom).toBe(paddingBottom)
})
