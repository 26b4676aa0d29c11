/*
 * Shows the neighbours around the user's home on a map, with a filter for the distance and a
 * button that leads to an external page. Loading writes to the store, and the screen reads total,
 * coordinates, range and whether they are current back through selectors. Only the failure of a
 * load is kept in the screen itself. Without a home there is neither map nor spinner, but the
 * filter and the button remain.
 */
import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useMemo, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {sendEvent} from '@/analytics/facade'
import {origin, TRACKING_KEYS} from '@/analytics/vocabulary'
import {errorType} from '@/core/api/errors'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {getDeltaToReach} from '@/discovery/map/region'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import type {Coordinate} from '@/platform/map/types'
import {Button} from '@/ui/Button'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {metrics} from '@/ui/theme/metrics'
import {NearbyUsersMap} from '../components/NearbyUsersMap'
import {SearchDistanceFilter} from '../components/SearchDistanceFilter'
import {getHome} from '../state/account'
import {
  getNearbyCoordinates,
  getNearbyRange,
  getNearbyTotal,
  isNearbyCurrent,
  loadNearbyUsers,
  setDistance,
} from '../state/nearbyUsers'

const log = logger('app:scenes:near-by-users')

/**
 * The map never shows less than this, however short the distance is.
 */
const LEAST_DELTA = {latitudeDelta: 0.00897665166689876, longitudeDelta: 0.016393661499023438}

/** The home with everybody who is counted. */
function regionAround(home: Coordinate, range: string) {
  // The range is kept as text, so it is turned into a number first.
  const {latitudeDelta, longitudeDelta} = getDeltaToReach(home.latitude, Number(range))
  // Each side is compared on its own: a latitude delta of 0.005 is raised to about 0.009, while
  // 0.05 stays as it is.
  return {
    ...home,
    latitudeDelta: Math.max(latitudeDelta, LEAST_DELTA.latitudeDelta),
    longitudeDelta: Math.max(longitudeDelta, LEAST_DELTA.longitudeDelta),
  }
}

/** Loads the people nearby whenever the screen comes to the front, and for each distance that is chosen. */
function useLoading() {
  const dispatch = useDispatch()
  const [failure, setFailure] = useState<{reason?: string}>()
  const load = useCallback(async () => {
    // Clears the old failure first, so that a retry shows the spinner again.
    setFailure(undefined)
    try {
      await dispatch(loadNearbyUsers())
    } catch (error) {
      log('Nearby users not loaded', error)
      setFailure({reason: errorType(error)})
    }
  }, [dispatch])
  // A focus effect may return only a clean-up function, so the promise is discarded with void. The
  // inner load keeps its identity between renders, or the effect would run again after each of
  // them.
  useFocusEffect(useCallback(() => void load(), [load]))
  const changeDistance = async (distance: string) => {
    // The load is given no distance, so the new one has to be set before it starts.
    await dispatch(setDistance(distance))
    await load()
  }
  return {failure, load, changeDistance}
}

function GrowButton() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const press = () => {
    sendEvent(TRACKING_KEYS.BECOME_AN_AMBASSADOR, {origin: origin.NEARBY_USERS})
    dispatch(redirectToExternalUrl(t('urls.helpGrowTavo')))
  }
  return <Button onPress={press}>{t('scenes.nearbyUsers.button.label')}</Button>
}

/** Shows how many neighbours share, and where, and invites to help them become more. */
export function NearbyUsers() {
  const {failure, load, changeDistance} = useLoading()
  const home = useSelector(getHome)
  const total = useSelector(getNearbyTotal)
  const coords = useSelector(getNearbyCoordinates)
  const isCurrent = useSelector(isNearbyCurrent)
  const range = useSelector(getNearbyRange)
  // Keeps the same region object until the home or the range changes.
  const region = useMemo(() => home && regionAround(home, range), [home, range])
  return (
    <Layout.Scroll color="white" contentContainerStyle={styles.page}>
      {home ? (
        <NearbyUsersMap
          userLocation={home}
          userCount={isCurrent ? total : null}
          initialRegion={region}
          region={region}
          coords={coords}
        />
      ) : null}
      {home && !isCurrent ? (
        <View style={styles.count}>
          {failure ? <LoadFailure reason={failure.reason} onRetry={load} /> : <LoadingSpinner size="large" />}
        </View>
      ) : null}
      <Layout.MaxWidth>
        <SearchDistanceFilter onChange={changeDistance} />
        <Layout.Padded>
          <GrowButton />
        </Layout.Padded>
      </Layout.MaxWidth>
    </Layout.Scroll>
  )
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, justifyContent: 'space-between', backgroundColor: metrics.colors.white},
  // As high as the number that comes in its place.
  count: {minHeight: 90, justifyContent: 'center'},
})
