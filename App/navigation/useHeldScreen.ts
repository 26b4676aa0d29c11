import {type NavigationAction, useFocusEffect, useNavigation, useRoute} from '@react-navigation/native'
import {useCallback, useEffect} from 'react'
import {onBackPress} from '@/platform/backHandler'
import {type Holds, navigationService} from './navigationService'
import {goBack} from './redirects/redirect'

interface Removal {
  data: {action: NavigationAction}
  preventDefault: () => void
}

/**
 * Lets a screen decide whether it may be left. `holds` says true to stay in front, and may call `leave` later. It must
 * not change with every drawing. `mayHold` tells beforehand whether it could ever say so.
 */
export function useHeldScreen(holds: Holds, mayHold: boolean) {
  const navigation = useNavigation()
  useEffect(() => {
    const hold = ({data: {action}, preventDefault}: Removal) => {
      // Whoever is signed out must not be held back.
      if (action.type !== 'RESET' && holds(() => navigation.dispatch(action))) preventDefault()
    }
    return navigation.addListener('beforeRemove', hold)
  }, [navigation, holds])

  const {key} = useRoute()
  useEffect(() => (mayHold ? navigationService.holdPage(key, holds) : undefined), [mayHold, key, holds])

  // The browser has gone back before the screen hears of it. After a reload, it alone knows what lies before the page.
  useFocusEffect(
    useCallback(() => (mayHold ? onBackPress((goOn = goBack) => holds(goOn)) : undefined), [mayHold, holds]),
  )
}
