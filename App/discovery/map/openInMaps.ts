/*
 * Builds links to a place for map apps and offers them in an action sheet, along with copying the
 * address. In a browser the Google link opens directly, and the sheet and the text go unused.
 */
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {showActionSheet} from '@/platform/actionSheet'
import {isIOS, isWeb} from '@/platform/checks'
import {copyText} from '@/platform/clipboard'
import {openUrl} from '@/platform/urlOpener'

const log = logger('helpers:location-message')

export const googleMaps = (latitude: number, longitude: number) =>
  `https://www.google.com/maps/search/?api=1&query=${latitude},${longitude}`

/**
 * Gives undefined anywhere but in the iOS app, and the sheet then leaves the option out.
 */
export const appleMaps = (latitude: number, longitude: number) =>
  isIOS() && !isWeb() ? `maps:0,0?q=${latitude},${longitude}` : undefined

/**
 * Nobody waits for the result, so a failure is caught and logged here instead of becoming an
 * unhandled rejection.
 */
const open = (link: string) => openUrl(link).catch((failure: unknown) => log('Failed to open the map', failure))

/** Shows a place in a map app, or copies its address. Browsers go to the map at once. */
export function showOpenInMapsOrCopyTextOverlay(latitude: number, longitude: number, text: string) {
  const google = googleMaps(latitude, longitude)
  if (isWeb()) return void open(google)
  const apple = appleMaps(latitude, longitude)
  showActionSheet({
    options: [
      {label: t('components.pickupInfo.openInOverlay.google'), onPress: () => open(google)},
      ...(apple ? [{label: t('components.pickupInfo.openInOverlay.apple'), onPress: () => open(apple)}] : []),
      {label: t('components.pickupInfo.openInOverlay.copy'), onPress: () => copyText(text)},
      {label: t('components.pickupInfo.openInOverlay.cancel'), cancel: true},
    ],
  })
}
