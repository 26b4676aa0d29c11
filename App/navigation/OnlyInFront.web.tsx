import {useNavigationState, useRoute} from '@react-navigation/native'
import type {CSSProperties, ReactNode} from 'react'
import {isPassing} from './frontRoute'

const FILL: CSSProperties = {display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0}

/** In browsers other tabs and pages may lie behind the one in front, where the keyboard must not reach them. */
export function OnlyInFront({children}: {children: ReactNode}) {
  const {key, name} = useRoute()
  const isInFront = useNavigationState(
    ({routes, index}) => routes.slice(0, index + 1).findLast(({name}) => !isPassing(name))?.key === key,
  )
  return (
    <div inert={!isInFront && !isPassing(name)} style={FILL}>
      {children}
    </div>
  )
}
