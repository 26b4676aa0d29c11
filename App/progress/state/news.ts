import {List} from 'immutable'
import type {Action, Handlers, Slice} from '@/core/store/types'

/** Not among the shared types: what the user has reached waits here, unseen by all others, until it is celebrated. */
export const LEVEL_UP = 'LEVEL_UP'
export const LEVEL_UP_CELEBRATED = 'LEVEL_UP_CELEBRATED'
export const BADGES_EARNED = 'BADGES_EARNED'
export const BADGES_CELEBRATED = 'BADGES_CELEBRATED'

function badgesEarned(state: Slice, {payload}: Action<'BADGES_EARNED'>) {
  const waiting = state.getIn(['news', 'badgeIds']) as List<number>
  return state.setIn(['news', 'badgeIds'], waiting.concat(payload).toOrderedSet().toList())
}

export const newsHandlers: Handlers<Slice> = {
  [LEVEL_UP]: (state) => state.setIn(['news', 'hasNewLevel'], true),
  [LEVEL_UP_CELEBRATED]: (state) => state.setIn(['news', 'hasNewLevel'], false),
  [BADGES_EARNED]: badgesEarned,
  [BADGES_CELEBRATED]: (state) => state.setIn(['news', 'badgeIds'], List()),
}
