/*
 * Decides at mount whether to show the card, and records in the store that it was closed. Local
 * state governs what is on screen now, while the saved version governs the next mount, so closing
 * changes both. The card's button takes the same closing path before it redirects.
 */
import {useState} from 'react'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readPreferences} from '@/core/store/preferences'
import {reader} from '@/core/store/records'
import type {RootState, Thunk} from '@/core/store/types'
import {redirectToWanted} from '@/navigation/redirects/articles'
import {appVersion} from '@/platform/device'
import {NewFeaturesView} from './NewFeaturesView'

/** The version whose new feature is announced. */
export const NEW_FEATURE_VERSION = '2.86'

const log = logger('app:components:new-features')

/** Remembers that the announcement of this version has been seen. */
export const closeNewFeature = (version: string): Thunk<Promise<boolean>> => {
  // Logged when the thunk is created, before the store runs it.
  log(`Closing the new feature of ${version}`)
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.NEW_FEATURE_HIDE, payload: version})
    return true
  }
}

const readAccount = reader<{id?: number}>()('account')

const selectSavedVersion = (state: RootState) => readPreferences(state, 'newFeature') ?? ''
/**
 * A missing id, or an id of 0, counts as signed out.
 */
const selectIsLoggedIn = (state: RootState) => Boolean(readAccount(state, 'id'))

/** Announces one new feature, once, to people who are signed in when the app starts. */
export function NewFeatures({latestVersion = NEW_FEATURE_VERSION}: {latestVersion?: string}) {
  const dispatch = useDispatch()
  const savedVersion = useSelector(selectSavedVersion)
  const isLoggedIn = useSelector(selectIsLoggedIn)
  // The initializer runs at mount, so signing in later does not bring up the card. App version
  // 2.86.1 with a saved 2.85 and an account id gives true; an unknown app version gives false.
  const [visible, setVisible] = useState(
    () => Boolean(appVersion()?.startsWith(latestVersion)) && latestVersion > savedVersion && isLoggedIn,
  )
  if (!visible) return null

  const close = () => {
    // Needed besides the dispatch: `visible` is not worked out again when the saved version
    // changes, so the store alone would leave the card up.
    setVisible(false)
    dispatch(closeNewFeature(latestVersion))
  }
  const openFeature = () => {
    close()
    dispatch(redirectToWanted())
  }
  return <NewFeaturesView visible openFeature={openFeature} onRequestClose={close} />
}
