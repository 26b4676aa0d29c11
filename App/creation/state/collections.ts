import {reader} from '@/core/store/records'
import type {Coordinate} from '@/platform/map/types'

type Fields = Record<string, unknown>

/** A slot that the signed-in Pantry Keeper may list collected food for. */
export interface AssignableCollection {
  id: number
  businessId: number
  businessName: string
  storeId: number
  storeName: string
  /** An ISO time, to be shown in the store's time zone. */
  collectionTime: string
  storeTimezone: string
  storeAddressLine1: string
  storeAddressCity: string
  storePostcode: string
}

export interface ServerAssignableCollection {
  id: number
  business_id: number
  business_name: string
  store_id: number
  store_name: string
  collection_time: string
  store_timezone: string
  store_address_line_1: string
  store_address_line_3: string
  store_postal_code: string
}

export const assignableCollection = (slot: ServerAssignableCollection): AssignableCollection => ({
  id: slot.id,
  businessId: slot.business_id,
  businessName: slot.business_name,
  storeId: slot.store_id,
  storeName: slot.store_name,
  collectionTime: slot.collection_time,
  storeTimezone: slot.store_timezone,
  storeAddressLine1: slot.store_address_line_1,
  storeAddressCity: slot.store_address_line_3,
  storePostcode: slot.store_postal_code,
})

/** A business that gives food away, as the service sends it. */
export interface Business {
  id: number
  name?: string
  display_name?: string
  logo?: {resized?: string; url?: string}
  show_details?: boolean
}
export type ServerBusiness = Business

export interface Store {
  id: number
  businessId: number
  name?: string
  location?: Coordinate
  address: {line1?: string; line2?: string; line3?: string; postCode?: string}
}

/** A collection that is open to volunteers. */
export interface Collection {
  id: number
  /** How many volunteers it looks for. */
  slots?: number
  /** "adhoc" for a single one, "temporary" or "ongoing". */
  type?: string
  /** Milliseconds; not a number when there is none. */
  nextCollection: number
  businessId: number
  storeId: number
}

interface WithNext extends Fields {
  next_collection?: string | null
}
export interface ServerCollection extends WithNext {
  id: number
  business: Business
  store: {id: number; address?: Record<string, string | undefined>} & Fields
  details?: WithNext | null
  collection?: WithNext | null
}

export function collection({business, store, details, collection: inner, ...record}: ServerCollection): Collection {
  const {next_collection, ...fields} = {...record, ...details, ...inner}
  const next = details?.next_collection || inner?.next_collection || record.next_collection
  return {...fields, nextCollection: Date.parse(next ?? ''), businessId: business.id, storeId: store.id} as Collection
}

export const store = ({business, store: {address = {}, ...fields}}: ServerCollection): Store => ({
  ...fields,
  businessId: business.id,
  address: {
    line1: address.address_line_1,
    line2: address.address_line_2,
    line3: address.address_line_3,
    postCode: address.postal_code,
  },
})

export interface CollectionsState {
  items: Record<string, Collection>
  businesses: Record<string, Business>
  stores: Record<string, Store>
  assignable: readonly AssignableCollection[]
  available: readonly number[]
}

export const readCollections = reader<CollectionsState>()('collections')
