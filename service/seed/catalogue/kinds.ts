/*
 * Pairs each list of catalogue entries with the section and payment type that apply to all of it.
 * Entries carry neither themselves, so moving one to another list changes both.
 */
import type {PaymentType, Section} from '../../model.ts'
import {borrow} from './borrow.ts'
import type {Entry} from './entry.ts'
import {forSale} from './forSale.ts'
import {freeFood} from './freeFood.ts'
import {freeThings} from './freeThings.ts'
import {madeFood, madeProduct} from './made.ts'
import {wanted, wantedFood} from './wanted.ts'

export interface Kind {
  section: Section
  paymentType: PaymentType
  entries: Entry[]
}

/**
 * The section alone does not identify a kind: 'product' appears twice, once free and once with a
 * suggested payment.
 */
export const kinds: Kind[] = [
  {section: 'food', paymentType: 'no_payment_type', entries: freeFood},
  {section: 'product', paymentType: 'no_payment_type', entries: freeThings},
  {section: 'product', paymentType: 'payment_suggested', entries: forSale},
  {section: 'borrow', paymentType: 'no_payment_type', entries: borrow},
  {section: 'wanted_product', paymentType: 'no_payment_type', entries: wanted},
  {section: 'wanted_food', paymentType: 'no_payment_type', entries: wantedFood},
  {section: 'made_food', paymentType: 'payment_required', entries: madeFood},
  {section: 'made_product', paymentType: 'payment_required', entries: madeProduct},
]
