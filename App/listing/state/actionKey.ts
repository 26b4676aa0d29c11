import {isBorrow, isMade, isSell, isWanted} from './kinds'

/** What the lister does with such a listing, or did once it is gone: a text below "scenes.articleDetail". */
export function getActionKey(subcategory: string, hasGone: boolean) {
  if (isWanted(subcategory)) return hasGone ? 'requested' : 'requesting'
  if (isSell(subcategory) || isMade(subcategory)) return hasGone ? 'sold' : 'selling'
  if (isBorrow(subcategory)) return hasGone ? 'lent' : 'lending'
  return hasGone ? 'gaveAway' : 'offering'
}
