/*
 * Reads a challenge from the store and loads it when it is missing. The reply reaches the
 * component through the store, while only the failure is kept in local state.
 */
import {useCallback, useEffect, useState} from 'react'
import {CLIENT_ERROR, errorType} from '@/core/api/errors'
import {useRecovery} from '@/core/api/recovery'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {getLoadedChallenge} from './challenge'
import {fetchChallenge} from './fetchChallenges'

const log = logger('app:components:challenges:challenge-card')

/** A challenge, which is asked for when the store lacks it, and again when there is hope after a failure. */
export function useChallenge(id: number) {
  const dispatch = useDispatch()
  const challenge = useSelector((state) => getLoadedChallenge(state, id))
  const [failure, setFailure] = useState<string>()
  const load = useCallback(() => {
    setFailure(undefined)
    dispatch(fetchChallenge(id)).catch((reason: unknown) => {
      log(`Failed to load challenge ${id}`)
      setFailure(errorType(reason))
    })
  }, [dispatch, id])
  const isMissing = !challenge
  // A failure changes neither dependency, so this does not loop; another attempt comes from
  // `useRecovery` or a call to `load`. A new `id` makes a new `load` and so runs it again.
  useEffect(() => {
    if (isMissing) load()
  }, [isMissing, load])
  // A client error is taken to mean that the challenge does not exist, so no recovery is asked
  // for.
  const isGone = isMissing && failure === CLIENT_ERROR
  useRecovery(isMissing && failure !== undefined && !isGone, load)
  return {challenge, isGone, failure: isMissing ? failure : undefined, load}
}
