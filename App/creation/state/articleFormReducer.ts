import {List} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {mergeReply, plain, toSlice} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import {Subcategory} from '@/listing/state/kinds'
import {DEFAULT_FOOD_EXPIRY, MIDNIGHT_EXPIRY} from '@/listing/state/listingDefaults'
import {DEFAULT_EXPIRY_BY_SUBCATEGORY, getClosestFoodArticleExpiry} from '@/listing/state/listingDurations'
import {changeMeant, hasKey} from './changeMeant'
import {isBegun, newForm} from './form'
import {photoHandlers} from './photoHandlers'

const initialState = toSlice(newForm)

/** What the next listing takes over from the one just saved. */
const KEPT = ['collectionSlot', 'makeLiveInDelay', 'pickupLocation', 'listItemFor', 'pickupTimes', 'category']

const persistedNewState = (form: Slice) => initialState.merge(form.filter((_value, member) => KEPT.includes(member)))

const errorPaths = (form: Slice) => ({
  photo: ['photo', 'error'],
  title: ['title', 'error'],
  description: ['description', 'error'],
  price: ['price', 'error'],
  pickupLocation: ['pickupLocation', 'error'],
  pickupTimes: ['pickupTimes', String(form.get('category')), 'error'],
  collectionSlot: ['collectionSlot', 'error'],
  items: ['items', 'error'],
  registered: ['registered', 'error'],
  error: ['error'],
})
/** The members of the form that can be wrong. */
export type ErrorKey = keyof ReturnType<typeof errorPaths>

/** Marks exactly the given members as wrong. */
const withErrors = (form: Slice, errors: {[Key in ErrorKey]?: string}) =>
  Object.entries(errorPaths(form)).reduce(
    (result, [member, path]) => result.setIn(path, errors[member as ErrorKey] ?? null),
    form,
  )

const holdsStoredListing = (form: Slice) => Number(form.get('id')) > 0

/** A new listing that was begun, be it in the form itself or before a stored one took its place there. */
const draftOf = (form: Slice) => (form.get('draft') as Slice | undefined) ?? (isBegun(plain(form)) ? form : undefined)

/** A saved listing makes room for what was begun before it. */
function saved(form: Slice, {key}: Action<'ARTICLE_CREATE_SUCCESS' | 'ARTICLE_EDIT_SUCCESS'>): Slice {
  const draft = form.get('draft') as Slice | undefined
  if (hasKey(key)(form)) return draft ?? persistedNewState(form)
  return draft && hasKey(key)(draft) ? form.delete('draft') : form
}

/** A listing that is changed or copied by itself is none that a draft may be looked for in. */
const knownAsOther = (form: Slice, id: number) =>
  changeMeant(
    form,
    (one) => one.has('sentPhotos'),
    (draft) => draft.update('others', List(), (others) => (others as List<number>).push(id)),
  )

/** The listing form. It survives a restart, with everything that has been entered. */
export const articleFormReducer = createReducer<Slice>(initialState, {
  ...photoHandlers,
  [ACTION_TYPES.ARTICLE_EDIT_SETUP]: (form, {payload}) => {
    // Only a copy shows the pictures of the listing that it was made from.
    const clonedArticleId = payload.isCloning ? form.get('clonedArticleId') : null
    const stored = mergeReply(initialState, {...payload, clonedArticleId})
    return stored.merge({draft: draftOf(form), asStored: stored})
  },
  [ACTION_TYPES.ARTICLE_CREATE_FAIL]: (form, {payload, key}) =>
    changeMeant(form, hasKey(key), (meant) => withErrors(meant, payload)),
  [ACTION_TYPES.ARTICLE_CREATE_OPEN]: (form, {payload: {category, clearData}}) => {
    const draft = form.get('draft') as Slice | undefined
    if (draft && !clearData) return draft.set('collectionSlot', form.get('collectionSlot'))
    if (!holdsStoredListing(form) && !clearData) {
      const {preview, photos} = newForm.photo
      // Without any words left, this is another listing.
      const begun = isBegun(plain(form)) ? form : form.deleteAll(['key', 'sentPhotos', 'others'])
      return mergeReply(withErrors(begun, {}), {category, photo: {preview, photos}})
    }
    const listItemFor = DEFAULT_EXPIRY_BY_SUBCATEGORY[category as Subcategory] ?? newForm.listItemFor
    return initialState.merge({category, listItemFor, collectionSlot: form.get('collectionSlot')})
  },
  [ACTION_TYPES.ARTICLE_CREATE_SUCCESS]: saved,
  [ACTION_TYPES.ARTICLE_EDIT_SUCCESS]: (form, action) => knownAsOther(saved(form, action), action.payload.id),
  // The copy itself comes into the form only if somebody still waits for it, and not while that holds another one.
  [ACTION_TYPES.ARTICLE_DUPLICATE_SUCCESS]: (form, {payload, originalArticleId}) =>
    knownAsOther(form.get('isCloning') ? form : form.set('clonedArticleId', originalArticleId), payload.id),
  // The listing may have changed by the time somebody comes back to its page.
  STORED_LISTING_LEFT: (form, {payload: {key}}) => {
    if (!holdsStoredListing(form) || !hasKey(key)(form)) return form
    return (form.get('draft') as Slice | undefined) ?? initialState.set('collectionSlot', form.get('collectionSlot'))
  },
  [ACTION_TYPES.ARTICLE_FIELD_CHANGE]: (form, {payload}) =>
    // Another kind has durations of its own.
    mergeReply(form, payload.category ? {isDurationChosen: false, ...payload} : payload),
  [ACTION_TYPES.ARTICLE_TAG_CHANGE]: (form, {payload}) => mergeReply(form, {tags: {value: payload.tags}}),
  [ACTION_TYPES.COLLECTIONS_ASSIGNABLE_FETCH_SUCCESS]: (form, {payload: {collections, clonedListFor}}) => {
    // The reply may come late, and comes again each time the form opens.
    if (form.get('category') !== Subcategory.FREE_FOOD || form.get('isDurationChosen')) return form
    const hasCollections = collections.length > 0
    const isCloning = form.get('isCloning') === true
    if (!isCloning && !holdsStoredListing(form))
      return form.set('listItemFor', hasCollections ? MIDNIGHT_EXPIRY : DEFAULT_FOOD_EXPIRY)
    const hours = isCloning ? clonedListFor : Number(form.get('listItemFor'))
    return form.set('listItemFor', getClosestFoodArticleExpiry(hours, hasCollections))
  },
})
