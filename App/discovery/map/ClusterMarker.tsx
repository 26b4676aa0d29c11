/*
 * Draws a cluster as a picture with the number of its listings on it. Being active changes three
 * things together: the picture, the colour of the number and the size. The press is passed
 * straight on to the owner, who decides what it selects.
 */
import {StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import type {Cluster} from '@/platform/map/ClusteredMapView'
import {ImageBackground} from '@/ui/ImageBackground'
import {Text} from '@/ui/Text'
import {ACTIVE, ANCHOR, INACTIVE} from './constants'
import {Map as AppMap} from './Map'
import {clusterImage} from './markerImages'
import {useMarkerRedraw} from './useMarkerRedraw'

type ClusterMarkerProps = Pick<Cluster, 'geometry' | 'properties'> & {
  /** The carousel shows the cards of exactly its listings. */
  isActive: boolean
  onPress: () => void
}

/** Listings that lie too close together to be drawn one by one. */
export function ClusterMarker({geometry, properties, isActive, onPress}: ClusterMarkerProps) {
  const {t} = useTranslator()
  // The marker does not track changes of its content, so `redraw` has to run once the picture has
  // loaded.
  const {marker, redraw} = useMarkerRedraw()
  // GeoJSON puts longitude first: [4.9, 52.4] means latitude 52.4 and longitude 4.9. Swapping the
  // names would move the cluster elsewhere.
  const [longitude = 0, latitude = 0] = geometry.coordinates
  const {image, color} = clusterImage[isActive ? ACTIVE : INACTIVE]
  const count = properties.point_count
  return (
    <AppMap.Marker
      ref={marker}
      coordinate={{latitude, longitude}}
      anchor={ANCHOR}
      zIndex={1}
      tracksViewChanges={false}
      accessibilityLabel={t('components.articlesMap.cluster', {count})}
      onPress={onPress}
    >
      <ImageBackground
        source={image}
        resizeMode="contain"
        onLoad={redraw}
        style={[styles.cluster, isActive && styles.active]}
      >
        <Text weight="bold" align="center" color={color}>
          {String(count)}
        </Text>
      </ImageBackground>
    </AppMap.Marker>
  )
}

/**
 * `active` comes later in the style list, so its 54 replaces the 48 while padding and centring
 * remain.
 */
const styles = StyleSheet.create({
  cluster: {width: 48, height: 48, padding: 5, justifyContent: 'center'},
  active: {width: 54, height: 54},
})
