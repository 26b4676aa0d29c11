/*
 * Finds single point rules among the groups that the store holds. A Rule names a group by its
 * title, and a calculator within that group by its own. The hook asks for the groups while they
 * are not loaded and then reads through the same lookup that is open to code with a state at hand.
 */
import {useEffect} from 'react'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {fetchPointsCalculators} from './fetchPointsCalculators'
import {readLevels} from './levels'

interface Rule {
  title: string
  section: string
}

/** The rules that the app looks up itself. */
export const pointsCalculatorsConfig = {
  'rating-create': {title: 'rate-a-user', section: 'Any'},
  'offered-adder': {title: 'give-something-away-offered', section: 'offered'},
  'sell-adder': {title: 'sell-something-sell', section: 'sell'},
  'borrow-adder': {title: 'lend-something-borrow', section: 'borrow'},
  'wanted-adder': {title: 'pick-something-up-wanted', section: 'wanted'},
  'made-adder': {title: 'sell-something-made', section: 'made'},
  'offered-requester': {title: 'pick-something-up-offered', section: 'offered'},
  'sell-requester': {title: 'buy-something-sell', section: 'sell'},
  'borrow-requester': {title: 'borrow-something-borrow', section: 'borrow'},
  'made-requester': {title: 'buy-something-made', section: 'made'},
  'wanted-requester': {title: 'give-something-away-wanted', section: 'wanted'},
} satisfies Record<string, Rule>

export const selectPointsCalculators = (state: RootState) => readLevels(state, 'pointsCalculators', 'items')

export const selectHasPointsCalculators = (state: RootState) => readLevels(state, 'pointsCalculators', 'hasLoaded')

export function getPointsCalculator(state: RootState, {title, section}: Rule) {
  // Object.values makes a new array, so sorting it leaves the store alone. Ids compare as numbers,
  // 9 before 10, and the lowest wins where groups share a title.
  const groups = Object.values(selectPointsCalculators(state)).sort((a, b) => Number(a.id) - Number(b.id))
  // Undefined when either the group or the rule is missing, so callers must expect that too.
  return groups.find((group) => group.title === section)?.calculators.find((rule) => rule.title === title)
}

/** What a rule earns. The rules are asked for when the store lacks them. */
export function usePointsCalculator(rule: Rule) {
  const dispatch = useDispatch()
  const hasLoaded = useSelector(selectHasPointsCalculators)
  useEffect(() => {
    // A failure is swallowed here. The effect runs again only on a new mount or when hasLoaded
    // changes.
    if (!hasLoaded) dispatch(fetchPointsCalculators()).catch(() => undefined)
  }, [dispatch, hasLoaded])
  return useSelector((state) => getPointsCalculator(state, rule))
}
