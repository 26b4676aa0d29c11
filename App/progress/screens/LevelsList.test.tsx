/*
 * Lets the first request for the levels fail, then checks that a retry brings them in.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {LevelsList} from './LevelsList'

test('levels that could not be loaded can be asked for again, and say from where they begin', async () => {
  const LEVELS = 'GET /api/v2/user_levels'
  const service = fakeService({[LEVELS]: {status: 503}})
  signIn()
  renderScreens({LevelsList})
  const retry = await screen.findByRole('button', {name: 'Try again'})
  const level = (points: number, en: string) => ({points, title: en, names: {en}, images: {icon: 'icon.webp'}})
  // The new answer must be in place before the press. The level at 0 points reads "Getting
  // started" instead of a number, while 1500 gets a thousands separator.
  service.answer(LEVELS, {body: [level(1500, 'Orchard'), level(0, 'Seedling')]})
  fireEvent.press(retry)
  expect(await screen.findByText('1,500')).toBeOnTheScreen()
  expect(screen.getByText('Getting started')).toBeOnTheScreen()
})
