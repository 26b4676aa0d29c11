/*
 * Renders the location picker against a fake service and checks which place it hands over. Each
 * test goes the same way: set up the service, render through `pick`, act on the map or the search
 * box, then press the button and compare what `onSetLocation` got. The tests of slow replies hold
 * an answer back until something newer has been chosen, since the picker must then keep the newer
 * choice.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {SetLocation} from './SetLocation'

const path = (url: string) => new URL(url).pathname
const LOCATE = `POST ${path(EnvironmentConfig.GEOLOCATION_URL)}`
const FIND = `GET ${path(EnvironmentConfig.PLACES_URL)}/autocomplete/json`
const DETAILS = `GET ${path(EnvironmentConfig.PLACES_URL)}/details/json`

const start = {latitude: 51.5, longitude: -0.1}
const wood = {geometry: {location: {lat: 51.58, lng: -0.15}}, formatted_address: 'Highgate Wood, London'}

/**
 * Renders the picker and returns a function that presses the button and reads the place handed
 * over. Asking for `disabled: false` makes it wait until the button can be pressed, so tests need
 * no wait of their own after a search.
 */
async function pick(props: Partial<Parameters<typeof SetLocation>[0]> = {}) {
  const onSetLocation = jest.fn()
  renderApp(<SetLocation initialRegion={start} onSetLocation={onSetLocation} {...props} />)
  return async () => {
    fireEvent.press(await screen.findByRole('button', {name: 'Set home location', disabled: false}))
    await waitFor(() => expect(onSetLocation).toHaveBeenCalled())
    const [{latitude, longitude}, address] = onSetLocation.mock.lastCall
    // Without this, a second press would find the call of the first, and `waitFor` would pass
    // before the new one came.
    onSetLocation.mockClear()
    return {latitude, longitude, address}
  }
}

/**
 * `isGesture: true` marks the move as the user's own; with `false` the picker would ignore it.
 */
const pan = (latitude: number, longitude: number) =>
  fireEvent(screen.getByTestId('map'), 'regionChange', {latitude, longitude}, {isGesture: true})

const search = async (text: string) => {
  fireEvent.changeText(screen.getByLabelText('Search for an address or area'), text)
  fireEvent.press(await screen.findByText('Highgate Wood'))
}

function service() {
  return fakeService({
    [FIND]: {body: {status: 'OK', predictions: [{place_id: 'wood', description: 'Highgate Wood'}]}},
    [DETAILS]: {body: {status: 'OK', result: wood}},
    [LOCATE]: {body: {location: {lat: 50, lng: 1}}},
  })
}

test('the place is where the map has been moved to, or what was found in the search', async () => {
  service()
  const chosen = await pick()
  expect(await chosen()).toEqual({...start, address: undefined})
  pan(51.6, -0.2)
  expect(await chosen()).toMatchObject({latitude: 51.6, longitude: -0.2})
  await search('highgate')
  expect(await chosen()).toEqual({latitude: 51.58, longitude: -0.15, address: 'Highgate Wood, London'})
})

test('a slow search for the device does not take away a place chosen since', async () => {
  let answer = () => {}
  const {answer: change} = service()
  // Hands the promise's `resolve` to `answer`, so that the test decides when the reply comes.
  change(LOCATE, () => new Promise((resolve) => (answer = () => resolve({body: {location: {lat: 50, lng: 1}}}))))
  const chosen = await pick()
  fireEvent.press(screen.getByRole('button', {name: 'Locate me'}))
  await screen.findByTestId('loadingSpinner')
  // Counts as a choice while the lookup still runs, so both the map's move to the located place
  // and the new region are dropped afterwards.
  pan(51.6, -0.2)
  await act(async () => answer())
  await waitFor(() => expect(screen.queryByTestId('loadingSpinner')).toBeNull())
  expect(await chosen()).toMatchObject({latitude: 51.6, longitude: -0.2})
})

test('where only an address will do, the button waits for one', async () => {
  service()
  await pick({addressSelectionOnly: true})
  // The start is a place but has no address, which is enough to keep the button off here.
  expect(await screen.findByRole('button', {name: 'Set home location'})).toBeDisabled()
  await search('highgate')
  await waitFor(() => expect(screen.getByRole('button', {name: 'Set home location'})).toBeEnabled())
})

test('a place that is still being found cannot be set, and gives way to a newer choice', async () => {
  let answer = () => {}
  const {answer: change} = service()
  change(DETAILS, () => new Promise((resolve) => (answer = () => resolve({body: {status: 'OK', result: wood}}))))
  const chosen = await pick()
  await search('highgate')
  expect(await screen.findByRole('button', {name: 'Set home location'})).toBeDisabled()
  // Moving the map also ends the finding, so the button works again before the late details
  // arrive. Their address must not show up either.
  pan(51.6, -0.2)
  await act(async () => answer())
  expect(await chosen()).toMatchObject({latitude: 51.6, longitude: -0.2, address: undefined})
})

test('a place that cannot be found is offered again, and the pin stays', async () => {
  const {answer: change} = service()
  // The failed lookup leaves region and address as they were, so the button hands over the start.
  change(DETAILS, {status: 503, body: {}})
  const chosen = await pick()
  await search('highgate')
  expect(await screen.findByText('Highgate Wood')).toBeOnTheScreen()
  expect(await chosen()).toMatchObject(start)
})
