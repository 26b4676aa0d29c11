/*
 * Sends the listing form to the service and turns the outcome into store actions. The form is
 * validated first, and a form with errors never reaches the service. Otherwise a positive id leads
 * to a PATCH and anything else to a create, which notes in the form what it is about to send so
 * that a later try can recognise it. Failures of the request are reduced to one code for the
 * caller, while field errors travel separately through the store.
 */
import {crashMonitor} from '@/analytics/providers/crashMonitor'
import {origin} from '@/analytics/vocabulary'
import {callService} from '@/core/api/callService'
import {ERROR_CODES, SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {type ApiError, CLIENT_ERROR, errorType} from '@/core/api/errors'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {PAGINATION, pageQuery} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {LOADED} from '@/core/store/loadStatus'
import type {Dispatch, RootState, Thunk} from '@/core/store/types'
import {readArticles} from '@/listing/state/article'
import type {ServerListing} from '@/listing/state/normaliseArticle'
import {Section} from '@/listing/state/sections'
import {ARTICLE_STATUS} from '@/listing/state/status'
import {redirectToVerificationSMS} from '@/navigation/redirects/accounts'
import {type ArticleForm, readForm} from './form'
import {mapArticleServerErrors, refusedMembers} from './mapArticleServerErrors'
import type {ArticleSaveRequest} from './serialisers'
import {validateData} from './validateData'

const log = logger('app:redux:modules:article:save')

const reportFailure = (properties: Record<string, unknown>) =>
  crashMonitor.logMessage('ARTICLE_CREATE_FAIL', crashMonitor.WARNING, properties)

/** What the whole form is refused for. */
function codeOf(failure: Partial<ApiError>) {
  // Order decides the code: a failure that is no client error is generic, the selling refusal
  // comes next, and a user who is both unverified and suspended gets NOT_VERIFIED.
  const {user, article} = SERVER_ERROR_MESSAGES
  if (failure.type !== CLIENT_ERROR) return ERROR_CODES.GENERIC
  if (failure.error?.errors === article.NO_SELLING) return article.NO_SELLING
  const reasons = refusedMembers(failure.error).user
  if (!Array.isArray(reasons)) return ERROR_CODES.GENERIC
  if (reasons.includes(user.NOT_VERIFIED)) return ERROR_CODES.user.NOT_VERIFIED
  return reasons.includes(user.SUSPENDED) ? ERROR_CODES.user.SUSPENDED : ERROR_CODES.GENERIC
}

function refused(dispatch: Dispatch, failure: Partial<ApiError>, key?: string) {
  log('Failed article create', failure)
  const code = codeOf(failure)
  // Other kinds of failure, such as a lost connection, carry nothing to pin on a field, so the
  // form's errors stay as they are.
  if (failure.type === CLIENT_ERROR)
    dispatch({type: ACTION_TYPES.ARTICLE_CREATE_FAIL, payload: mapArticleServerErrors(failure.error), key})
  if (code === ERROR_CODES.user.NOT_VERIFIED) redirectToVerificationSMS()
  genericErrorHandler(dispatch, failure)
  // Keeps the first message of each refused member, or false where there is no list. The code is
  // spread in last, so a member called message cannot replace it.
  const reasons = Object.entries(refusedMembers(failure.error)).map(([member, messages]) => [
    member,
    Array.isArray(messages) && messages[0],
  ])
  reportFailure({...Object.fromEntries(reasons), message: code, type: errorType(failure)})
  return code
}

function successType({id, isCloning, isRelisting}: ReturnType<typeof validateData>) {
  // A copy is a new listing to whoever makes it.
  if (id === 0 || isCloning) return ACTION_TYPES.ARTICLE_CREATE_SUCCESS
  return isRelisting ? ACTION_TYPES.ARTICLE_RELIST_SUCCESS : ACTION_TYPES.ARTICLE_EDIT_SUCCESS
}

const update = (id: number, body: ArticleSaveRequest) =>
  callService<ServerListing>('PATCH', `/api/v2/articles/${id}`, body)

const {EVENT, ...SECTIONS} = Section

/** Ids rise with time. One that was asked for in vain may be any number. */
const newestKnown = (state: RootState) =>
  Math.max(
    0,
    ...Object.values(readArticles(state, 'items')).map(({id, loadStatus}) => (loadStatus === LOADED ? id : 0)),
  )

/** Looks for what was sent with one of the photos, in any section. Copies of it have the same photos, and came later. */
const findSent =
  ({sentPhotos = [], sentAfter = 0, others = []}: ArticleForm): Thunk<Promise<ServerListing | undefined>> =>
  async (dispatch) => {
    const newest = pageQuery(PAGINATION.INITIAL_PAGE, PAGINATION.RESULTS_PER_PAGE)
    const address = `/api/v2/articles/mine?order=status_updated_desc&section=${Object.values(SECTIONS)}&${newest}`
    const own = await dispatch(callService<ServerListing[]>('GET', address))
    // The lowest matching id is the original, since copies come later. With sentAfter 40 and ids
    // 45, 43 and 38 sharing a photo, 38 drops out and 43 is taken; without a match the result is
    // undefined.
    return own
      .filter(({id}) => id > sentAfter && !others.includes(id))
      .filter(({images}) => images?.some(({uid}: {uid: string}) => sentPhotos.includes(uid)))
      .sort((a, b) => a.id - b.id)[0]
  }

/** Adds a listing, unless an earlier try did that already, though no answer came. */
const create =
  (body: ArticleSaveRequest): Thunk<Promise<ServerListing>> =>
  async (dispatch, getState) => {
    const earlier = readForm(getState(), 'sentPhotos')
    // A repeated try keeps the first boundary. A fresh one could already include the listing that
    // the lost try made, and the search would then skip it.
    const sentAfter = earlier ? readForm(getState(), 'sentAfter') : newestKnown(getState())
    const sentPhotos = [...(earlier ?? []), ...(body.article.photos ?? []).map(({uid}) => uid)]
    // Must come before the request: if no answer arrives, this is the only trace for the next try.
    // The search below also reads these values back from the form.
    dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {sentPhotos, sentAfter}})
    const sent = earlier ? await dispatch(findSent(readForm(getState()))) : undefined
    return dispatch(sent ? update(sent.id, body) : callService<ServerListing>('POST', '/api/v2/articles', body))
  }

interface Saved {
  id: number
  title: string
  goesLiveAt?: string
  /** Something else is being written in the form by now. */
  isLeft?: true
}

/** Saves the listing form. Resolves with the listing, or rejects with an error code; fields keep codes of their own. */
export const save = (): Thunk<Promise<Saved>> => async (dispatch, getState) => {
  log('Validating article data...')
  // Read before any waiting, because the form may hold another listing when the answer comes. The
  // actions below carry this key to name the form that was saved.
  const key = readForm(getState(), 'key')
  const result = validateData(getState())
  const {id, body, errors, hasErrors} = result
  if (hasErrors) {
    dispatch({type: ACTION_TYPES.ARTICLE_CREATE_FAIL, payload: errors, key})
    reportFailure({...errors, message: 'Client validation'})
    // Thrown outside the try block, so a local validation error does not go through refused.
    throw ERROR_CODES.message.CLIENT
  }
  try {
    const listing = await dispatch(id > 0 ? update(id, body) : create(body))
    log('Article create success')
    const isLeft = readForm(getState(), 'key') !== key
    dispatch({type: successType(result), payload: listing, key, tracking: {origin: origin.USER_ARTICLES}})
    const {title, status, last_listed: goesLiveAt} = listing
    return {
      id: listing.id,
      title,
      ...(status === ARTICLE_STATUS.PENDING && {goesLiveAt}),
      ...(isLeft && {isLeft}),
    }
  } catch (failure) {
    throw refused(dispatch, failure as Partial<ApiError>, key)
  }
}
