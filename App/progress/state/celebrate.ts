import type {RootState, Thunk} from '@/core/store/types'
import {wait} from '@/core/wait'
import {navigationService} from '@/navigation/navigationService'
import {redirectToBadgesSuccessModal, redirectToLevelUpModal} from '@/navigation/redirects/modals'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {isUserBusy} from '@/platform/attention'
import {isWeb} from '@/platform/checks'
import {readBadges} from './badges'
import {claimNews} from './celebratedElsewhere'
import {checkLevelUp} from './checkLevelUp'
import {checkNewBadges} from './checkNewBadges'
import {getAccountPoints, getLevelIdByPoints, getUserLevels} from './levels'
import {BADGES_CELEBRATED, BADGES_EARNED, LEVEL_UP_CELEBRATED} from './news'

const PAUSE = 1000

const getNews = (state: RootState) => readBadges(state, 'news')

const hasNews = (state: RootState) => getNews(state).hasNewLevel || getNews(state).badgeIds.length > 0

/** Takes the news before it shows them, so that none comes twice. */
const showNext = (): Thunk => (dispatch, getState) => {
  const state = getState()
  const {hasNewLevel, badgeIds} = getNews(state)
  if (hasNewLevel) {
    dispatch({type: LEVEL_UP_CELEBRATED})
    const levelId = getLevelIdByPoints(getUserLevels(state), getAccountPoints(state))
    if (claimNews(`level ${levelId}`)) redirectToLevelUpModal()
  } else {
    dispatch({type: BADGES_CELEBRATED})
    const unseen = badgeIds.filter((id) => claimNews(`badge ${id}`))
    if (unseen.length > 0) redirectToBadgesSuccessModal({badgeIds: unseen})
  }
}

let isWaiting = false

/**
 * Shows what there is to celebrate, one after the other. Each waits until the user is back on a main page and pauses,
 * as it would otherwise cover what they are writing, or take a press that was meant for something else.
 */
const celebrateInPause = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (isWaiting) return
  isWaiting = true
  while (hasNews(getState())) {
    await wait(PAUSE / 2)
    const isFree = navigationService.isPageInFront(ROUTE_NAMES.MAIN) && !isUserBusy(PAUSE)
    if (isFree && hasNews(getState())) dispatch(showNext())
  }
  isWaiting = false
}

/** Looks for something to celebrate whenever the service has told how many points the user has. */
export const celebrate =
  (previous?: number, latest?: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(checkLevelUp(previous, latest))
    if (isWeb()) await dispatch(checkNewBadges(previous, latest))
    await dispatch(celebrateInPause())
  }

/** Celebrates badges that the service has announced. */
export const celebrateBadges =
  (badgeIds: readonly number[]): Thunk<Promise<void>> =>
  (dispatch) => {
    dispatch({type: BADGES_EARNED, payload: badgeIds})
    return dispatch(celebrateInPause())
  }
