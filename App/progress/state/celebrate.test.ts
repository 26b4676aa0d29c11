/*
 * Takes one celebration past three hindrances in turn, under fake timers, and expects the modal
 * only once none is left. The thunk is dispatched once and stays pending throughout, looking again
 * every half second.
 */
import {Keyboard} from 'react-native'
import {store} from '@/core/store/store'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {redirectToBadgesSuccessModal} from '@/navigation/redirects/modals'
import {noteTouch} from '@/platform/attention'
import {celebrateBadges} from './celebrate'

jest.mock('@/navigation/redirects/modals', () => ({redirectToBadgesSuccessModal: jest.fn()}))

const LONG = 60_000

beforeEach(() => {
  jest.useFakeTimers()
  signIn()
})
afterEach(() => jest.useRealTimers())

test('a celebration waits while somebody writes, is on their way through the app, or has just touched it', async () => {
  const isWriting = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true)
  const isOnMainPage = jest.spyOn(navigationService, 'isPageInFront').mockReturnValue(true)
  const celebrated = store.dispatch(celebrateBadges([4]))
  await jest.advanceTimersByTimeAsync(LONG)
  isWriting.mockReturnValue(false)
  isOnMainPage.mockReturnValue(false)
  await jest.advanceTimersByTimeAsync(LONG)
  noteTouch()
  isOnMainPage.mockReturnValue(true)
  // The loop gets one look in these 500 ms, when the touch is still younger than its pause of 1000
  // ms.
  await jest.advanceTimersByTimeAsync(500)
  expect(redirectToBadgesSuccessModal).not.toHaveBeenCalled()

  await jest.advanceTimersByTimeAsync(LONG)
  // Settles only once the loop has run out of news and ended.
  await celebrated
  expect(jest.mocked(redirectToBadgesSuccessModal).mock.calls).toEqual([[{badgeIds: [4]}]])
})
