/*
 * Reads the levels and their load status from the store, fetches them on mount, and returns load
 * for another try.
 */
import {useRecovery} from '@/core/api/recovery'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {fetchUserLevels} from './fetchUserLevels'
import {readLevels} from './levels'

const log = logger('components:levels')

/** The ladder of levels, which whatever shows them asks for when it appears. */
export function useLevels() {
  const dispatch = useDispatch()
  const {items: levels, ...status} = useSelector((state) => readLevels(state, 'userLevels'))
  // Failures end in the log, so load gives its callers nothing to await or catch.
  const load = () => void dispatch(fetchUserLevels()).catch((failure) => log('No levels', failure))
  useEffectOnce(load)
  useRecovery(!status.hasLoaded, load)
  return {levels, ...status, load}
}
