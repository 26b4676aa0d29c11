import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {LOADED, NOT_LOADED} from '@/core/store/loadStatus'
import type {RootState, Thunk} from '@/core/store/types'
import {type CategoryFilter, readStories} from './stories'

const log = logger('app:redux:modules:stories:category-filter')

/** Chooses the category that the feed shows from the next fetch on. */
export const setCategoryFilter =
  (id: CategoryFilter): Thunk<Promise<void>> =>
  async (dispatch) => {
    log('Filtering stories by category', id)
    dispatch({type: ACTION_TYPES.STORIES_CATEGORY_FILTER, payload: {id}})
  }

/** What the bar above the feed shows. */
export function selectCategoryFilter(state: RootState) {
  const selectedValue = readStories(state, 'filter', 'category')
  const selected = readStories(state, 'categories', selectedValue)
  return {
    subscriptions: readStories(state, 'subscriptions')?.map(({categoryId}) => categoryId) ?? [],
    selectedValue,
    selectedLabel: selected?.name ?? '',
    loadStatus: selected ? LOADED : NOT_LOADED,
  }
}

/** A category as a choice. Any record counts as loaded, so that one that the service lacks is not asked for again. */
export function selectFeedCategory(state: RootState, {id}: {id: CategoryFilter}) {
  const category = readStories(state, 'categories', id)
  return {id, name: category?.name, icon: category?.icon, loadStatus: category ? LOADED : NOT_LOADED}
}
