import type {ArticleItem} from './article'
import {Subcategory} from './kinds'
import {PAYMENT_SUGGESTED} from './paymentTypes'
import {Section} from './sections'
import {ARTICLE_STATUS} from './status'

const {BORROW, WANTED_PRODUCT, MADE_FOOD, MADE_PRODUCT, WANTED_FOOD, SELL_PRODUCT, FREE_PRODUCT, FREE_FOOD} =
  Subcategory
const NAMED_AFTER_SECTION = [BORROW, WANTED_PRODUCT, MADE_FOOD, MADE_PRODUCT, WANTED_FOOD]

interface Details {
  section?: string
  paymentType?: string
}

/** The kind of a listing, which the app works out each time and never stores. */
export function subcategoryFromDetails({section = '', paymentType}: Details): Subcategory {
  if (section === 'product') return paymentType === PAYMENT_SUGGESTED ? SELL_PRODUCT : FREE_PRODUCT
  return NAMED_AFTER_SECTION.find((kind) => kind === section) ?? FREE_FOOD
}

/** The kind of a stored listing; one that is missing counts as free food. */
export const subcategoryFromArticle = (article?: Pick<ArticleItem, 'section' | 'value' | 'price'>) =>
  subcategoryFromDetails({
    section: article?.section,
    paymentType: article?.value?.paymentType || article?.price?.payment_type,
  })

/** The section under which the service keeps listings of a kind. */
export function getSectionFromSubcategory(kind: Subcategory): Section {
  if (kind === FREE_FOOD) return Section.FOOD
  return kind === FREE_PRODUCT || kind === SELL_PRODUCT ? Section.PRODUCT : kind
}

export const isActive = (status?: string) => status === ARTICLE_STATUS.ACTIVE
export const isPickupArranged = (status?: string) => status === ARTICLE_STATUS.PICKUP_ARRANGED
