/*
 * Shows a map of the users near somebody's home, under a cover while the search runs. One hook
 * starts the search on mounting and keeps a single status, from which the screen derives the
 * cover, the count, the coordinates and the words beside the map. A timer turns a slow search into
 * a failed one without stopping the request, so a later success still replaces the failure.
 */
import {useCallback, useEffect, useState} from 'react'
import {StatusBar, StyleSheet, View} from 'react-native'
import {useRecovery} from '@/core/api/recovery'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {ZOOM_LEVEL} from '@/discovery/map/constants'
import {getDelta, getDeltaToShowAll} from '@/discovery/map/region'
import {CLIENT_DEFAULTS} from '@/discovery/state/constants'
import {validRange} from '@/discovery/state/filters'
import {redirectToMarketingPreference} from '@/navigation/redirects/accounts'
import {Animation} from '@/platform/animation'
import type {Coordinate} from '@/platform/map/types'
import {NearbyUsersMap} from '@/profiles/components/NearbyUsersMap'
import {getHome} from '@/profiles/state/account'
import {getNearbyCoordinates, getNearbyTotal, loadNearbyUsers, setDistance} from '@/profiles/state/nearbyUsers'
import {LOADING} from '@/ui/animations'
import {Button} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {Header} from '../../components/onboardingText'
import {SafeScroll} from '../../components/SafeScroll'

const log = logger('scenes:onboarding:users-near-me')

type Status = 'loading' | 'loaded' | 'failed'

/** Nobody is held up for longer. Neighbours who are found later still appear. */
const PATIENCE = 5000

function useNearbyUsers() {
  const dispatch = useDispatch()
  const [status, setStatus] = useState<Status>('loading')
  // The distance is set before the users are requested, and a rejection of either step ends as
  // failed. The same function serves as the retry given to useRecovery. It never sets the status
  // back to loading, so a retry does not bring the cover back over the screen.
  const load = useCallback(async () => {
    try {
      await dispatch(setDistance(validRange.TWO_KILOMETRE))
      await dispatch(loadNearbyUsers())
      // Set whatever the status is now, which lets an answer after the timeout turn failed into
      // loaded.
      setStatus('loaded')
    } catch {
      log('Nearby users not loaded')
      setStatus('failed')
    }
  }, [dispatch])
  // An effect may return only a cleanup function, so void drops the promise. Failures are caught
  // inside load.
  useEffect(() => void load(), [load])
  useEffectOnce(() => {
    // Reads the status at the moment the timer fires, not the one of the first render: a search
    // that ended after 1200 ms stays loaded when 5000 ms are over.
    const timer = setTimeout(() => setStatus((now) => (now === 'loading' ? 'failed' : now)), PATIENCE)
    return () => clearTimeout(timer)
  })
  useRecovery(status === 'failed', load)

  const home = useSelector(getHome)
  const total = useSelector(getNearbyTotal)
  const known = useSelector(getNearbyCoordinates)
  // Coordinates still in the store from an earlier search are held back until this one has loaded,
  // so the map is not framed around them.
  return {status, home, total, coords: status === 'loaded' ? known : []}
}

/** The home with everybody who is listed, or its surroundings while nobody is. */
function regionAround(home: Coordinate | undefined, coords: readonly Coordinate[]) {
  const {latitude, longitude} = home ?? CLIENT_DEFAULTS.map.initialRegion
  // Relies on the list running from nearest to farthest: only the last entry decides the size of
  // the region, and another order could leave people outside it. An empty list gives undefined
  // here, and the medium zoom level is used.
  const farthest = coords.at(-1)
  const size = farthest ? getDeltaToShowAll({latitude, longitude}, farthest) : getDelta(ZOOM_LEVEL.MEDIUM)
  return {latitude, longitude, ...size}
}

function Searching() {
  const t = useTexts('scenes.onboarding.usersNearMe')
  return (
    <View style={styles.cover}>
      <View style={styles.box}>
        <Animation source={LOADING} autoPlay loop style={styles.animation} />
        <Text size="small" color="grey" align="center" style={styles.words}>
          {t('loading')}
        </Text>
      </View>
    </View>
  )
}

/** Shows new people how many neighbours are here already. */
export function UsersNearMe() {
  const t = useTexts('scenes.onboarding.usersNearMe')
  const {status, home, total, coords} = useNearbyUsers()
  const region = regionAround(home, coords)
  const hasFailed = status === 'failed'
  return (
    <>
      <SafeScroll footer={<Button onPress={() => redirectToMarketingPreference()}>{t('button')}</Button>}>
        <StatusBar hidden />
        <Header paddingTop align="center" size="xlarge" weight="medium">
          {t('header')}
        </Header>
        <NearbyUsersMap
          userLocation={home}
          userCount={status === 'loaded' ? total : null}
          initialRegion={region}
          region={region}
          coords={coords}
          label={hasFailed ? '' : t('info')}
          heading={t(hasFailed ? 'notLoaded' : 'subheader')}
        />
      </SafeScroll>
      {status === 'loading' && <Searching />}
    </>
  )
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: metrics.loader.backgroundColor,
  },
  box: {
    width: 194,
    height: 194,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: metrics.colors.white,
    boxShadow: '0 4px 24px rgba(0, 0, 0, 0.2)',
  },
  animation: {position: 'absolute', width: '100%'},
  words: {marginTop: 118},
})
