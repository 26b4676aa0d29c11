/*
 * Decides from the status and kind of a listing what its owner's menu offers, and which text key
 * names the picked-up action. Each menu item has a test in one table, and the menu consists of the
 * items whose test passes.
 */
import {isBorrow, isMade, isSell, isWanted, type Subcategory} from '@/listing/state/kinds'
import {ARTICLE_STATUS} from '@/listing/state/status'

const {ACTIVE, INACTIVE, PENDING, EXPIRED, PICKUP_ARRANGED} = ARTICLE_STATUS

/**
 * Undefined is admitted so that a listing without a status can be looked up; it matches none of
 * the lists.
 */
type Statuses = readonly (string | undefined)[]
export const EDIT_STATUSES: Statuses = [ACTIVE, INACTIVE, PENDING]
export const MARK_PICKED_UP_STATUSES: Statuses = [ACTIVE, INACTIVE]
export const RELIST_STATUSES: Statuses = [PICKUP_ARRANGED, INACTIVE]

type Test = (status: string | undefined, kind: Subcategory) => boolean

/** What an owner can do with a listing, in the order of the menu, and when. */
const ITEMS = {
  edit: (status) => EDIT_STATUSES.includes(status),
  clone: () => true,
  view: () => true,
  conversations: () => true,
  share: (status) => status === ACTIVE || status === PICKUP_ARRANGED,
  // Things for sale are never marked as picked up; while active they offer flipToFree instead.
  markPickedUp: (status, kind) => !isSell(kind) && MARK_PICKED_UP_STATUSES.includes(status),
  unlist: (status) => status === ACTIVE,
  relist: (status) => RELIST_STATUSES.includes(status),
  /** An expired listing stays as it is; a copy of it is listed. */
  relistCopy: (status) => status === EXPIRED,
  flipToFree: (status, kind) => isSell(kind) && status === ACTIVE,
} satisfies Record<string, Test>

export type OwnListingItem = keyof typeof ITEMS

/**
 * Object.keys returns these names in the order they are written, so moving an entry in the table
 * moves it in the menu.
 */
export const getOwnListingMenu = (status: string | undefined, kind: Subcategory) =>
  (Object.keys(ITEMS) as OwnListingItem[]).filter((item) => (ITEMS[item] as Test)(status, kind))

export function pickedUpLabel(kind: Subcategory) {
  if (isWanted(kind)) return 'pickedUp.wanted'
  if (isMade(kind)) return 'pickedUp.made'
  return isBorrow(kind) ? 'pickedUp.borrow' : 'pickedUp.offered'
}
