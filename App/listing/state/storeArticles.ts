import {Map as ImmutableMap} from 'immutable'
import {mergeReply} from '@/core/store/records'
import type {Slice} from '@/core/store/types'
import {normaliseArticle} from './normaliseArticle'

type ServerListing = Record<string, unknown>

/** Merges listings into those the app holds. A short record of a listing leaves what a fuller one brought. */
export function storeArticles(state: Slice, listings: readonly (ServerListing | null | undefined)[] = []): Slice {
  const items = (state.get('items') as ImmutableMap<string, unknown>).withMutations((stored) => {
    for (const listing of listings) {
      if (!listing) continue
      const id = String(listing.id)
      stored.set(id, mergeReply(stored.get(id, ImmutableMap()), normaliseArticle(listing)))
    }
  })
  return state.set('items', items)
}
