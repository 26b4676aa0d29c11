import {type ReactNode, useEffect} from 'react'
import {store} from '@/core/store/store'
import {startLifecycle} from './lifecycle'

/** Drives the app's life from the moment the main tree is there. Mounted once; draws nothing of its own. */
export function InitialisationProvider({children}: {children?: ReactNode}) {
  useEffect(() => startLifecycle(store), [])
  return children
}
