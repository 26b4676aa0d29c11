/*
 * Drives the listing form through the app's real store: each test dispatches actions in the order
 * that matters to it and compares what readForm finds afterwards. Small helpers wrap the
 * dispatches, so a test reads as a sequence of events. The tests share that store and several
 * expect exact contents, so they count on the sign-in before each one to leave an empty form.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import type {Payloads} from '@/core/store/types'
import {signIn} from '@/core/testing/signIn'
import {type FormChange, isUploading, readForm} from './form'

const form = () => readForm(store.getState())
const change = (payload: FormChange) => store.dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload})
/**
 * Without clearData the reducer keeps what was begun, as long as no stored listing fills the form.
 */
const open = (category: string, clearData = false) =>
  store.dispatch({type: ACTION_TYPES.ARTICLE_CREATE_OPEN, payload: {category, clearData}})
const pick = (...files: string[]) => store.dispatch({type: ACTION_TYPES.PHOTO_ADD_LOCAL_PREVIEW, payload: {files}})
/**
 * The uid is made from the local name, so 'a' arrives as 'uid-a' and the expectations show which
 * picture became which photo.
 */
const arrive = (localImage: string) =>
  store.dispatch({
    type: ACTION_TYPES.PHOTO_UPLOAD_SUCCESS,
    payload: {localImage, photo: {uid: `uid-${localImage}`, files: {medium: `http://photos/${localImage}`}}},
  })
/**
 * For the duration it matters only whether there are slots, so copies of one bare object will do;
 * the cast covers the fields it lacks.
 */
const slots = (count: number, clonedListFor?: number) =>
  store.dispatch({
    type: ACTION_TYPES.COLLECTIONS_ASSIGNABLE_FETCH_SUCCESS,
    payload: {collections: Array(count).fill({id: 3}), clonedListFor},
  } as {type: 'COLLECTIONS_ASSIGNABLE_FETCH_SUCCESS'; payload: Payloads['COLLECTIONS_ASSIGNABLE_FETCH_SUCCESS']})
const uids = () => form().photo.photos.map(({uid, order}) => `${order} ${uid}`)

beforeEach(() => signIn())

test('photos are saved in the order of the row, whichever arrives first', () => {
  pick('a', 'b', 'c')
  arrive('c')
  arrive('a')
  // The picture b still waits in the middle, so c is saved with place 2, not 1.
  expect(uids()).toEqual(['0 uid-a', '2 uid-c'])
  expect(isUploading(store.getState())).toBe(true)
  // Taking a out moves b to 0 and c to 1, although b has no uid yet.
  store.dispatch({type: ACTION_TYPES.PHOTO_CLEAR, payload: {index: 0}})
  expect(uids()).toEqual(['1 uid-c'])
  arrive('b')
  expect(uids()).toEqual(['0 uid-b', '1 uid-c'])
  expect(isUploading(store.getState())).toBe(false)
})

test('a photo that arrives while somebody drags keeps its place and its picture', () => {
  pick('a', 'b')
  const [first, second] = form().photo.preview
  arrive('b')
  pick('c')
  // The dragged row was read before b arrived and c was picked, so it knows neither the uid of b
  // nor c at all. Both must outlast it, with c at the end.
  store.dispatch({type: ACTION_TYPES.PHOTO_REORDER, payload: {data: [second ?? {}, first ?? {}]}})
  expect(form().photo.preview.map(({localImage}) => localImage)).toEqual(['b', 'a', 'c'])
  expect(uids()).toEqual(['0 uid-b'])
})

test('a half-filled form survives another kind, without its photos', () => {
  change({title: {value: 'Soup'}, pickupTimes: {free_food: {value: 'Tonight'}}})
  pick('a')
  open('free_product')
  expect(form()).toMatchObject({category: 'free_product', title: {value: 'Soup'}, photo: {preview: [], photos: []}})
  // Notes are stored by kind, so those for free_food stay under their own key after the switch.
  expect(form().pickupTimes.free_food?.value).toBe('Tonight')
})

test('a new listing starts empty after a stored one was open, and keeps the slot', () => {
  store.dispatch({type: ACTION_TYPES.ARTICLE_EDIT_SETUP, payload: {id: 42, title: {value: 'Chair'}, listItemFor: 3}})
  change({collectionSlot: {id: 7}})
  open('free_product')
  // 672 hours are 28 days, the default of this kind; the 3 of the stored listing must not carry
  // over.
  expect(form()).toMatchObject({id: null, title: {value: null}, listItemFor: 672, collectionSlot: {id: 7}})
})

test('a refusal marks its fields only, and leaves what was typed', () => {
  const fail = (payload: Payloads['ARTICLE_CREATE_FAIL']) =>
    store.dispatch({type: ACTION_TYPES.ARTICLE_CREATE_FAIL, payload})
  change({title: {value: 'Soup'}})
  // Neither the action nor the fresh form has a key, and undefined equals undefined, so the
  // refusal finds its form.
  fail({photo: 'PHOTO_MISSING', pickupTimes: 'PICKUP_TIMES_BLANK'})
  expect([form().photo.error, form().pickupTimes.free_food?.error]).toEqual(['PHOTO_MISSING', 'PICKUP_TIMES_BLANK'])
  // A member that the payload does not name gets null, which takes back both earlier marks.
  fail({title: 'TITLE_BLANK'})
  expect(form()).toMatchObject({title: {value: 'Soup', error: 'TITLE_BLANK'}, photo: {error: null}})
  expect(form().pickupTimes.free_food?.error).toBeNull()
})

test('the next listing takes over place, notes and duration of the saved one', () => {
  change({title: {value: 'Soup'}, pickupLocation: {latitude: 1, longitude: 2}, listItemFor: 48})
  store.dispatch({type: ACTION_TYPES.ARTICLE_CREATE_SUCCESS, payload: {id: 5}})
  expect(form()).toMatchObject({title: {value: null}, pickupLocation: {latitude: 1}, listItemFor: 48})
})

test('only a copy knows the listing that it was made from', () => {
  store.dispatch({type: ACTION_TYPES.ARTICLE_DUPLICATE_SUCCESS, payload: {id: 9}, originalArticleId: 8})
  // The setup has to follow the duplicate action, because it takes the 8 from the form and not
  // from its own payload.
  store.dispatch({type: ACTION_TYPES.ARTICLE_EDIT_SETUP, payload: {id: 9, isCloning: true}})
  expect(form().clonedArticleId).toBe(8)
  store.dispatch({type: ACTION_TYPES.ARTICLE_EDIT_SETUP, payload: {id: 3, isCloning: false}})
  expect(form().clonedArticleId).toBeNull()
})

// After the name come what the form holds, the number of slots, the hours that the original has
// left and the hours expected. MIDNIGHT_EXPIRY shows up as -999. With a slot, 30 hours of a stored
// listing become 48, while 5 stay 5.
test.each<[string, FormChange, number, number | undefined, number]>([
  ['a Pantry Keeper lists until midnight', {}, 1, undefined, -999],
  ['others list for five days', {listItemFor: 24}, 0, undefined, 120],
  ['what somebody has chosen stays', {listItemFor: 24, isDurationChosen: true}, 1, undefined, 24],
  ['other kinds stay', {category: 'borrow', listItemFor: 24}, 1, undefined, 24],
  ['changed: up to the next day', {id: 4, listItemFor: 30}, 1, undefined, 48],
  ['changed: hours stay', {id: 4, listItemFor: 5}, 1, undefined, 5],
  ['changed: an ended one', {id: 4, listItemFor: -5}, 1, undefined, -999],
  ['copied: what the first one had left', {id: 4, isCloning: true}, 0, 100, 120],
  ['copied: the first one is not known', {id: 4, isCloning: true}, 0, Number.NaN, 120],
])('when the slots arrive, %s', (_name, entered, count, clonedListFor, hours) => {
  // Naming a category resets isDurationChosen, so in the borrow row it is the kind alone that
  // protects the 24 hours.
  change(entered)
  slots(count, clonedListFor)
  expect(form().listItemFor).toBe(hours)
})
