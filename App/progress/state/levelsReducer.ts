import {fromJS, is} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer, keep} from '@/core/store/createReducer'
import {mergeReply, toSlice} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import {type PointsCalculatorGroup, sortLevels} from './levels'

const initialState = toSlice({
  userLevels: {hasLoaded: false, hasFailed: false, items: {}},
  pointsCalculators: {hasLoaded: false, items: {}},
})

function calculatorsArrived(state: Slice, {payload}: Action<'LEVELS_POINTS_FETCH_SUCCESS'>) {
  const groups = payload as PointsCalculatorGroup[]
  const items = Object.fromEntries(groups.map((group) => [group.id, group]))
  return mergeReply(state, {pointsCalculators: {hasLoaded: true, items}})
}

/** Drops levels that the service has given up. The same levels once more change nothing that is shown. */
function levelsArrived(state: Slice, {payload}: Action<'LEVELS_FETCH_SUCCESS'>) {
  const items = fromJS(sortLevels(payload))
  const known = state.getIn(['userLevels', 'items'])
  return state.mergeIn(['userLevels'], {hasLoaded: true, items: is(known, items) ? known : items})
}

const hasFailed = (value: boolean) => (state: Slice) => state.setIn(['userLevels', 'hasFailed'], value)

/** The levels are the same for everyone, so neither signing out nor cleaning up drops them. */
export const levelsReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.LEVELS_FETCH_STARTED]: hasFailed(false),
  [ACTION_TYPES.LEVELS_FETCH_SUCCESS]: levelsArrived,
  [ACTION_TYPES.LEVELS_FETCH_FAILED]: hasFailed(true),
  [ACTION_TYPES.LEVELS_POINTS_FETCH_SUCCESS]: calculatorsArrived,
  [ACTION_TYPES.CLEAN_CACHED_DATA]: keep,
})
