import {useNavigation} from '@react-navigation/native'
import {useDispatch} from '@/core/store/hooks'
import {navigationService} from '@/navigation/navigationService'
import {redirectToBrowse} from '@/navigation/redirects/articles'

/** Goes back to where the user came from, or to the browse list: in a reloaded page nothing lies behind. */
export function useLeave() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  return () => {
    if (navigation.canGoBack()) navigationService.back()
    else dispatch(redirectToBrowse())
  }
}
