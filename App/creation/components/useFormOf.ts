import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {useCallback, useEffect, useRef, useState} from 'react'
import {errorType} from '@/core/api/errors'
import {useDispatch} from '@/core/store/hooks'
import {navigationService} from '@/navigation/navigationService'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {bringIntoForm, isInForm, keyOfForm} from '../state/bringIntoForm'
import {NOT_ALLOWED, NOT_LOADED} from '../state/setEditable'

/**
 * Sees to it that the form holds the listing of its page, or a new one, whenever the page comes in front: on the way back
 * in a browser it may hold any other. Once saved, a listing leaves the form before the page closes.
 */
export function useFormOf(id?: number) {
  const dispatch = useDispatch()
  const {isFocused} = useNavigation()
  const [isReady, setReady] = useState(() => dispatch(isInForm(id)))
  const [failure, setFailure] = useState<unknown>()
  /** Of what the page has held in front. */
  const key = useRef<string>(undefined)

  const load = useCallback(() => {
    const tell = () => {
      setReady(dispatch(isInForm(id)))
      if (isFocused()) key.current = dispatch(keyOfForm)
    }
    tell()
    setFailure(undefined)
    dispatch(bringIntoForm(isFocused, id)).then(tell, setFailure)
  }, [dispatch, id, isFocused])
  useFocusEffect(load)

  useEffect(
    () => () => {
      // A browser's buttons may put the same page in its own place.
      const isOver = !navigationService.isPageOpen(ROUTE_NAMES.ARTICLE_EDIT)
      if (isOver) dispatch({type: 'STORED_LISTING_LEFT', payload: {key: key.current}})
    },
    [dispatch],
  )

  const isGone = failure === NOT_LOADED || failure === NOT_ALLOWED
  return {isReady, isGone, failure: failure === undefined ? undefined : errorType(failure), load}
}
