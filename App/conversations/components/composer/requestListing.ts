import {readConversations} from '@/conversations/state/conversations'
import {createConversation, requestDraft} from '@/conversations/state/createConversation'
import type {Thunk} from '@/core/store/types'
import {tellRequestFailure} from './requestErrors'

/** By listing. They outlive their screen, so that going back and coming again asks for nothing twice. */
const running = new Map<number, Promise<number | undefined>>()

export const runningRequest = (articleId: number) => running.get(articleId)

const send =
  (articleId: number, body: string): Thunk<Promise<number | undefined>> =>
  async (dispatch, getState) => {
    const thread = requestDraft(articleId)
    try {
      const id = await dispatch(createConversation(articleId, body))
      // What has been written meanwhile is not lost: it waits in the new conversation.
      const text = readConversations(getState(), 'drafts', thread)
      if (text && text !== body) dispatch({type: 'MESSAGE_DRAFTED', payload: {thread: String(id), text}})
      dispatch({type: 'MESSAGE_DRAFTED', payload: {thread}})
      return id
    } catch (code) {
      dispatch(tellRequestFailure(articleId, code))
      return undefined
    } finally {
      running.delete(articleId)
    }
  }

/** Asks for a listing and says so when that fails. Resolves with the conversation, if there is one. */
export const requestListing =
  (articleId: number, body: string): Thunk<Promise<number | undefined>> =>
  (dispatch) => {
    const request = running.get(articleId) ?? dispatch(send(articleId, body))
    running.set(articleId, request)
    return request
  }
