import {getConversation} from '@/conversations/state/conversations'
import {DEFAULT_POSITION} from '@/core/config/defaultPosition'
import type {RootState} from '@/core/store/types'
import {getArticle} from '@/listing/state/article'
import type {Coordinate} from '@/platform/map/types'
import {getHome, readAccount} from '@/profiles/state/account'

/** What the user told the last time, as the service keeps it. */
export const getSavedPlace = (state: RootState) => {
  const saved = readAccount(state, 'preferences') ?? {}
  return {
    latitude: Number.parseFloat(saved.messageLocationLatitude ?? ''),
    longitude: Number.parseFloat(saved.messageLocationLongitude ?? ''),
    address: saved.messageLocationAddress ?? '',
    note: saved.messageLocationNote ?? '',
  }
}

const isPlace = ({latitude, longitude}: Partial<Coordinate>) => Number.isFinite(latitude) && Number.isFinite(longitude)

/** Where people will probably meet: where they last did, at the user's own listing, or at home. */
export function proposePlace(state: RootState, conversationId: number): Coordinate {
  const saved = getSavedPlace(state)
  const listing = getArticle(state, getConversation(state, conversationId)?.articleId)
  const ownListing = listing?.isOwner ? listing.location : undefined
  const places = [saved, ownListing, getHome(state)]
  const {latitude, longitude} = (places.find((place) => place && isPlace(place)) ?? DEFAULT_POSITION) as Coordinate
  return {latitude, longitude}
}
