import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

/** Lets analytics know which help people look for. */
export const helpCentreQuestionExpand =
  (id: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({type: ACTION_TYPES.HELP_CENTRE_QUESTION_EXPAND, payload: {title: id}})
  }
