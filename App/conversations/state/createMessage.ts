import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getConversation} from './conversations'
import type {ServerMessage} from './records'
import {DEFAULT_IMAGE_BODY, MEDIA, type Media} from './values'

const log = logger('app:redux:modules:conversations:messages:create-message')

interface Extra {
  media?: Media
  /** The uid of an uploaded photo. */
  image?: string
  /** False when another notification already tells of it. */
  notification?: boolean
}

/** Sends a message of any kind into a conversation. Rejects with the failure. */
export const createMessage =
  (conversationId: number, body: string | null, extra?: Extra): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    const conversation = getConversation(getState(), conversationId)
    const address = `/api/v2/conversations/${conversationId}/message`
    try {
      const message = await dispatch(
        callService<ServerMessage & {conversation_id: number}>('POST', address, {body, ...extra}),
      )
      dispatch({
        type: ACTION_TYPES.MESSAGE_CREATE_SUCCESS,
        payload: {
          ...message,
          articleId: conversation?.articleId,
          conversationType: conversation?.type,
          conversationOwnerId: conversation?.ownerId,
        },
      })
      return true
    } catch (failure) {
      log('Failed creating message', failure)
      throw failure
    }
  }

export const sendImageMessage = (conversationId: number, uid: string) =>
  createMessage(conversationId, DEFAULT_IMAGE_BODY, {media: MEDIA.IMAGE, image: uid})
