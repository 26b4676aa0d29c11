import {fromJS} from 'immutable'
import type {Slice} from '@/core/store/types'
import {SceneView} from '@/listing/state/kinds'
import {AvailabilityFilter, BrowseSort, CollectionFilter, defaultRange} from './filters'

const shown = {withCollection: CollectionFilter.ALL, availability: AvailabilityFilter.AVAILABLE}
const list = {order: [], hasMore: true}

const browseFilter = (view: keyof typeof defaultRange) => ({sortBy: BrowseSort.DEFAULT, range_to: defaultRange[view]})
const freeFilter = (view: keyof typeof defaultRange) => ({
  ...browseFilter(view),
  latitude: null,
  longitude: null,
  ...shown,
})

/**
 * `hasLoaded` of a list has three states: absent before its first fetch, false while one runs, true afterwards.
 * A search can run while `hasLoaded` stays true; `isLoading` always tells.
 * Its `request` and `url` tell the latest fetch of a first page; replies to earlier ones no longer change the list.
 * Its `asked` is the latest query for any page, which can be made again after a failure.
 */
export const initialState = fromJS({
  items: {},
  browse: {
    nearby: list,
    further: list,
    filters: {
      [SceneView.BROWSE_FREE_FOOD]: freeFilter(SceneView.BROWSE_FREE_FOOD),
      [SceneView.BROWSE_FREE_PRODUCT]: freeFilter(SceneView.BROWSE_FREE_PRODUCT),
      [SceneView.BROWSE_BORROW]: browseFilter(SceneView.BROWSE_BORROW),
      [SceneView.BROWSE_WANTED_PRODUCT]: browseFilter(SceneView.BROWSE_WANTED_PRODUCT),
      [SceneView.BROWSE_SELL_PRODUCT]: browseFilter(SceneView.BROWSE_SELL_PRODUCT),
    },
  },
  map: {order: [], activeOrder: [], lockRegionChange: false, filters: {[SceneView.MAP_FREE_ALL]: shown}},
  community: [],
  user: {order: [], hasMore: true},
  search: {hasLoaded: true, hasMore: false},
  showExpiringSoonInformationOverlay: false,
  showLuckyDipInformationOverlay: false,
}) as unknown as Slice

/** Where the list stands that a fetch for a view fills. */
export function listPath(sceneView: string, further = false): readonly string[] | undefined {
  if (sceneView.startsWith('map-')) return ['map']
  if (sceneView.startsWith('search-')) return ['search']
  return sceneView.startsWith('browse-') ? ['browse', further ? 'further' : 'nearby'] : undefined
}
