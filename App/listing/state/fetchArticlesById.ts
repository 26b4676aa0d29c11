import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {loadPatiently} from '@/core/api/recovery'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {ServerListing} from './normaliseArticle'

const log = logger('app:redux:modules:articles:fetch')

export const DELAYED_FETCH_TIME = 50

/** Loads listings by id. Those that the service leaves out are marked as not found. */
export const fetchListOfArticles =
  (articleIds: readonly number[] = []): Thunk<Promise<ServerListing[]>> =>
  async (dispatch) => {
    log('Fetching set of articles...', articleIds)
    try {
      const payload = await dispatch(
        callService<ServerListing[]>('GET', `/api/v2/articles/list/${articleIds.join(',')}`),
      )
      log('Article fetch succcess')
      dispatch({type: ACTION_TYPES.ARTICLES_FETCH_BY_ID_SUCCESS, payload, articleIds})
      return payload
    } catch (failure) {
      log('Failed article fetch', failure)
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }

let queue: number[] = []

/**
 * Asks for a listing, which arrives through the store. Those that cards, badges and screens ask for within a moment
 * are fetched in one request, so the promise only says that the listing stands in the queue.
 */
export const fetchArticle =
  (id?: number, fetcher = fetchListOfArticles): Thunk<Promise<void>> =>
  async (dispatch) => {
    log('Adding article to queue', id)
    if (!id || queue.includes(id)) return
    queue.push(id)
    if (queue.length > 1) return
    setTimeout(() => {
      const ids = queue
      queue = []
      loadPatiently(() => dispatch(fetcher(ids)))
    }, DELAYED_FETCH_TIME)
  }
