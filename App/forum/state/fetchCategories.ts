/*
 * Loads the forum's categories and the user's subscriptions into the store. The requests go
 * through `ask`, which reports a failure and passes it on, so each thunk decides for itself what
 * the failure means for its record. The two ways to load one category differ: `fetchCategory`
 * takes a client error as an answer and resolves, while `fetchStoryCategory` keeps a load status
 * and rejects after any failure.
 */
import {callService} from '@/core/api/callService'
import {CLIENT_ERROR, errorType} from '@/core/api/errors'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {LOADING} from '@/core/store/loadStatus'
import type {Thunk} from '@/core/store/types'
import type {ServerCategory, ServerSubscription} from './normaliseStory'
import {readStories} from './stories'

const log = logger('app:redux:modules:stories:fetch-categories')

/**
 * Reports a failure through `genericErrorHandler` and throws it again. Callers that catch it need
 * not report it a second time, but they still have to deal with it.
 */
const ask =
  <Reply>(what: string): Thunk<Promise<Reply>> =>
  async (dispatch) => {
    log(`Fetching ${what}...`)
    try {
      return await dispatch(callService<Reply>('GET', `/api/v2/feed/${what}`))
    } catch (failure) {
      log(`Failed to fetch ${what}`)
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }

const askForCategory = (id: number) => ask<ServerCategory>(`categories/${id}`)

export const fetchCategories = (): Thunk<Promise<true>> => async (dispatch) => {
  const payload = await dispatch(ask<readonly ServerCategory[]>('categories'))
  dispatch({type: ACTION_TYPES.STORIES_CATEGORIES_FETCH_SUCCESS, payload})
  return true
}

/** Loads one category. That the service does not know it is an answer, too. */
export const fetchCategory =
  (id: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    try {
      const payload = await dispatch(askForCategory(id))
      dispatch({type: ACTION_TYPES.STORIES_CATEGORY_FETCH_SUCCESS, payload})
    } catch (failure) {
      // By now `ask` has already reported the failure. Only a client error marks the category;
      // others leave its record alone and reach the caller.
      if (errorType(failure) !== CLIENT_ERROR) throw failure
      dispatch({type: ACTION_TYPES.STORIES_CATEGORY_FETCH_FAIL, payload: {id}})
    }
    return true
  }

/** Loads the category of a post, once for all posts that ask for it at the same time. */
export const fetchStoryCategory =
  (id: number): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    // Kept from before the start action, because a failed fetch hands this status back.
    const loadStatus = readStories(getState(), 'categories', id, 'loadStatus')
    // Resolves at once, without waiting for the running request, so the category may not be there
    // yet when the caller goes on.
    if (loadStatus === LOADING) return true
    dispatch({type: ACTION_TYPES.STORY_CATEGORY_FETCH_START, payload: {id}})
    try {
      const payload = await dispatch(askForCategory(id))
      dispatch({type: ACTION_TYPES.STORY_CATEGORY_FETCH_SUCCESS, payload})
      return true
    } catch (failure) {
      if (errorType(failure) === CLIENT_ERROR) dispatch({type: ACTION_TYPES.STORY_CATEGORY_NOT_FOUND, payload: {id}})
      else dispatch({type: 'STORY_CATEGORY_FETCH_FAILED', payload: {id, loadStatus}})
      // Rejects for an unknown category too, although the store has its answer by then.
      throw failure
    }
  }

/** In which categories the user takes part, and where they may post. */
export const fetchSubscriptions = (): Thunk<Promise<true>> => async (dispatch) => {
  const payload = await dispatch(ask<readonly ServerSubscription[]>('subscriptions'))
  dispatch({type: ACTION_TYPES.STORIES_SUBSCRIPTIONS_FETCH_SUCCESS, payload})
  return true
}
