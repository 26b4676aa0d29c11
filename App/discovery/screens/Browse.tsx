import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {useCallback, useEffect} from 'react'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {browseDefaultSection} from '@/core/config/featureFlags'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {BrowseOptions} from '@/navigation/headerOptions'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {fetchAccount} from '@/profiles/state/fetchAccount'
import {SafeArea} from '@/ui/SafeArea'
import {Articles} from '../components/Articles'
import {activeSceneView} from '../state/activeView'
import {leaveSearch} from '../state/searchActions'
import {setSectionsView} from '../state/setSectionsView'

const log = logger('app:scenes:browse')

/** The service needs this long to count the points of what the user has just done. */
const POINTS_CALCULATION_DELAY = EnvironmentConfig.__TEST__ ? 500 : 3000

/** The home of the app: what the neighbours share. */
export function Browse() {
  const {t} = useTranslator()
  const navigation = useNavigation()
  const dispatch = useDispatch()

  useEffect(() => navigation.setOptions(BrowseOptions(navigation, t)), [navigation, t])

  // Kept from the first visit on, so that tabs, chips and list agree on one section.
  const hasSection = useSelector((state) => Boolean(activeSceneView(state, ROUTE_NAMES.MAIN_BROWSE)))
  useEffect(() => {
    if (!hasSection) dispatch(setSectionsView(browseDefaultSection()))
  }, [hasSection, dispatch])

  const onPageFocus = useCallback(() => {
    dispatch(leaveSearch())
    const timer = setTimeout(() => {
      dispatch(fetchAccount()).catch((failure: unknown) => log('Failed fetching the account', failure))
    }, POINTS_CALCULATION_DELAY)
    return () => clearTimeout(timer)
  }, [dispatch])
  useFocusEffect(onPageFocus)

  return (
    <SafeArea>
      <Articles />
    </SafeArea>
  )
}
