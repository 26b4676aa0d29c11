import type {Action} from '@/core/store/types'
import {subcategoryFromDetails} from '@/listing/state/subcategory'
import type {EventProperties} from '../recorder'
import {trackingSectionFromSubcategory} from '../vocabulary'

/** The signed-in user, as events name them. */
export interface Sender {
  userId: number | null
  distinct_id: string
}

/** Sends the events of one type of action. */
export type Rows = Record<string, (action: Action, sender: Sender) => void>

export const sectionOf = trackingSectionFromSubcategory

interface SavedListing {
  id?: number
  section?: string
  value?: {payment_type?: string}
  collection?: {id?: number} | null
}

/** What events say about a listing in the form in which the service returns it. */
export const savedListing = ({id, section, value, collection}: SavedListing): EventProperties => ({
  article_section: sectionOf(subcategoryFromDetails({section, paymentType: value?.payment_type})),
  collection_id: collection?.id,
  article_id: id,
})
