import {useState} from 'react'
import {origin} from '@/analytics/vocabulary'
import {ERROR_CODES} from '@/core/api/errorCodes'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {participate} from './participate'

const log = logger('app:scenes:challenge-detail')

const TRACKING = {tracking: {origin: origin.CHALLENGE_DETAIL}}

/** What can be done about a challenge on its own page. */
export function useChallengeActions({id}: {id: number}) {
  const dispatch = useDispatch()
  const [isJoining, setIsJoining] = useState(false)
  const handleParticipate = async () => {
    log(`Participating in challenge ${id}`)
    setIsJoining(true)
    try {
      await dispatch(participate(id, TRACKING))
    } catch (code) {
      log(`Failed to participate in challenge ${id}`)
      // The limit has a message of its own.
      if (code === ERROR_CODES.GENERIC) tellFailure()
    }
    setIsJoining(false)
  }
  return {handleParticipate, isJoining}
}
