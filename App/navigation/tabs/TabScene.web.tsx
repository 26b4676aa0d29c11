import {useNavigationState, useRoute} from '@react-navigation/native'
import type {CSSProperties, ReactNode} from 'react'

const FILL: CSSProperties = {display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0}

/** In browsers the other tabs lie behind the one in front, where the keyboard must not reach them. */
export function TabScene({children}: {children: ReactNode}) {
  const {key} = useRoute()
  const isInFront = useNavigationState(({routes, index}) => routes[index]?.key === key)
  return (
    <div inert={!isInFront} style={FILL}>
      {children}
    </div>
  )
}
