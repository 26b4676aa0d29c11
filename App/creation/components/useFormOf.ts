import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {useCallback, useState} from 'react'
import {errorType} from '@/core/api/errors'
import {useDispatch} from '@/core/store/hooks'
import {bringIntoForm, isInForm} from '../state/bringIntoForm'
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

  const load = useCallback(() => {
    const tell = () => setReady(dispatch(isInForm(id)))
    tell()
    setFailure(undefined)
    dispatch(bringIntoForm(isFocused, id)).then(tell, setFailure)
  }, [dispatch, id, isFocused])
  useFocusEffect(load)

  const isGone = failure === NOT_LOADED || failure === NOT_ALLOWED
  return {isReady, isGone, failure: failure === undefined ? undefined : errorType(failure), load}
}
