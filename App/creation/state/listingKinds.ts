import {ARTICLE_STATUS} from '@/core/store/listingConstants'
import type {Slice} from '@/core/store/types'

const SELL = 'payment_suggested'
const NAMED_AFTER_SECTION = ['borrow', 'wanted_product', 'made_food', 'made_product', 'wanted_food']

interface Details {
  section?: string
  paymentType?: string
}

/** The kind of a listing, which the app works out each time and never stores. */
export function subcategoryFromDetails({section = '', paymentType}: Details) {
  if (section === 'product') return paymentType === SELL ? 'sell_product' : 'free_product'
  return NAMED_AFTER_SECTION.includes(section) ? section : 'free_food'
}

/** The kind of a stored listing; one that is missing counts as free food. */
export const subcategoryFromArticle = (article?: Slice) =>
  subcategoryFromDetails({
    section: article?.get('section') as string | undefined,
    paymentType: (article?.getIn(['value', 'paymentType']) || article?.getIn(['price', 'payment_type'])) as
      | string
      | undefined,
  })

export const isActive = (status?: string) => status === ARTICLE_STATUS.ACTIVE
export const isPickupArranged = (status?: string) => status === ARTICLE_STATUS.PICKUP_ARRANGED
