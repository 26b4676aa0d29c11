// Expo completes the engine: addresses, streams and parts of the app that load later.
import 'expo'
import 'react-native-gesture-handler'
import type {ReactNode} from 'react'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {noteTouch} from '../attention'

const fullScreen = {flex: 1}

/** Gestures are only recognised below this. */
export const GestureRoot = ({children}: {children: ReactNode}) => (
  <GestureHandlerRootView style={fullScreen} onTouchStart={noteTouch}>
    {children}
  </GestureHandlerRootView>
)
