/*
 * Turns the browser's callbacks into a promise, passing the options on and its error as the
 * rejection.
 */
import type {GetCurrentPosition} from './types'

export const getCurrentPosition: GetCurrentPosition = (options) =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({coords}) => resolve({latitude: coords.latitude, longitude: coords.longitude}),
      reject,
      options,
    )
  })
