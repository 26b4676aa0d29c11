import {reader} from '@/core/store/records'
import type {RootState} from '@/core/store/types'
import {Subcategory} from '@/listing/state/kinds'
import {DEFAULT_FOOD_EXPIRY, DEFAULT_MAKE_LIVE_DELAY, DEFAULT_NUMBER_OF_ITEMS} from '@/listing/state/listingDefaults'
import type {ArticleStatus} from '@/listing/state/status'

/** What somebody has entered, and the code of what is wrong with it. */
export interface Entry<Value> {
  value: Value | null
  error?: string | null
}

/** A photo in the row of the form. Without a `uid` the service does not have it yet. */
export interface PhotoPreview {
  /** Where the picked picture lies on the device. */
  localImage?: string
  /** Its address at the service, in medium size. */
  serverImage?: string
  uid?: string
  order?: number
  /** Sending it has failed for good; it waits for somebody to try again. */
  hasFailed?: boolean
}

/** A photo as it is saved: `order` is its place in the row. */
export interface PhotoEntry {
  uid: string
  order: number
}

/** The business collection that a listing belongs to: 0 for a personal one, `PLACEHOLDER_OPTION` for an unreadable choice. */
export interface CollectionSlot {
  id?: number
  /** Until when the next listings take the same slot without asking. */
  rememberUntil?: string
  error?: string | null
}

export const PLACEHOLDER_OPTION = -1

/** A listing while it is written, changed or copied. */
export interface ArticleForm {
  /** Each has one of its own while somebody writes, so that an answer which comes late finds what it is for. */
  key?: string
  /** Of a stored listing that is changed, or of a fresh copy. */
  id: number | null
  clonedArticleId: number | null
  isCloning: boolean
  /** The new listing that was begun before a stored one took its place. */
  draft?: ArticleForm
  /** What the form held when the stored listing came into it. */
  asStored?: ArticleForm
  isRelisting?: boolean
  category: Subcategory
  status: ArticleStatus | null
  /** What is wrong with the form as a whole. */
  error?: string | null
  photo: {preview: readonly PhotoPreview[]; photos: readonly PhotoEntry[]; error?: string | null}
  /** Those that a new listing has been sent with so far, by `uid`. */
  sentPhotos?: readonly string[]
  /** The newest listing that there was before. */
  sentAfter?: number
  /** Later ones that are something else, although they may have the same photos. */
  others?: readonly number[]
  title: Entry<string>
  description: Entry<string>
  /** Each kind keeps its own notes, so that they are back when somebody switches back. */
  pickupTimes: {[Kind in Subcategory]?: Entry<string>}
  pickupLocation: {latitude?: number; longitude?: number; error?: string | null}
  collectionSlot: CollectionSlot
  /** The remembered time of before a stored listing took the form's place. */
  collectionRememberUntil?: string
  items: Entry<number>
  price: Entry<string> & {payment_type?: string}
  currency?: Entry<string>
  registered: Entry<boolean>
  tags: Entry<readonly string[]>
  veteranDelay?: number
  /** Hours, or `MIDNIGHT_EXPIRY`. */
  listItemFor?: number
  /** Somebody has chosen `listItemFor`, so no default takes its place any more. */
  isDurationChosen: boolean
  /** Minutes: the number 0 as long as nobody has chosen, and the text "0" for a chosen "now". */
  makeLiveInDelay: number | string
  lastListed?: string | null
}

const empty = {value: null, error: null}

export const newForm: ArticleForm = {
  id: null,
  clonedArticleId: null,
  photo: {preview: [], photos: [], error: null},
  category: Subcategory.FREE_FOOD,
  title: empty,
  description: empty,
  pickupLocation: {error: null},
  pickupTimes: {free_food: empty, free_product: empty, made_food: empty, made_product: empty},
  listItemFor: DEFAULT_FOOD_EXPIRY,
  isDurationChosen: false,
  makeLiveInDelay: DEFAULT_MAKE_LIVE_DELAY,
  status: null,
  collectionSlot: {error: null},
  error: null,
  isCloning: false,
  items: {value: DEFAULT_NUMBER_OF_ITEMS, error: null},
  price: empty,
  registered: {value: false, error: null},
  tags: {value: [], error: null},
}

/** Whether somebody has begun a new listing. What the next one takes over from the last does not count. */
export const isBegun = ({id, photo, title, description, price}: ArticleForm) =>
  !id && Boolean(photo.preview.length || title.value || description.value || price.value)

/** Some members of the form, down to any depth. */
export type FormChange<Part = ArticleForm> = {
  [Key in keyof Part]?: Part[Key] extends readonly unknown[] | string | number | boolean | null | undefined
    ? Part[Key]
    : FormChange<Part[Key]>
}

export const readForm = reader<ArticleForm>()('article')

/** Whether a stored listing is changed. A new one and a copy count as being created. */
export const isUpdating = (state: Pick<RootState, 'article'>) =>
  Number(readForm(state, 'id')) > 0 && !readForm(state, 'isCloning')

/** Whether photos are still on their way, so that a save would leave them behind. */
export const isUploading = (state: Pick<RootState, 'article'>) =>
  readForm(state, 'photo', 'preview').some(({uid, hasFailed}) => !uid && !hasFailed)
