/*
 * Provides the round picture buttons at the side of the map, all drawn by `MapButton`. Two of them
 * move the map through the ref they are given, while refreshing goes through the store and needs
 * no map. The ref is read at the moment of the press, so the buttons can be drawn before the map
 * is there.
 */
import type {RefObject} from 'react'
import {type ImageSourcePropType, StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {alert} from '@/platform/alert'
import type {MapHandle} from '@/platform/map/types'
import {Image} from '@/ui/Image'
import {ICON_PAN_CURRENT_LOCATION, ICON_PAN_HOME, REFRESH} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {getArticlesMap, getMapHome} from './articlesMapState'
import {ZOOM_LEVEL} from './constants'
import {animateToLocation, zoomMap} from './locate'
import {getDelta} from './region'
import {refreshArticles} from './zoomArticlesMap'

const log = logger('app:components:articles-map:current-location-button')

interface MapProps {
  mapRef: RefObject<MapHandle | null>
}

interface MapButtonProps {
  picture: ImageSourcePropType
  /**
   * Also the end of the translation key for the spoken label, so a new name needs a text under
   * `components.articlesMap`.
   */
  name: 'refresh' | 'home' | 'currentLocation'
  onPress: () => void
}

function MapButton({picture, name, onPress}: MapButtonProps) {
  const {t} = useTranslator()
  return (
    <Pressable accessibilityLabel={t(`components.articlesMap.${name}`)} onPress={onPress} style={styles.button}>
      <Image source={picture} style={styles.icon} />
    </Pressable>
  )
}

/** Loads the listings here anew. Once the map has moved, "Search this area" does that. */
export function RefreshButton() {
  const dispatch = useDispatch()
  const {regionChanged, hasLoaded} = useSelector(getArticlesMap)
  if (regionChanged) return null
  const refresh = () => {
    // Only an explicit false, meaning a load is under way, blocks the press; an undefined
    // `hasLoaded` lets it through.
    if (hasLoaded !== false) dispatch(refreshArticles())
  }
  return <MapButton picture={REFRESH} name="refresh" onPress={refresh} />
}

export function HomeButton({mapRef}: MapProps) {
  const home = useSelector(getMapHome)
  // Uses the same zoom as the region with which the listings map opens, so a press restores that
  // first view as long as home is unchanged.
  const goHome = () => zoomMap(mapRef.current, {...home, ...getDelta(ZOOM_LEVEL.MEDIUM)})
  return <MapButton picture={ICON_PAN_HOME} name="home" onPress={goHome} />
}

export function CurrentLocationButton({mapRef}: MapProps) {
  // Catches a failed attempt itself, so the user gets a message and the map stays usable.
  const locate = useOneAtATime(async () => {
    try {
      await animateToLocation(mapRef.current)
    } catch (failure) {
      log('Failed locating the device', failure)
      // Anything can be thrown, even null; the optional access then yields undefined instead of a
      // second error.
      alert('', (failure as Partial<Error>)?.message)
    }
  })
  return <MapButton picture={ICON_PAN_CURRENT_LOCATION} name="currentLocation" onPress={locate} />
}

const styles = StyleSheet.create({
  button: {zIndex: 2, marginBottom: metrics.eighthSpacing},
  icon: {width: 52, height: 52, borderRadius: metrics.borderRadius.xxxlarge},
})
