import {useNavigation} from '@react-navigation/native'
import {useDispatch} from '@/core/store/hooks'
import {redirectToBrowse} from '@/navigation/redirects/articles'

/** Opens the listings once something is saved, unless the user has gone elsewhere meanwhile. */
export function useReturnToBrowse() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  return () => {
    if (navigation.isFocused()) dispatch(redirectToBrowse())
  }
}
