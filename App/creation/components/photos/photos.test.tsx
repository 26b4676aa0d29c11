/*
 * Checks the form's photos through the app's store and a fake service, and the retries of
 * useCardPicture by themselves. Each test starts signed in. The first two fill the form, draw
 * Photos on the ArticleEdit page and then read the form again, while the last moves fake timers by
 * hand.
 */
import {act, fireEvent, renderHook, screen, waitFor} from '@testing-library/react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {alert} from '@/platform/alert'
import {showImagePicker} from '@/platform/imagePicker'
import {readForm} from '../../state/form'
import {Photos} from './Photos'
import {useCardPicture} from './useCardPicture'

jest.mock('@/platform/alert', () => ({alert: jest.fn()}))
jest.mock('@/platform/reducedMotion', () => ({prefersReducedMotion: () => true}))
jest.mock('@/platform/imagePicker', () => ({
  showImagePicker: jest.fn(),
  // Hands the path back unchanged, so no real picture is needed.
  makeSmall: async ({path}: {path: string}) => path,
}))

const picked = (count: number) =>
  Array.from({length: count}, (_, index) => ({path: `new-${index}`, width: 4, height: 3, mime: 'image/jpeg'}))
const held = (count: number) => {
  // With a uid and no failure these cards are settled, so they add nothing to the count of "Try
  // again" below.
  const preview = Array.from({length: count}, (_, index) => ({uid: `held-${index}`, serverImage: 'http://photo'}))
  store.dispatch({type: ACTION_TYPES.ARTICLE_EDIT_SETUP, payload: {photo: {preview}}})
}

beforeEach(() => signIn())

// The rows lie on either side of the limit: 3 + 8 = 11 is refused and leaves 3 photos, 3 + 7 = 10
// is accepted.
test.each([
  [3, 8, 'You are limited to 10 photos in total, you have 7 left'],
  [3, 7, undefined],
])('beside %i photos, a choice of %i', async (count, more, warning) => {
  fakeService()
  held(count)
  jest.mocked(showImagePicker).mockResolvedValue(picked(more))
  renderScreens({ArticleEdit: Photos})
  fireEvent.press(await screen.findByLabelText('Add up to 10 images'))
  // The picker answers asynchronously, so both branches wait for an outcome: the alert, or one
  // "Try again" for each new photo, whose upload fails here.
  if (warning) await waitFor(() => expect(alert).toHaveBeenCalledWith('', warning))
  else expect(await screen.findAllByText('Try again')).toHaveLength(more)
  expect(readForm(store.getState(), 'photo', 'preview')).toHaveLength(warning ? count : count + more)
})

test('screen readers change the order in which photos are saved', async () => {
  fakeService()
  held(3)
  renderScreens({ArticleEdit: Photos})
  const event = {nativeEvent: {actionName: 'left'}}
  fireEvent(await screen.findByLabelText('Photo 3 of 3'), 'accessibilityAction', event)
  // One move to the left makes the third photo change places with the second.
  expect(readForm(store.getState(), 'photo', 'photos').map(({uid}) => uid)).toEqual(['held-0', 'held-2', 'held-1'])
})

test('a photo that the service does not have ready is asked for again after 1, 4 and 9 seconds', () => {
  jest.useFakeTimers()
  const {result} = renderHook(() => useCardPicture({uid: 'a', serverImage: 'http://photo?size=2'}, 'http://original'))
  // Each pair holds the seconds to wait and the number then found in the address; the wait is the
  // square of that number.
  for (const [seconds, retries] of [
    [1, 1],
    [4, 2],
    [9, 3],
  ] as const) {
    // Read from the result anew each time, since a handler from an earlier render would still see
    // the old status and retries.
    act(() => result.current.onError())
    expect(result.current).toMatchObject({uri: 'http://original', isLoading: true})
    // One millisecond short of the delay the fallback must still show; the next one sets off the
    // retry.
    act(() => jest.advanceTimersByTime(seconds * 1000 - 1))
    expect(result.current.uri).toBe('http://original')
    act(() => jest.advanceTimersByTime(1))
    expect(result.current.uri).toBe(`http://photo?size=2&retries=${retries}`)
  }
  // The fourth failure finds all three retries used, so the hook stops waiting.
  act(() => result.current.onError())
  expect(result.current.isLoading).toBe(false)
  jest.useRealTimers()
})
