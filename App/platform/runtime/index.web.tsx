// Parts of the app that load later come by this. The rest of Expo's engine is for phones.
import 'expo/build/async-require/index'
import type {ReactNode} from 'react'

/** Browsers recognise gestures by themselves. */
export const GestureRoot = ({children}: {children: ReactNode}) => children
