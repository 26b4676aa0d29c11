import {useMemo, useState} from 'react'
import {errorType} from '@/core/api/errors'
import {PAGINATION} from '@/core/api/pagination'
import {useRecovery} from '@/core/api/recovery'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {RootState, Thunk} from '@/core/store/types'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {fetchComments} from '../../state/fetchComments'
import {readStories} from '../../state/stories'

const log = logger('app:components:story-comments')

const {INITIAL_PAGE, RESULTS_PER_PAGE} = PAGINATION

const getComments = (state: RootState, storyId: number) => readStories(state, 'items', storyId, 'comments')

const ascending = (comments: object = {}) =>
  Object.keys(comments)
    .map(Number)
    .sort((a, b) => a - b)

/** The oldest comment of the latest pages. Whatever is newer shows as well, such as what the user has just written. */
const oldestOf =
  (storyId: number, pages: number): Thunk<number | undefined> =>
  (_dispatch, getState) =>
    ascending(getComments(getState(), storyId)).at(-pages * RESULTS_PER_PAGE)

/** The comments on a post, page by page from the newest to the oldest. */
export function useComments(storyId: number) {
  const dispatch = useDispatch()
  const comments = useSelector((state) => getComments(state, storyId))
  const commentCount = useSelector((state) => readStories(state, 'items', storyId, 'commentCount')) ?? 0
  const hasMoreComments = useSelector((state) => readStories(state, 'items', storyId, 'hasMoreComments')) === true
  const hasLoadedComments = useSelector((state) => readStories(state, 'items', storyId, 'hasLoadedComments')) === true
  const [page, setPage] = useState(0)
  const [oldest, setOldest] = useState(() => dispatch(oldestOf(storyId, INITIAL_PAGE)))
  const [isLoading, setLoading] = useState(!hasLoadedComments)
  const [failure, setFailure] = useState<string>()

  const load = async () => {
    const next = page + 1
    setFailure(undefined)
    // Comments from an earlier visit show until the newest have arrived.
    setLoading(page > 0 || !hasLoadedComments)
    try {
      await dispatch(fetchComments(storyId, next, RESULTS_PER_PAGE))
      setPage(next)
      setOldest(dispatch(oldestOf(storyId, next)))
    } catch (reason) {
      log('Failed to load comments', reason)
      setFailure(errorType(reason))
    }
    setLoading(false)
  }
  useEffectOnce(() => {
    load()
  })

  const order = useMemo(() => ascending(comments).filter((id) => id >= (oldest ?? 0)), [comments, oldest])
  // What is there from an earlier visit may stand in for the newest for a while.
  const isOutdated = page === 0 && order.length > 0
  useRecovery(isOutdated && failure !== undefined, load)
  return {
    order,
    isLoading,
    // A short page, such as the one that follows a new comment, does not know that all others are there.
    hasMore: hasMoreComments && order.length > 0 && order.length < commentCount,
    failure: isOutdated ? undefined : failure,
    load,
  }
}
