/*
 * Loads the two lists of a profile, a user's listings and the conversations with that user, when
 * their hook mounts and again when its inputs change. The listings live in the store and are
 * selected from there, while the ids of the conversations are kept in the hook's own state. Both
 * reload functions settle without rejecting, so callers learn of a failure from the returned
 * value.
 */
import {useCallback, useEffect, useState} from 'react'
import {fetchConversationsWithUser} from '@/conversations/state/fetchConversationsWithUser'
import {errorType} from '@/core/api/errors'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {SceneView} from '@/listing/state/kinds'
import {fetchUserArticles} from '../../state/fetchUserArticles'
import {readUsers} from '../../state/users'

const log = logger('app:scenes:public-profile')

/** What a tab of the profile shows. */
export interface ProfileList {
  /** Absent until they have arrived. */
  ids?: readonly number[]
  failure?: string
  reload: () => Promise<void>
}

/** Somebody's listings, under the filter that is chosen. */
export function useUserArticles(userId: number) {
  const dispatch = useDispatch()
  const [sceneView, setSceneView] = useState<string>(SceneView.ARTICLE_FILTER_ALL)
  const list = useSelector((state) => readUsers(state, 'items', userId, 'articleList'))
  // Its identity changes with the user or the filter, and that change is what makes the effect
  // below fetch again.
  const reload = useCallback(
    () =>
      dispatch(fetchUserArticles(userId, sceneView)).then(
        () => undefined,
        (failure) => log('Failed user articles fetch', failure),
      ),
    [dispatch, userId, sceneView],
  )
  useEffect(() => void reload(), [reload])
  // What answers another filter would only mislead.
  const ids = list?.sceneView === sceneView ? list.order : undefined
  // A failure is reported only when there are no ids for this filter, so a failed refresh does not
  // replace a list already on screen.
  return {ids, failure: !ids && list?.hasFailed ? list.reason : undefined, reload, sceneView, setSceneView}
}

/** The user's conversations with somebody. */
export function useConversationsWith(userId: number): ProfileList {
  const dispatch = useDispatch()
  const [ids, setIds] = useState<readonly number[]>()
  const [failure, setFailure] = useState<string>()
  const reload = useCallback(async () => {
    setFailure(undefined)
    try {
      // The ids are replaced only on success, so those from an earlier load outlast a failed
      // reload and also keep its failure out of the result.
      setIds(await dispatch(fetchConversationsWithUser(userId)))
    } catch (reason) {
      setFailure(errorType(reason))
    }
  }, [dispatch, userId])
  useEffect(() => void reload(), [reload])
  return {ids, failure: ids ? undefined : failure, reload}
}
