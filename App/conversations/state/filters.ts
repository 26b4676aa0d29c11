import {callService} from '@/core/api/callService'
import {CLIENT_ERROR, errorType} from '@/core/api/errors'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {ServerListing} from '@/listing/state/normaliseArticle'
import type {ServerPerson} from '@/profiles/state/users'
import {readConversations} from './conversations'

const log = logger('app:redux:modules:conversations:filter')
const logChoices = logger('app:redux:modules:conversations:fetch-filters')

/** Given in place of an id, takes the filter away. */
export const CLEAR = 'CLEAR'

export const conversationFilterTypes = {ARTICLE: 'article', USER: 'user'} as const
export type ConversationFilterType = (typeof conversationFilterTypes)[keyof typeof conversationFilterTypes]

type FilterId = number | string | null

const idOf = (given?: FilterId) => (given === CLEAR ? null : Number.parseInt(String(given), 10) || null)

const logFilter = (kind: ConversationFilterType, id: number | null) =>
  log(id ? `Setting conversation ${kind} filter to ${id}` : `Clearing conversation ${kind} filter`)

/** Narrows the list to the conversations about a listing, from its next fetch on. */
export const setArticle =
  (given?: FilterId): Thunk<Promise<true>> =>
  async (dispatch) => {
    const payload = idOf(given)
    logFilter('article', payload)
    dispatch({type: ACTION_TYPES.CONVERSATION_FILTER_BY_ARTICLE, payload})
    return true
  }

/** Narrows the list to the conversations with a person, from its next fetch on. */
export const setUser =
  (given?: FilterId): Thunk<Promise<true>> =>
  async (dispatch) => {
    const payload = idOf(given)
    logFilter('user', payload)
    dispatch({type: ACTION_TYPES.CONVERSATION_FILTER_BY_USER, payload})
    return true
  }

/** Shows archived conversations too, or no longer. `active` is what analytics hears. */
export const toggleArchived =
  (active: boolean): Thunk<Promise<true>> =>
  async (dispatch) => {
    log('Toggling conversation archived status...', active)
    dispatch({type: ACTION_TYPES.CONVERSATION_FILTER_ARCHIVE_TOGGLE, payload: {active}})
    return true
  }

/** Asks what the list can be narrowed to. Where the service has no answer, the choices stay as they are. */
const fetchFilterableItems =
  <Item>(kind: 'articles' | 'users', store: (items: Item[]) => Thunk): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    logChoices(`Fetching ${kind} for filter...`)
    const archived = readConversations(getState(), 'parameters', 'current', 'archived')
    const address = `/api/v2/conversations/filter/${kind}?include_archived=${archived}`
    try {
      dispatch(store(await dispatch(callService<Item[]>('GET', address))))
      return true
    } catch (failure) {
      logChoices(`Failed to fetch ${kind} list for filter`, failure)
      if (errorType(failure) === CLIENT_ERROR) return true
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }

export const fetchArticleIds = () =>
  fetchFilterableItems<ServerListing>('articles', (payload) => (dispatch) => {
    dispatch({type: ACTION_TYPES.CONVERSATION_FILTER_ARTICLES, payload})
  })

export const fetchUserIds = () =>
  fetchFilterableItems<ServerPerson>('users', (payload) => (dispatch) => {
    dispatch({type: ACTION_TYPES.CONVERSATION_FILTER_USERS, payload})
  })
