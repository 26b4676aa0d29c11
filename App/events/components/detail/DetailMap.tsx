import {StyleSheet, View} from 'react-native'
import {Distance} from '@/core/format/Distance'
import {useTexts} from '@/core/i18n/t'
import {mapHeight, mapWidth, ZOOM_LEVEL} from '@/discovery/map/constants'
import {MapPreview} from '@/discovery/map/MapPreview'
import {getDelta} from '@/discovery/map/region'
import {redirectToEventDetailsMap} from '@/navigation/redirects/community'
import type {Coordinate} from '@/platform/map/types'
import {ErrorBoundaryContainer} from '@/ui/ErrorBoundary'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** On large windows the map must leave room for what else there is to know. */
const HEIGHT = Math.min(mapHeight, 320)

/** Where an event takes place, and how far that is from home. */
export function DetailMap({location}: {location: Coordinate}) {
  const t = useTexts('scenes.eventDetail.map')
  const {latitude, longitude} = location
  return (
    <View style={styles.place}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" size="xsmall" weight="medium" uppercase>
          {t('context')}
        </Text>
        <Distance location={location} icon="locationGrey" flush />
      </View>
      <ErrorBoundaryContainer>
        <View style={styles.map}>
          <MapPreview
            region={{latitude, longitude, ...getDelta(ZOOM_LEVEL.LARGE, {width: mapWidth, height: HEIGHT})}}
            mapHeight={HEIGHT}
            scrollEnabled={false}
            zoomMap={() => redirectToEventDetailsMap({latitude, longitude})}
          />
        </View>
      </ErrorBoundaryContainer>
    </View>
  )
}

const styles = StyleSheet.create({
  place: {gap: metrics.threeQuarterSpacing},
  heading: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  map: {borderRadius: metrics.borderRadius.normal, overflow: 'hidden'},
})
