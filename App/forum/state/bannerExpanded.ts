import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

/** Counts that somebody has looked at the picture of a post in full. */
export const bannerExpanded =
  (storyId: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    dispatch({type: ACTION_TYPES.STORY_BANNER_EXPANDED, payload: {storyId}})
    return true
  }
