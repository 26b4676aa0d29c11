/*
 * Reads one user's impact from the store, fetches it while absent, and keeps the kind of the last
 * failure in local state.
 */
import {useCallback, useEffect, useState} from 'react'
import {errorType} from '@/core/api/errors'
import {addTexts} from '@/core/i18n/i18n'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readUsers} from '@/profiles/state/users'
import impactTexts from '../impactTexts'
import {fetchUserImpact} from './fetchUserImpact'

addTexts(impactTexts)

/** What somebody's sharing has come to, which is asked for while it is missing. */
export function useUserImpact(userId?: number) {
  const dispatch = useDispatch()
  const impact = useSelector((state) => (userId ? readUsers(state, 'items', userId, 'impact') : undefined))
  const isMissing = !impact
  const [failure, setFailure] = useState<string>()
  const load = useCallback(() => {
    setFailure(undefined)
    if (userId) dispatch(fetchUserImpact(userId)).catch((reason: unknown) => setFailure(errorType(reason)))
  }, [dispatch, userId])
  // It depends on whether the impact is missing, so a failed load does not set off another. Trying
  // again is up to the caller, through load.
  useEffect(() => {
    if (isMissing) load()
  }, [load, isMissing])
  // Once there is an impact, an earlier failure no longer shows.
  return {impact, failure: impact ? undefined : failure, load}
}
