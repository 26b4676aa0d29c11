/*
 * Turns the store's offer into the pile to draw and carries out swipes on it. Cards being taken on
 * are filtered out locally, and the top card is tracked against the list it was last seen in, so
 * it survives changes to that list. A swipe first moves the top on, then asks for more cards near
 * the end, then takes on or rejects the goal.
 */
import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useMemo, useState} from 'react'
import {shallowEqual} from 'react-redux'
import {ERROR_CODES} from '@/core/api/errorCodes'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {getOffer, readChallenges} from '../../state/challenge'
import {reject, setTopCard} from '../../state/choices'
import {fetchMoreChallenges, refreshChallenges} from '../../state/fetchChallenges'
import {participate} from '../../state/participate'
import {type Direction, TAKE_ON} from './useDeck'

const log = logger('app:components:challenges:stack')
const logFailure = () => log('Failed to load goals')

const TRACKING = {tracking: {origin: 'challenge-stack'}}

/** The first of those that followed a card which is still there. */
const nextOf = (id: number | undefined, known: readonly number[], ids: readonly number[]) => {
  // With known [1, 2, 3, 4], id 2 and ids [1, 4], the search runs 3, 4, 1, 2 and gives 4. An
  // unknown id makes place 0, so the search starts at the front.
  const place = known.indexOf(id ?? 0) + 1
  return [...known.slice(place), ...known.slice(0, place)].find((one) => ids.includes(one)) ?? ids[0]
}

/** The card on top stays there, whatever arrives or goes around it. */
function useTop(ids: readonly number[]) {
  const stored = useSelector((state) => readChallenges(state, 'topCardId'))
  const [{top, known}, setTop] = useState({top: stored, known: ids})
  const current = top !== undefined && ids.includes(top) ? top : nextOf(top, known, ids)
  // Setting state while rendering makes React render again at once. It settles because known then
  // equals ids, which requires ids to keep its identity while its content is unchanged; the
  // shallow comparison and the memo in useStack see to that.
  if (known !== ids) setTop({top: current, known: ids})
  return [current, (id?: number) => setTop({top: id, known: ids})] as const
}

/** The goals on offer, and what a swipe does to them. */
export function useStack() {
  const dispatch = useDispatch()
  const {hasLoaded, hasFailed, reason} = useSelector((state) => readChallenges(state))
  /** On their way to the user's list: they are off the pile at once, and come back if that fails. */
  const [leaving, setLeaving] = useState<readonly number[]>([])
  const offer = useSelector(getOffer, shallowEqual)
  const ids = useMemo(() => offer.filter((id) => !leaving.includes(id)), [offer, leaving])
  const [top, setTop] = useTop(ids)

  // It must stay the same function between renders, or useFocusEffect would refresh after each
  // one.
  const refresh = useCallback(() => void dispatch(refreshChallenges()).catch(logFailure), [dispatch])
  useFocusEffect(refresh)

  // The local state decides what is drawn. The store's copy is read as the starting value when the
  // hook mounts, which lets the place outlast the component.
  const putOnTop = (id?: number) => {
    setTop(id)
    dispatch(setTopCard(id))
  }
  const takeOn = async (id: number) => {
    setLeaving((others) => [...others, id])
    try {
      await dispatch(participate(id, TRACKING))
    } catch (code) {
      putOnTop(id)
      if (code === ERROR_CODES.GENERIC) tellFailure()
    }
    // This runs after success too. From here on the store's offer alone decides whether the card
    // is in ids.
    setLeaving((others) => others.filter((one) => one !== id))
  }
  const swipe = (id: number, direction: Direction) => {
    const next = ids.indexOf(id) + 1
    putOnTop(ids[next])
    // With five cards, swiping the one at index 3 makes next 4 and fetches while one card still
    // follows. Swiping the last puts undefined on top, which useTop turns into the first card.
    if (next >= ids.length - 1) dispatch(fetchMoreChallenges()).catch(logFailure)
    if (direction === TAKE_ON) takeOn(id)
    else dispatch(reject(id))
  }
  return {ids, top, swipe, refresh, hasLoaded, hasFailed, reason, isTakingOn: leaving.length > 0}
}
