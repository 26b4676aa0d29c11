import type {HouseAd} from '@/adverts/state/houseAds'
import {reader} from '@/core/store/records'
import type {RootState} from '@/core/store/types'
import type {Coordinate} from '@/platform/map/types'
import type {RatingSummary} from './rating'

export interface Avatar {
  small?: string
  /** An address with "default" in it is the service's own picture. */
  large?: string
  /** The picture being uploaded. */
  preview?: readonly string[]
}

export interface Verification {
  method: 'email' | 'facebook' | 'sms' | 'whatsapp'
  status: 'required' | 'pending' | 'completed' | 'blocked'
  value?: string
  verifiedAt?: string
  updatedAt?: string
}

export interface UnreadCounters {
  activities?: {unread?: number}
  conversations?: {unread?: number; adjustIncomingCountBy?: number}
}

/** The signed-in user's own record. Without an `id` nobody is signed in. */
export interface Account {
  id?: number
  name?: {firstName?: string; lastName?: string}
  email?: string
  current_state?: string
  roles?: readonly string[]
  createdAt?: string
  verifications?: Readonly<Record<string, Verification>>
  notifications?: {home?: Coordinate}
  location?: {country?: string; nearbyCount?: number; nearbyCloserCount?: number}
  preferences?: Readonly<Record<string, string>>
  current_avatar?: Avatar
  facebook_id?: string
  rating?: RatingSummary
  activity?: {
    points?: {total?: number}
    articles?: {recent_received_pickups?: number; pickups_offered_no_payment_type_90_days?: number}
    feed?: {stories?: number; comments?: number}
  }
  usage_limits?: {articles?: {pickups?: {supporter_request_limit?: unknown}}}
  events?: readonly {name: string}[]
  unreadCounters?: UnreadCounters
  houseAds?: readonly HouseAd[]
  appOpen?: number
}

export const readAccount = reader<Account>()('account')

export const getAccount = (state: RootState) => readAccount(state)
export const getAccountId = (state: RootState) => readAccount(state, 'id')
/** The home location, absent until the user has set one. */
export function getHome(state: RootState) {
  const home = readAccount(state, 'notifications', 'home')
  // The service sends an empty one for people who have none.
  return typeof home?.latitude === 'number' ? home : undefined
}

type Fields = Record<string, unknown>

/** The signed-in user's record as the service sends it. */
export interface ServerAccount extends Fields {
  id?: number
  current_state?: string
  activity?: {points?: {total?: number}}
  name?: {first_name?: string; last_name?: string}
  /** People who have set no home have an empty one. */
  notifications?: {home?: {[Axis in keyof Coordinate]: number | null}}
  preferences?: Record<string, string>
}

/** Moves values to their new names; a key that is not there stays away. */
function rename(record: Fields, names: Record<string, string>) {
  return Object.fromEntries(Object.entries(record).map(([key, value]) => [names[key] ?? key, value]))
}

const byMethod = (verifications: readonly Fields[]) =>
  Object.fromEntries(
    verifications.map((one) => [one.method, rename(one, {verified_at: 'verifiedAt', updated_at: 'updatedAt'})]),
  )

function normaliseName({first_name, last_name, ...rest}: Fields) {
  return {...rest, firstName: first_name, lastName: last_name}
}

const MESSAGE_LOCATION = {
  'message-location-address': 'messageLocationAddress',
  'message-location-note': 'messageLocationNote',
  'message-location-latitude': 'messageLocationLatitude',
  'message-location-longitude': 'messageLocationLongitude',
}

/** A user record of the service in the form of the account slice. The given record stays as it is. */
export function normaliseAccount({first_name: _, ...record}: Fields): Fields {
  const account = rename(record, {created_at: 'createdAt'})
  if (account.verifications) account.verifications = byMethod(account.verifications as Fields[])
  if (account.location) {
    const names = {nearby_count: 'nearbyCount', nearby_closer_count: 'nearbyCloserCount'}
    account.location = rename(account.location as Fields, names)
  }
  if (account.name) account.name = normaliseName(account.name as Fields)
  if (account.preferences) account.preferences = rename(account.preferences as Fields, MESSAGE_LOCATION)
  return account
}
