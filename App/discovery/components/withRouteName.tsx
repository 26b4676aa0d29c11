import {getFocusedRouteNameFromRoute, useRoute} from '@react-navigation/native'
import type {ComponentType} from 'react'

/** The route in front inside the one that draws the component, else that one itself. */
export function useRouteName() {
  const route = useRoute()
  return getFocusedRouteNameFromRoute(route) ?? route.name
}

/** Tells a component on which route it stands. A name given by the caller wins. */
export function withRouteName<Props extends {routeName?: string}>(Component: ComponentType<Props>) {
  return function WithRouteName(props: Props) {
    return <Component {...props} routeName={props.routeName ?? useRouteName()} />
  }
}
