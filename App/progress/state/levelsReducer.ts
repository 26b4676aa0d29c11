import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {mergeReply, toSlice} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import type {PointsCalculatorGroup} from './pointsCalculators'

const initialState = toSlice({
  userLevels: {hasLoaded: false, isFetching: false, items: {}},
  pointsCalculators: {hasLoaded: false, items: {}},
})

function calculatorsArrived(state: Slice, {payload}: Action<'LEVELS_POINTS_FETCH_SUCCESS'>) {
  const groups = payload as PointsCalculatorGroup[]
  const items = Object.fromEntries(groups.map((group) => [group.id, group]))
  return mergeReply(state, {pointsCalculators: {hasLoaded: true, items}})
}

/** The levels are the same for everyone, so neither signing out nor cleaning up drops them. */
export const levelsReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.LEVELS_POINTS_FETCH_SUCCESS]: calculatorsArrived,
})
