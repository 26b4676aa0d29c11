/*
 * Renders a part that throws inside the boundary, next to a healthy text outside it, then checks
 * both the screen and what the crash reporter was told.
 */
import {render, screen} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {crashReporter} from '@/platform/crashReporter'
import {ErrorBoundaryContainer} from './ErrorBoundary'
import {Text} from './Text'

/**
 * Throws while rendering, because an error boundary does not catch what event handlers throw.
 */
function Broken({error}: {error: unknown}): ReactNode {
  throw error
}

test.each([
  ['its message', new Error('no map key'), 'no map key'],
  ['a stand-in for the missing message', new Error(''), 'EMPTY_ERROR_MESSAGE'],
])('a part that fails leaves the rest alone and is reported with %s', (_, error, message) => {
  // React also writes caught errors to the console, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined)
  const log = jest.spyOn(crashReporter, 'log')
  const recordError = jest.spyOn(crashReporter, 'recordError')
  render(
    <>
      <Text>Three bags of apples</Text>
      <ErrorBoundaryContainer>
        <Broken error={error} />
      </ErrorBoundaryContainer>
    </>,
  )
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen()
  expect(screen.getByText('Three bags of apples')).toBeOnTheScreen()
  expect(log).toHaveBeenCalledWith(message)
  // The error object itself is handed on, even when its message was replaced for the log.
  expect(recordError).toHaveBeenCalledWith(error)
})
