/*
 * Shows the stored standing and asks the service on mount and whenever `id` changes, even if a
 * standing is known. The answer comes back through the store.
 */
import {useCallback, useEffect, useState} from 'react'
import {errorType} from '@/core/api/errors'
import {useRecovery} from '@/core/api/recovery'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {getStatus} from './challenge'
import {fetchParticipationState} from './participation'

const log = logger('app:components:challenges:detail-header')

/** How the user stands in a challenge: at once what the store knows, and soon what the service says. */
export function useStanding(id: number) {
  const dispatch = useDispatch()
  const status = useSelector((state) => getStatus(state, id))
  // Starts as true because the first render happens before the effect has sent the request.
  const [isAsking, setIsAsking] = useState(true)
  const [failure, setFailure] = useState<string>()
  const load = useCallback(() => {
    setIsAsking(true)
    setFailure(undefined)
    dispatch(fetchParticipationState(id))
      .catch((reason: unknown) => {
        log(`Failed to ask for the state of challenge ${id}`)
        setFailure(errorType(reason))
      })
      .finally(() => setIsAsking(false))
  }, [dispatch, id])
  useEffect(load, [load])
  // Any failure is worth another try here, since `fetchParticipationState` already treats a client
  // error as an answer.
  useRecovery(failure !== undefined, load)
  return {status, isAsking, failure, load}
}
