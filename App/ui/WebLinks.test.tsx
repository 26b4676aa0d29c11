import {render, screen} from '@testing-library/react-native'
import {Provider} from 'react-redux'
import {store} from '@/core/store/store'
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
  expect(screen.getByTestId('text')).toHaveTextContent(text)
  expect(screen.queryAllByText(/^(https?|mailto):\S*$/).map((link) => link.props.children)).toEqual(links)
})
