/*
 * Turns the subcategory of a listing, and for the header and confirm button also the state of its
 * handover, into translated words. Each text function assembles a key under
 * components.arrangePickup or components.pickupModal and hands it to the given t. kindOf tells
 * four kinds apart, while borrowOr and wantedOr single out one kind and leave the rest to a
 * fallback the caller names. Nothing is stored, so the order of calls is free, but each word used
 * as the end of a key needs an entry in the texts.
 */
import {type PickupState, pickupStates} from '@/conversations/state/values'
import type {Translate} from '@/core/i18n/t'
import {isBorrow, isSell, isWanted} from '@/listing/state/kinds'

interface About {
  subcategory: string
  t: Translate
  /** The requester's first name. */
  name?: string
  pickupState?: PickupState
}

/** What the texts tell apart. Whatever has no words of its own is spoken of like something free. */
export function kindOf(subcategory: string) {
  if (isSell(subcategory)) return 'sell'
  if (isBorrow(subcategory)) return 'borrow'
  return isWanted(subcategory) ? 'wanted' : 'free'
}

/**
 * Other keeps the literal type of the fallback, so the result is typed as 'borrow' or that one
 * word, not as any string.
 */
const borrowOr = <Other extends string>(subcategory: string, other: Other) => (isBorrow(subcategory) ? 'borrow' : other)
const wantedOr = <Other extends string>(subcategory: string, other: Other) => (isWanted(subcategory) ? 'wanted' : other)

/**
 * A state that is missing here falls back to 'confirm', the open question. PICKUP_CREATED leads to
 * the cancel group, which also holds the words for a settled handover: with a borrow listing the
 * key ends in cancel.text.borrow.
 */
const PARTS: Partial<Record<PickupState, 'reject' | 'cancel'>> = {
  [pickupStates.PICKUP_REJECTED]: 'reject',
  [pickupStates.PICKUP_CREATED]: 'cancel',
}

/** How the handover stands, or the question that is still open. */
export const headerText = ({pickupState = pickupStates.PICKUP_NONE, subcategory, name, t}: About) =>
  t(`components.arrangePickup.${PARTS[pickupState] ?? 'confirm'}.text.${kindOf(subcategory)}`, {name})

/**
 * A rejected handover offers a change of mind, whatever the kind. A missing pickupState counts as
 * an open question.
 */
export function confirmButtonText({pickupState, subcategory, t}: About) {
  if (pickupState === pickupStates.PICKUP_REJECTED) return t('components.arrangePickup.reject.change')
  return t(`components.arrangePickup.confirm.${isSell(subcategory) ? 'accept' : 'yes'}`)
}

export const declineButtonText = ({subcategory, t}: About) =>
  t(`components.arrangePickup.confirm.${isSell(subcategory) ? 'decline' : 'no'}`)

export const cancelButtonText = ({subcategory, t}: About) =>
  t(`components.arrangePickup.cancel.cancel.${isSell(subcategory) ? 'sell' : borrowOr(subcategory, 'default')}`)

export const overlayConfirmText = ({subcategory, name, t}: About) =>
  t(`components.arrangePickup.confirm.text.${kindOf(subcategory)}`, {name})

export const overlayDeclineText = ({subcategory, name, t}: About) =>
  t(`components.arrangePickup.reject.text.${kindOf(subcategory)}`, {name})

export const overlayUnlistText = ({subcategory, t}: About) =>
  t(`components.pickupModal.confirm.unlist.${wantedOr(subcategory, 'default')}`)

export const overlayKeepListingText = ({subcategory, t}: About) =>
  t(`components.pickupModal.confirm.keepListed.${wantedOr(subcategory, 'default')}`)

export const overlayNotifyText = ({subcategory, t}: About) =>
  t(`components.pickupModal.confirm.notify.${wantedOr(subcategory, 'default')}`)

export const overlayArchiveText = ({subcategory, t}: About) =>
  t(`components.pickupModal.confirm.archive.${borrowOr(subcategory, wantedOr(subcategory, 'default'))}`)

/**
 * The fallback is 'free' and not 'default', because that is what this group of texts calls its
 * general entry.
 */
export const overlayCancelKeepListedText = ({subcategory, t}: About) =>
  t(`components.pickupModal.cancel.keepListed.${borrowOr(subcategory, 'free')}`)

export const overlayCancelUnistedText = ({subcategory, t}: About) =>
  t(`components.pickupModal.cancel.unlist.${borrowOr(subcategory, 'free')}`)

export const overlayCancelKeepUnlistedText = ({subcategory, t}: About) =>
  t(`components.pickupModal.cancel.keepUnlisted.${borrowOr(subcategory, 'default')}`)

export const overlayCancelRelistedText = ({subcategory, t}: About) =>
  t(`components.pickupModal.cancel.relist.${borrowOr(subcategory, wantedOr(subcategory, 'default'))}`)
