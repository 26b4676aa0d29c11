import {EMPTY_LIST, type PagedList} from '@/core/store/pagedList'
import {reader, toSlice} from '@/core/store/records'
import {SceneView} from '@/listing/state/kinds'
import type {BrowseFilter} from './filters'
import {AvailabilityFilter, BrowseSort, CollectionFilter, defaultRange} from './filters'

export interface ArticlesQuery {
  sceneView?: string
  further?: boolean
  page?: number
  resultsPerPage?: number
  terms?: string
}

type ArticleList = PagedList<ArticlesQuery> & {
  /** Where its first page is from, which tells one list from another. */
  url?: string
}

export interface ArticlesMapRecord {
  order: readonly number[]
  /** The listings whose cards the carousel shows. */
  activeOrder: readonly number[]
  /** Absent before the first fetch, false while one runs. */
  hasLoaded?: boolean
  hasFailed?: boolean
  /** The latest fetch. */
  request?: number
  /** The user has moved the map since its listings were loaded. */
  regionChanged?: boolean
}

/** The part of the listings' slice that says which of them show where. */
interface ArticleLists {
  /** The latest listing of each neighbour who has shared lately; nothing until it has been loaded. */
  community?: readonly number[]
  browse: {nearby: ArticleList; further: ArticleList; filters: Record<string, BrowseFilter>}
  map: ArticlesMapRecord & {filters: Record<string, BrowseFilter>}
  search: ArticleList & {terms?: string}
  /** The signed-in user's own listings. */
  user: PagedList & {sceneView?: string}
  /** What the volunteer programme has for the user. Unknown until the first listings have come. */
  availableCollectionSlots?: number
  displayVolunteerAdvertisement?: boolean
  /** Whether the sheet that explains a label is open. */
  showExpiringSoonInformationOverlay: boolean
  showLuckyDipInformationOverlay: boolean
}

export const readLists = reader<ArticleLists>()('articles')

const shown = {withCollection: CollectionFilter.ALL, availability: AvailabilityFilter.AVAILABLE}

const browseFilter = (view: keyof typeof defaultRange) => ({sortBy: BrowseSort.DEFAULT, range_to: defaultRange[view]})
const freeFilter = (view: keyof typeof defaultRange) => ({
  ...browseFilter(view),
  latitude: null,
  longitude: null,
  ...shown,
})

/** A search can run while its `hasLoaded` stays true; `isLoading` always tells. */
export const initialState = toSlice({
  items: {},
  browse: {
    nearby: EMPTY_LIST,
    further: EMPTY_LIST,
    filters: {
      [SceneView.BROWSE_FREE_FOOD]: freeFilter(SceneView.BROWSE_FREE_FOOD),
      [SceneView.BROWSE_FREE_PRODUCT]: freeFilter(SceneView.BROWSE_FREE_PRODUCT),
      [SceneView.BROWSE_BORROW]: browseFilter(SceneView.BROWSE_BORROW),
      [SceneView.BROWSE_WANTED_PRODUCT]: browseFilter(SceneView.BROWSE_WANTED_PRODUCT),
      [SceneView.BROWSE_SELL_PRODUCT]: browseFilter(SceneView.BROWSE_SELL_PRODUCT),
    },
  },
  map: {order: [], activeOrder: [], lockRegionChange: false, filters: {[SceneView.MAP_FREE_ALL]: shown}},
  user: EMPTY_LIST,
  search: {hasLoaded: true, hasMore: false},
  showExpiringSoonInformationOverlay: false,
  showLuckyDipInformationOverlay: false,
})

/** Where the list stands that a fetch for a view fills. */
export function listPath(sceneView: string, further = false): readonly string[] | undefined {
  if (sceneView.startsWith('map-')) return ['map']
  if (sceneView.startsWith('search-')) return ['search']
  return sceneView.startsWith('browse-') ? ['browse', further ? 'further' : 'nearby'] : undefined
}
