/*
 * Checks the order in which `animateToLocation` tries its sources: the network first, then
 * permission, then GPS. The fake map records where it was sent, so each test can compare the stops
 * as well as the final result.
 */
import {getCurrentPositionAsync} from 'expo-location'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {fakeService} from '@/core/testing/fakeService'
import {permissions} from '@/platform/permissions'
import {animateToLocation} from './locate'

const request = jest.spyOn(permissions, 'request')

const ROUTE = `POST ${new URL(EnvironmentConfig.GEOLOCATION_URL).pathname}`
const NETWORK = {latitude: 51.5, longitude: -0.1}
const GPS = {latitude: 51.6, longitude: -0.2}

const map = {animateToRegion: jest.fn()}
/**
 * Drops the deltas, which depend on the window's size.
 */
const movedTo = () => map.animateToRegion.mock.calls.map(([{latitude, longitude}]) => ({latitude, longitude}))

beforeEach(() => {
  // Clears recorded calls but not the answers set on mocks, so a test that gets as far as the
  // permission sets its own.
  jest.clearAllMocks()
  jest.mocked(getCurrentPositionAsync).mockResolvedValue({coords: GPS} as never)
})

const service = (isUp = true) =>
  fakeService({[ROUTE]: isUp ? {body: {location: {lat: NETWORK.latitude, lng: NETWORK.longitude}}} : {status: 500}})

test('the map goes to the rough place first, and then to the exact one', async () => {
  service()
  request.mockResolvedValue('granted')
  expect(await animateToLocation(map)).toMatchObject(GPS)
  expect(movedTo()).toEqual([NETWORK, GPS])
})

test('without the permission the rough place has to do', async () => {
  service()
  request.mockResolvedValue('denied')
  expect(await animateToLocation(map)).toMatchObject(NETWORK)
  expect(movedTo()).toEqual([NETWORK])
})

test('when not even the network knows the place, the user is not asked for more', async () => {
  service(false)
  await expect(animateToLocation(map)).rejects.toThrow('Geolocation for IP not found')
  // The network lookup comes first and its failure ends the whole attempt, so no permission dialog
  // appears.
  expect(request).not.toHaveBeenCalled()
  expect(movedTo()).toEqual([])
})

test('without a map nothing is looked up', async () => {
  const {sent} = service()
  expect(await animateToLocation(null)).toBeUndefined()
  expect(sent(ROUTE)).toEqual([])
})
