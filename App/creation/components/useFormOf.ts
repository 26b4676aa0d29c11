import {useCallback, useEffect, useState} from 'react'
import {errorType} from '@/core/api/errors'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {keepOverReload} from '@/platform/reloadMemory'
import {bringIntoForm, formToKeep, restoreWritten} from '../state/bringIntoForm'
import {readForm} from '../state/form'
import {NOT_ALLOWED, NOT_LOADED} from '../state/setEditable'

/**
 * Sees to it that the form holds the listing of its page, or a new one. After a reload it may hold that of another tab,
 * and on the way back in a browser any other.
 */
export function useFormOf(id?: number) {
  const dispatch = useDispatch()
  const isHeld = useSelector((state) => readForm(state, 'id') === (id ?? null))
  // Only what it holds at first counts: once saved, a listing leaves the form before the page closes.
  const [isReady, setReady] = useState(isHeld)
  const [failure, setFailure] = useState<unknown>()

  const load = useCallback(() => {
    setFailure(undefined)
    dispatch(bringIntoForm(id)).then(() => setReady(true), setFailure)
  }, [dispatch, id])
  useEffect(() => {
    if (!isReady) return load()
    dispatch(restoreWritten(id))
    return keepOverReload(() => dispatch(formToKeep))
  }, [dispatch, id, isReady, load])

  const isGone = failure === NOT_LOADED || failure === NOT_ALLOWED
  return {isReady, isGone, failure: failure === undefined ? undefined : errorType(failure), load}
}
