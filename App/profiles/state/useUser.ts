import {useEffect} from 'react'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {LOADED} from '@/core/store/loadStatus'
import {fetchUser, refreshUser} from './fetchUsers'
import {getUser} from './users'

const log = logger('app:profiles:use-user')
const logFailure = (failure: unknown) => log('Failed to load the user', failure)

/** A person, who is asked for when the store does not know them yet. */
export function useUser(id?: number) {
  const dispatch = useDispatch()
  const user = useSelector((state) => getUser(state, id))
  // A rating or an impact may have arrived before the person.
  const isMissing = user?.loadStatus !== LOADED
  useEffect(() => {
    if (isMissing) dispatch(fetchUser(id)).catch(logFailure)
  }, [dispatch, id, isMissing])
  return user
}

/** The same for a row that shows more than a name: it also brings somebody up to date who was loaded long ago. */
export function useRecentUser(id?: number) {
  const dispatch = useDispatch()
  useEffect(() => {
    dispatch(refreshUser(id)).catch(logFailure)
  }, [dispatch, id])
  return useSelector((state) => getUser(state, id))
}
