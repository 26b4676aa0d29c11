/*
 * Draws the listings as markers and clusters on a map, and joins the map, the store and the
 * controls over it. Choosing another view dispatches a load, whose points come back through the
 * store and become markers. Pressing a cluster stores the ids of its listings, and from there both
 * the cluster's highlight and the carousel follow. Movements of the map go to the store as the
 * place to search next. The loader and two of the buttons share the one ref to the map with the
 * loading hook.
 */
import {type RefObject, useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {type Cluster, ClusteredMapView} from '@/platform/map/ClusteredMapView'
import type {ClusterIndex} from '@/platform/map/clusters'
import type {MapHandle, MapRegion} from '@/platform/map/types'
import {Image} from '@/ui/Image'
import {HOME_MAP} from '@/ui/images'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {ArticlesLoader} from './ArticlesLoader'
import {
  getArticlePoints,
  getArticlesMap,
  getMapHome,
  getMapView,
  isSameIds,
  isSamePoints,
  setActiveArticleIds,
  setMapFocusLocation,
} from './articlesMapState'
import {articlesMapStyle} from './articlesMapStyle'
import {Carousel} from './Carousel'
import {ClusterMarker} from './ClusterMarker'
import {ANCHOR, ARTICLESMAP_MAX_ZOOM, ZOOM_LEVEL} from './constants'
import {Map as AppMap} from './Map'
import {CurrentLocationButton, HomeButton, RefreshButton} from './MapButtons'
import {Marker} from './Marker'
import {getDelta, isCloseBy} from './region'
import {showArticles} from './zoomArticlesMap'

const log = logger('app:components:articles-map:map')

type MapRef = RefObject<MapHandle | null>

/** Loads the listings when the map opens and whenever another view is chosen. */
function useArticlesOfView(map: MapRef) {
  const dispatch = useDispatch()
  // Serves as the trigger of the effect alone: `showArticles` gets just the map, so the chosen
  // view must be in the store before this value changes.
  const sceneView = useSelector(getMapView)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the view is read from the store.
  useEffect(() => {
    dispatch(showArticles(map))
  }, [sceneView, dispatch, map])
}

/** Remembers what the user looks at, so that the next search looks there. */
function useFocusLocation(initialRegion: MapRegion) {
  const dispatch = useDispatch()
  // A ref and not state, since setting it need not redraw anything and the next report must see it
  // at once.
  const hasMoved = useRef(false)
  return (region: MapRegion) => {
    // Phones also report where a map starts, which must not replace the place that the user last looked at.
    if (!hasMoved.current && isCloseBy(region, initialRegion)) return
    // Stays true until the component unmounts. Someone who pans away and then returns to the start
    // has that return stored too, although it is close to `initialRegion`.
    hasMoved.current = true
    dispatch(setMapFocusLocation(region))
  }
}

/** The map of listings with everything that lies over it. */
export function ArticlesMapView() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const map = useRef<MapHandle>(null)
  // Filled by the clustered map and read by `idsOf`, which needs the index to tell which listings
  // a cluster holds.
  const clusters = useRef<ClusterIndex>(null)
  const home = useSelector(getMapHome)
  // The second argument compares the points themselves, so a store change that leaves them equal
  // does not draw all the markers again.
  const points = useSelector(getArticlePoints, isSamePoints)
  const activeIds = useSelector((state) => getArticlesMap(state).activeOrder, isSameIds)
  // Computed once, at the first render. If home changes later, its marker moves, but this region
  // stays, and so does the start that `useFocusLocation` compares with.
  const [initialRegion] = useState<MapRegion>(() => ({...home, ...getDelta(ZOOM_LEVEL.MEDIUM)}))
  const onRegionChange = useFocusLocation(initialRegion)
  useArticlesOfView(map)

  // The limit is infinite because a cut list would leave listings out of the carousel and could
  // never equal the stored selection. Ids become numbers to match those in the store. Before the
  // index exists the result is an empty list.
  const idsOf = (cluster: Cluster) =>
    clusters.current?.getLeaves(cluster.id, Number.POSITIVE_INFINITY).map(({properties}) => Number(properties.id)) ?? []

  // Changes nothing on the map directly: the stored ids come back as `activeIds`, which highlights
  // the cluster with exactly these listings and fills the carousel.
  function openCluster(cluster: Cluster) {
    const ids = idsOf(cluster)
    log('Setting active articles', ids)
    dispatch(setActiveArticleIds(ids))
  }

  return (
    <View style={styles.container}>
      <View style={styles.map}>
        <ClusteredMapView
          ref={map}
          accessibilityLabel={t('components.map.accessibilityLabel')}
          initialRegion={initialRegion}
          customMapStyle={articlesMapStyle}
          maxZoomLevel={ARTICLESMAP_MAX_ZOOM}
          onRegionChangeComplete={onRegionChange}
          superClusterRef={clusters}
          onClusterPress={openCluster}
          renderCluster={(cluster) => (
            <ClusterMarker key={`cluster-${cluster.id}`} {...cluster} isActive={isSameIds(idsOf(cluster), activeIds)} />
          )}
          animationEnabled={points.length > 0}
          showsUserLocation
          showsMyLocationButton={false}
        >
          <AppMap.Marker coordinate={home} anchor={ANCHOR} cluster={false} zIndex={0}>
            <View style={styles.home}>
              <Image source={HOME_MAP} style={styles.homePicture} />
            </View>
          </AppMap.Marker>
          {points.map(({id, coordinate}) => (
            <Marker key={`marker-${id}`} id={id} coordinate={coordinate} />
          ))}
        </ClusteredMapView>
      </View>
      <View style={styles.loader}>
        <ArticlesLoader mapRef={map} />
      </View>
      <View style={styles.buttons}>
        <CurrentLocationButton mapRef={map} />
        <HomeButton mapRef={map} />
        <RefreshButton />
      </View>
      <Carousel articleIds={activeIds} />
    </View>
  )
}

/**
 * The loader's strip is as wide as the map, so it needs `box-none` to let presses beside the pill
 * through. The buttons have the higher `zIndex` and stay pressable where the two overlap.
 */
const styles = StyleSheet.create({
  container: {flex: 1, overflow: 'hidden'},
  map: {flex: 1, marginTop: metrics.quarterSpacing},
  loader: {
    position: 'absolute',
    top: metrics.threeQuarterSpacing,
    width: '100%',
    alignItems: 'center',
    zIndex: 1,
    pointerEvents: 'box-none',
  },
  buttons: {position: 'absolute', top: 10, right: 20, zIndex: 2},
  // Listings lie over it and can be pressed; the halo tells that home is under them.
  home: {
    width: 68,
    height: 68,
    borderRadius: 34,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.core.primary}2e`,
  },
  homePicture: {width: 38, height: 38},
})
