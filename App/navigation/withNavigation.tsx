import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native'
import type {ComponentType} from 'react'

interface WithNavigation {
  navigation: NavigationProp<ParamListBase>
}

/** Gives a component the navigation of the screen it stands in. One passed by the parent wins. */
export function withNavigation<Props extends Partial<WithNavigation>>(Component: ComponentType<Props>) {
  return function Navigating(props: Omit<Props, 'navigation'> & Partial<WithNavigation>) {
    const navigation = useNavigation<NavigationProp<ParamListBase>>()
    return <Component {...({navigation, ...props} as unknown as Props)} />
  }
}
