import {useFocusEffect} from '@react-navigation/native'
import {useCallback} from 'react'
import {StatusBar} from 'react-native'

/** Phones draw the status bar's texts over the screen, where dark ones cannot be read on a dark ground. */
export function useLightStatusBar() {
  useFocusEffect(
    useCallback(() => {
      StatusBar.setBarStyle('light-content')
      return () => StatusBar.setBarStyle('dark-content')
    }, []),
  )
}
