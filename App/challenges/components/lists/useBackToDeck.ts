import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {useCallback} from 'react'
import {useDispatch} from '@/core/store/hooks'
import {redirectToChallengesStack} from '@/navigation/redirects/challenges'
import {onBackPress} from '@/platform/backHandler'

/** The lists lie on the same screen as the deck, but people came to them from there. */
export function useBackToDeck() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  useFocusEffect(
    useCallback(() => {
      const stop = onBackPress(() => {
        dispatch(redirectToChallengesStack())
        return true
      })
      return () => stop(!navigation.isFocused())
    }, [dispatch, navigation]),
  )
}
