import {callService} from '@/core/api/callService'
import {sendOnce} from '@/core/api/sendOnce'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getAccountId} from '@/profiles/state/account'
import {getConversation, latestOf} from './conversations'
import {fetchMessages} from './fetchMessages'
import {noticeGone} from './noticeGone'
import type {Message, ServerMessage} from './records'
import {DEFAULT_IMAGE_BODY, MEDIA, type Media} from './values'

const log = logger('app:redux:modules:conversations:messages:create-message')

interface Extra {
  media?: Media
  /** The uid of an uploaded photo. */
  image?: string
  /** False when another notification already tells of it. */
  notification?: boolean
}

const post =
  (conversationId: number, body: string | null, extra?: Extra): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    const conversation = getConversation(getState(), conversationId)
    const address = `/api/v2/conversations/${conversationId}/message`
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
  }

/** Whether the user's own message is in the thread, after the one that was the latest. */
const hasArrived =
  (conversationId: number, latest: number, body: string | null, extra?: Extra): Thunk<Promise<true | undefined>> =>
  async (dispatch, getState) => {
    await dispatch(fetchMessages(conversationId))
    const ownId = getAccountId(getState())
    const messages = Object.values(getConversation(getState(), conversationId)?.messages ?? {})
    const isIt = (one: Message) =>
      one.id > latest &&
      one.userId === ownId &&
      (extra?.image ? one.image?.uid === extra.image : one.body?.trim() === body?.trim())
    // A time from before the latest news of the pickup belongs to a request that has ended or been settled since.
    const news = messages.filter(({media}) => extra?.media === MEDIA.DATE_TIME && media === MEDIA.SYSTEM_INFO)
    return messages.some((one) => isIt(one) && !news.some(({id}) => id > one.id)) || undefined
  }

export interface Draft {
  /** Stays the same for as long as this one message is tried. */
  key: string | object
  body: string | null
  /** The latest message that cannot be this one, if the thread knows better than the first try did. */
  after?: number
  /** An earlier run of the app may have sent it. */
  mayHaveArrived?: boolean
}

/** Sends a message of any kind into a conversation. Rejects with the failure. */
export const createMessage =
  (conversationId: number, {key, body, after = 0, mayHaveArrived}: Draft, extra?: Extra): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    try {
      return await sendOnce({
        key,
        before: latestOf(getConversation(getState(), conversationId)?.messages)?.id ?? 0,
        left: mayHaveArrived ? after : undefined,
        send: () => dispatch(post(conversationId, body, extra)),
        find: (latest) => dispatch(hasArrived(conversationId, Math.max(latest, after), body, extra)),
      })
    } catch (failure) {
      log('Failed creating message', failure)
      dispatch(noticeGone(conversationId, failure))
      throw failure
    }
  }

export const sendImageMessage = (conversationId: number, uid: string) =>
  createMessage(conversationId, {key: uid, body: DEFAULT_IMAGE_BODY}, {media: MEDIA.IMAGE, image: uid})
