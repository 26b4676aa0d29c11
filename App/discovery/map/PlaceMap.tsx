import {View} from 'react-native'
import type {Coordinate} from '@/platform/map/types'
import {ErrorBoundaryContainer} from '@/ui/ErrorBoundary'
import {metrics} from '@/ui/theme/metrics'
import {mapHeight, mapWidth, ZOOM_LEVEL} from './constants'
import {MapPreview, type MapPreviewProps} from './MapPreview'
import {getDelta} from './region'

/** On large windows the map must leave room for what else there is to know. */
const HEIGHT = Math.min(mapHeight, 320)

const delta = getDelta(ZOOM_LEVEL.LARGE, {width: mapWidth, height: HEIGHT})

type PlaceMapProps = Coordinate & Pick<MapPreviewProps, 'useCircleMarker' | 'zoomMap'>

/** Where something is, on a page about it. A map that cannot be drawn leaves the rest of the page alone. */
export const PlaceMap = ({latitude, longitude, ...props}: PlaceMapProps) => (
  <ErrorBoundaryContainer>
    <View style={{borderRadius: metrics.borderRadius.normal, overflow: 'hidden'}}>
      <MapPreview region={{latitude, longitude, ...delta}} mapHeight={HEIGHT} scrollEnabled={false} {...props} />
    </View>
  </ErrorBoundaryContainer>
)
