import {shallowEqual} from 'react-redux'
import {PAGINATION} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {fetchUnreadNotificationCount} from '@/core/startup/lifecycleActions'
import {isOutdated, reload} from '@/core/store/pagedList'
import type {Thunk} from '@/core/store/types'
import {getConversationList, readConversations} from './conversations'
import {fetchConversations} from './fetchConversations'

const log = logger('app:scenes:conversations')

const reloadPage =
  ({page}: {page: number}): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(fetchConversations(page))
    // After the list, so that the tab never tells of a message before its card does.
    if (page === PAGINATION.INITIAL_PAGE)
      dispatch(fetchUnreadNotificationCount()).catch((failure) => log('Failed to load the unread counts', failure))
  }

/** Brings the list up to date as far as it has been loaded, and the unread counts with it. */
export const reloadConversations = () => reload(getConversationList, reloadPage)

/**
 * Loads what follows the end of the list. Pages count from what the service shows, and everything behind a conversation
 * that has been archived or left has moved up there. A list under new filters begins anew.
 */
export const fetchMoreConversations = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const {isLoading, hasMore, order, page} = getConversationList(getState())
  if (isLoading || !hasMore || !page) return
  const {current, previous} = readConversations(getState(), 'parameters')
  const pages = shallowEqual(current, previous) ? Math.floor(order.length / PAGINATION.RESULTS_PER_PAGE) : 0
  await dispatch(fetchConversations(pages + 1))
}

/** For somebody who comes to the list. Coming back to the app asks for it too, and once is enough. */
export const updateConversations = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (isOutdated(getConversationList(getState()))) return
  await dispatch(reloadConversations()).catch((failure) => log('Failed to load the conversations', failure))
}
