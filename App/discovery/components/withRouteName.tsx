import {getFocusedRouteNameFromRoute, useRoute} from '@react-navigation/native'
import type {ComponentType} from 'react'

/** Tells a component the route in front inside the one that draws it, else that one itself. A given name wins. */
export function withRouteName<Props extends {routeName: string}>(Component: ComponentType<Props>) {
  const Given = Component as ComponentType<object>
  return function WithRouteName(props: Omit<Props, 'routeName'> & {routeName?: string}) {
    const route = useRoute()
    return <Given routeName={getFocusedRouteNameFromRoute(route) ?? route.name} {...props} />
  }
}
