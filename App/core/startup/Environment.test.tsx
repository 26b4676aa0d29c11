/*
 * Checks the badge against the build's own environment and the stored switch together.
 */
import {render, screen} from '@testing-library/react-native'
import type {EnvironmentName} from '@/core/config/environments'
import {DEVELOPMENT_ENV_KEY, storage} from '@/core/storage/storage'
import {Environment} from './Environment'

// A staging build switched to production still shows a P, while a production build ignores its
// switch and draws nothing.
test.each<[EnvironmentName, string, string | undefined]>([
  ['development', '', 'D'],
  ['staging', 'mango', 'M'],
  ['staging', 'production', 'P'],
  ['production', 'staging', undefined],
])('a %s build switched to "%s" shows %s', (env, override, letter) => {
  storage.set(DEVELOPMENT_ENV_KEY, override)
  render(<Environment env={env} />)
  if (letter) expect(screen.getByText(letter)).toBeOnTheScreen()
  else expect(screen.toJSON()).toBeNull()
})
