/*
 * Renders the whole zone and works it through its buttons, once for the environment and once for
 * the advert videos. Restarting, playback and the file download are replaced, so the tests see
 * only which calls are made and what appears on screen.
 */
import {Picker as Wheel} from '@react-native-picker/picker'
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {getVideoCache} from '@/adverts/state/videoCache'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {fileCache} from '@/platform/fileCache'
import {EngineeringZone} from './EngineeringZone'
import {switchEnvironment} from './switchEnvironment'

// VideoView becomes a plain element that still carries its testID, which is how the player is
// found below.
jest.mock('expo-video', () => ({useVideoPlayer: jest.fn(), VideoView: 'VideoView'}))
jest.mock('./switchEnvironment', () => ({switchEnvironment: jest.fn(async () => {})}))

test('the environment chosen is the one that starts, and the reset leads back to staging', async () => {
  renderApp(<EngineeringZone />)
  fireEvent.press(screen.getByText('STAGING'))
  // Turning the wheel only changes the section's state; the switch waits for the button.
  fireEvent(screen.UNSAFE_getByType(Wheel), 'valueChange', 'qa', 1)
  fireEvent.press(screen.getByText('Set Environment', {includeHiddenElements: true}))
  await waitFor(() => expect(switchEnvironment).toHaveBeenCalledWith('qa'))
  fireEvent.press(screen.getByText('Reset Environment', {includeHiddenElements: true}))
  await waitFor(() => expect(switchEnvironment).toHaveBeenLastCalledWith('staging'))
})

test('a test video plays once it has been downloaded', async () => {
  fakeService({'HEAD /adverts/test-1.mp4': {}})
  jest.spyOn(fileCache, 'download').mockResolvedValue('/cache/1.mp4')
  jest.spyOn(fileCache, 'has').mockReturnValue(true)
  renderApp(<EngineeringZone />)
  fireEvent.press(screen.getByText('Download Video'))
  // The press does not wait for the download, so the cache entry has to be polled for.
  await waitFor(() =>
    expect(getVideoCache('https://content.staging.tavo.example/adverts/test-1.mp4')).toBe('/cache/1.mp4'),
  )
  // A finished download alone shows no player: the path is set only when the cache is asked for.
  expect(screen.queryByTestId('videoPlayer')).toBeNull()
  fireEvent.press(screen.getByText('Get Video Cache'))
  expect(await screen.findByTestId('videoPlayer')).toBeOnTheScreen()
})
