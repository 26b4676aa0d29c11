/*
 * Draws a map of fixed height around one marker, with an optional title above it and optional
 * controls on top. The title, the enlarge button and the bubble are exported for use on their own
 * as well. `MapPreview` fills in defaults, picks the marker and passes the region to the shared
 * map. When the map reports a failure, a message takes its place in the same box, so the layout
 * around it does not jump.
 */
import {useState} from 'react'
import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import type {MapRegion} from '@/platform/map/types'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {CLIENT_DEFAULTS} from '../state/constants'
import {ANCHOR, FLOATING_SHADOW, MAP_HEIGHTS} from './constants'
import {Map as AppMap} from './Map'

export const MapTitle = ({mapTitle, isTitlePadded = false}: {mapTitle: string; isTitlePadded?: boolean}) => (
  <View style={[styles.title, isTitlePadded && styles.padded]}>
    <Text weight="bold" size="medium">
      {mapTitle}
    </Text>
  </View>
)

export function ZoomMap({zoomMap}: {zoomMap?: () => void}) {
  const {t} = useTranslator()
  return (
    <Pressable accessibilityLabel={t('components.map.enlarge')} onPress={zoomMap} style={styles.corner}>
      <Image source={images.ENLARGE} />
    </Pressable>
  )
}

export function AdjustPin({onPress}: {onPress?: () => void}) {
  const {t} = useTranslator()
  return (
    <View style={styles.bubbleRow}>
      <Pressable onPress={onPress} style={styles.bubble}>
        <Text>{t('components.pickupInfo.mapPreview.adjustPin')}</Text>
      </Pressable>
    </View>
  )
}

/**
 * Fills the box of the map, whose height is set outside, and centres its message in it.
 */
function MissingMap() {
  const {t} = useTranslator()
  return (
    <View style={styles.missing}>
      <Text size="small" color="darkGrey" align="center">
        {t('components.map.failed')}
      </Text>
    </View>
  )
}

export interface MapPreviewProps {
  /**
   * The map takes the whole region, the marker only its latitude and longitude. Without a region
   * the app's default one is shown.
   */
  region?: MapRegion
  /**
   * Height of the map's box alone; a title comes on top of it.
   */
  mapHeight?: number
  mapTitle?: string
  isTitlePadded?: boolean
  /**
   * False also makes the shared map describe itself as a picture to screen readers, unless another
   * label is given.
   */
  scrollEnabled?: boolean
  /**
   * Called for a press on the map as well as on the bubble, so one handler serves both.
   */
  onPress?: () => void
  /** Shows the button that calls `zoomMap`. */
  zoomEnabled?: boolean
  zoomMap?: () => void
  /** Shows the "Adjust pin" bubble, which calls `onPress`. */
  adjustEnabled?: boolean
  /**
   * Has no effect while `useCircleMarker` is true.
   */
  markerImage?: ImageSourcePropType
  /** For places that are only roughly known. */
  useCircleMarker?: boolean
  /** For phones on which a marker does not follow a changed region by itself. */
  forceRerender?: boolean
  testID?: string
}

/** A small map of one point, with a marker on it. */
export function MapPreview({
  region = CLIENT_DEFAULTS.map.initialRegion,
  mapHeight = MAP_HEIGHTS.DEFAULT,
  mapTitle,
  isTitlePadded,
  scrollEnabled = true,
  onPress,
  zoomEnabled = true,
  zoomMap,
  adjustEnabled = false,
  markerImage = images.MAPMARKER_PINK,
  useCircleMarker = false,
  forceRerender = false,
  testID,
}: MapPreviewProps) {
  // The oval brings its own anchor, while the pin leaves the anchor to the marker's default.
  // Spread last onto the marker, this object would override an `image` or `anchor` set before it.
  const marker = useCircleMarker === true ? {image: images.MAPMARKER_OVAL, anchor: ANCHOR} : {image: markerImage}
  const {latitude, longitude} = region
  // Nothing here sets it back, so a new region does not bring the map back; the preview has to be
  // mounted anew.
  const [hasFailed, setHasFailed] = useState(false)
  // With `forceRerender` the marker's key is the time of the render, so React replaces the marker
  // instead of updating it. The constant key otherwise keeps the same one. After a failure the
  // enlarge button goes, but the bubble stays, as adjusting does not need this map.
  return (
    <>
      {mapTitle ? <MapTitle mapTitle={mapTitle} isTitlePadded={isTitlePadded} /> : null}
      <View style={[styles.box, {height: mapHeight}]}>
        {hasFailed ? (
          <MissingMap />
        ) : (
          <AppMap
            region={region}
            scrollEnabled={scrollEnabled}
            onPress={onPress}
            onFail={() => setHasFailed(true)}
            testID={testID}
          >
            <AppMap.Marker
              key={forceRerender === true ? Date.now() : 'defaultKey'}
              coordinate={{latitude, longitude}}
              {...marker}
            />
          </AppMap>
        )}
        {zoomEnabled === true && !hasFailed && <ZoomMap zoomMap={zoomMap} />}
        {adjustEnabled === true && <AdjustPin onPress={onPress} />}
      </View>
    </>
  )
}

/**
 * The bubble's row spans the full width, so `box-none` is needed for the map to receive presses
 * beside the bubble.
 */
const styles = StyleSheet.create({
  box: {width: '100%', overflow: 'hidden'},
  missing: {flex: 1, justifyContent: 'center', padding: metrics.spacing, backgroundColor: metrics.colors.paleGrey},
  title: {paddingTop: metrics.oneAndAHalfSpacing, paddingBottom: metrics.threeQuarterSpacing},
  padded: {paddingHorizontal: metrics.oneAndAHalfSpacing},
  corner: {position: 'absolute', right: metrics.halfSpacing, bottom: metrics.halfSpacing},
  bubbleRow: {
    position: 'absolute',
    bottom: metrics.spacing,
    width: '100%',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  bubble: {
    paddingVertical: metrics.halfSpacing,
    paddingHorizontal: metrics.spacing,
    borderRadius: metrics.borderRadius.xxlarge,
    backgroundColor: metrics.colors.white,
    boxShadow: FLOATING_SHADOW,
  },
})
