/*
 * Checks how texts look, what they speak to a screen reader, how a link inside one opens, and
 * where marked-up text is cut.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {Provider} from 'react-redux'
import {createStore} from 'redux'
import {em} from './em'
import {Text} from './Text'
import {TextWithEmphasis} from './TextWithEmphasis'
import {TextWithLink} from './TextWithLink'
import {textSizes} from './theme/names'

const mockOpen = jest.fn((url: string) => ({type: 'opened', url}))
// Jest lifts this call above the imports and lets its factory use outer variables only if their
// names begin with `mock`. The inner arrow reads `mockOpen` when called, by which time it is set.
jest.mock('@/navigation/redirects/external', () => ({redirectToExternalUrl: (url: string) => mockOpen(url)}))

const withStore = ({children}: {children: ReactNode}) => <Provider store={createStore(() => ({}))}>{children}</Provider>

test('a text is drawn in its size, margins and colour; a colour value wins over a name', () => {
  render(
    <Text size={textSizes.GIGANTIC} paragraph first underline color="teal" hexColor="#123456">
      Big
    </Text>,
  )
  // The line height is 1.5 times the font size: 80 gives 120.
  expect(screen.getByText('Big')).toHaveStyle({
    fontSize: 80,
    lineHeight: 120,
    marginTop: 16,
    marginBottom: 16,
    color: '#123456',
    textDecorationLine: 'underline',
  })
})

test('capitals are shown but not spoken', () => {
  render(<Text uppercase>Free food</Text>)
  // The label comes from the text as passed in, before it is turned into capitals.
  expect(screen.getByText('FREE FOOD').props.accessibilityLabel).toBe('Free food')
})

/**
 * Between the double bars stand an address and a label, parted by single bars. What follows the
 * label is not drawn in the link.
 */
const link = 'Read ||https://tavo.example/rules|the rules|ignored|| first'

// Each row has a name, the content and the label expected. In the list, the element is passed over
// and the first plain string, 'and', is spoken.
test.each<[string, ReactNode, string | undefined]>([
  ['a number', 5, '5'],
  ['the first words of a list', [<Text key="a">x</Text>, 'and', 'more'], 'and'],
  [
    'marked-up text as it was written',
    <TextWithEmphasis key="a">**Now** or never</TextWithEmphasis>,
    '**Now** or never',
  ],
  ['links as they were written', <TextWithLink key="a">{link}</TextWithLink>, link],
  ['nothing for other elements', <Text key="a">x</Text>, undefined],
])('a text speaks %s', (_, content, label) => {
  render(<Text testID="text">{content}</Text>, {wrapper: withStore})
  expect(screen.getByTestId('text').props.accessibilityLabel).toBe(label)
})

test('a link inside a text shows its label and opens its address', () => {
  render(
    <Text>
      <TextWithLink>{link}</TextWithLink>
    </Text>,
    {wrapper: withStore},
  )
  expect(screen.getByText('the rules')).toHaveStyle({color: '#3B1869', textDecorationLine: 'underline'})
  fireEvent.press(screen.getByText('the rules'))
  expect(mockOpen).toHaveBeenCalledWith('https://tavo.example/rules')
})

test.each([
  ['no marker', ['no marker']],
  ['**first** word', ['', 'first', ' word']],
  ['left **open', ['left ', 'open']],
])('"%s" is cut at its markers', (text, pieces) => {
  // Pieces come as strings or as elements, and both are reduced to their text. So this shows where
  // the cuts fall, not which pieces are emphasised. A marker at the start leaves an empty first
  // piece, and one without a partner still cuts.
  const drawn = em(text, Text, {}) as (string | {props: {children: string}})[]
  expect(drawn.map((piece) => (typeof piece === 'string' ? piece : piece.props.children))).toEqual(pieces)
})
