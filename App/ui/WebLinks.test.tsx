/*
 * Renders texts with addresses in them and checks both what is read and what can be pressed. The
 * first table covers bare addresses, the second labelled ones, including labels that look like
 * another address.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Provider} from 'react-redux'
import {store} from '@/core/store/store'
import * as external from '@/navigation/redirects/external'
import {Text} from './Text'
import {WebLinks} from './WebLinks'

test.each([
  ['See https://tavo.example/a?b=1, or (http://x.example).', ['https://tavo.example/a?b=1', 'http://x.example']],
  ['Write to mailto:ana@tavo.example!', ['mailto:ana@tavo.example']],
  ['javascript:alert(1) tel:999 tavo://x https://', []],
])('in %j these can be pressed: %j', async (text, links) => {
  await render(
    <Provider store={store}>
      <Text testID="text">
        <WebLinks>{text}</WebLinks>
      </Text>
    </Provider>,
  )
  // Splitting must not lose a character, such as the ")." that stays outside the second link.
  expect(screen.getByTestId('text')).toHaveTextContent(text)
  expect(screen.queryAllByText(/^(https?|mailto):\S*$/).map((link) => link.props.children)).toEqual(links)
})

test.each([
  [
    'Read ||https://tavo.example/a?b=1|the rules||, please',
    ['Read ', ['the rules', 'https://tavo.example/a?b=1'], ', please'],
  ],
  [
    '||mailto:ana@tavo.example|Ana|| or https://x.example||',
    [['Ana', 'mailto:ana@tavo.example'], ' or ', ['https://x.example', 'https://x.example'], '||'],
  ],
  ['||https://evil.example|www.bank.example||', [['https://evil.example', 'https://evil.example']]],
  ['||javascript:alert(1)|Press me|| a || b | c || d', ['Press me', ' a || b | c || d']],
])('%j with labels reads and leads to %j', async (text, pieces) => {
  // The mock returns a thunk that does nothing, so the real store can dispatch it.
  const open = jest.spyOn(external, 'redirectToExternalUrl').mockReturnValue(() => undefined)
  // The spy outlives a row of the table, and its earlier calls would be counted again.
  open.mockClear()
  await render(
    <Provider store={store}>
      <Text testID="text">
        <WebLinks labelled>{text}</WebLinks>
      </Text>
    </Provider>,
  )
  // A plain piece stands for itself and a pair for its label, so ['Ana', 'mailto:…'] contributes
  // "Ana".
  expect(screen.getByTestId('text')).toHaveTextContent(pieces.map((piece) => [piece].flat()[0]).join(''))
  const links = pieces.filter((piece) => typeof piece !== 'string')
  for (const [label = ''] of links) fireEvent.press(screen.getByText(label))
  expect(open.mock.calls).toEqual(links.map(([, address]) => [address]))
})
