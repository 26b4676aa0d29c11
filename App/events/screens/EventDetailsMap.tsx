/*
 * Fills the screen with a map around the coordinates in the route parameters and puts one marker
 * on them. They set only the initial region, so the user can move the map away from there.
 */
import {StyleSheet} from 'react-native'
import {ANCHOR, ZOOM_LEVEL} from '@/discovery/map/constants'
import {Map as AppMap} from '@/discovery/map/Map'
import {getDelta} from '@/discovery/map/region'
import {useParams} from '@/navigation/routeParams'
import {images} from '@/ui/images'

/** Where an event takes place, over the whole screen. */
export function EventDetailsMap() {
  const {latitude, longitude} = useParams('EventDetailsMap').location
  return (
    <AppMap initialRegion={{latitude, longitude, ...getDelta(ZOOM_LEVEL.MEDIUM)}} style={StyleSheet.absoluteFill}>
      <AppMap.Marker coordinate={{latitude, longitude}} image={images.MAPMARKER_PINK} anchor={ANCHOR} />
    </AppMap>
  )
}
