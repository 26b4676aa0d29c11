/*
 * Loads the account, the levels and the points calculators, and derives the user's level from the
 * first two. The same load runs on the first visit and on each pull to refresh.
 */
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {fetchAccount} from '@/profiles/state/fetchAccount'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {useRefresh} from '@/ui/useRefresh'
import {LevelSummary} from '../components/LevelSummary'
import {LevelsBreakdown} from '../components/LevelsBreakdown'
import {fetchPointsCalculators} from '../state/fetchPointsCalculators'
import {fetchUserLevels} from '../state/fetchUserLevels'
import {getAccountPoints, getLevelIdByPoints, getUserLevels} from '../state/levels'

const log = logger('scenes:levels')

/** The user's own level, the way to the next one, and all the others. */
export function Levels() {
  const dispatch = useDispatch()
  const id = useSelector((state) => getLevelIdByPoints(getUserLevels(state), getAccountPoints(state)))
  const load = async () => {
    const requests = [fetchAccount(), fetchUserLevels(), fetchPointsCalculators()]
    // The requests run side by side and settle on their own, so one failure leaves the other
    // results in place. load does not reject over them, and each failure is only logged.
    const outcomes = await Promise.allSettled(requests.map((request) => dispatch(request)))
    for (const outcome of outcomes) if (outcome.status === 'rejected') log('Could not load it all', outcome.reason)
  }
  const {isRefreshing, refresh} = useRefresh(load)
  useEffectOnce(() => void load())
  // Without a level the breakdown is still drawn, just without the summary.
  const summary = id === undefined ? undefined : <LevelSummary id={id} />
  return <LevelsBreakdown summary={summary} refreshing={isRefreshing} onRefresh={refresh} bounces />
}
