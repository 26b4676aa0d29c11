/*
 * Builds a complete listing of starting values for the given id and owner; its status, creation,
 * update and listing times share the caller's `now`, and it expires five `DAY`s later.
 */
import type {Listing} from './model.ts'
import {DAY} from './time.ts'

export function newListing(id: number, ownerId: number, now: number): Listing {
  return {
    id,
    ownerId,
    title: '',
    description: '',
    section: 'food',
    paymentType: 'no_payment_type',
    price: 0,
    currency: 'GBP',
    status: 'active',
    statusSince: now,
    createdAt: now,
    updatedAt: now,
    lastListed: now,
    expiry: now + 5 * DAY,
    location: {latitude: 0, longitude: 0, town: 'London', country: 'GB'},
    collectionId: 0,
    collectionNotes: '',
    items: 1,
    pickupUsers: [],
    tags: [],
    photos: [],
    likes: new Set(),
    impressions: 0,
  }
}
