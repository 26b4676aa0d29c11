import {type NavigationAction, useFocusEffect, useNavigation} from '@react-navigation/native'
import {useCallback, useEffect} from 'react'
import {onBackPress} from '@/platform/backHandler'
import {isWeb} from '@/platform/checks'
import {goBack} from './redirects/redirect'

interface Removal {
  data: {action: NavigationAction}
  preventDefault: () => void
}

/**
 * Lets a screen decide whether it may be left. `holds` says true to stay in front, and may call `leave` later. It must
 * not change with every drawing. `mayHold` tells browsers beforehand whether it could ever say so.
 */
export function useHeldScreen(holds: (leave: () => void) => boolean, mayHold: boolean) {
  const navigation = useNavigation()
  useEffect(() => {
    const hold = ({data: {action}, preventDefault}: Removal) => {
      // Whoever is signed out must not be held back.
      if (action.type !== 'RESET' && holds(() => navigation.dispatch(action))) preventDefault()
    }
    return navigation.addListener('beforeRemove', hold)
  }, [navigation, holds])

  // The browser has gone back before the screen hears of it, so it asks first.
  const asksFirst = isWeb() && mayHold
  useFocusEffect(useCallback(() => (asksFirst ? onBackPress(() => holds(goBack)) : undefined), [asksFirst, holds]))
}
