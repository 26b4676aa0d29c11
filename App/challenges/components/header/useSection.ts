/*
 * Tells which of the two sections the store has open and offers one action to go to the other; the
 * section is not set here but left to the redirects.
 */
import {useDispatch, useSelector} from '@/core/store/hooks'
import {redirectToChallengesLists, redirectToChallengesStack} from '@/navigation/redirects/challenges'
import {readChallenges} from '../../state/challenge'
import {challengeSections} from '../../state/constants'

/** The tab shows the goals on offer, or the user's own. */
export function useSection() {
  const dispatch = useDispatch()
  const isLists = useSelector((state) => readChallenges(state, 'section') === challengeSections.LISTS)
  const change = () => void dispatch(isLists ? redirectToChallengesStack() : redirectToChallengesLists())
  return {isLists, change}
}
