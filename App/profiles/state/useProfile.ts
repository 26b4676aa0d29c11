/*
 * Loads a person each time the screen gains focus, and again through watchWindowFocus while it
 * keeps it. The record itself comes from the store; local state holds only how the last finished
 * load ended, and load is handed out for a further try.
 */
import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useState} from 'react'
import {errorType} from '@/core/api/errors'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {LOADED} from '@/core/store/loadStatus'
import {watchWindowFocus} from '@/platform/windowFocus'
import {fetchProfile} from './fetchProfile'
import {getUser} from './users'

/** Somebody as they are now: a pickup arranged a moment ago lets the user rate them. */
export function useProfile(id: number) {
  const dispatch = useDispatch()
  const user = useSelector((state) => getUser(state, id))
  const [outcome, setOutcome] = useState<{isGone?: boolean; failure?: string}>({})
  const load = useCallback(async () => {
    try {
      // The outcome is replaced whole, so a load that succeeds also clears an earlier failure.
      setOutcome({isGone: !(await dispatch(fetchProfile(id)))})
    } catch (reason) {
      setOutcome({failure: errorType(reason)})
    }
  }, [dispatch, id])
  useFocusEffect(
    useCallback(() => {
      load()
      // What this returns is the clean-up that runs when the screen loses focus or the id changes.
      return watchWindowFocus(load)
    }, [load]),
  )
  // A record that holds only a rating or an impact so far is held back until the full one is
  // there.
  return {...outcome, user: user?.loadStatus === LOADED ? user : undefined, load}
}
