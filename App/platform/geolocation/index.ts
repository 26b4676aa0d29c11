/*
 * Finds the device's position, taking a recent known one if allowed, and gives up after an
 * optional timeout.
 */
import {Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync} from 'expo-location'
import type {GetCurrentPosition} from './types'

async function locate(maximumAge: number, accuracy: Accuracy) {
  // With an age of 0 the known position is not even asked for; null leads to a fresh request.
  const known = maximumAge > 0 ? await getLastKnownPositionAsync({maxAge: maximumAge}) : null
  const {coords} = known ?? (await getCurrentPositionAsync({accuracy}))
  return {latitude: coords.latitude, longitude: coords.longitude}
}

export const getCurrentPosition: GetCurrentPosition = async (options = {}) => {
  const {timeout, maximumAge = 0, enableHighAccuracy} = options
  const position = locate(maximumAge, enableHighAccuracy ? Accuracy.High : Accuracy.Balanced)
  if (timeout === undefined) return position
  let timer: ReturnType<typeof setTimeout> | undefined
  const lateness = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The device took too long to find its position')), timeout)
  })
  // The race does not cancel the slower side: after a timeout the request runs on unheeded. The
  // timer is cleared either way.
  return Promise.race([position, lateness]).finally(() => clearTimeout(timer))
}
