import {useEffect, useRef, useState} from 'react'
import {updatePreferences} from '@/core/startup/lifecycleActions'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {warnBeforeUnload} from '@/platform/unloadWarning'
import {readAccount} from '@/profiles/state/account'
import {NOTIFICATIONS_PRIMARY} from '@/profiles/state/preferenceKeys'
import type {Preferences} from './frequencies'

/** The service knows of all pushes being off only by each of them being off. */
const savePreferences =
  ({[NOTIFICATIONS_PRIMARY]: primary, ...others}: Preferences): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(updatePreferences(others))
    if (primary) dispatch({type: ACTION_TYPES.ACCOUNT_PREFERENCES_UPDATE, payload: {[NOTIFICATIONS_PRIMARY]: primary}})
  }

/**
 * The account's preferences as the user has just set them, while each change is being saved. Changes go out one after
 * the other, so that the last one wins. When one fails, it and those behind it are taken back, and the user is told.
 */
export function useSavedPreferences() {
  const dispatch = useDispatch()
  const stored = useSelector((state) => readAccount(state, 'preferences'))
  const [unsaved, setUnsaved] = useState<readonly Preferences[]>([])
  const waiting = useRef(unsaved)
  const latest = useRef<Promise<void>>(Promise.resolve())

  const isSaving = unsaved.length > 0
  useEffect(() => (isSaving ? warnBeforeUnload() : undefined), [isSaving])

  const setWaiting = (changes: readonly Preferences[]) => {
    waiting.current = changes
    setUnsaved(changes)
  }
  const send = async (change: Preferences) => {
    if (!waiting.current.includes(change)) return
    try {
      await dispatch(savePreferences(change))
      setWaiting(waiting.current.filter((one) => one !== change))
    } catch (failure) {
      setWaiting([])
      tellFailure(failure)
    }
  }
  const save = (change: Preferences) => {
    setWaiting([...waiting.current, change])
    latest.current = latest.current.then(() => send(change))
  }
  const preferences: Preferences = Object.assign({}, stored, ...unsaved)
  return {preferences, save}
}
