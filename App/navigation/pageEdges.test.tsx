/*
 * Checks that room for the phone's own bars is kept the right number of times, however bars, pages
 * and trays are nested. Insets are supplied through the context, and the rendered views are
 * searched for styles that contain them.
 */
import {render, screen} from '@testing-library/react-native'
import type {ReactElement} from 'react'
import {StyleSheet, View, type ViewStyle} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {RequestBar} from '@/listing/components/details/RequestBar'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {ClearOf, SafeArea} from '@/ui/SafeArea'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {ReadableColumn} from './ReadableColumn'

/** Larger than anything else in the app, so that whoever adds it shows. */
const BAR = 1000

const bar = <RequestBar>{null}</RequestBar>
const tray = <TrayOverlay visible button="Apply" />

// The number is how many views keep the room. It is 0 where ClearOf has already dealt with the
// bottom edge, and 2 where a tray lies over a page, as each keeps its own.
test.each<[string, number, ReactElement]>([
  ['a bar at the foot of a bare screen', 1, bar],
  ['a bar at the foot of a page', 1, <ReadableColumn key="a">{bar}</ReadableColumn>],
  [
    'a form on a page',
    1,
    <ReadableColumn key="a">
      <AboveKeyboard>{bar}</AboveKeyboard>
    </ReadableColumn>,
  ],
  [
    'a page above the tab bar',
    0,
    <ClearOf key="a" edges={['bottom']}>
      <ReadableColumn>{bar}</ReadableColumn>
    </ClearOf>,
  ],
  ['a tray', 1, tray],
  ['a page, and again in the tray over it', 2, <SafeArea key="a">{tray}</SafeArea>],
])("room for the phone's own bar is kept in %s: %i", (_, times, content) => {
  render(<SafeAreaInsetsContext value={{top: 0, right: 0, bottom: BAR, left: 0}}>{content}</SafeAreaInsetsContext>)
  // Room may be padding, which can include further spacing and so may exceed the inset, or a
  // spacer of exactly that height. A height such as "100%" becomes NaN and does not count.
  const rooms = screen.UNSAFE_getAllByType(View).filter(({props}) => {
    const {paddingBottom = 0, height = 0} = StyleSheet.flatten<ViewStyle>(props.style) ?? {}
    return Number(paddingBottom) >= BAR || Number(height) === BAR
  })
  expect(rooms).toHaveLength(times)
})

test('on a phone that lies on its side, the notch covers no line of a page', () => {
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 47, bottom: 21, left: 47}}>
      <ReadableColumn>{null}</ReadableColumn>
    </SafeAreaInsetsContext>,
  )
  // This lookup fails unless exactly one View is rendered, so the column itself must carry all
  // three paddings.
  const {style} = screen.UNSAFE_getByType(View).props
  expect(StyleSheet.flatten(style)).toMatchObject({paddingLeft: 47, paddingRight: 47, paddingBottom: 21})
})
