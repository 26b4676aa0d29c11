/*
 * Opens the fallback page and reports a failure to do so as false.
 */
import {openUrl} from '../urlOpener'
import type {AskForAppRating} from './types'

export const askForAppRating: AskForAppRating = async ({fallbackUrl}) => {
  try {
    await openUrl(fallbackUrl)
    return true
  } catch {
    return false
  }
}
