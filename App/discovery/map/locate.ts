/*
 * Finds the device and moves a map there. The rough place comes from a web service that judges by
 * network, the exact one from GPS once permission is given. Both end in `arriveAt`, which notes
 * the position, moves the map and returns the region. `animateToLocation` runs them in turn and
 * falls back on the rough place.
 */
import {handleResponseStatus} from '@/core/api/handleResponseStatus'
import {HTTP_METHODS, send} from '@/core/api/http'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {getGeolocationPermissions} from '@/core/startup/permissions'
import {getCurrentPosition} from '@/platform/geolocation'
import {noteDevicePosition} from '@/platform/map'
import type {Coordinate, MapHandle, MapRegion} from '@/platform/map/types'
import {GEOLOCATE_BY_IP_ERROR, GPS_OPTIONS, ZOOM_LEVEL} from './constants'
import {getDelta} from './region'

const log = logger('app:helpers:map')
const logLookup = logger('app:services:geolocatebyip')

export type MaybeMap = MapHandle | null | undefined

/** Where the device is, judged by the network it is on. */
export async function geolocateByIP(): Promise<Coordinate> {
  logLookup('Fetching geolocation details...')
  const key = EnvironmentConfig.GOOGLE_MAPS_API_KEY
  const query = key ? `?${new URLSearchParams({key})}` : ''
  const request = new Request(EnvironmentConfig.GEOLOCATION_URL + query, {method: HTTP_METHODS.POST})
  const {location} = await handleResponseStatus(await send(request))
  logLookup('Successful fetch of geolocation')
  return {latitude: location.lat, longitude: location.lng}
}

/**
 * A missing map is skipped and a map that throws is only logged, so callers still get their
 * region.
 */
export function zoomMap(map: MaybeMap, region: MapRegion) {
  log('Animating to region')
  try {
    map?.animateToRegion(region)
  } catch (failure) {
    log('Failed animating to region', failure)
  }
}

/**
 * The region is 0.01 degrees high and as wide as the window's shape asks: 0.005 degrees in a
 * window of 400 by 800.
 */
function arriveAt(map: MaybeMap, position: Coordinate): MapRegion {
  const region = {...position, ...getDelta(ZOOM_LEVEL.MEDIUM)}
  noteDevicePosition(position)
  zoomMap(map, region)
  return region
}

export async function animateToCurrentLocationByIP(map: MaybeMap): Promise<MapRegion> {
  log('Attempting to locate device by IP')
  const position = await geolocateByIP().catch((reason) => {
    log('Location by IP not found', reason)
    // Callers get one fixed message whatever went wrong; the real reason is only in the log.
    throw new Error(GEOLOCATE_BY_IP_ERROR)
  })
  log('Device located by IP')
  return arriveAt(map, position)
}

export async function animateToCurrentLocationByGPS(map: MaybeMap): Promise<MapRegion> {
  log('Attempting to locate device by GPS')
  if (!(await getGeolocationPermissions())) {
    log('No location permission for GPS')
    // Throws the translated text itself rather than an `Error`, so a caller that shows it must not
    // look for a `message`.
    throw t('global.location.permissionRequest')
  }
  const position = await getCurrentPosition(GPS_OPTIONS).catch((failure) => {
    log('Not able to locate device by GPS', failure)
    throw failure
  })
  log('Device located by GPS')
  return arriveAt(map, position)
}

/** Moves the map to where the device roughly is, and then, if the device knows better, to its exact place. */
export async function animateToLocation(map: MaybeMap): Promise<MapRegion | undefined> {
  log('Attempting to obtain current user location')
  if (!map) return undefined
  // Stands outside the `try` on purpose: if this fails the promise rejects, and the user is not
  // asked for permission.
  const rough = await animateToCurrentLocationByIP(map)
  try {
    // The `await` is needed here, as without it a rejection would pass by the `catch` and the
    // rough place would be lost.
    return await animateToCurrentLocationByGPS(map)
  } catch (reason) {
    log('Error locating user by GPS', reason)
    return rough
  }
}
