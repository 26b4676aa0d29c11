import {type ReactNode, useEffect} from 'react'
import {persistor, store} from '@/core/store/store'
import {followSession} from './followSession'
import {startLifecycle} from './lifecycle'

/** Drives the app's life from the moment the main tree is there. Mounted once; draws nothing of its own. */
export function InitialisationProvider({children}: {children?: ReactNode}) {
  useEffect(() => startLifecycle(store), [])
  useEffect(() => followSession(store, persistor), [])
  return children
}
