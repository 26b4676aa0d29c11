/*
 * Shows a map of the people nearby with a label, a heading and their number below it. The caller
 * supplies the points, the count and the region; this component fetches nothing and only fills in
 * default texts. The map's height is worked out once, when the module loads, and is exported for
 * others to use.
 */
import {Dimensions, StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {ANCHOR} from '@/discovery/map/constants'
import {Map as AppMap} from '@/discovery/map/Map'
import {isWeb} from '@/platform/checks'
import type {Coordinate, MapRegion} from '@/platform/map/types'
import {HOME_LOCATION, images} from '@/ui/images'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/**
 * Read once on import, so mapHeight does not follow a later resize or rotation. In a browser
 * window 900 high the map gets 900 - 350 = 550; at 500 the difference is 150 and the floor of 200
 * holds. Elsewhere a width of 400 gives 300.
 */
const {width, height} = Dimensions.get('window')
/** In browsers the rest of the page stands in sight below the map. */
export const mapHeight = isWeb() ? Math.max(height - 350, 200) : width * 0.75

interface NearbyUsersMapProps {
  /**
   * Without it no home marker is drawn.
   */
  userLocation?: Coordinate
  /** Null when nobody could be counted. */
  userCount?: number | null
  /** Where the people nearby live. */
  coords?: readonly Coordinate[]
  initialRegion?: MapRegion
  region?: MapRegion
  /**
   * Replaces the default text under the map. Only null or undefined falls back, so an empty string
   * leaves the line blank.
   */
  label?: string
  heading?: string
}

/** How many people share near home, and where. */
export function NearbyUsersMap({userLocation, userCount = 0, coords = [], ...props}: NearbyUsersMapProps) {
  const t = useTexts('components.nearbyUsers.map')
  const {initialRegion, region, label, heading} = props
  // The home marker has a zIndex of 1 so that the pink points do not cover it. A count left
  // undefined becomes 0 and is shown as such; only null hides the number.
  return (
    <View style={styles.column}>
      <View style={styles.map}>
        <AppMap initialRegion={initialRegion} region={region} animatesMarkers>
          {coords.map((coordinate, position) => (
            <AppMap.Marker
              // biome-ignore lint/suspicious/noArrayIndexKey: the people behind the points are not told apart here.
              key={position}
              coordinate={coordinate}
              anchor={ANCHOR}
              image={images.MAPMARKER_PINK_ROUND}
            />
          ))}
          {userLocation && <AppMap.Marker coordinate={userLocation} anchor={ANCHOR} image={HOME_LOCATION} zIndex={1} />}
        </AppMap>
      </View>
      <Text size="xsmall" color="grey" align="center" style={styles.label}>
        {label ?? t('label')}
      </Text>
      <Text size="medium" weight="medium" align="center">
        {heading ?? t('heading')}
      </Text>
      {userCount !== null && (
        <Text size="gigantic" weight="bold" align="center" hexColor={colors.core.primary} style={styles.count}>
          {userCount}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: {alignItems: 'center'},
  map: {width: '100%', height: mapHeight, overflow: 'hidden', borderRadius: metrics.borderRadius.large},
  label: {marginTop: metrics.halfSpacing, marginBottom: metrics.halfSpacing},
  count: {lineHeight: 90},
})
