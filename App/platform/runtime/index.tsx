// Expo completes the engine: addresses, streams and parts of the app that load later.
import 'expo'
import 'react-native-gesture-handler'
import type {ReactNode} from 'react'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {KeyboardProvider} from 'react-native-keyboard-controller'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'
import {noteTouch} from '../attention'

const fullScreen = {flex: 1}

/** Only below this the app knows of gestures, of the keyboard, and of the phone's own bars. */
export const PlatformRoot = ({children}: {children: ReactNode}) => (
  <GestureHandlerRootView style={fullScreen} onTouchStart={noteTouch}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <KeyboardProvider>{children}</KeyboardProvider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
)
