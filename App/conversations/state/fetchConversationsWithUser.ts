import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {ServerConversation} from './records'

const log = logger('app:redux:modules:conversations:fetch-with-user')

/** Loads the conversations that the user has had with somebody, and tells their ids. The inbox stays as it is. */
export const fetchConversationsWithUser =
  (userId: number): Thunk<Promise<number[]>> =>
  async (dispatch) => {
    try {
      const payload = await dispatch(
        callService<ServerConversation[]>('GET', `/api/v2/conversations?with_user=${userId}&include_archived=true`),
      )
      dispatch({type: ACTION_TYPES.CONVERSATION_FETCH_WITH_USER_SUCCESS, payload})
      return payload.map(({id}) => id)
    } catch (failure) {
      log('Failed conversations with user fetch', failure)
      throw failure
    }
  }
