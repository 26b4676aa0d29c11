import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {readPreferences} from '@/core/store/preferences'
import type {Thunk} from '@/core/store/types'
import {alert} from '@/platform/alert'
import {askForAppRating} from '@/platform/appRating'
import {isIOS} from '@/platform/checks'
import {options, RATING_MAX_APP} from './rating'

const log = logger('app:components:user-rating')

/** From now on nobody asks any more. */
export const setAppRated = (): Thunk<Promise<true>> => async (dispatch) => {
  log('App rated')
  dispatch({type: ACTION_TYPES.APP_RATED})
  return true
}

const openPrompt = (): Thunk<Promise<void>> => async (dispatch) => {
  log('Attempting to rate')
  if (await askForAppRating(options)) await dispatch(setAppRated())
}

/**
 * Whoever has just given somebody all the stars may like the app, too. Only iOS asks that by itself: elsewhere a page
 * may open, which browsers allow after a press only.
 */
export const inviteToRateApp =
  (stars: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (stars !== RATING_MAX_APP || readPreferences(getState(), 'hasRatedApp')) return
    if (isIOS()) return dispatch(openPrompt())
    const text = 'components.userRating.alert'
    alert(t(`${text}.header`), t(`${text}.body`), [
      {text: t(`${text}.confirm`), onPress: () => void dispatch(openPrompt())},
      {text: t(`${text}.cancel`), style: 'cancel', onPress: () => void dispatch(setAppRated())},
    ])
  }
