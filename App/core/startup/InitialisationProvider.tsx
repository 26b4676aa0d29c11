import {type ReactNode, useEffect} from 'react'
import {useStore} from 'react-redux'
import type {Action, RootState} from '@/core/store/types'
import {startLifecycle} from './lifecycle'

/** Drives the app's life from the moment the main tree is there. Mounted once; draws nothing of its own. */
export function InitialisationProvider({children}: {children?: ReactNode}) {
  const store = useStore<RootState, Action>()
  useEffect(() => startLifecycle(store as never), [store])
  return children
}
