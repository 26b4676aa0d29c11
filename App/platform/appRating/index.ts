/*
 * Asks for a rating inside the app where that is preferred and possible, and otherwise opens a
 * store page. Failures come back as false, not as a rejection.
 */
import {isAvailableAsync, requestReview} from 'expo-store-review'
import {isIOS} from '../checks'
import {openUrl} from '../urlOpener'
import type {AppRatingOptions, AskForAppRating} from './types'

function storePage({appleAppId, androidPackage, fallbackUrl}: AppRatingOptions) {
  if (!isIOS()) return `https://play.google.com/store/apps/details?id=${androidPackage}`
  return appleAppId ? `https://apps.apple.com/app/id${appleAppId}?action=write-review` : fallbackUrl
}

async function askInApp() {
  try {
    if (!(await isAvailableAsync())) return false
    // The system does not tell whether it showed anything, so true only means that it was asked.
    await requestReview()
    return true
  } catch {
    return false
  }
}

export const askForAppRating: AskForAppRating = async (options) => {
  if (options.prefersInApp && (await askInApp())) return true
  try {
    await openUrl(storePage(options))
    return true
  } catch {
    return false
  }
}
