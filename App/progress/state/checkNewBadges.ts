import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {getOwnBadges, isEarned, readBadges} from './badges'
import {fetchBadges} from './fetchBadges'
import {BADGES_EARNED} from './news'

const log = logger('app:progress:new-badges')

/** For browsers, which get none of the pushes that announce new badges: looks for them when points have come in. */
export const checkNewBadges =
  (previous = 0, latest = 0): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = readBadges(getState(), 'items')
    const areKnown = getOwnBadges(getState()).order.length > 0
    if (areKnown && latest <= previous) return
    try {
      await dispatch(fetchBadges())
    } catch (failure) {
      return log('Failed to look for new badges', failure)
    }
    const badges = readBadges(getState(), 'items')
    const badgeIds = getOwnBadges(getState()).order.filter((id) => isEarned(badges[id]) && !isEarned(before[id]))
    if (areKnown && badgeIds.length > 0) dispatch({type: BADGES_EARNED, payload: badgeIds})
  }
