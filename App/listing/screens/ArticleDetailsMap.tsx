import {StyleSheet} from 'react-native'
import {ANCHOR, ZOOM_LEVEL} from '@/discovery/map/constants'
import {Map as AppMap} from '@/discovery/map/Map'
import {getDelta} from '@/discovery/map/region'
import {CLIENT_DEFAULTS} from '@/discovery/state/constants'
import {useParams} from '@/navigation/routeParams'
import type {MapRegion} from '@/platform/map/types'
import {MAPMARKER_OVAL} from '@/ui/images'
import {useArticle} from '../state/useArticle'

/** A map to move about in, with one marker where it starts. */
export const ArticleMap = ({initialRegion = CLIENT_DEFAULTS.map.initialRegion}: {initialRegion?: MapRegion}) => (
  <AppMap initialRegion={initialRegion} style={StyleSheet.absoluteFill}>
    <AppMap.Marker coordinate={initialRegion} image={MAPMARKER_OVAL} anchor={ANCHOR} />
  </AppMap>
)

/** The rough place of a listing, over the whole screen. */
export function ArticleDetailsMap() {
  const {id} = useParams('ArticleDetailsMap')
  const article = useArticle(id)
  // Opened by its address, the map has to wait for the listing: it only begins once.
  if (!article) return null
  const {LATITUDE, LONGITUDE} = CLIENT_DEFAULTS.map
  const {latitude = LATITUDE, longitude = LONGITUDE} = article.location ?? {}
  return <ArticleMap initialRegion={{latitude, longitude, ...getDelta(ZOOM_LEVEL.MEDIUM)}} />
}
