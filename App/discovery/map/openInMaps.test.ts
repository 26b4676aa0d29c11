/*
 * Checks what the action sheet offers on each system by pressing all its options and looking at
 * the links opened and the text copied.
 */
import {Platform} from 'react-native'
import {showActionSheet} from '@/platform/actionSheet'
import {copyText} from '@/platform/clipboard'
import {openUrl} from '@/platform/urlOpener'
import {showOpenInMapsOrCopyTextOverlay} from './openInMaps'

jest.mock('@/platform/actionSheet', () => ({showActionSheet: jest.fn()}))
jest.mock('@/platform/clipboard', () => ({copyText: jest.fn()}))
// Has to return a promise, since the code under test calls `catch` on the result.
jest.mock('@/platform/urlOpener', () => ({openUrl: jest.fn(async () => undefined)}))

const GOOGLE = 'https://www.google.com/maps/search/?api=1&query=51.5,-0.1'

beforeEach(() => jest.clearAllMocks())

test.each([
  ['ios', [GOOGLE, 'maps:0,0?q=51.5,-0.1']],
  ['android', [GOOGLE]],
] as const)('%s offers its map apps, or the address to paste elsewhere', (system, links) => {
  // Decides whether the Apple link is offered; the expected links are in the order of the options.
  jest.replaceProperty(Platform, 'OS', system)
  showOpenInMapsOrCopyTextOverlay(51.5, -0.1, '1 High Street')
  const {options} = jest.mocked(showActionSheet).mock.lastCall?.[0] ?? {options: []}
  // The cancel option has no `onPress`, hence the optional call.
  for (const {onPress} of options) onPress?.()
  expect(jest.mocked(openUrl).mock.calls.map(([url]) => url)).toEqual(links)
  expect(copyText).toHaveBeenCalledWith('1 High Street')
  expect(options.at(-1)).toMatchObject({cancel: true})
})
