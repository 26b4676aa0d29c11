/*
 * Posts a request for a listing, which opens a conversation, and takes care that a try with an
 * unknown outcome can be recognised later. Each try is put in the store under its draft key just
 * before the post, and leaves it on a reply or on a client error. Otherwise the next call hands it
 * to `sendOnce` as `left`, and `findRequest` can fetch the listing again to see whether a new
 * request id has appeared. Failures of the sending are boiled down to one error code, and that
 * code is what callers catch.
 */
import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {ERROR_CODES, SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {type ApiError, CLIENT_ERROR, errorType, isNotFound, SERVER_ERROR} from '@/core/api/errors'
import {beginAnew, sendOnce} from '@/core/api/sendOnce'
import {isUsageModelApplied} from '@/core/config/featureFlags'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getArticle} from '@/listing/state/article'
import {fetchListOfArticles} from '@/listing/state/fetchArticlesById'
import {isFree} from '@/listing/state/kinds'
import {getRequestId} from '@/listing/state/requestDecision'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {redirectToVerificationSMS} from '@/navigation/redirects/accounts'
import {getAccountId} from '@/profiles/state/account'
import {readConversations} from './conversations'
import {createMessage} from './createMessage'
import type {RequestTry} from './records'

const log = logger('app:redux:modules:conversations:create')

/** What stands in the field of a listing that has yet to be asked for. */
export const requestDraft = (articleId: number) => `request-${articleId}`

type Refusal = Record<'errors' | 'preconditions' | 'body' | 'owner', unknown>

/**
 * The fields are of unknown shape. In a string any part may match, while in an array one whole
 * entry has to equal the text.
 */
const holds = (field: unknown, text: string) =>
  (typeof field === 'string' || Array.isArray(field)) && field.includes(text)

/** From the mildest reason to the one that matters most, which is the one to tell. */
function codeOfRefusal({errors, preconditions, body, owner}: Partial<Refusal>) {
  const {article, message, user} = SERVER_ERROR_MESSAGES
  const reasons: [boolean, string][] = [
    [holds(errors, article.INACTIVE), ERROR_CODES.article.NOT_ACTIVE],
    [holds(errors, article.REQUESTED_OWN_ARTICLE), ERROR_CODES.article.REQUESTED_OWN_ARTICLE],
    [preconditions !== undefined, ERROR_CODES.message.PRECONDITIONS],
    [holds(body, message.BLANK), ERROR_CODES.message.BLANK],
    [holds(owner, user.SUSPENDED), ERROR_CODES.user.SUSPENDED],
    [holds(owner, user.NOT_VERIFIED), ERROR_CODES.user.NOT_VERIFIED],
  ]
  // The order of the rows is the priority, as the last one that applies wins: an inactive listing
  // together with an unverified user gives `user.NOT_VERIFIED`. With no match the general client
  // code stands in.
  return reasons.findLast(([applies]) => applies)?.[1] ?? ERROR_CODES.message.CLIENT
}

function codeOf(failure: Partial<ApiError>) {
  // Deleted, or its owner and the user have nothing to do with each other any more.
  if (isNotFound(failure)) return ERROR_CODES.article.NOT_ACTIVE
  if (failure.type === SERVER_ERROR) return ERROR_CODES.message.SERVER
  return failure.type === CLIENT_ERROR ? codeOfRefusal(failure.error ?? {}) : ERROR_CODES.message.CLIENT
}

interface Reply {
  conversation_id: number
  user_id: number
}

/** Whether an earlier request has opened a conversation. What the user has changed since then is sent there. */
const findRequest =
  (articleId: number, tried: RequestTry, body: string): Thunk<Promise<Reply | undefined>> =>
  async (dispatch, getState) => {
    await dispatch(fetchListOfArticles([articleId]))
    const id = getRequestId(getArticle(getState(), articleId))
    const ownId = getAccountId(getState())
    // An id equal to the one known before the try belongs to an older request and proves nothing.
    // With 7 known, finding 7 gives undefined, while 9 counts as the request that this try opened.
    if (!id || id === tried.known || !ownId) return undefined
    // The conversation was opened with the text of the earlier try, so only a text that differs
    // from it still has to be sent.
    if (tried.body !== body) await dispatch(createMessage(id, {key: `changed-request-${articleId}`, body}))
    return {conversation_id: id, user_id: ownId}
  }

/** Asks for a listing, which opens a conversation with its owner. Resolves with its id, or rejects with an error code. */
export const createConversation =
  (articleId: number, body: string): Thunk<Promise<number>> =>
  async (dispatch, getState) => {
    const listing = getArticle(getState(), articleId)
    // The listing must already be in the store with its owner. This is thrown before the `try`, so
    // nothing is sent, logged or remembered.
    if (!listing?.userId) throw ERROR_CODES.message.CLIENT
    const {userId: recipientId, section, collectionId} = listing
    const subcategory = subcategoryFromArticle(listing)
    const request = apiRequest(
      'POST',
      `/api/v2/articles/${articleId}/request`,
      {body, recipient_id: Number.parseInt(String(recipientId), 10)},
      isFree(subcategory) ? {'X-Limit-Pickups': String(isUsageModelApplied())} : undefined,
    )
    const draft = requestDraft(articleId)
    // `known` has to be read before anything is sent, since `findRequest` tells a new request from
    // an old one by it.
    const before = {articleId, body, known: getRequestId(listing)}
    const remember = (tried?: RequestTry) => dispatch({type: 'REQUEST_TRIED', payload: {draft, tried}})
    const left = readConversations(getState(), 'requests', draft)
    if (!left) beginAnew(draft)
    try {
      const reply = await sendOnce<Reply, RequestTry>({
        key: draft,
        before,
        left,
        send: async () => {
          // Comes before the post, so that a reply that gets lost still leaves its try in the
          // store.
          remember(before)
          return (await authenticatedFetch(request, dispatch, getState())).json()
        },
        find: (tried) => dispatch(findRequest(articleId, tried, body)),
      })
      remember()
      const about = {article_id: articleId, section, subcategory, collectionId, recipientId}
      dispatch({type: ACTION_TYPES.CONVERSATION_CREATE_SUCCESS, payload: {...reply, ...about}})
      return reply.conversation_id
    } catch (failure) {
      log('Failed to create new conversation', failure)
      // A client error is a definite refusal, so there is nothing left to look up. After other
      // failures the try stays, because the request may have arrived.
      if (errorType(failure) === CLIENT_ERROR) remember()
      const code = codeOf(failure as Partial<ApiError>)
      // The redirect doesn't replace the rejection; the caller still gets the code.
      if (code === ERROR_CODES.user.NOT_VERIFIED) redirectToVerificationSMS()
      throw code
    }
  }
