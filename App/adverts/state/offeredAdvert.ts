import {readPreferences} from '@/core/store/preferences'
import type {RootState} from '@/core/store/types'
import {readLists} from '@/discovery/state/articlesState'
import {ArticleCategory} from '@/listing/state/kinds'
import {readAccount} from '@/profiles/state/account'
import {readBadges} from '@/progress/state/badges'

export type OfferedAdvert = 'collection' | 'ambassador' | 'profilePhoto' | 'badge'

/**
 * Which advert stands above what is given away or sold. Volunteering takes turns with the others each time the app is
 * opened. Whether there is any is told with the listings.
 */
export function offeredAdvert(state: RootState): OfferedAdvert | undefined {
  const appOpen = readAccount(state, 'appOpen')
  if (appOpen === undefined || readPreferences(state, 'hideAdverts', ArticleCategory.FREE)) return undefined
  if (appOpen % 2 !== 0) {
    const slots = readLists(state, 'availableCollectionSlots')
    if (slots === undefined) return undefined
    if (slots > 0) return 'collection'
    if (readLists(state, 'displayVolunteerAdvertisement')) return 'ambassador'
  }
  return readAccount(state, 'current_avatar', 'large')?.includes('default') ? 'profilePhoto' : 'badge'
}

/** Whether anything may come to stand there. For those who have earned every badge nothing takes the badges' turn. */
export function hasAdvertsToOffer(state: RootState) {
  const {order, hasLoaded} = readBadges(state, 'account', 'achievable')
  return order.length > 0 || !hasLoaded || offeredAdvert(state) !== 'badge'
}
