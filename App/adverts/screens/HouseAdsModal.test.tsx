import {act, fireEvent, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {redirectToAdsModal} from '@/navigation/redirects/modals'
import {AdsModal} from './AdsModal'
import {HouseAdsModal} from './HouseAdsModal'

const mockPlayer = {play: jest.fn(), pause: jest.fn(), addListener: jest.fn()}
jest.mock('expo-video', () => ({useVideoPlayer: () => mockPlayer, VideoView: () => null}))

const Listing = () => <Text>listing</Text>
const Request = () => <Text>request</Text>

/** In steps, since what one timer shows may start the next. */
async function pass(seconds: number) {
  for (let left = seconds; left > 0; left -= 0.5) await act(() => jest.advanceTimersByTimeAsync(500))
}
const names = () => navigationService.getCurrentStack()?.map(({name}) => name)

beforeEach(() => {
  jest.useFakeTimers()
  // The event hook calls remove() on this when the screen goes away.
  mockPlayer.addListener.mockReturnValue({remove: () => undefined})
  signIn()
})
afterEach(() => jest.useRealTimers())

/** From the question to the playing video, whose length becomes known after half a second, if at all. */
async function watch(length?: number) {
  renderScreens({ArticleDetails: Listing, ModalAds: AdsModal, HouseAdsModal, RequestWithTime: Request})
  const advert = {videoUrl: 'file:///a.mp4', trackingTag: 'spring', subcategory: 'free_food'}
  await act(async () => void redirectToAdsModal({...advert, article: {id: 7}}))
  fireEvent.press(screen.getByRole('button', {name: 'Watch ad'}))
  await pass(0.5)
  // A call holds the event's name and then the callback, which is the part needed here.
  const [, report] = mockPlayer.addListener.mock.lastCall ?? []
  if (length) act(() => report({duration: length}))
}

// Lengths are held between 15 and 30 seconds, so 10 becomes 15 and 45 becomes 30.
test.each([
  ['of unknown length', undefined, 15],
  ['of 10 seconds', 10, 15],
  ['of 45 seconds', 45, 30],
])('an advert %s keeps the user for a while, then leads on to the request', async (_, length, seconds) => {
  await watch(length)
  await pass(seconds)
  await act(async () => void navigationService.back())
  // Going back was refused, so the stack is still whole.
  expect(names()).toEqual(['ArticleDetails', 'ModalAds', 'HouseAdsModal'])

  await pass(2)
  fireEvent.press(screen.getByRole('button', {name: 'Close'}))
  await pass(1)
  // Closing takes away both advert screens, and a free subcategory leads to the request with a
  // time.
  expect(names()).toEqual(['ArticleDetails', 'RequestWithTime'])
})
