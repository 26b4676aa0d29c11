/*
 * Turns the chosen delay into a go-live moment, a matching status and the delay itself, stored
 * together so that they agree.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {DEFAULT_MAKE_LIVE_DELAY} from '@/listing/state/listingDefaults'
import {getLastListedDateString} from '@/listing/state/makeLiveIn'
import {ARTICLE_STATUS} from '@/listing/state/status'

/** Lets the neighbours see the listing so many minutes from now. */
export const setMakeLiveIn =
  (value: string): Thunk =>
  (dispatch) => {
    // Text without a leading number counts as 0, and anything below the default delay is raised to
    // it.
    const minutes = Math.max(Number.parseInt(value, 10) || 0, DEFAULT_MAKE_LIVE_DELAY)
    const payload = {
      lastListed: getLastListedDateString(minutes),
      status: minutes === 0 ? ARTICLE_STATUS.ACTIVE : ARTICLE_STATUS.PENDING,
      makeLiveInDelay: String(minutes),
    }
    dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload})
  }
