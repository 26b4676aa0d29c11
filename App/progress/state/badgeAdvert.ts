/*
 * Reduces a badge to the title and colour that its advert needs, with blank values until the badge
 * is loaded.
 */
import {LOADED, NOT_LOADED} from '@/core/store/loadStatus'
import type {RootState} from '@/core/store/types'
import {readBadges} from './badges'

/** What the advert for a badge shows of it. */
export function badgeAdvertSelector(state: RootState, {id}: {id?: number | null}) {
  // A null, absent or zero id skips the lookup.
  const badge = id ? readBadges(state, 'items', id) : undefined
  if (badge?.loadStatus !== LOADED) return {id, loadStatus: NOT_LOADED, title: '', backgroundColour: ''}
  return {id, loadStatus: LOADED, title: badge.name, backgroundColour: badge.display?.backgroundColour ?? ''}
}
