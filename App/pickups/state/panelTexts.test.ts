/*
 * Checks what the owner of a listing reads while a pickup is arranged, for several kinds of
 * listing and pickup states. The texts come from the real t, and featureTexts is imported for its
 * effect alone.
 */
import type {PickupState} from '@/conversations/state/values'
import {t} from '@/core/i18n/t'
import '@/core/i18n/featureTexts'
import {
  cancelButtonText,
  confirmButtonText,
  headerText,
  overlayArchiveText,
  overlayCancelRelistedText,
} from './panelTexts'

// The button depends on the state as well: sell_product reads "Accept" while an offer is pending
// and "Change" after a rejection.
test.each<[string, PickupState | undefined, string, string]>([
  ['made_food', undefined, 'Is Ben going to pick this up?', 'Yes'],
  ['borrow', 'pickup_deleted', 'Is Ben borrowing this?', 'Yes'],
  ['wanted_food', 'pickup_created', 'Ben is offering this 🎉', 'Yes'],
  ['sell_product', 'offer_pending', 'Ben has sent you an offer', 'Accept'],
  ['sell_product', 'pickup_rejected', "Ben isn't buying this", 'Change'],
])('the owner of a %s listing with %s reads "%s"', (subcategory, pickupState, header, button) => {
  expect(headerText({subcategory, pickupState, name: 'Ben', t})).toBe(header)
  expect(confirmButtonText({subcategory, pickupState, t})).toBe(button)
})

test('kinds without words of their own are spoken of like free things', () => {
  const about = {subcategory: 'wanted_product', t}
  expect(cancelButtonText(about)).toBe('Cancel pick up')
  // Only a part of the text is compared, so the words around it can change freely.
  expect(overlayCancelRelistedText(about)).toContain('make visible to others')
  expect(overlayArchiveText({subcategory: 'sell_product', t})).toContain("aren't picking this up")
})
