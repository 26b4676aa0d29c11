import {
  type InfiniteData,
  type QueryClient,
  type RefetchOptions,
  useInfiniteQuery,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query'
import {isNotFound} from '@/core/api/errors'
import {PAGINATION} from '@/core/api/pagination'
import {useSelector} from '@/core/store/hooks'
import {firstLocation} from '@/discovery/state/firstLocation'
import {getHome} from '@/profiles/state/account'
import {eventDataParse, filterEventByActive} from './eventCards'
import type {CommunityEvent, EventIds} from './records'
import {articleQuery, type EventSearch, eventOccurrenceQuery, occurrencesOf, searchEvents, userEvents} from './requests'

/** What the keys of cached events begin with. Nothing of an event lies in the store. */
export const queryKeys = {
  ARTICLE: 'article',
  EVENT_OCCURRENCE: 'eventOccurrence',
  USER_EVENTS: 'userEvents',
  PARTIAL_EVENTS: 'partialEvents',
  ALL_EVENTS: 'allEvents',
} as const

/** The events with all that their cards show. */
const withOccurrences = async (events: CommunityEvent[]) => eventDataParse(events, await occurrencesOf(events))

/** Where events are looked for: around home, or around the map's first place for people without one. */
const useEventHome = () => firstLocation(useSelector(getHome))

/** The nearest events that take place, for the forum. */
export function useNearbyEvents() {
  const home = useEventHome()
  return useQuery({
    queryKey: [queryKeys.PARTIAL_EVENTS, home],
    queryFn: async () => withOccurrences(await searchEvents({home})),
    select: filterEventByActive,
  })
}

/** Every event that the user organises. */
export const useUserEvents = () =>
  useQuery({queryKey: [queryKeys.USER_EVENTS], queryFn: async () => withOccurrences(await userEvents())})

/** The events around home, page by page, each once; `data` is one list. They are fetched anew at each visit. */
export function useAllEvents(filters: Omit<EventSearch, 'home'>) {
  const home = useEventHome()
  const client = useQueryClient()
  const queryKey = [queryKeys.ALL_EVENTS, home, filters]
  const query = useInfiniteQuery({
    queryKey,
    queryFn: async ({pageParam}) => {
      const events = await searchEvents({home, ...filters}, pageParam)
      return {cards: await withOccurrences(events), isLast: events.length < PAGINATION.RESULTS_PER_PAGE}
    },
    initialPageParam: PAGINATION.INITIAL_PAGE as number,
    getNextPageParam: ({isLast}, _pages, page) => (isLast ? undefined : page + 1),
    // An event that moves down while somebody scrolls comes twice.
    select: ({pages}) => [...new Map(pages.flatMap(({cards}) => cards).map((card) => [card.id, card])).values()],
    gcTime: 0,
  })
  /** Begins again with the first page. */
  const reload = () => {
    client.setQueryData<InfiniteData<unknown>>(
      queryKey,
      (known) => known && {pages: known.pages.slice(0, 1), pageParams: known.pageParams.slice(0, 1)},
    )
    return query.refetch({throwOnError: true})
  }
  return {...query, reload}
}

// Ids come from addresses as texts and from records as numbers, and must meet in one entry.
const occurrenceKey = ({articleId, occurrenceId}: EventIds) => [
  queryKeys.EVENT_OCCURRENCE,
  String(articleId),
  String(occurrenceId),
]

/** One event and when it takes place. */
export function useEvent(ids: EventIds) {
  const article = useQuery({
    queryKey: [queryKeys.ARTICLE, String(ids.articleId)],
    queryFn: () => articleQuery(ids.articleId),
  })
  const occurrence = useQuery({queryKey: occurrenceKey(ids), queryFn: () => eventOccurrenceQuery(ids)})
  const parts = [article, occurrence]
  return {
    event: article.data,
    occurrence: occurrence.data,
    /** What keeps a part of it away. */
    failure: parts.find(({data, error}) => !data && error)?.error ?? undefined,
    isGone: Number.isNaN(ids.articleId + ids.occurrenceId) || parts.some(({error}) => isNotFound(error)),
    load: (options?: RefetchOptions) => Promise.all(parts.map(({refetch}) => refetch(options))),
  }
}

/** Whatever shows events loads them again: at once if it is open, else when it next shows. */
export const refreshEvents = (client: QueryClient) =>
  Promise.all(Object.values(queryKeys).map((key) => client.invalidateQueries({queryKey: [key]})))
