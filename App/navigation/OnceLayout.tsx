/*
 * Lets a screen show only once for each route key. Leaving it records the key, and a later mount
 * with the same key draws nothing and goes back.
 */
import {type ParamListBase, type RouteProp, useNavigation} from '@react-navigation/native'
import {type ReactElement, useEffect, useState} from 'react'
import {ScreenLayout} from './ScreenLayout'

/**
 * Lives outside the components because it must outlast them; reloading the page empties it.
 */
const closed = new Set<string>()

interface OnceProps {
  routeKey: string
  children: ReactElement
}

function Once({routeKey, children}: OnceProps) {
  const navigation = useNavigation()
  // Decided once, on mounting, so that recording the key later cannot blank a screen that is still
  // open.
  const [isOver] = useState(() => closed.has(routeKey))
  useEffect(() => {
    if (isOver) navigation.goBack()
    // `void` discards the set that `add` returns, since a cleanup should return nothing.
    return () => void closed.add(routeKey)
  }, [isOver, routeKey, navigation])
  // Going back happens in an effect, after the first drawing, so the children must be held back
  // here or they would flash up.
  return isOver ? null : children
}

interface OnceLayoutProps {
  route: RouteProp<ParamListBase>
  children: ReactElement
}

/** For thanks and celebrations: the browser's Forward button would open them again, although they are over. */
export const OnceLayout = ({route, children}: OnceLayoutProps) => (
  <Once routeKey={route.key}>
    <ScreenLayout>{children}</ScreenLayout>
  </Once>
)
