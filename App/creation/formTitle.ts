/*
 * Works out the translation key of the form's heading from the kind of listing and whether a
 * stored one is updated.
 */
import type {TextKey} from '@/core/i18n/t'
import {Subcategory} from '@/listing/state/kinds'

const {FREE_FOOD, FREE_PRODUCT, SELL_PRODUCT, BORROW, WANTED_FOOD, WANTED_PRODUCT, MADE_FOOD, MADE_PRODUCT} =
  Subcategory

const KINDS = {
  [FREE_FOOD]: 'free.food',
  [FREE_PRODUCT]: 'free.product',
  [SELL_PRODUCT]: 'sell.product',
  [BORROW]: 'borrow',
  [MADE_FOOD]: 'made.food',
  [MADE_PRODUCT]: 'made.product',
} as const

/** The text that heads the form. */
export function formTitle(kind: Subcategory, isUpdate: boolean): TextKey {
  const texts = 'scenes.articleCreate.navigation'
  if (kind === WANTED_FOOD || kind === WANTED_PRODUCT)
    return isUpdate ? `${texts}.edit.wanted` : `${texts}.add.wanted.product`
  // New free food gives `scenes.articleCreate.navigation.add.free.food`. The wanted kinds have to
  // return before this, since KINDS has no entry for them.
  return `${texts}.${isUpdate ? 'edit' : 'add'}.${KINDS[kind]}`
}
