/*
 * Covers what the list adds to the platform's: tolerance for data that is no list, rows that are
 * drawn again only when needed, pulling to refresh, and the padding flags. The mocked row renderer
 * counts the draws.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {FlatList} from './List'
import {Text} from './Text'

const rows = Array.from({length: 50}, (_, id) => ({id}))
const draw = jest.fn(({item}: {item: {id: number}}) => <Text>{`row ${item.id}`}</Text>)

// Clears the counted calls but keeps the drawing function, which the tests share.
beforeEach(() => draw.mockClear())

test.each([undefined, null, {rows}])('%p in place of a list shows as an empty one', (data) => {
  render(<FlatList data={data as never} renderItem={draw} ListEmptyComponent={<Text>Nothing yet</Text>} />)
  expect(screen.getByText('Nothing yet')).toBeOnTheScreen()
})

test('only rows that changed are drawn again', () => {
  const {rerender} = render(<FlatList data={rows} renderItem={draw} />)
  const first = draw.mock.calls.length
  expect(first).toBe(7)
  // Only the first item is a new object; `slice` keeps the others identical, so one more draw is
  // expected.
  rerender(<FlatList data={[{id: 100}, ...rows.slice(1)]} renderItem={draw} />)
  expect(draw).toHaveBeenCalledTimes(first + 1)
  // The first item changes back, but the new `extraData` alone makes all 7 rows draw again.
  rerender(<FlatList data={rows} renderItem={draw} extraData="selected" />)
  expect(draw).toHaveBeenCalledTimes(first + 1 + 7)
})

test('pulling it down refreshes', () => {
  const refresh = jest.fn()
  render(<FlatList data={rows} renderItem={draw} onRefresh={refresh} />)
  fireEvent(screen.getByTestId('flatlist'), 'refresh')
  expect(refresh).toHaveBeenCalledTimes(1)
})

test('flags pad the content, and a style of the caller replaces all of them', () => {
  const {rerender} = render(<FlatList data={[]} renderItem={draw} padded noTopPadding />)
  const content = () => screen.getByTestId('flatlist').props.contentContainerStyle
  // One slot for each flag, in order: `padded`, the unset `web`, `noTopPadding`. The last one
  // wins, so the top gets 4 and the sides keep 16.
  expect(content()).toEqual([{padding: 16}, undefined, expect.objectContaining({paddingTop: 4, paddingLeft: 16})])
  rerender(<FlatList data={[]} renderItem={draw} padded contentContainerStyle={{padding: 1}} />)
  expect(content()).toEqual({padding: 1})
})
