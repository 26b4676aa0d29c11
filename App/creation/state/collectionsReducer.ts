/*
 * Keeps the replies about collections as records that refer to each other by id, so that a
 * collection leads to its business and store without holding them. The shapes are converted on the
 * way in by the functions from the collections module.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {mergeReply, toSlice} from '@/core/store/records'
import type {Slice} from '@/core/store/types'
import {assignableCollection, type CollectionsState, collection, store} from './collections'

const empty: CollectionsState = {items: {}, businesses: {}, stores: {}, assignable: [], available: []}
const initialState = toSlice(empty)

/**
 * Of several items with the same id the last one stays, so a business behind two collections is
 * held once.
 */
const byId = <Item extends {id: number}>(items: readonly Item[]) =>
  Object.fromEntries(items.map((item) => [String(item.id), item]))

/** Collections of surplus food, the businesses behind them, and the slots to list for. */
export const collectionsReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.BUSINESS_FETCH_SUCCESS]: (state, {payload}) => mergeReply(state, {businesses: byId([payload])}),
  [ACTION_TYPES.COLLECTIONS_ASSIGNABLE_FETCH_SUCCESS]: (state, {payload}) =>
    mergeReply(state, {assignable: payload.collections.map(assignableCollection)}),
  // Items are keyed by the outer record id, as the inner collection can bring another id into the
  // fields. The separate list of ids keeps the order of the reply.
  [ACTION_TYPES.COLLECTIONS_AVAILABLE_FETCH_SUCCESS]: (state, {payload}) =>
    mergeReply(state, {
      items: Object.fromEntries(payload.map((record) => [record.id, collection(record)])),
      businesses: byId(payload.map(({business}) => business)),
      stores: byId(payload.map(store)),
      available: payload.map(({id}) => id),
    }),
})
