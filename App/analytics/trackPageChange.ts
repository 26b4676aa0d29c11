import type {Thunk} from '@/core/store/types'
import {navigationService} from '@/navigation/navigationService'
import {NAVIGATION_ACTION_TYPES} from './vocabulary'

/** Reports the screen in front, which the tracking slice turns into events. */
export const trackPageChange =
  (navigation: object = {}): Thunk =>
  (dispatch, getState) => {
    dispatch({
      ...navigation,
      type: NAVIGATION_ACTION_TYPES.NAVIGATE,
      routeName: navigationService.getCurrentRoute()?.name,
      allState: getState(),
    })
  }
