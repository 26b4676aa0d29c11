/*
 * Sends events, screen views, searches and the user id to Firebase Analytics. Event names are
 * rewritten first, and both the log and the recorder show the rewritten name rather than the
 * caller's.
 */
import {logger} from '@/core/log'
import {firebaseAnalytics} from '@/platform/firebaseAnalytics'
import {attempt} from '../attempt'
import {type EventProperties, record} from '../recorder'

const log = logger('app:services:analytics:google')

const PROVIDER = 'google'
const nonAlphanumeric = /[^A-Za-z0-9]/g
const leadingNonLetterCharacters = /^[^A-Za-z]+/

/**
 * Firebase wants letters, digits and underscores, beginning with a letter. '2nd like-item' becomes
 * '2nd_like_item' and then 'nd_like_item'. Names that differ only in punctuation end up the same,
 * and one without letters ends up empty.
 */
const safeName = (name: string) => name.replace(nonAlphanumeric, '_').replace(leadingNonLetterCharacters, '')

/** App analytics. */
export const googleAnalyticsService = {
  logEvent(eventName: string, parameters?: EventProperties) {
    const name = safeName(eventName)
    log('sendEvent', name, parameters)
    record(PROVIDER, name, parameters)
    return attempt(() => firebaseAnalytics.logEvent(name, parameters))
  },
  logScreenView(screenName: string) {
    log('logScreenView', screenName)
    const parameters = {screen_name: screenName, screen_class: screenName}
    record(PROVIDER, 'screen_view', parameters)
    return attempt(() => firebaseAnalytics.logScreenView(parameters))
  },
  logSearch(searchTerm: string) {
    log('logSearch', searchTerm)
    const parameters = {search_term: searchTerm}
    record(PROVIDER, 'search', parameters)
    return attempt(() => firebaseAnalytics.logSearch(parameters))
  },
  setUserId(userId: string) {
    log('identify', userId)
    return attempt(() => firebaseAnalytics.setUserId(userId))
  },
}
